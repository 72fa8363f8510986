import type { GetRecommendedMusicMatchingProfileQuery } from '#/api/oblune/graphql/generated';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import type { HomeDeck } from '#/transformers/home/types';

/**
 * Takes somebody out of the home deck and the suggested friends. The cards before the one on screen stay, or it
 * would become another.
 */
export function removeFromDeck(profileId: number) {
  const current = AppAtomStore.get(FocusedHomeCardIndex);
  const update = ({ cards, isOver }: HomeDeck) => ({
    cards: cards.filter((card, place) => place < current || card.profileId !== profileId),
    isOver,
  });
  // Read again, the suggestions would lose whoever has just been asked as well.
  const suggestOthers = ({ homePage }: GetRecommendedMusicMatchingProfileQuery) => {
    const cards = homePage.cards.filter(({ data }) => !('profileId' in data) || data.profileId !== profileId);
    return { homePage: { ...homePage, cards } };
  };
  patchQueries([
    { key: [InvalidateQueryKeys.HomePage], update },
    { key: ['GetRecommendedMusicMatchingProfile'], update: suggestOthers },
  ]);
}
