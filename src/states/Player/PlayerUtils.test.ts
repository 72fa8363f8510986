import type { GridItem, TrackItem } from '#/transformers/item/types';
import type { PlaylistItem } from './playlistItems';
import { PlayerUtils } from './PlayerUtils';

const track = (itemReleaseId: number) =>
  ({ url: 'u', duration: 9, itemId: 1, itemReleaseId, resource: 'Track', artwork: 'a' }) as TrackItem;
const vinyl = (itemReleaseId: number, gridId = 7): GridItem => ({
  ...track(itemReleaseId),
  gridId,
  position: 0,
});
const grid = (...vinyls: (GridItem | null)[]): PlaylistItem => ({
  gridId: 7,
  vinyls,
  duration: 0,
  gridOwner: { id: 1, handle: 'a' },
});

const A = track(1);
const WALL = grid(vinyl(2), null, vinyl(3));
const D = track(4);
const playlist = [A, WALL, D];

it('counts the tracks of a wall one by one, without its empty cells', () => {
  expect(PlayerUtils.flatPlaylist(playlist).map(({ itemReleaseId }) => itemReleaseId)).toEqual([1, 2, 3, 4]);
  const toEntry = (index?: number) => PlayerUtils.getPlaylistIndexFromPlayableIndex(playlist, index);
  expect([-1, 0, 1, 2, 3, 4, undefined].map(toEntry)).toEqual([null, 0, 1, 1, 2, null, null]);
  const toTrack = (index: number) => PlayerUtils.getPlayableIndexFromPlaylistIndex(playlist, index);
  expect([-1, 0, 1, 2, 3].map(toTrack)).toEqual([null, 0, 1, 3, null]);
  expect(PlayerUtils.getPlayableIndexFromPlaylistIndex([grid(null), A], 1)).toBe(0);
  expect(() => PlayerUtils.getFirstPlayable(grid(null))).toThrow('No player item found');
});

it.each([
  ['next', PlayerUtils.getNextIndexes, playlist, 1, [2, 1]],
  ['next of the last', PlayerUtils.getNextIndexes, playlist, 3, [3, 2]],
  ['next of a single track', PlayerUtils.getNextIndexes, [A], 0, [0, null]],
  ['previous', PlayerUtils.getPreviousIndexes, playlist, 3, [2, 1]],
  ['previous of the first', PlayerUtils.getPreviousIndexes, playlist, 0, [0, 0]],
])('finds the %s', (_name, find, list, active, [playableIdx, playlistIdx]) => {
  expect(find(list, active)).toEqual({ playableIdx, playlistIdx });
});

it('finds an item again', () => {
  const { findPlaylistItemIndex, findPlayableItemIndex } = PlayerUtils;
  const entries = [D, WALL, vinyl(3, 99), vinyl(1), track(9)];
  expect(entries.map((item) => findPlaylistItemIndex(playlist, item))).toEqual([2, 1, 1, null, null]);
  const playables = [A, vinyl(3), vinyl(3, 99), track(3)];
  expect(playables.map((item) => findPlayableItemIndex(playlist, item))).toEqual([0, 2, null, null]);
});
