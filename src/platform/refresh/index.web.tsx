import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Color } from '#/theme/Color';
import type { PullToRefreshProps } from './types';
import { listenToPull } from './listenToPull';

export type { PullToRefreshProps };

const SIZE = 40;
const RESTING = 24;
const TRIGGER = 64;
const FARTHEST = 96;

/** Pass it to a scroll view or list as its `refreshControl`. */
export function PullToRefresh({
  refreshing,
  onRefresh,
  enabled = true,
  tintColor = Color.WHITE,
  progressViewOffset = 0,
  children,
  style,
}: PullToRefreshProps) {
  const room = useRef<View>(null);
  const pulled = useSharedValue(0);
  const [isPulling, setIsPulling] = useState(false);
  const isListening = enabled && !refreshing && !!onRefresh;
  const isOut = isPulling || refreshing;
  // Even a spinner that stands still and can't be seen costs time in every frame.
  const [isDrawn, setIsDrawn] = useState(isOut);
  if (isOut && !isDrawn) setIsDrawn(true);

  // The farther it goes, the harder it pulls back.
  const onPull = useEffectEvent((distance: number) => {
    setIsPulling(true);
    pulled.set(FARTHEST * (1 - Math.exp(-distance / FARTHEST)));
  });
  const onRelease = useEffectEvent(() => {
    setIsPulling(false);
    if (pulled.get() >= TRIGGER) onRefresh?.();
  });

  useEffect(() => {
    if (!isListening) return;
    const stop = listenToPull(room.current as unknown as HTMLElement, { onPull, onRelease });
    return () => {
      stop();
      // A refresh that begins by itself ends the pull.
      setIsPulling(false);
    };
  }, [isListening]);

  useEffect(() => {
    if (isPulling) return;
    const goal = refreshing ? RESTING + SIZE : 0;
    pulled.set(withTiming(goal, undefined, (isThere) => isThere && !refreshing && setIsDrawn(false)));
  }, [isPulling, pulled, refreshing]);

  const spinnerStyle = useAnimatedStyle(() => ({
    opacity: Math.min(pulled.get() / TRIGGER, 1),
    transform: [{ translateY: pulled.get() - SIZE }, { rotate: `${pulled.get() * 4}deg` }],
  }));

  const {
    flex,
    flexGrow = 1,
    flexShrink = 1,
    flexBasis,
    width,
    height,
    maxHeight,
  } = StyleSheet.flatten(style) ?? {};
  return (
    <View
      ref={room}
      style={[styles.room, { flex, flexGrow, flexShrink, flexBasis, width, height, maxHeight }]}
    >
      {children}
      {isDrawn && (
        <Animated.View
          aria-hidden={!refreshing}
          pointerEvents="none"
          style={[styles.spinner, { top: progressViewOffset }, spinnerStyle]}
        >
          <ActivityIndicator
            aria-label="Refreshing"
            animating={refreshing}
            hidesWhenStopped={false}
            color={tintColor}
          />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { overflow: 'hidden' },
  spinner: {
    position: 'absolute',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    backgroundColor: Color.BLACK_81_SOLID,
  },
});
