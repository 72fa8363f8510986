import { createContext, useContext } from 'react';

import type { HomeCard } from '#/transformers/home/types';

export interface HomeCards {
  cards: HomeCard[];
  /** The deck is being dealt. */
  isLoading: boolean;
  isFetchingNextPage: boolean;
  error: unknown;
  loadMoreCards(): unknown;
  resetCards(): unknown;
  addFriend(card: HomeCard): unknown;
  skipFriend(profileId: number): unknown;
  openFilterBottomSheet(): void;
}

export const HomeCardContext = createContext<HomeCards | null>(null);

export function useHomeCardContext() {
  const context = useContext(HomeCardContext);
  if (!context) throw new Error('useHomeCard must be used within HomeCardProvider');
  return context;
}
