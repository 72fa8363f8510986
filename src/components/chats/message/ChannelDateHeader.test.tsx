import { act, render, screen } from '@testing-library/react';

import { ChannelDateHeader } from './ChannelDateHeader';

afterEach(() => jest.useRealTimers());

test('a time of today gets its day once that is over, in a chat that stays open', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 1, 23, 59, 50) });
  render(<ChannelDateHeader date={new Date(2026, 5, 1, 17, 30)} />);
  expect(screen.getByText('5:30 PM')).toBeTruthy();
  act(() => void jest.advanceTimersByTime(20_000));
  expect(screen.getByText('Mon 5:30 PM')).toBeTruthy();
});
