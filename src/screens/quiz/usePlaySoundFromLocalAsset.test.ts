import { renderHook } from '@testing-library/react';

import { usePlaySoundFromLocalAsset } from './usePlaySoundFromLocalAsset';

jest.mock('#/platform/audio', () => ({
  /** Never loads: only pausing ends the wait for its start. */
  createSound() {
    let settle = () => {};
    return {
      play: () => new Promise<void>((resolve) => (settle = resolve)),
      pause: () => settle(),
      remove() {},
    };
  },
}));

it('leaves out a sound that does not load in time', async () => {
  const { result } = renderHook(() => usePlaySoundFromLocalAsset(1, 10));
  await expect(result.current()).resolves.toBeUndefined();
});
