import type { GetPublicProfilePageQuery } from '#/api/oblune/graphql/generated';
import { GetPublicProfilePageMapper } from './profilePage';
import { ProfileUtils } from './ProfileUtils';

const profile = { id: 4, handle: 'ada', isArtist: false, description: '' };
const map = (page: object) =>
  GetPublicProfilePageMapper({
    publicProfilePage: { isArtist: false, profile, ...page },
  } as unknown as GetPublicProfilePageQuery);
const item = (type: string) => ({
  id: 1,
  itemReleaseId: 2,
  type,
  releaseDate: '2026-01-02T00:00:00Z',
  content: { url: 'https://a/b.mp3' },
});
const nothing = { data: [], total: 0 };

test('a page without its lists has empty ones, of its own kind', () => {
  expect(map({ isArtist: true })).toMatchObject({
    isArtist: true,
    handle: 'ada',
    socialMedia: null,
    supporters: [],
    featuredIn: nothing,
    chatChannels: nothing,
    ownedTracks: nothing,
    streamed: nothing,
  });
  const personal = map({});
  expect(personal).toMatchObject({ isArtist: false, grid: null, feedPosts: nothing, topSupportedItems: [] });
  expect(personal).not.toHaveProperty('supporters');
  expect(GetPublicProfilePageMapper({ publicProfilePage: null })).toBeUndefined();
});

test('what can’t be shown is left out, and the backend’s count stays', () => {
  const stream = { streamId: 3, hidden: true, item: item('Track') };
  const support = { supportId: 8, supportingSince: '2026-01-02T00:00:00Z', amountSpent: 5 };
  expect(
    map({
      ownedTracks: { data: [item('Album'), item('Track')], total: 9 },
      topSupportedItems: [
        { ...support, item: item('Video') },
        { ...support, item: item('Album') },
      ],
      topSupportedArtists: [{ ...support, profile: { id: 6, name: 'Mira' } }],
      streamed: { data: [stream], total: 1 },
    }),
  ).toMatchObject({
    ownedTracks: { data: [{ resource: 'Track' }], total: 9 },
    topSupportedItems: [{ item: { resource: 'Album' } }],
    topSupportedArtist: [{ profileId: 6, name: 'Mira', collectorId: 8, picture: null, tier: null }],
    streamed: { data: [{ streamId: 3, hidden: true, isBlurred: false, streamedAt: null }] },
  });
});

test('a cover needs its colour, and twelve years are old enough', () => {
  const own = { id: 4, cover: 'https://a/b.jpg', coverColour: '#fff' };
  expect(ProfileUtils.calculatedCover(own).cover).toBe(own.cover);
  expect(ProfileUtils.calculatedCover({ ...own, coverColour: null }).cover).not.toBe(own.cover);

  jest.useFakeTimers({ now: new Date(2026, 4, 17, 9) });
  const birthdays = [new Date(2014, 4, 17), new Date(2014, 4, 18), new Date(2014, 4, 18).toISOString(), null];
  expect(birthdays.map(ProfileUtils.isUnderAge)).toEqual([false, true, true, false]);
});
