import { act, renderHook } from '@testing-library/react';
import { useAnimatedReaction } from 'react-native-reanimated';

import { createSharedValue } from './index.web';

test('animations hear of every change', async () => {
  const progress = createSharedValue({ position: 0 });
  const heard: number[] = [];
  renderHook(() =>
    useAnimatedReaction(
      () => progress.get().position,
      (position) => {
        heard.push(position);
      },
      [progress],
    ),
  );
  const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));

  await settle();
  progress.set({ position: 3 });
  await settle();
  progress.set((last) => ({ position: last.position + 1 }));
  await settle();
  expect(heard).toEqual([0, 3, 4]);
});
