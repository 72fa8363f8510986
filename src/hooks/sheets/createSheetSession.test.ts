import { createSheetSession } from './createSheetSession';

it('shows one sheet however often it is presented, with the newest data', () => {
  const session = createSheetSession<string>();
  session.present('first');
  const id = session.current()?.id;
  session.present('second');

  expect(session.current()).toEqual({ id, data: 'second', isClosing: false });
});

it('runs what follows only once the sheet has gone, and once', () => {
  const session = createSheetSession<string>();
  const then = jest.fn(() => expect(session.current()).toBeNull());
  session.present('data');
  session.close(then);
  expect(session.current()).toMatchObject({ data: 'data', isClosing: true });
  expect(then).not.toHaveBeenCalled();

  session.settle();
  session.settle();
  expect(then).toHaveBeenCalledTimes(1);

  session.close(then);
  expect(then).toHaveBeenCalledTimes(2);
});

it('reopens when it is presented while it closes, unless it is closed again', () => {
  const session = createSheetSession<string>();
  session.present('old');
  session.close();
  session.present('new');
  expect(session.current()?.data).toBe('old');
  session.settle();
  expect(session.current()).toMatchObject({ data: 'new', isClosing: false });

  session.close();
  session.present('unwanted');
  session.close();
  session.settle();
  expect(session.current()).toBeNull();
});

it('lets what follows a closing open the sheet again', () => {
  const session = createSheetSession<string>();
  session.present('menu');
  session.close(() => session.present('confirm'));
  session.settle();
  expect(session.current()).toMatchObject({ data: 'confirm', isClosing: false });
});

it('takes only the first press of those that close it', () => {
  const session = createSheetSession<string>();
  const [first, second] = [jest.fn(), jest.fn()];
  session.present('menu');
  session.choose(first);
  session.choose(second);
  session.settle();
  session.choose(second);

  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
});
