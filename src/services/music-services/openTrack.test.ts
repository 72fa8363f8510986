import axios from 'axios';

import { LoggerService } from '#/core/logger/LoggerService';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { links } from '#/platform/links';
import * as toasts from '#/services/toast/systemToasts';
import { openAppleMusicTrack, openSpotifyTrack, openTrackByArtistAndTitle } from './openTrack';

const open = jest.spyOn(links, 'open').mockResolvedValue();
const log = jest.spyOn(LoggerService, 'error').mockReturnValue();
const get = jest.spyOn(axios, 'get');
const say = jest.spyOn(toasts, 'showErrorToast').mockReturnValue(() => {});

const PAGE = 'https://store.test/track/7';

beforeEach(() => jest.clearAllMocks());

it('opens the page that the store names first', async () => {
  get.mockResolvedValue({ data: { resultCount: 2, results: [{ trackViewUrl: PAGE }, {}] } });
  await openAppleMusicTrack(7);
  await openTrackByArtistAndTitle(' Mira Sol', 'Palms & Sand');
  expect(open.mock.calls).toEqual([[PAGE], [PAGE]]);
  expect(get.mock.calls.map(([, options]) => options?.params)).toEqual([
    { id: 7 },
    { term: ' Mira Sol Palms & Sand', media: 'music', entity: 'musicTrack', limit: 1 },
  ]);
});

it.each([
  ['No results found for track ID:', { id: 7 }, { resultCount: 0, results: [] }],
  [
    'URL not supported:',
    { url: 'javascript:1' },
    { resultCount: 1, results: [{ trackViewUrl: 'javascript:1' }] },
  ],
  ['Failed to open track', { error: expect.any(Error) }, '<html>'],
])('opens nothing, says so and logs "%s"', async (message, details, data) => {
  get.mockResolvedValue({ data });
  await openAppleMusicTrack(7);
  expect(open).not.toHaveBeenCalled();
  expect(log.mock.calls).toEqual([[message, details]]);
  expect(say).toHaveBeenCalledTimes(1);
});

it('keeps a Spotify id inside its part of the address', async () => {
  ServiceSettings.spotifyPlayerUrl = 'https://player.test';
  await openSpotifyTrack('../a?b=1#c d');
  expect(open).toHaveBeenCalledWith('https://player.test/track/..%2Fa%3Fb%3D1%23c%20d');
});
