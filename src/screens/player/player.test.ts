import type { PlaylistItem } from '#/states/Player/playlistItems';
import { convertSecondsToMMSS } from './controls/convertSecondsToMMSS';
import { getPlayerHeaderTitle } from './header/playerHeaderTitle';
import { foldDescription } from './preview/useDescriptionView';

test.each([
  [0, '00:00'],
  [-0, '00:00'],
  [65, '01:05'],
  [-65, '-01:05'],
  [6000, '100:00'],
])('%d seconds read %s', (seconds, text) => expect(convertSecondsToMMSS(seconds)).toBe(text));

const wall = (handle: string) => ({ gridId: 1, vinyls: [], duration: 0, gridOwner: { id: 7, handle } });
const track = (state: string) => ({
  resource: 'Track',
  itemId: 1,
  itemReleaseId: 1,
  artwork: '',
  url: 'a',
  duration: 1,
  name: 'Palms',
  state,
});

test.each([
  [wall('bass'), "=bass' grid"],
  [wall('=river'), "=river's grid"],
  [wall(''), undefined],
  [track('Preview'), 'This track is preview only'],
  [track('Unavailable'), 'This track is unavailable'],
  [track('Available'), 'Palms'],
  [null, undefined],
])('the header names what plays: %#', (entry, title) =>
  expect(getPlayerHeaderTitle(entry as PlaylistItem | null)?.title).toBe(title),
);

const LONG = 'a'.repeat(86);

test.each([
  ['a'.repeat(85), false, false, 'a'.repeat(85)],
  [LONG, false, true, 'a'.repeat(85)],
  ['one\ntwo\nthree', false, true, 'one\ntwo'],
  ['one\ntwo', false, false, 'one\ntwo'],
  ['wide'.repeat(9), true, true, 'wide'.repeat(9)],
])('a description folds only when there is more of it: %#', (text, isHigh, enableShowMore, folded) =>
  expect(foldDescription(text, isHigh)).toEqual({ enableShowMore, folded }),
);
