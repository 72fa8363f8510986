import { act, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { NoMatchState } from './NoMatchState';

it('leaves once at a time, and again after it came to nothing', async () => {
  let settle = () => {};
  const onSkip = jest.fn(() => new Promise<void>((resolve) => (settle = resolve)));
  render(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 0, left: 0, right: 0 }}>
      <NoMatchState onSkip={onSkip} />
    </SafeAreaInsetsContext>,
  );
  const press = () => fireEvent.click(screen.getByRole('button'));

  press();
  press();
  expect(onSkip).toHaveBeenCalledTimes(1);
  await act(async () => settle());
  press();
  expect(onSkip).toHaveBeenCalledTimes(2);
});
