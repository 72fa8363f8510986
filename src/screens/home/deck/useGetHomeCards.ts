import { hashKey, useInfiniteQuery } from '@tanstack/react-query';
import { useAtomValue } from 'jotai';

import {
  GetTypedRecommendationDocument,
  HomeCardTypeFilter,
  UpdateProfileMatchPreferencesDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { LastHomeFeedRefreshTimestampAtom } from '#/states/Home/homeDeckAtoms';
import { HomeFiltersAtom } from '#/states/Home/homeFiltersAtom';
import { transformHomeCardSections } from '#/transformers/home/homeCards';
import { GenderFilterMapper, type HomeFilters } from '#/transformers/home/homeFilters';
import { getNextPageIndexParam } from '#/transformers/paging/paging';
import { usePicturePrefetch } from './usePicturePrefetch';

const toVariables = ({ gender, minAge, maxAge, location }: HomeFilters) => ({
  cardType: HomeCardTypeFilter.CardMusicMeetProfile,
  genders: GenderFilterMapper(gender),
  ageFrom: minAge,
  ageTo: maxAge,
  countryCodes: location?.countryCode ? [location.countryCode] : undefined,
});

const keyOf = (filters: HomeFilters) => [InvalidateQueryKeys.HomePage, toVariables(filters)];

/** Every request is the same: the backend deals whom it hasn't dealt yet, and ends each round with nobody. */
async function dealCards(filters: HomeFilters) {
  const { homePage } = await obluneFetch(GetTypedRecommendationDocument, toVariables(filters))();
  AppAtomStore.set(LastHomeFeedRefreshTimestampAtom, new Date().toISOString());
  return transformHomeCardSections(homePage.cards);
}

/** Where an earlier deck was left near its end, the first answer only ends that round. */
async function dealFirstCards(filters: HomeFilters) {
  const cards = await dealCards(filters);
  return cards.length > 0 ? cards : dealCards(filters);
}

/** The filters apply on this phone even if this fails. */
async function savePreferences(profileId: number, filters: HomeFilters) {
  const { genders, ageFrom, ageTo, countryCodes } = toVariables(filters);
  const input = {
    profileId,
    minAge: ageFrom,
    maxAge: ageTo ?? null,
    gender: genders ?? [],
    countryCodes: countryCodes ?? [],
  };
  try {
    const data = await obluneFetch(UpdateProfileMatchPreferencesDocument, { input })();
    LoggerService.debug('Profile match preferences updated', { data });
  } catch (error) {
    LoggerService.error('Error updating profile match preferences', { error, filters });
  }
}

export function useGetHomeCards() {
  const profileId = useActiveProfileId();
  const filters = useAtomValue(HomeFiltersAtom);
  const queryKey = keyOf(filters);
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam: page }) => (page === 0 ? dealFirstCards(filters) : dealCards(filters)),
    initialPageParam: 0,
    getNextPageParam: getNextPageIndexParam,
    // A new deal would skip those who haven't been seen.
    staleTime: Infinity,
  });
  const loadMoreCards = useEndReached(query);
  usePicturePrefetch(query.data?.pages);

  /** Starts over with a new first card. */
  const resetCards = () => queryClient.resetQueries({ queryKey, exact: true });

  const setFilters = async (next: HomeFilters) => {
    const nextKey = keyOf(next);
    const isSameDeck = hashKey(nextKey) === hashKey(queryKey);
    // An older deck would bring back people who have been skipped since.
    if (!isSameDeck) queryClient.removeQueries({ queryKey: nextKey, exact: true });
    AppAtomStore.set(HomeFiltersAtom, next);
    if (profileId !== undefined) await savePreferences(profileId, next);
    if (isSameDeck) await resetCards();
  };

  return {
    cards: query.data?.pages.flat() ?? [],
    filters,
    isLoading: query.isFetching && !query.isFetchingNextPage,
    isFetchingNextPage: query.isFetchingNextPage,
    // Offline, nothing fails: the request waits.
    error: query.error ?? query.isPaused,
    loadMoreCards,
    resetCards,
    setFilters,
  };
}
