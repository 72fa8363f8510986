import type { InfiniteData } from '@tanstack/react-query';

import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import type { HomeCard } from '#/transformers/home/types';

/** Takes somebody out of the home deck. The cards before the one on screen stay, or it would become another. */
export function removeFromDeck(profileId: number) {
  const current = AppAtomStore.get(FocusedHomeCardIndex);
  const update = (deck: InfiniteData<HomeCard[]>) => {
    let place = 0;
    const isLeft = (card: HomeCard) => place++ < current || card.profileId !== profileId;
    return { ...deck, pages: deck.pages.map((page) => page.filter(isLeft)) };
  };
  patchQueries([{ key: [InvalidateQueryKeys.HomePage], update }]);
}
