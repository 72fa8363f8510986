import {
  actionSheet,
  alert,
  currentDialog,
  dismissDialogs,
  prompt,
  type AlertRequest,
  type PromptRequest,
} from './dialogQueue';

test('dialogs opened at the same time show one after the other', async () => {
  const settled: unknown[] = [];
  const first = alert({ title: 'First' }).then((answer) => settled.push(['first', answer]));
  const second = prompt({ title: 'Second' }).then((answer) => settled.push(['second', answer]));

  const shown = currentDialog.current() as AlertRequest;
  expect(shown.options.title).toBe('First');
  shown.close(null);
  // The next one shows before anybody acts on the first answer, so nothing can slip in between.
  expect(currentDialog.current()?.options).toMatchObject({ title: 'Second' });
  expect(settled).toEqual([]);
  await first;

  (currentDialog.current() as PromptRequest).close('text');
  await second;
  expect(settled).toEqual([
    ['first', null],
    ['second', 'text'],
  ]);
  expect(currentDialog.current()).toBeNull();
});

test('dialogs that are dismissed answer nothing, not even when somebody has just pressed a button', async () => {
  const answers = Promise.all([
    alert({ title: 'Delete it?', buttons: [{ text: 'Cancel' }, { text: 'Delete' }] }),
    actionSheet({ options: ['Block', 'Cancel'], cancelIndex: 1 }),
  ]);
  const pressed = currentDialog.current() as AlertRequest;

  await dismissDialogs();
  pressed.close(1);

  expect(currentDialog.current()).toBeNull();
  expect(await answers).toEqual([null, 1]);
});
