import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withSpring } from 'react-native-reanimated';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { ScreenWidth } from '#/hooks/layout/deviceSize';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { IndentedRow } from '#/platform/indented-row';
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

/** Greetings that float over somebody's profile. A tap sends one and opens the sheet for more. */
export function ProfileQuickMessagesSection({ profileId }: { profileId: number }) {
  const { reach } = useReachPerson();
  const { quickMessagesBottomSheetRef, openQuickMessagesBottomSheet } = useQuickMessageSheet();

  const select = (message: string) =>
    reach(profileId, () => openQuickMessagesBottomSheet({ profileId, message, sourceScreen: 'profile' }));
  return (
    <>
      <QuickMessageList select={select} />
      <QuickMessageSheet bottomSheetRef={quickMessagesBottomSheetRef} />
    </>
  );
}

function QuickMessageList({ select }: { select(message: string): void }) {
  const playerHeight = useAdjustedBottomTabBarHeight();
  return (
    <TransitionView
      pointerEvents="box-none"
      style={[styles.floating, SLIDE, { transform: [{ translateY: -playerHeight }] }]}
    >
      <IndentedRow indent={186} contentContainerStyle={styles.content}>
        {DEFAULT_QUICK_MESSAGES.map((message, index) => (
          <QuickMessage key={index} index={index} message={message} onPress={select} />
        ))}
      </IndentedRow>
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
  content: { gap: 6, paddingRight: 16 },
  pill: {
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: 40,
  },
});
