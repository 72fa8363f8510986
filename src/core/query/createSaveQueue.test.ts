import { createSaveQueue } from './createSaveQueue';

it('builds each save on the last accepted one', async () => {
  const saved: string[] = [];
  const queue = createSaveQueue<string>(async (text) => {
    await Promise.resolve();
    if (text.endsWith('x')) throw new Error('Refused');
    saved.push(text);
  });
  const add = (letter: string) => queue.enqueue((text) => text + letter);

  await expect(add('a')).rejects.toThrow('Nothing has been loaded');
  queue.accept('-');
  const [first, refused, last] = [add('a'), add('x'), add('b')];

  await expect(refused).rejects.toThrow('Refused');
  expect([await first, await last, saved]).toEqual(['-a', '-ab', ['-a', '-ab']]);
});

it('changes next what the backend made of the last save', async () => {
  const queue = createSaveQueue<string>(async (text) => text.toUpperCase());
  queue.accept('a');
  await queue.enqueue((text) => `${text}b`);
  expect(await queue.enqueue((text) => text.replace('A', ''))).toBe('B');
});
