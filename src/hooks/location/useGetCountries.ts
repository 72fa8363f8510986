import { keepPreviousData as keepIt, useQuery } from '@tanstack/react-query';

import { OBLUNE_API_HOST } from '#/core/settings/buildConstants';
import { wait } from '#/utils/wait';

export interface CountrySearchResult {
  name: string;
  /** The flag. */
  emoji: string;
  code: string;
}

const transformCountrySearchResult = (countries: CountrySearchResult[]): CountrySearchResult[] =>
  countries.map(({ name, emoji, code }) => ({ name, emoji, code }));

interface Input {
  searchText: string;
  enabled?: boolean;
  /** How many milliseconds to wait for further typing. */
  debounce?: number;
  /** Shows the last countries while others load. */
  keepPreviousData?: boolean;
}

/** Countries by name; an empty text finds them all. */
export const useGetCountries = ({ searchText, enabled, debounce, keepPreviousData }: Input) =>
  useQuery({
    queryKey: ['countries', searchText],
    enabled,
    placeholderData: keepPreviousData ? keepIt : undefined,
    select: transformCountrySearchResult,
    async queryFn({ signal }): Promise<CountrySearchResult[]> {
      if (debounce) await wait(debounce);
      if (signal.aborted) return [];
      const query = searchText && `?query=${encodeURIComponent(searchText)}`;
      const answer = await fetch(`${OBLUNE_API_HOST}/location/country${query}`, { signal });
      const countries: unknown = answer.ok && (await answer.json());
      if (!Array.isArray(countries)) throw new Error(`The country search answered ${answer.status}`);
      return countries;
    },
  });
