import type { AudioStatus } from 'expo-audio';

import { network } from '#/platform/network';
import type { Subject } from '#/platform/observable';
import { createQueuePlayer } from './createQueuePlayer';

type QueuePlayer = ReturnType<typeof createQueuePlayer>;

/** One native player: what it holds, and what it was last told. */
const device = {
  source: null as string | null,
  isLoaded: false,
  isBuffering: false,
  paused: true,
  currentTime: 0,
  hear: (_status: Partial<AudioStatus>) => {},
};

jest.mock('expo-audio', () => ({
  createAudioPlayer: () =>
    Object.assign(device, {
      play: () => (device.paused = false),
      pause: () => (device.paused = true),
      replace: (source: string | null) => Object.assign(device, { source, isLoaded: false, currentTime: 0 }),
      seekTo: async (position: number) => void (device.currentTime = position),
      addListener: (_name: string, listener: typeof device.hear) => (device.hear = listener),
    }),
}));

jest.mock('#/platform/network', () => ({
  network: jest.requireActual('#/platform/observable').createSubject({ isConnected: true }),
}));
const setOnline = (isConnected: boolean) =>
  (network as unknown as Subject<object>).set({ isConnected, isInternetReachable: isConnected });

const tell = (status: Partial<AudioStatus> = {}) =>
  device.hear({ currentTime: device.currentTime, duration: 100, playing: !device.paused, ...status });

const sound = (position = 0) => {
  Object.assign(device, { isLoaded: true, currentTime: position });
  tell();
};

const track = (url: string) => ({ url, title: url, artist: '', artwork: '', duration: 100 });

function setUp() {
  const player = createQueuePlayer();
  player.setUp();
  const events: unknown[] = [];
  player.on('playbackState', ({ state }) => events.push(state));
  player.on('activeTrackChanged', ({ index }) => events.push(index));
  return { player, events };
}

beforeEach(() => {
  Object.assign(device, { source: null, isLoaded: false, paused: true, currentTime: 0 });
});

it('plays one track after the other, and the last one again when asked', () => {
  const { player, events } = setUp();
  player.replace([track('a'), track('b')], { index: 0, play: true });
  sound(40);
  tell({ didJustFinish: true });
  // The end of the first one is told twice.
  device.isBuffering = true;
  tell({ didJustFinish: true });
  device.isBuffering = false;
  expect([device.source, player.progress().position]).toEqual(['b', 0]);

  sound(99);
  tell({ didJustFinish: true });
  expect(events).toEqual([0, 'loading', 'playing', 1, 'loading', 'playing', 'ended']);
  expect([device.paused, player.progress().position]).toEqual([true, 100]);
  player.play();
  expect([device.source, device.currentTime, device.paused]).toEqual(['b', 0, false]);
});

it('fetches nothing for a paused queue until somebody wants to hear it', () => {
  const { player } = setUp();
  player.replace([track('a'), track('b')], { index: 1, play: false });
  player.seekTo(30);
  expect([device.source, player.state().state]).toEqual([null, 'paused']);
  player.play();
  expect([device.source, device.currentTime]).toEqual(['b', 30]);
});

it('continues where the connection was lost, but not against the listener’s will', () => {
  const { player } = setUp();
  const breakOff = () => {
    setOnline(false);
    device.isLoaded = false;
    tell({ error: 'gone' });
    expect(player.state().state).toBe('error');
    device.source = null;
  };
  player.replace([track('a')], { index: 0, play: true });
  sound(40);

  breakOff();
  setOnline(true);
  expect([device.source, device.currentTime, device.paused]).toEqual(['a', 40, false]);

  // The late news of a failure from before the connection came back.
  setOnline(false);
  setOnline(true);
  device.source = null;
  tell({ error: 'gone' });
  expect(device.source).toBe('a');

  sound(50);
  breakOff();
  player.pause();
  setOnline(true);
  expect([device.source, player.state().state]).toEqual([null, 'paused']);
});

it.each([
  ['a tapped track', (player: QueuePlayer) => player.replace([track('b')], { index: 0, play: true })],
  ['a press on "Play"', (player: QueuePlayer) => player.play()],
])('starts nothing by itself after %s has failed', (_what, ask) => {
  const { player } = setUp();
  player.replace([track('a')], { index: 0, play: true });
  sound(40);
  setOnline(false);
  device.isLoaded = false;
  tell({ error: 'gone' });
  ask(player);
  tell({ error: 'gone' });
  device.source = null;
  setOnline(true);
  expect([device.source, player.state().state]).toEqual([null, 'error']);
});

it('asks anew for a track that has failed, also when it was paused since', () => {
  const { player } = setUp();
  player.replace([track('a')], { index: 0, play: true });
  tell({ error: 'gone' });
  device.source = null;
  player.pause();
  player.play();
  expect(device.source).toBe('a');
});

it('follows the lock screen, on which a failed track is started again', () => {
  const { player } = setUp();
  player.replace([track('a'), track('b')], { index: 0, play: true });
  tell({ error: 'gone' });
  player.pause();
  // Android asks for it anew by itself.
  device.paused = false;
  sound();
  tell({ didJustFinish: true });
  expect([device.source, player.state().state]).toEqual(['b', 'loading']);
});

it('follows the system when it pauses for a call, and plays another track after one that can’t be loaded', () => {
  const { player, events } = setUp();
  player.replace([track('a'), track('b')], { index: 0, play: true });
  tell({ error: 'missing' });
  player.skipToNext();
  sound();
  device.paused = true;
  tell();
  device.paused = false;
  tell();
  expect(events).toEqual([0, 'loading', 'error', 1, 'loading', 'playing', 'paused', 'playing']);
});

it('distinguishes a jump in the notification from its own, and reports how far the track was heard before', () => {
  jest.useFakeTimers();
  const { player, events } = setUp();
  player.on('systemSeek', () => events.push('systemSeek'));
  player.on('progressUpdated', ({ position }) => events.push(position));
  player.replace([track('a')], { index: 0, play: true });
  sound(0);
  const goOn = (position: number) => {
    jest.advanceTimersByTime(300);
    sound(position);
  };
  goOn(10);
  events.length = 0;
  goOn(10.3);
  goOn(30.3);
  expect(events).toEqual([10.3, 'systemSeek', 30.3]);

  events.length = 0;
  player.seekTo(60);
  goOn(30.6);
  expect(events).not.toContain('systemSeek');
  jest.useRealTimers();
});

it('reports every second that was heard, however late the phone learns of it', () => {
  jest.useFakeTimers();
  const { player } = setUp();
  const told: number[] = [];
  player.on('progressUpdated', ({ position }) => told.push(position));
  player.replace([track('a')], { index: 0, play: true });
  jest.advanceTimersByTime(3200);
  sound(3);
  jest.advanceTimersByTime(2000);
  sound(5);
  jest.advanceTimersByTime(1700);
  device.currentTime = 6.7;
  player.pause();
  expect(told).toEqual([0, 0.5, 1.5, 2.5, 3, 3.5, 4.5, 5.5, 6.7]);

  // While it rests, the time that passes is no reason for another position.
  jest.advanceTimersByTime(60_000);
  told.length = 0;
  Object.assign(device, { paused: false, currentTime: 50 });
  tell();
  expect(told).toEqual([50]);
  jest.useRealTimers();
});

it('takes out what is to come and puts it back', () => {
  const { player } = setUp();
  player.replace(['a', 'b', 'c'].map(track), { index: 1, play: true });
  const upcoming = player.removeUpcoming();
  expect([upcoming.map(({ url }) => url), player.queue().length]).toEqual([['c'], 2]);
  player.append(upcoming);
  player.skipToNext();
  expect(device.source).toBe('c');
});

it('waits for what the system holds back, as during a call, unless that is taken back', () => {
  const { player } = setUp();
  player.replace([track('a')], { index: 0, play: true });
  sound(40);
  player.pause();
  const { play } = device as unknown as { play: () => void };
  Object.assign(device, { play() {} });
  player.play();
  tell();
  expect(player.state().state).toBe('buffering');
  player.pause();
  expect(player.state().state).toBe('paused');
  player.play();
  // The call is over.
  play();
  tell();
  expect(player.state().state).toBe('playing');
});
