import { useAtomValue } from 'jotai';
import { StyleSheet, View } from 'react-native';

import { Loaded } from '#/components/placeholders/Loaded';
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

export function MusicMeetCards() {
  const { deck, openFilterBottomSheet } = useHomeCardContext();
  const { cards, activeCard, currentIndex, homeCardHeight: height, renderCard } = useHomeScreen();
  const isVerified = useAtomValue(IsVerifiedProfileAtom);
  useFloatingButton(HOME_CARD_BUTTON_HEIGHT + HOME_CARD_PADDING_VERTICAL);

  // Past the last card, whoever comes next is waited for.
  const isMissing = !activeCard && !deck.data?.isOver;
  return (
    <View style={styles.area}>
      <View style={{ height }}>
        <Loaded
          of={{ ...deck, data: isMissing ? undefined : deck.data }}
          waiting={<Skeleton height={height} radius={HOME_CARD_BORDER_RADIUS} />}
          isEmpty={() => !activeCard}
          empty={<HomeListEmpty openFilterSheet={openFilterBottomSheet} />}
        >
          {() => (
            <>
              <Coverable isCovered={!isVerified}>
                <CardStack
                  cards={cards}
                  currentIndex={currentIndex}
                  height={height}
                  renderCard={renderCard}
                />
              </Coverable>
              {!isVerified && <VerifyYourAccountCard height={height} />}
            </>
          )}
        </Loaded>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, paddingHorizontal: HOME_CARD_LIST_HORIZONTAL_PADDING },
});
