import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { LoggerService } from '#/core/logger/LoggerService';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { transformSearchCity, type SearchCity } from '#/transformers/formatting/cities';
import { ArrayUtils } from '#/utils/ArrayUtils';

const REST_MS = 500;
const SHORTEST_QUERY = 3;
const FIELDS = ['key', 'name', 'countryName', 'countryCode'] as const;

const isCity = (value: unknown): value is SearchCity =>
  typeof value === 'object' &&
  value !== null &&
  FIELDS.every((field) => typeof (value as Record<string, unknown>)[field] === 'string');

async function getLocationCity(params: { query?: string } = {}, signal?: AbortSignal) {
  const { data } = await ObluneClient.client.get<unknown>('/location/city', { params, signal });
  if (!Array.isArray(data) || !data.every(isCity)) throw new Error('The city search gave no list of cities');
  return data;
}

async function searchCities(query: string, signal: AbortSignal) {
  const found = await getLocationCity({ query }, signal);
  return ArrayUtils.uniqueBy(found, ({ key }) => key).map(transformSearchCity);
}

export function useCities() {
  const [query, setQuery] = useState('');
  const startTimer = useTimeout();
  // A full city name, with its country after a comma, has already been chosen.
  const isEnabled = query.length >= SHORTEST_QUERY && !query.includes(',');
  const search = useQuery({
    queryKey: ['COUNTRIES_AND_CITIES_SEARCH', query],
    queryFn: ({ signal }) =>
      searchCities(query, signal).catch((error: unknown) => {
        if (!signal.aborted) LoggerService.error('Error requesting cities', { error, query });
        throw error;
      }),
    enabled: isEnabled,
    gcTime: 0,
  });

  return {
    isLoading: isEnabled && search.isLoading,
    /** Undefined while there is nothing to search for. */
    search: isEnabled ? { ...search, query } : undefined,
    query,
    setSearchQuery: (text: string) => startTimer(() => setQuery(text.trim()), 0),
    /** Waits until typing pauses. */
    setSearchQueryDebounced: (text: string) => startTimer(() => setQuery(text.trim()), REST_MS),
  };
}
