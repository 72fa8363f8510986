import { createContext, useContext } from 'react';

import type { Read } from '#/hooks/query/useReadState';
import type { HomeCard, HomeDeck } from '#/transformers/home/types';

export interface HomeCards {
  deck: Read<HomeDeck>;
  loadMoreCards(): unknown;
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
