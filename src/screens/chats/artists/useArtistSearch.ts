import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';

const REST_MS = 400;

/** Searches for artists once the person stops typing. */
export function useArtistSearch() {
  const { value: searchText, setDebounced: setSearchText, debouncedValue } = useDebouncedState('', REST_MS);
  const { data, ...search } = useSearchProfiles({ query: debouncedValue, artists: true, cached: false });
  return { ...search, searchText, setSearchText, results: data ?? [] };
}
