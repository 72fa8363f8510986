import { act, renderHook, waitFor } from '@testing-library/react';
import type { AudioStatus } from 'expo-audio';

import { runResets } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useMusicFeedTrack } from '#/hooks/feed/useMusicFeedTrack';
import { getItems } from '#/hooks/player/getItems';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { playWholeTracks } from '#/hooks/player/playWholeTracks';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { files } from '#/platform/files';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { CollectedContentDownloadsAtom } from '#/states/Collectables/downloadAtoms';
import {
  IsDebouncingFocusedPlayableItemAtom,
  PlayableCarouselScrollRefAtom,
} from '#/states/Player/focusedItemAtoms';
import { PlayerItemStatusInPlayer, PlayingStateAtom } from '#/states/Player/playbackAtoms';
import { ActivePlayableItemAtom, PlayerContext } from '#/states/Player/playerContextAtoms';
import { ActivePreviewTrackURLAtom } from '#/states/Player/previewAtoms';
import type { TrackItem } from '#/transformers/item/types';
import { wait } from '#/utils/wait';
import { NativePlayerProvider } from './NativePlayerProvider';

class MockPlayer {
  isLoaded = false;
  isBuffering = false;
  paused = true;
  currentTime = 0;
  hear = (_status: Partial<AudioStatus>) => {};
  constructor(public source: string | null) {}
  play() {
    this.paused = false;
  }
  pause() {
    this.paused = true;
  }
  replace(source: string | null) {
    Object.assign(this, { source, isLoaded: false, currentTime: 0 });
  }
  async seekTo(position: number) {
    this.currentTime = position;
  }
  addListener(_name: string, listener: MockPlayer['hear']) {
    this.hear = listener;
    return { remove() {} };
  }
  remove() {}
  release() {}
  /** The sound has arrived. */
  load(status: Partial<AudioStatus> = {}) {
    this.isLoaded = true;
    this.hear({ currentTime: this.currentTime, duration: 100, ...status });
  }
}

const mockPlayers: MockPlayer[] = [];

jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => {},
  createAudioPlayer: (source: string | null) => {
    const player = new MockPlayer(source);
    mockPlayers.push(player);
    return player;
  },
}));
jest.mock('#/platform/files', () => ({
  files: {
    documentFile: (...path: string[]) => path.join('/'),
    list: jest.fn(async () => []),
    exists: jest.fn(async () => false),
    localAddress: async (file: string) => `phone:${file}`,
  },
}));
jest.mock('#/core/optimizeImageUrl', () => ({ optimizeImageUrl: ({ uri }: { uri: string }) => uri }));
jest.mock('#/hooks/player/getItems', () => ({ getItems: jest.fn() }));
jest.mock('#/hooks/collectables/useGetItem', () => ({
  useLazyGetItemById: () => ({ getItemById: () => new Promise(() => {}) }),
}));
jest.mock('#/services/toast/systemToasts');
jest.mock('#/api/oblune/oblune-client/ObluneClient', () => ({
  ObluneClient: { authorizedRequest: async () => ({}) },
}));

const track = (id: number) =>
  ({
    itemId: id,
    itemReleaseId: id,
    hash: `${id}`,
    url: `${id}.mp3`,
    duration: 100,
    resource: 'Track',
    artwork: '',
    releaseDate: new Date(),
  }) as TrackItem;
const playlist = [1, 2, 3, 4].map(track);

const sounding = () => mockPlayers.filter(({ paused }) => !paused).map(({ source }) => source);
const queue = () => mockPlayers[0]!;

let preview: { current: ReturnType<typeof usePreviewPlayback> };

beforeAll(async () => {
  AppAtomStore.set(PlayerContext, { playlist, activePlayableIdx: 1 });
  preview = renderHook(usePreviewPlayback, { wrapper: NativePlayerProvider }).result;
  await waitFor(() => AudioPlayerService.playlist.player.activeTrack()!.url);
});

const tap = (activePlayableIdx: number) =>
  audioPlayerController.setPlaylist({ playlist, activePlayableIdx, mode: 'force-play' });
const start = (activePlayableIdx: number) => act(() => tap(activePlayableIdx));

async function startPreview(previewUrl: string) {
  const started = preview.current.playTrack({ previewUrl });
  await act(async () => mockPlayers.at(-1)!.load());
  await act(() => started);
}

it('has what played last ready after a restart', async () => {
  expect(sounding()).toEqual([]);
  await act(() => AudioPlayerService.playOrPause());
  act(() => queue().load());
  expect(sounding()).toEqual(['2.mp3']);
  await act(() => AudioPlayerService.playOrPause());
});

it('plays what played last, however soon after a restart', () =>
  jest.isolateModulesAsync(async () => {
    const fresh = {
      ...jest.requireActual<{ AppAtomStore: typeof AppAtomStore }>('#/core/storage/AppAtomStore'),
      ...jest.requireActual<{ PlayerContext: typeof PlayerContext }>('#/states/Player/playerContextAtoms'),
      ...jest.requireActual<{ AudioPlayerService: typeof AudioPlayerService }>(
        '#/services/AudioPlayerHandler/AudioPlayerService',
      ),
    };
    fresh.AppAtomStore.set(fresh.PlayerContext, { playlist, activePlayableIdx: 1 });
    await fresh.AudioPlayerService.playOrPause();
    expect(sounding()).toEqual(['2.mp3']);
    await fresh.AudioPlayerService.pause();
  }));

it('lets a preview play on while the queue loads, and has the queue ready afterwards', async () => {
  await startPreview('first');
  await act(() => AudioPlayerService.restoreQueue());
  expect(sounding()).toEqual(['first']);
  await act(() => AudioPlayerService.playOrPause());
  act(() => queue().load());
  expect(sounding()).toEqual(['2.mp3']);

  const tapped = tap(2);
  await startPreview('second');
  await tapped;
  expect(sounding()).toEqual(['second']);
  await act(() => AudioPlayerService.playOrPause());
  act(() => queue().load());
  expect(sounding()).toEqual(['3.mp3']);
});

it('starts the sound before the screens are drawn', async () => {
  const started = tap(2);
  expect(sounding()).toEqual(['3.mp3']);
  await act(() => started);
});

it('plays a downloaded track from its file, and of two taps the second, whichever is ready first', async () => {
  const download = { itemReleaseId: 1, progress: 1, status: 'COMPLETED' as const };
  AppAtomStore.set(CollectedContentDownloadsAtom, { 1: download });
  const late = () => new Promise<boolean>((resolve) => setTimeout(resolve, 20, true));
  jest.mocked(files.exists).mockImplementationOnce(late);
  await act(() => Promise.all([tap(0), tap(2)]));
  expect(sounding()).toEqual(['3.mp3']);

  jest.mocked(files.exists).mockResolvedValue(true);
  await start(0);
  expect(sounding()).toEqual(['phone:tracks/1.mp3']);

  // One that is downloaded while the queue plays, too.
  await start(1);
  await act(async () =>
    AppAtomStore.set(CollectedContentDownloadsAtom, { 3: { ...download, itemReleaseId: 3 } }),
  );
  expect(sounding()).toEqual(['2.mp3']);
  act(() => queue().hear({ didJustFinish: true }));
  expect(sounding()).toEqual(['phone:tracks/3.mp3']);

  // The next user finds the file, but has not downloaded it.
  await act(() => runResets('sign-out'));
  await start(0);
  expect(sounding()).toEqual(['1.mp3']);
});

it('keeps playing when the listener skips faster than the tracks load', async () => {
  await start(0);
  act(() => queue().load());
  await act(() => audioPlayerController.goToNextPlayable());
  await act(() => audioPlayerController.goToNextPlayable());
  expect(sounding()).toEqual(['3.mp3']);

  await act(() => AudioPlayerService.playOrPause());
  expect([sounding(), AppAtomStore.get(PlayingStateAtom)]).toEqual([[], false]);
});

it('takes a track that still loads for playing, and a press for a pause', async () => {
  await act(() => AudioPlayerService.pause());
  await start(0);
  expect(AppAtomStore.get(PlayingStateAtom)).toBe(true);
  await act(() => AudioPlayerService.playOrPause());
  expect([sounding(), AppAtomStore.get(PlayingStateAtom)]).toEqual([[], false]);
});

it.each([
  ['still loads', () => {}],
  ['has failed', () => queue().hear({ error: 'gone' })],
])('plays the next track when this one %s', async (_what, happen) => {
  await act(() => AudioPlayerService.pause());
  await start(0);
  act(happen);
  await act(() => audioPlayerController.goToNextPlayable());
  expect(sounding()).toEqual(['2.mp3']);
});

it('continues with the whole of a collected track where its preview was, on a wall too', async () => {
  const previewOf = (id: number) => ({ ...track(id), url: `https://previews.test/${id}` });
  const vinyls = [1, 2].map((id) => ({ ...previewOf(id), gridId: 7, position: id, hash: `7-${id}` }));
  const wall = { gridId: 7, vinyls, duration: 60, gridOwner: { id: 1, handle: 'ines' } };
  await act(() => audioPlayerController.setPlaylist({ playlist: [wall], mode: 'force-play' }));
  act(() => queue().load());
  queue().currentTime = 12;
  const isSkipping = () => AppAtomStore.get(IsDebouncingFocusedPlayableItemAtom);
  await waitFor(() => expect(isSkipping()).toBe(false));

  jest
    .mocked(getItems)
    .mockResolvedValueOnce([previewOf(1)])
    .mockResolvedValueOnce([track(1)]);
  await act(() => playWholeTracks([1]));
  act(() => queue().load());
  expect([sounding(), queue().currentTime]).toEqual([['1.mp3'], 12]);
  expect(isSkipping()).toBe(false);

  // What isn't heard yet is exchanged without a gap.
  jest.mocked(getItems).mockResolvedValueOnce([track(2)]);
  queue().currentTime = 20;
  await act(() => playWholeTracks([2]));
  expect([sounding(), queue().currentTime]).toEqual([['1.mp3'], 20]);
  await act(() => audioPlayerController.goToNextPlayable());
  expect(sounding()).toEqual(['2.mp3']);
});

it('plays a preview on without a gap while another track is collected', async () => {
  const previews = [1, 2].map((id) => ({ ...track(id), url: `https://previews.test/${id}` }));
  await act(() => audioPlayerController.setPlaylist({ playlist: previews, mode: 'force-play' }));
  act(() => queue().load());
  jest.mocked(getItems).mockResolvedValueOnce([track(2)]);
  await act(() => playWholeTracks([2]));
  expect([sounding(), queue().isLoaded]).toEqual([['https://previews.test/1'], true]);
});

it('continues with a track that was downloaded before the whole of it was known', async () => {
  const known = { ...track(1), url: 'https://previews.test/1' };
  await act(() => audioPlayerController.setPlaylist({ playlist: [known], mode: 'force-play' }));
  act(() => queue().load());
  const download = { itemReleaseId: 1, progress: 1, status: 'COMPLETED' as const };
  jest.mocked(getItems).mockImplementationOnce(async () => {
    AppAtomStore.set(CollectedContentDownloadsAtom, { 1: download });
    await wait(0);
    return [track(1)];
  });
  await act(() => playWholeTracks([1]));
  expect(sounding()).toEqual(['phone:tracks/1.mp3']);
  await act(async () => AppAtomStore.set(CollectedContentDownloadsAtom, {}));
});

it('falls silent with an empty playlist', async () => {
  await start(0);
  act(() => queue().load());
  await act(() => audioPlayerController.setPlaylist({ playlist: [], mode: 'force-play' }));
  expect([sounding(), AppAtomStore.get(PlayingStateAtom)]).toEqual([[], false]);
  await act(() => AudioPlayerService.playOrPause());
  expect(sounding()).toEqual([]);
});

it('continues with the list in which the playing track was tapped', async () => {
  await start(1);
  act(() => queue().load());
  const tapAgain = () =>
    act(() => audioPlayerController.setPlaylist({ playlist: [2, 9].map(track), mode: 'toggle-or-play' }));
  await tapAgain();
  await tapAgain();
  expect(sounding()).toEqual(['2.mp3']);
  act(() => AudioPlayerService.notifyListeners('remoteNext', {}));
  expect([sounding(), AppAtomStore.get(ActivePlayableItemAtom)?.itemId]).toEqual([['9.mp3'], 9]);
});

it('brings the carousel to the playing track, whoever chose it', async () => {
  const scrollToIndex = jest.fn();
  AppAtomStore.set(PlayableCarouselScrollRefAtom, { scrollToIndex });
  await start(2);
  act(() => AudioPlayerService.notifyListeners('remoteNext', {}));
  expect(scrollToIndex.mock.calls).toEqual([2, 3].map((index) => [{ index, animated: true }]));
});

it('starts a track over before it goes back', async () => {
  await start(1);
  act(() => queue().load());
  queue().currentTime = 2.5;
  await act(() => audioPlayerController.goToPrevPlayable());
  expect([sounding(), queue().currentTime]).toEqual([['2.mp3'], 0]);
  await act(() => audioPlayerController.goToPrevPlayable());
  expect(sounding()).toEqual(['1.mp3']);
});

it('stops after the track while the queue is held, and starts only what has ended over', async () => {
  await start(0);
  act(() => queue().load());
  const hold = () => act(() => AudioPlayerService.pauseAutoplay());
  const letGo = () => act(() => AudioPlayerService.resumeAutoplay());

  await hold();
  queue().currentTime = 99.5;
  await letGo();
  expect([sounding(), queue().currentTime]).toEqual([['1.mp3'], 99.5]);

  await hold();
  await act(() => AudioPlayerService.playOrPause());
  act(() => queue().hear({ currentTime: 99.5 }));
  await letGo();
  expect(sounding()).toEqual([]);
  await act(() => AudioPlayerService.playOrPause());
  act(() => queue().load());

  await hold();
  act(() => queue().hear({ didJustFinish: true }));
  expect(sounding()).toEqual([]);
  await letGo();
  expect([sounding(), queue().currentTime]).toEqual([['1.mp3'], 0]);
  act(() => queue().hear({ didJustFinish: true }));
  expect(sounding()).toEqual(['2.mp3']);
});

it('replays a finished preview, and forgets it when the queue starts', async () => {
  const activeUrl = () => AppAtomStore.get(ActivePreviewTrackURLAtom);
  const play = () => startPreview('p');
  await start(0);
  await play();
  expect([sounding(), activeUrl()]).toEqual([['p'], 'p']);

  const release = jest.spyOn(mockPlayers.at(-1)!, 'release');
  act(() => {
    mockPlayers.at(-1)!.pause();
    mockPlayers.at(-1)!.load({ didJustFinish: true });
  });
  expect(activeUrl()).toBeNull();
  // Otherwise a headset's button could start it again.
  expect(release).toHaveBeenCalled();
  await play();
  expect([sounding(), activeUrl()]).toEqual([['p'], 'p']);

  await act(() => AudioPlayerService.playOrPause());
  act(() => queue().load());
  expect([sounding(), activeUrl()]).toEqual([['1.mp3'], null]);
});

it('marks no preview that can’t be played', async () => {
  const started = preview.current.playTrack({ previewUrl: 'broken' });
  await act(async () => mockPlayers.at(-1)!.hear({ error: 'missing' }));
  await act(() => started);
  expect(AppAtomStore.get(ActivePreviewTrackURLAtom)).toBeNull();
});

const curated = { ...track(9), provider: 'SPOTIFY' } as TrackItem;

it('stops and goes on at once with a track whose list is read anew', async () => {
  const tapRow = () =>
    audioPlayerController.setPlaylist({ playlist: [curated], mode: 'toggle-or-play', overrideRelease: true });
  jest.mocked(getItems).mockResolvedValueOnce([]);
  await act(tapRow);
  act(() => queue().load());
  jest.mocked(getItems).mockReturnValueOnce(new Promise(() => {}));
  for (const heard of [[], ['9.mp3']]) {
    await act(async () => void tapRow());
    expect(sounding()).toEqual(heard);
  }
});

it('takes a tapped track for playing while its list is read anew, and a second tap for a change of mind', async () => {
  await start(0);
  act(() => queue().load());
  let answer = (_items: []) => {};
  jest.mocked(getItems).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const tapRow = () =>
    audioPlayerController.setPlaylist({ playlist: [curated], mode: 'toggle-or-play', overrideRelease: true });
  // oxlint-disable-next-line react/capitalized-calls -- it makes an atom, not an element
  const readStatus = () => AppAtomStore.get(PlayerItemStatusInPlayer(curated));
  const late = tapRow();
  expect(readStatus()).toBe('playing');
  await act(tapRow);
  answer([]);
  await act(() => late);
  expect([sounding(), readStatus()]).toEqual([['1.mp3'], 'inactive']);
});

it('plays on when the song of a post is taken back before it has come', async () => {
  await start(0);
  act(() => queue().load());
  const post = renderAppHook(() => useMusicFeedTrack({ itemId: 9, itemReleaseId: 9 })).result;
  for (const isPlaying of [true, false]) {
    await act(async () => post.current.onPressPlayOrPauseIcon());
    expect([sounding(), post.current.isPlaying]).toEqual([['1.mp3'], isPlaying]);
  }
});

it.each([
  ['a release', { itemId: 1, itemReleaseId: 1 }, () => start(0)],
  ['a preview', { previewUrl: 'p' }, () => startPreview('p')],
])('pauses the song of a post there: %s', async (_what, song, play) => {
  await play();
  const post = renderAppHook(() => useMusicFeedTrack(song)).result;
  expect(post.current.isPlaying).toBe(true);
  await act(async () => post.current.onPressPlayOrPauseIcon());
  expect([sounding(), post.current.isPlaying]).toEqual([[], false]);
});

const pauseFromOutside = () => {
  queue().pause();
  queue().hear({});
};

it.each([
  ['another tap', () => start(2), ['3.mp3']],
  ['a pause', () => act(() => AudioPlayerService.playOrPause()), []],
  ['a pause on the lock screen', () => act(pauseFromOutside), []],
  ['a skip from there', () => act(() => AudioPlayerService.notifyListeners('remoteNext', {})), ['2.mp3']],
  ['a preview', () => startPreview('p'), ['p']],
  ['a sign-out', () => act(() => runResets('sign-out')), []],
])('plays nothing that is read only after %s', async (_what, happen, heard) => {
  await start(0);
  act(() => queue().load());
  let answer = (_items: []) => {};
  jest.mocked(getItems).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  const late = audioPlayerController.setPlaylist({
    playlist: [curated],
    mode: 'force-play',
    overrideRelease: true,
  });
  await happen();
  answer([]);
  await act(() => late);
  expect(sounding()).toEqual(heard);
});

it('falls silent and forgets everything at sign-out, pending requests included', async () => {
  await start(0);
  act(() => queue().load());
  const late = tap(1);
  await act(() => runResets('sign-out'));
  await act(() => late);
  expect([sounding(), AppAtomStore.get(PlayerContext), AppAtomStore.get(PlayingStateAtom)]).toEqual([
    [],
    null,
    false,
  ]);
});
