import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { TotalTimeListenedAtom } from '#/states/Player/totalTimeListenedAtom';
import { signIn } from '#/states/testing/signIn';
import { PlayerAnalytics } from './PlayerAnalytics';
import type { AudioPlayerTrack } from './PlayerTransformer';

jest.mock('#/api/oblune/oblune-client/ObluneClient', () => ({
  ObluneClient: { authorizedRequest: jest.fn(async () => ({})) },
}));

const track = (itemReleaseId: number, more: Partial<AudioPlayerTrack> = {}) =>
  ({ itemId: 5, itemReleaseId, url: 'u', duration: 300, state: 'Available', ...more }) as AudioPlayerTrack;

/** What the backend was told, in short. */
const reports = () =>
  jest
    .mocked(ObluneClient.authorizedRequest)
    .mock.calls.map(([, path, body]) => [
      path.split('/').pop(),
      (body as any).endCause,
      (body as any).duration,
    ]);

const listen = (from: number, to: number, duration = 300, step = 1) => {
  for (let position = from; position <= to; position += step) {
    PlayerAnalytics.processProgressEvent({ position, duration });
  }
};
const change = (next?: AudioPlayerTrack) => {
  PlayerAnalytics.processTrackChangedEvent(next);
  PlayerAnalytics.setActiveTrack(next);
};

beforeEach(() => {
  jest.mocked(ObluneClient.authorizedRequest).mockClear();
  PlayerAnalytics.forget();
  AppAtomStore.set(TotalTimeListenedAtom, 0);
  signIn(1, { id: 8 });
});

it.each([
  ['a stretch that another track ends', () => listen(1.5, 10.5), 'CHANGED', 10.5],
  ['one that came to the end of its track', () => listen(1.5, 19.5, 20, 0.5), 'FINISHED', 19.5],
  ['only what was heard after a jump', () => (listen(1.5, 5.5), listen(60, 70)), 'CHANGED', 10],
])('reports %s', (_name, hear, endCause, seconds) => {
  change(track(1));
  hear();
  change(track(2));
  expect(reports().filter(([path]) => path === 'stream')).toEqual([['stream', endCause, seconds]]);
});

it('reports nothing of the same track, of silence, and of a track that can’t be had', () => {
  change(track(1));
  change(track(1));
  change(track(2, { state: 'Unavailable' }));
  listen(1.5, 40.5);
  change(track(3));
  expect(reports()).toEqual([]);
});

it.each([
  ['half a minute', 300, 29.5, 30.5],
  ['most of a short track', 20, 16.5, 17.5],
])('bills a stretch once, after %s', (_name, duration, before, after) => {
  change(track(1));
  listen(1.5, before, duration);
  expect(reports()).toEqual([]);
  listen(after, after + 1, duration);
  expect(reports()).toEqual([['billable-stream', undefined, undefined]]);

  PlayerAnalytics.fireTrackSeekedEvent();
  listen(1.5, after, duration);
  expect(reports().map(([path]) => path)).toEqual(['billable-stream', 'stream', 'billable-stream']);
});

it('postpones the bill until there is a profile, and leaves an open stretch to nobody', () => {
  signIn(1);
  change(track(1));
  listen(1.5, 35.5);
  signIn(1, { id: 8 });
  listen(36.5, 36.5);
  expect(reports()).toHaveLength(1);

  PlayerAnalytics.forget();
  change(track(2));
  expect(reports()).toHaveLength(1);
});

it('ends the stretch of the queue’s last track', () => {
  change(track(1));
  listen(1.5, 10.5);
  PlayerAnalytics.processQueueEndedEvent();
  PlayerAnalytics.processQueueEndedEvent();
  change(track(2));
  expect(reports()).toEqual([['stream', 'FINISHED', 10.5]]);
});

it('adds up the time, and tells of the first five seconds', () => {
  const told = jest.fn();
  const stop = AppEventEmitter.on(Events.ACTIVE_TRACK_REACHED_5_SECONDS_PROGRESS, told);
  change(track(1));
  listen(1.5, 7.5);
  stop();
  expect(told).toHaveBeenCalledTimes(1);
  expect(AppAtomStore.get(TotalTimeListenedAtom)).toBe(7.5);
});

it.each([
  ['a wall', { gridId: 7 }, [{ gridId: 7 }]],
  ['no wall', { gridId: 0 }, [{}]],
  ['a wall that can’t be', { gridId: -1 }, []],
  ['an item that can’t be', { itemId: 0 }, []],
])('names %s', (_name, ids, named) => {
  change(track(1, ids));
  PlayerAnalytics.fireTrackSeekedEvent();
  const bodies = jest.mocked(ObluneClient.authorizedRequest).mock.calls.map(([, , body]) => body);
  const report = {
    profileId: 8,
    itemId: 5,
    itemReleaseId: 1,
    streamUrl: 'u',
    duration: 0,
    endCause: 'SEEKED',
  };
  expect(bodies).toEqual(named.map((more) => ({ ...report, ...more })));
});
