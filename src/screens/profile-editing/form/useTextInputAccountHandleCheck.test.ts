import type { HandleStatus } from '#/hooks/profiles/useAccountHandleValidation';
import { createHandleCheck } from './useTextInputAccountHandleCheck';

const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const answers: Record<string, (status: HandleStatus) => void> = {};
const validateHandle = jest.fn(
  (handle: string) => new Promise<HandleStatus>((resolve) => void (answers[handle] = resolve)),
);
const start = () =>
  createHandleCheck({ initialHandle: 'ada', clearHandle: (text) => text.toLowerCase(), validateHandle });

beforeEach(() => {
  jest.useFakeTimers();
  validateHandle.mockClear();
});
afterEach(() => jest.useRealTimers());

it('asks once after a burst of typing, and ignores an answer about an older text', async () => {
  const check = start();
  ['Gr', 'Gre', 'Greta'].forEach(check.checkHandleIsValid);
  await wait(700);
  check.checkHandleIsValid('gretel');
  answers.greta!('taken');
  await wait(0);
  expect(check.status.current()).toBeNull();

  await wait(700);
  answers.gretel!('available');
  expect(await check.settle()).toBeNull();
  expect(validateHandle.mock.calls).toEqual([['greta'], ['gretel']]);
});

it('checks what was typed just before it is saved', async () => {
  const check = start();
  check.checkHandleIsValid('greta');
  const saved = check.settle();
  answers.greta!('taken');
  expect(await saved).toBe('taken');

  expect(check.checkHandleIsValid('Ada')).toBe('ada');
  expect(await check.settle()).toBeNull();
  expect(check.status.current()).toBeNull();
  expect(validateHandle).toHaveBeenCalledTimes(1);
});
