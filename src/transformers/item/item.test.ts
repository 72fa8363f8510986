import type {
  GridFragment,
  ItemFragment,
  ItemStreamFragment,
  SupportedItemFragment,
} from '#/api/oblune/graphql/generated';
import { isAlbumItem, isAudioPlayerTrack, isTrackItem } from './itemTypes';
import { transformItemStreams } from './itemStream';
import { transformGrid } from './transformGrid';
import {
  transformAnyItem,
  transformAnyItems,
  transformSupportedItem,
  transformTrackItem,
  transformTrackItems,
} from './transformItem';

jest.mock('expo-asset', () => ({ Asset: { fromModule: () => ({ localUri: null, uri: 'muted.mp3' }) } }));

const item = (more: object = {}) =>
  ({
    id: 12,
    itemReleaseId: 34,
    type: 'Track',
    artworkUrl: 'art',
    releaseDate: '2026-01-02T00:00:00Z',
    ...more,
  }) as ItemFragment;
const content = { url: 'https://a/b.mp3', provider: 'SPOTIFY', providerItemId: 's1', duration: 200 };

it.each([
  [
    'its content',
    { content },
    { url: 'https://a/b.mp3', duration: 200, provider: 'SPOTIFY', providerItemId: 's1' },
  ],
  [
    'silence without content',
    { content: null },
    { url: 'muted.mp3', duration: 5, provider: 'OBLUNE', providerItemId: null },
  ],
  [
    'silence for the muted file',
    { content: { ...content, url: 'https://a/muted-audio.mp3?x=1' } },
    { url: 'muted.mp3', duration: 5, provider: 'SPOTIFY', providerItemId: 's1' },
  ],
])('plays %s', (_name, record, played) => {
  expect(transformTrackItem(item(record))).toMatchObject({
    ...played,
    hash: '12-34',
    price: null,
    state: 'Available',
  });
});

it('keeps the kinds apart and drops unknown ones', () => {
  const records = [item({ content, price: 0 }), item({ type: 'Album' }), item({ type: 'Video' })];
  const [track, album, ...others] = transformAnyItems(records);

  expect([isTrackItem(track), isAlbumItem(track), isTrackItem(album), isAlbumItem(album)]).toEqual([
    true,
    false,
    false,
    true,
  ]);
  expect([track?.price, others]).toEqual([0, []]);
  expect(transformTrackItems(records)).toHaveLength(1);
  expect(transformAnyItem(records[2]!)).toBeUndefined();
  expect(transformSupportedItem({ item: records[2] } as SupportedItemFragment)).toBeUndefined();
  expect(transformSupportedItem({ item: records[0] } as SupportedItemFragment)).toMatchObject({
    tier: null,
    item: track,
  });
});

it('knows a track of the player’s queue by finite ids', () => {
  const track = { url: null, artwork: null, type: null, itemId: 1, itemReleaseId: 2 };
  expect([track, { ...track, itemId: NaN }, { ...track, itemId: '1' }, null].map(isAudioPlayerTrack)).toEqual(
    [true, false, false, false],
  );
});

it('hangs tracks on a wall', () => {
  const vinyl = { ...item(), id: undefined, itemId: 12, position: 3 };
  const grid = {
    gridId: 7,
    profileId: 1,
    profileHandle: 'bob',
    statistics: { duration: 9 },
    vinyls: [vinyl],
  };
  expect(transformGrid(grid as unknown as GridFragment)).toMatchObject({
    vinyls: [{ gridId: 7, position: 3, itemId: 12, hash: '7-3-34', resource: 'Track' }],
    duration: 9,
    gridOwner: { id: 1, handle: 'bob' },
  });
});

it('tells two plays of one song apart', () => {
  const plays = [1, 2].map((streamId) => ({ streamId, item: item() }) as ItemStreamFragment);
  const [first, second] = transformItemStreams(plays);
  expect(first!.hash).not.toBe(second!.hash);
});
