import { Cached_SearchProfilesDocument, SearchProfilesDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { navigateToProfile } from '#/navigation/navigateTo';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';
import type { PublicProfile } from '#/transformers/profile/types';
import { readEach } from '#/transformers/readEach';
import { useSearch } from './useSearch';
import { SearchFacet, useSearchAnalytics } from './useSearchAnalytics';

interface Input {
  query: string;
  /** Artists, or everybody else. */
  artists: boolean;
  /** Answers faster, and knows artists alone. */
  cached: boolean;
}

export function useSearchProfiles({ query, artists, cached }: Input) {
  const { trackSearchResultSelectedEvent } = useSearchAnalytics({
    query,
    tab: artists ? SearchFacet.Artists : SearchFacet.People,
  });
  const search = useSearch({
    key: [cached ? 'CachedSearchProfiles' : 'SearchProfiles', artists, query],
    query,
    async fetchRows(page) {
      const { searchProfiles } = cached
        ? await obluneFetch(Cached_SearchProfilesDocument, page)()
        : await obluneFetch(SearchProfilesDocument, {
            ...page,
            strategy: artists ? 'artists' : 'collectors',
          })();
      return readEach(searchProfiles, (profile) => transformPublicProfile(profile));
    },
  });

  return {
    ...search,
    onPress({ id: profileId, isArtist }: PublicProfile) {
      trackSearchResultSelectedEvent({ profileId });
      navigateToProfile({ profileId, isArtist });
    },
  };
}
