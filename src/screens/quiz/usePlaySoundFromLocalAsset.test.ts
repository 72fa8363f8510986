import { act, renderHook } from '@testing-library/react';

import { usePlaySoundFromLocalAsset } from './usePlaySoundFromLocalAsset';

let load = () => {};
const mockSound = {
  /** Resolves once the sound plays, or is given up. */
  play: jest.fn(() => new Promise<void>((resolve) => (load = resolve))),
  pause: jest.fn(() => load()),
  remove: jest.fn(),
};
jest.mock('#/platform/audio', () => ({ createSound: () => mockSound }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});

it.each([
  ['plays one that loads in time', 400, 0],
  ['gives up one that doesn’t, so that the game goes on', 600, 1],
])('%s', async (_name, loadedAfter, pauses) => {
  const { result } = renderHook(() => usePlaySoundFromLocalAsset(1, 500));
  const hasGoneOn = jest.fn();
  void result.current().then(hasGoneOn);
  setTimeout(() => load(), loadedAfter);
  await act(() => jest.advanceTimersByTimeAsync(300));
  expect(hasGoneOn).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(250));
  expect(hasGoneOn).toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(mockSound.pause).toHaveBeenCalledTimes(pauses);
});
