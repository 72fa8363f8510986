import { useAtomValue } from 'jotai';
import { useEffect, type PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ControlledUpdateAtom, RecommendedUpdateAtom } from '#/states/ControlledUpdate/controlledUpdateAtoms';
import { Color } from '#/theme/Color';
import { RecommendedUpdateBanner } from './RecommendedUpdateBanner';

const BANNER_HEIGHT = 88;

/** Pushes the screens down to make room for the recommended update, until it is closed. */
export function BannerProvider({ children }: PropsWithChildren) {
  const { top } = useSafeAreaInsets();
  const decision = useAtomValue(ControlledUpdateAtom);
  const recommended = useAtomValue(RecommendedUpdateAtom);
  const isShown = decision?.updateRecommended === true && recommended?.ignored !== true;

  const visibility = useSharedValue(0);
  useEffect(() => visibility.set(withTiming(isShown ? 1 : 0)), [isShown, visibility]);
  const bannerStyle = useAnimatedStyle(() => ({
    height: visibility.get() * (BANNER_HEIGHT + top),
    opacity: visibility.get(),
  }));
  const screensStyle = useAnimatedStyle(() => ({ top: visibility.get() * BANNER_HEIGHT }));

  return (
    <>
      <Animated.View style={[styles.screens, screensStyle]}>{children}</Animated.View>
      <Animated.View style={[styles.banner, bannerStyle]} pointerEvents={isShown ? 'auto' : 'none'}>
        {isShown && <RecommendedUpdateBanner />}
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  screens: { ...StyleSheet.absoluteFill },
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    overflow: 'hidden',
    flexDirection: 'column-reverse',
    backgroundColor: Color.GREEN,
  },
});
