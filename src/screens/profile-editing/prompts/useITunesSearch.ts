import { useQuery } from '@tanstack/react-query';

import { createHttpInstance } from '#/api/oblune/oblune-client/createHttpInstance';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { transformITunesSearchResult } from '#/transformers/prompt/transformITunesSearchResult';

type SearchAnswer = Parameters<typeof transformITunesSearchResult>[0];

const client = createHttpInstance({ baseURL: ServiceSettings.musicSearchUrl });

const searchMusic = async (term: string, signal: AbortSignal) => {
  const params = { term, media: 'music', entity: 'musicTrack', limit: 20 };
  return (await client.get<SearchAnswer>('/search', { params, signal })).data;
};

/** Songs in the music store that can be played. An empty text finds nothing. */
export const useITunesSearch = (text: string) =>
  useQuery({
    queryKey: ['itunes-search', text],
    queryFn: ({ signal }) => searchMusic(text, signal),
    enabled: text !== '',
    select: transformITunesSearchResult,
  });
