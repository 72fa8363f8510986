import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Coverable } from '#/components/sheets/Coverable';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import { IsVerifiedProfileAtom } from '#/states/Verification/verificationAtoms';
import { CardStack } from './CardStack';
import { useHomeCardContext } from './HomeCardContext';
import {
  HOME_CARD_BORDER_RADIUS,
  HOME_CARD_BUTTON_HEIGHT,
  HOME_CARD_LIST_HORIZONTAL_PADDING,
  HOME_CARD_PADDING_VERTICAL,
} from './homeCardLayout';
import { HomeListEmpty } from './HomeListEmpty';
import { useHomeScreen } from './useHomeScreen';
import { VerifyYourAccountCard } from './VerifyYourAccountCard';

/** The deck, or what stands in its place while there is nobody in it. */
export function MusicMeetCards() {
  const { cards, isLoading, isFetchingNextPage, error, ...deck } = useHomeCardContext();
  const { activeCard, currentIndex, homeCardHeight: height, renderCard } = useHomeScreen();

  const isVerified = useAtomValue(IsVerifiedProfileAtom);
  useFloatingButton(HOME_CARD_BUTTON_HEIGHT + HOME_CARD_PADDING_VERTICAL);

  const renderDeck = () => {
    if (isLoading || (!activeCard && isFetchingNextPage))
      return <Skeleton height={height} radius={HOME_CARD_BORDER_RADIUS} />;
    if (activeCard) {
      return (
        <>
          <Coverable isCovered={!isVerified}>
            <CardStack cards={cards} currentIndex={currentIndex} height={height} renderCard={renderCard} />
          </Coverable>
          {!isVerified && <VerifyYourAccountCard height={height} />}
        </>
      );
    }
    if (error) {
      return (
        <View style={{ height }}>
          <ErrorPlaceholder onRetry={cards.length > 0 ? deck.loadMoreCards : deck.resetCards} />
        </View>
      );
    }
    return <HomeListEmpty height={height} openFilterSheet={deck.openFilterBottomSheet} />;
  };
  return <View style={styles.area}>{renderDeck()}</View>;
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingHorizontal: HOME_CARD_LIST_HORIZONTAL_PADDING },
});
