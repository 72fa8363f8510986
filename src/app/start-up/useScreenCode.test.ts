import { act, renderHook } from '@testing-library/react';

import { preloadScreen } from '#/app/navigation/MainStackNavigator';
import type { RootStackParamList } from '#/navigation/routes';
import { useScreenCode } from './useScreenCode';

jest.mock('#/app/navigation/MainStackNavigator', () => ({ preloadScreen: jest.fn() }));

it('stays ready when the code of an earlier first screen comes late', async () => {
  const arrivals: Partial<Record<string, () => void>> = {};
  jest
    .mocked(preloadScreen)
    .mockImplementation((name) => new Promise<void>((resolve) => (arrivals[name] = resolve)));
  const { result, rerender } = renderHook(useScreenCode, {
    initialProps: 'Onboarding' as keyof RootStackParamList,
  });
  rerender('Landing');
  await act(async () => arrivals.Landing!());
  await act(async () => arrivals.Onboarding!());
  expect(result.current).toBe(true);
});
