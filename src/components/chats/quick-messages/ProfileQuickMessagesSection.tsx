import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSpring,
  type SharedValue,
} from 'react-native-reanimated';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { IndentedRow } from '#/platform/indented-row';
import { ScrollLinked } from '#/platform/scroll-linked';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import { useReachPerson } from '../useReachPerson';
import { QuickMessageSheet } from './QuickMessageSheet';
import { DEFAULT_QUICK_MESSAGES } from './quickMessages';
import { useQuickMessageSheet } from './useQuickMessageSheet';

/** What a profile's lists keep free at their end while the chips show. */
export const ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT = 55;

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
  const playerHeight = useAdjustedBottomTabBarHeight();
  const [top, setTop] = useState(Infinity);
  // On a low screen they would cover the tabs: they come up behind these as the page scrolls.
  const lowered = Math.max(headerHeight - (top - playerHeight), 1);
  return (
    <TransitionView
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
      style={[styles.floating, SLIDE, { transform: [{ translateY: -playerHeight }] }]}
    >
      <ScrollLinked scrollY={scrollY} at={[0, lowered]} translateY={[lowered, 0]} style={styles.passing}>
        <IndentedRow indent={186} contentContainerStyle={styles.content}>
          {DEFAULT_QUICK_MESSAGES.map((message, index) => (
            <QuickMessage key={index} index={index} message={message} onPress={select} />
          ))}
        </IndentedRow>
      </ScrollLinked>
    </TransitionView>
  );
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
      <PressableOpacity haptic="impactMedium" onPress={() => onPress(message)}>
        <ObluneBlurView intensity={20} style={styles.pill}>
          <OBText variant="18RegularParagraph">{message}</OBText>
        </ObluneBlurView>
      </PressableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1, paddingBottom: 12 },
  passing: { pointerEvents: 'box-none' },
  content: { gap: 6, paddingRight: 16 },
  pill: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: 40,
  },
});
