import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ReactElement } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { NoMatchState } from './NoMatchState';

const draw = (state: ReactElement) =>
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>{state}</SafeAreaInsetsContext>,
  );

it('leaves once at a time, and again after it came to nothing', async () => {
  let settle = () => {};
  const onSkip = jest.fn(() => new Promise<void>((resolve) => (settle = resolve)));
  draw(<NoMatchState onSkip={onSkip} />);
  const press = () => fireEvent.click(screen.getByRole('button'));

  press();
  press();
  expect(onSkip).toHaveBeenCalledTimes(1);
  await act(async () => settle());
  press();
  expect(onSkip).toHaveBeenCalledTimes(2);
});

it('leaves by itself when the countdown ends', async () => {
  const onSkip = jest.fn(async () => {});
  draw(<NoMatchState countdownDuration={50} onSkip={onSkip} />);
  await waitFor(() => expect(onSkip).toHaveBeenCalledTimes(1));
});
