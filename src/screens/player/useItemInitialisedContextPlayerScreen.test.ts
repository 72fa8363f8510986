import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useItemInitialisedContextPlayerScreen } from './useItemInitialisedContextPlayerScreen';

const mockParams = { itemId: 4, itemReleaseId: 54 };
let mockIsFocused = true;
let mockLookup: { item?: object | null; isLoading: boolean };
const mockGoBack = jest.fn();
const mockSetPlaylist = jest.fn(async () => {});
const mockOpenAlbum = jest.fn();

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useRoute: () => ({ params: mockParams }),
  useIsFocused: () => mockIsFocused,
}));
jest.mock('#/hooks/collectables/useGetItem', () => ({
  useGetItem: () => mockLookup,
  useGetItemByItemId: () => ({ isLoading: false }),
}));
jest.mock('#/hooks/navigation/useGoBack', () => ({ useGoBack: () => mockGoBack }));
jest.mock('#/hooks/player/useAudioPlayerController', () => ({
  useAudioPlayerController: () => ({ setPlaylist: mockSetPlaylist }),
}));
jest.mock('#/navigation/navigateTo', () => ({
  navigateToAlbumItem: (...album: unknown[]) => mockOpenAlbum(...album),
}));

const TRACK = { resource: 'Track', itemId: 4, itemReleaseId: 54, artwork: '', url: 'a', duration: 9 };

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  mockIsFocused = true;
  mockLookup = { isLoading: true };
});
afterEach(() => jest.useRealTimers());

const open = () => {
  const showToast = jest.fn();
  const { result, rerender } = renderAppHook(useItemInitialisedContextPlayerScreen, { showToast });
  const answer = async (lookup: typeof mockLookup) => {
    mockLookup = lookup;
    rerender(undefined);
    await act(async () => {});
  };
  return { result, answer, showToast };
};

test('a track starts once, whatever the lookup brings later', async () => {
  const { result, answer } = open();
  await answer({ item: TRACK, isLoading: false });
  expect(result.current.isLoading).toBe(true);
  act(() => jest.advanceTimersByTime(750));
  expect(result.current).toMatchObject({ item: TRACK, isLoading: false });

  await answer({ item: TRACK, isLoading: true });
  await answer({ item: { ...TRACK, url: 'b' }, isLoading: false });
  await answer({ item: undefined, isLoading: false });
  expect(mockSetPlaylist.mock.calls).toEqual([[{ playlist: [TRACK], mode: 'force-play' }]]);
  expect(mockGoBack).not.toHaveBeenCalled();
  expect(result.current.isLoading).toBe(false);
});

test('an album opens on its page, and a missing item leads back with a message', async () => {
  const album = open();
  await album.answer({ item: { resource: 'Album', itemId: 4, itemReleaseId: 55 }, isLoading: false });
  expect(mockOpenAlbum).toHaveBeenCalledWith({ itemId: 4, itemReleaseId: 55 }, 'navigate');

  mockLookup = { isLoading: true };
  const missing = open();
  await missing.answer({ item: null, isLoading: false });
  expect(mockGoBack).toHaveBeenCalledTimes(1);
  expect(missing.showToast).toHaveBeenCalledTimes(1);
  expect(mockSetPlaylist).not.toHaveBeenCalled();
});

test('nothing starts under another screen', async () => {
  const { answer } = open();
  mockIsFocused = false;
  await answer({ item: TRACK, isLoading: false });
  expect(mockSetPlaylist).not.toHaveBeenCalled();
  mockIsFocused = true;
  await answer({ item: TRACK, isLoading: false });
  expect(mockSetPlaylist).toHaveBeenCalledTimes(1);
});
