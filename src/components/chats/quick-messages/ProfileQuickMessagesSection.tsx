import { useEffect, useRef, useState, type ComponentRef } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { IndentedRow } from '#/platform/indented-row';
import { useInert } from '#/platform/inert';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import { useReachPerson } from '../useReachPerson';
import { QuickMessageSheet } from './QuickMessageSheet';
import { DEFAULT_QUICK_MESSAGES } from './quickMessages';
import { useQuickMessageSheet } from './useQuickMessageSheet';

/** What a profile's lists keep free at their end while the chips show. */
export const ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT = 55;

/** By as much, a page also moves while its header changes. */
const STEADY = 40;
const FIRST_DELAY_MS = 1000;
const NEXT_DELAY_MS = 50;
const SPRING = { duration: 2200, dampingRatio: 0.6, overshootClamping: true };
const SLIDE = transition(['transform'], 200);

interface Place {
  scrollY: SharedValue<number>;
  /** Where the profile's header with its tabs ends while the page is at its top. */
  headerHeight: number;
}

/** Greetings that float over somebody's profile. A tap sends one and opens the sheet for more. */
export function ProfileQuickMessagesSection({ profileId, ...place }: Place & { profileId: number }) {
  const { reach } = useReachPerson();
  const { quickMessagesBottomSheetRef, openQuickMessagesBottomSheet } = useQuickMessageSheet();

  const select = (message: string) =>
    reach(profileId, () => openQuickMessagesBottomSheet({ profileId, message, sourceScreen: 'profile' }));
  return (
    <>
      <QuickMessageList {...place} select={select} />
      <QuickMessageSheet bottomSheetRef={quickMessagesBottomSheetRef} />
    </>
  );
}

interface QuickMessageListProps extends Place {
  select(message: string): void;
}

function QuickMessageList({ scrollY, headerHeight, select }: QuickMessageListProps) {
  const row = useRef<ComponentRef<typeof TransitionView>>(null);
  const playerHeight = useAdjustedBottomTabBarHeight();
  const [place, setPlace] = useState({ y: Infinity, height: 0 });
  // On a low screen they would cover the tabs while the page is at its top.
  const isAway = useIsAway(scrollY, headerHeight - (place.y - playerHeight));
  useInert(row, isAway);
  return (
    <TransitionView
      ref={row}
      aria-hidden={isAway}
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setPlace(nativeEvent.layout)}
      style={[styles.floating, SLIDE, { transform: [{ translateY: isAway ? place.height : -playerHeight }] }]}
    >
      <IndentedRow indent={186} contentContainerStyle={styles.content}>
        {DEFAULT_QUICK_MESSAGES.map((message, index) => (
          <QuickMessage key={index} index={index} message={message} onPress={select} />
        ))}
      </IndentedRow>
    </TransitionView>
  );
}

/** Whoever scrolls down is reading. Less than `start` from its top, the page has no room for them. */
function useIsAway(scrollY: SharedValue<number>, start: number) {
  const [isAway, setIsAway] = useState(false);
  const isGoingDown = useSharedValue(false);
  const lastY = useSharedValue(0);
  useAnimatedReaction(
    () => scrollY.get(),
    (y) => {
      const moved = y - lastY.get();
      if (Math.abs(moved) < STEADY) return;
      lastY.set(y);
      isGoingDown.set(moved > 0 && y > 0);
    },
  );
  useAnimatedReaction(
    () => isGoingDown.get() || scrollY.get() < start,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsAway, now);
    },
  );
  return isAway;
}

interface QuickMessageProps {
  index: number;
  message: string;
  onPress(message: string): void;
}

function QuickMessage({ index, message, onPress }: QuickMessageProps) {
  const offset = useSharedValue(ScreenWidth);
  useEffect(() => {
    offset.set(withDelay(FIRST_DELAY_MS + index * NEXT_DELAY_MS, withSpring(0, SPRING)));
  }, [index, offset]);
  const entering = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  return (
    <Animated.View style={entering}>
      <PressableOpacity haptic="impactMedium" onPress={() => onPress(message)} style={styles.pill}>
        <OBText variant="18RegularParagraph">{message}</OBText>
      </PressableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1, paddingBottom: 12 },
  content: { gap: 6, paddingRight: 16 },
  pill: {
    paddingHorizontal: 15,
    paddingVertical: 7,
    // Parts them from a card of the same colour.
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    borderRadius: 40,
    backgroundColor: Color.WHITE_10_SOLID,
  },
});
