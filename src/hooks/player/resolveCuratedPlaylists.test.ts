import type { GridItem, TrackItem } from '#/transformers/item/types';
import { getItems } from './getItems';
import { resolveCuratedPlaylists } from './resolveCuratedPlaylists';

jest.mock('./getItems', () => ({ getItems: jest.fn() }));

const track = (itemId: number, provider: string, url = 'old') =>
  ({
    itemId,
    itemReleaseId: itemId,
    provider,
    url,
    duration: 9,
    resource: 'Track',
    artwork: '',
    hash: `${itemId}`,
  }) as TrackItem;
const vinyl: GridItem = { ...track(2, 'SPOTIFY'), gridId: 7, position: 1, hash: 'own' };
const wall = { gridId: 7, vinyls: [null, vinyl], duration: 0, gridOwner: { id: 1, handle: '' } };
const playlist = [track(1, 'SPOTIFY'), wall, track(3, 'OBLUNE'), track(1, 'SPOTIFY')];

it('reads the tracks of music services again, and leaves each in its place', async () => {
  jest.mocked(getItems).mockResolvedValue([track(1, 'OBLUNE', 'new'), track(2, 'OBLUNE', 'new')]);
  expect(await resolveCuratedPlaylists(playlist)).toMatchObject([
    { url: 'new' },
    { vinyls: [null, { url: 'new', gridId: 7, position: 1, hash: 'own' }] },
    { url: 'old' },
    { url: 'new' },
  ]);
  expect(getItems).toHaveBeenCalledWith([1, 2]);
});

it('requests nothing without such tracks, and plays on when none can be loaded', async () => {
  jest.mocked(getItems).mockClear().mockResolvedValue([]);
  expect(await resolveCuratedPlaylists([playlist[2]!])).toEqual([playlist[2]]);
  expect(getItems).not.toHaveBeenCalled();
  expect(await resolveCuratedPlaylists(playlist)).toBe(playlist);
});
