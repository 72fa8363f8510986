import { debounce, runDueTasks, runLater } from './runLater';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('runs once, even when the system holds timers back', () => {
  const ran: string[] = [];
  runLater(() => ran.push('due'), 300);
  runLater(() => ran.push('cancelled'), 300)();
  runLater(() => ran.push('not yet'), 5000);

  jest.setSystemTime(Date.now() + 1000);
  runDueTasks();
  runDueTasks();
  jest.advanceTimersByTime(300);
  expect(ran).toEqual(['due']);
});

it('runs a burst of calls as one, with the last arguments', () => {
  const said: number[] = [];
  const say = debounce((word: number) => said.push(word), 350);
  [1, 2, 3].forEach(say.call);
  expect(say.isPending()).toBe(true);
  jest.advanceTimersByTime(350);
  say.call(4);
  say.cancel();
  jest.advanceTimersByTime(350);
  expect([said, say.isPending()]).toEqual([[3], false]);
});
