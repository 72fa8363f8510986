import { useFocusEffect } from '@react-navigation/native';
import { hashKey, queryOptions, useQuery } from '@tanstack/react-query';
import { Image } from 'expo-image';
import { useAtomValue } from 'jotai';
import { useCallback, useEffect } from 'react';

import {
  GetTypedRecommendationDocument,
  HomeCardTypeFilter,
  UpdateProfileMatchPreferencesDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { DEFAULT_IMAGE_CACHING } from '#/components/images/ObluneImage';
import { LoggerService } from '#/core/logger/LoggerService';
import { OBLUNE_IMAGE_WIDTH_MULTIPLIER, optimizeImageUrl } from '#/core/optimizeImageUrl';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useAppReopened } from '#/hooks/app-state/useAppState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { change, operation } from '#/services/changes/change';
import { FocusedHomeCardIndex, LastHomeFeedRefreshTimestampAtom } from '#/states/Home/homeDeckAtoms';
import { HomeFiltersAtom } from '#/states/Home/homeFiltersAtom';
import { transformHomeCardSections } from '#/transformers/home/homeCards';
import { GenderFilterMapper, type HomeFilters } from '#/transformers/home/homeFilters';
import type { HomeCard, HomeDeck } from '#/transformers/home/types';
import { addToDeck } from './addToDeck';
import { MUSIC_MEET_CARD_AVATAR_SIZE } from './homeCardLayout';

const OVER_FOR_MS = 5 * 60_000;

const toVariables = ({ gender, minAge, maxAge, location }: HomeFilters) => ({
  cardType: HomeCardTypeFilter.CardMusicMeetProfile,
  genders: GenderFilterMapper(gender),
  ageFrom: minAge,
  ageTo: maxAge,
  countryCodes: location?.countryCode ? [location.countryCode] : undefined,
});

const keyOf = (filters: HomeFilters) => [InvalidateQueryKeys.HomePage, toVariables(filters)];

async function dealCards(filters: HomeFilters) {
  const { homePage } = await obluneFetch(GetTypedRecommendationDocument, toVariables(filters))();
  AppAtomStore.set(LastHomeFeedRefreshTimestampAtom, new Date().toISOString());
  return transformHomeCardSections(homePage.cards);
}

/** Further people and a fresh look at the deck are the same request: the backend alone knows whom it deals. */
async function deal(filters: HomeFilters, isSecondTry = false): Promise<HomeDeck> {
  const readIndex = () => AppAtomStore.get(FocusedHomeCardIndex);
  // Whoever is skipped just before the request, or before the answer is there, may still be in it.
  const current = readIndex() - 1;
  const dealt = await dealCards(filters);
  const earlier = queryClient.getQueryData<HomeDeck>(keyOf(filters))?.cards ?? [];
  const cards = addToDeck(earlier, current, dealt);
  // An earlier round has only ended, or all who were dealt have been skipped meanwhile.
  const isNobodyLeft = cards.length === 0 || (dealt.length > 0 && readIndex() >= cards.length);
  if (isNobodyLeft && !isSecondTry) return deal(filters, true);
  return { cards, isOver: isNobodyLeft || dealt.length === 0 };
}

const deckOf = (filters: HomeFilters) =>
  queryOptions({
    queryKey: keyOf(filters),
    queryFn: () => deal(filters),
    // Whoever is still to come stays in place; once nobody is left, somebody new may have joined.
    staleTime: ({ state }) => (state.data?.isOver ? OVER_FOR_MS : Infinity),
  });

/** The filters apply on this phone even if this fails. */
function savePreferences(profileId: number, filters: HomeFilters) {
  const { genders, ageFrom, ageTo, countryCodes } = toVariables(filters);
  const input = {
    profileId,
    minAge: ageFrom,
    maxAge: ageTo ?? null,
    gender: genders ?? [],
    countryCodes: countryCodes ?? [],
  };
  return change({
    of: 'whom the deck shows',
    ...operation(UpdateProfileMatchPreferencesDocument, { input }),
    isRepeatable: true,
    failure: null,
  }).catch(() => undefined);
}

export function useGetHomeCards() {
  const profileId = useActiveProfileId();
  const filters = useAtomValue(HomeFiltersAtom);
  const deck = useQuery(deckOf(filters));
  usePicturePrefetch(deck.data?.cards);

  const lookForNewcomers = useCallback(() => void queryClient.prefetchQuery(deckOf(filters)), [filters]);
  useFocusEffect(lookForNewcomers);
  useAppReopened(lookForNewcomers);

  const setFilters = async (next: HomeFilters) => {
    const nextKey = keyOf(next);
    const isSameDeck = hashKey(nextKey) === hashKey(keyOf(filters));
    // An older deck would bring back people who have been skipped since.
    if (!isSameDeck) queryClient.removeQueries({ queryKey: nextKey, exact: true });
    AppAtomStore.set(HomeFiltersAtom, next);
    if (profileId !== undefined) await savePreferences(profileId, next);
    if (isSameDeck) await deck.refetch();
  };

  return {
    deck,
    filters,
    loadMoreCards: () =>
      deck.data?.isOver ? lookForNewcomers() : void deck.refetch({ cancelRefetch: false }),
    setFilters,
  };
}

/** Fetches the large pictures ahead, at the width at which the cards ask for them. */
function usePicturePrefetch(cards: HomeCard[] | undefined) {
  useEffect(() => {
    const addresses = cards?.flatMap(({ picture, profileId }) => {
      if (typeof picture === 'string') {
        const w = MUSIC_MEET_CARD_AVATAR_SIZE * OBLUNE_IMAGE_WIDTH_MULTIPLIER;
        return optimizeImageUrl({ uri: picture, w });
      }
      LoggerService.warn('Meet card profile is missing profile picture.', { profileId });
      return [];
    });
    if (addresses?.length) void Image.prefetch(addresses, DEFAULT_IMAGE_CACHING);
  }, [cards]);
}
