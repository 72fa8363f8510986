import { announceNotice, isElsewhere, leaveNoticeBehind } from './notices';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const tell = (isFailure: boolean) => {
  const withdraw = jest.fn();
  announceNotice({ isFailure, withdraw });
  return withdraw;
};

test.each([
  ['a failure leaves with its screen', true, 2000, 1],
  ['a failure that closed the screen is read on the next one', true, 100, 0],
  ['a success outlives the sheet that it closed', false, 2000, 0],
])('%s', (_case, isFailure, after, withdrawn) => {
  const withdraw = tell(isFailure);
  jest.advanceTimersByTime(after);
  leaveNoticeBehind();
  expect(withdraw).toHaveBeenCalledTimes(withdrawn);
});

test('a success takes the place of the failure before it', () => {
  const failure = tell(true);
  const success = tell(false);
  expect([failure.mock.calls.length, success.mock.calls.length]).toEqual([1, 0]);
});

test('who has gone on is told apart from whose screen has just closed', () => {
  const isElsewhereFrom = (isFocused: boolean) => isElsewhere({ isFocused: () => isFocused });
  leaveNoticeBehind();
  expect(isElsewhereFrom(false)).toBe(false);
  jest.advanceTimersByTime(2000);
  expect([isElsewhereFrom(false), isElsewhereFrom(true), isElsewhere()]).toEqual([true, false, false]);
});
