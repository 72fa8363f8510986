import { AdType, AdWatchedSource } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { keptOf } from '#/services/changes/kept';
import { signIn } from '#/states/testing/signIn';
import { reportWatchedAd } from './reportWatchedAd';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));

test('an ad whose end comes after somebody else has signed in waits a day for whoever watched it', () => {
  const ad = { profileId: 7, adType: AdType.REWARDED, adSource: AdWatchedSource.EARN, watchedAt: Date.now() };
  signIn(2, { id: 8 });
  reportWatchedAd(ad, 1);
  expect([keptOf('watched-ad'), jest.mocked(obluneFetch).mock.calls]).toEqual([[], []]);
  signIn(1, { id: 7 });
  expect(keptOf('watched-ad')).toMatchObject([{ body: ad }]);
  jest.spyOn(Date, 'now').mockReturnValue(ad.watchedAt + 25 * 3_600_000);
  expect(keptOf('watched-ad')).toEqual([]);
});
