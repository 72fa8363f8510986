import { useRef, type PropsWithChildren } from 'react';

import type { BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useSkipFriend } from '#/hooks/friends/useSkipFriend';
import { transformMeetProfileCardToDetailedFriend } from '#/transformers/friend/detailedFriend';
import { HomeFilterSheet, type HomeFilterSheetData } from '../filters/HomeFilterSheet';
import { HomeCardContext } from './HomeCardContext';
import { useGetHomeCards } from './useGetHomeCards';

/** The deck with what can be done to it, for the header, the cards and the filters. */
export function HomeCardProvider({ children }: PropsWithChildren) {
  const { filters, setFilters, ...cards } = useGetHomeCards();
  const { addFriend } = useAddFriend();
  const skipFriend = useSkipFriend();
  const filterSheet = useRef<BottomSheetModalHandle<HomeFilterSheetData>>(null);

  return (
    <HomeCardContext
      value={{
        ...cards,
        addFriend: (card) =>
          addFriend({
            friend: transformMeetProfileCardToDetailedFriend(card),
            source: 'home',
            openNewFriendScreen: true,
          }),
        skipFriend,
        openFilterBottomSheet: () =>
          filterSheet.current?.present({ defaultValues: filters, onFilter: setFilters }),
      }}
    >
      {children}
      <HomeFilterSheet bottomSheetRef={filterSheet} />
    </HomeCardContext>
  );
}
