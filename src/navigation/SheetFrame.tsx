import type { ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationOptions, NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCardAnimation } from '@react-navigation/stack';
import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Reanimated from 'react-native-reanimated';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFrame } from '#/platform/frame';
import { useIsPastDoubleTap } from '#/platform/gestures/useIsPastDoubleTap';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { SheetGrabber } from './SheetGrabber';
import { useSheetDrag } from './useSheetDrag';

/** How much of the screen below stays visible above the tallest sheet. */
const TOP_GAP = 12;

interface SheetFrameProps {
  options: NativeStackNavigationOptions;
  navigation: NativeStackNavigationProp<ParamListBase>;
}

/** The browser's sheet: a screen that slides over a dimmed one and is dragged down to close. */
export function SheetFrame({ options, navigation, children }: PropsWithChildren<SheetFrameProps>) {
  const { height } = useFrame();
  const insets = useSafeAreaInsets();
  const { progress } = useCardAnimation().current;
  const isPastDoubleTap = useIsPastDoubleTap();
  const tallest = height - insets.top - TOP_GAP;
  const isClosable = options.gestureEnabled !== false;
  const { sheetRef, pan, sheetStyle, onLayout } = useSheetDrag({
    stops: restingHeights(options, height - insets.top, tallest),
    isClosable,
    navigation,
  });
  const slide = progress.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
  const radius = options.sheetCornerRadius ?? 20;
  return (
    <View style={styles.room}>
      <Animated.View
        style={[styles.backdrop, { opacity: progress }]}
        onStartShouldSetResponder={() => isClosable && isPastDoubleTap}
        onResponderRelease={() => navigation.goBack()}
      />
      <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
        <Animated.View pointerEvents="box-none" style={{ transform: [{ translateY: slide }] }}>
          <GestureDetector gesture={pan} touchAction="pan-x">
            <Reanimated.View
              ref={sheetRef}
              onLayout={onLayout}
              role="dialog"
              aria-modal
              aria-label={options.title}
              tabIndex={-1}
              style={[
                styles.sheet,
                { maxHeight: tallest, borderTopLeftRadius: radius, borderTopRightRadius: radius },
                options.contentStyle,
                sheetStyle,
              ]}
            >
              <View style={styles.content}>{children}</View>
              {options.sheetGrabberVisible && (
                <View style={styles.grip}>
                  <SheetGrabber />
                </View>
              )}
            </Reanimated.View>
          </GestureDetector>
        </Animated.View>
      </SafeAreaInsetsContext>
    </View>
  );
}

/** The heights at which the sheet may rest; none when it is as high as its contents. */
function restingHeights(options: NativeStackNavigationOptions, room: number, tallest: number): number[] {
  const { presentation, sheetAllowedDetents = [1] } = options;
  if (presentation !== 'formSheet') return [tallest];
  if (sheetAllowedDetents === 'fitToContents') return [];
  return sheetAllowedDetents.map((share) => Math.min(share * room, tallest));
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK_70 },
  sheet: {
    overflow: 'hidden',
    outlineStyle: 'solid',
    outlineWidth: 0,
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  /** Lies above lists, which would otherwise scroll under the finger. */
  grip: { position: 'absolute', top: 0, alignSelf: 'center', width: 120, height: 28, cursor: 'pointer' },
  content: { flexGrow: 1, flexShrink: 1, minHeight: 0 },
});
