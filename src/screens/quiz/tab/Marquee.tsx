import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  Easing,
  useAnimatedStyle,
  useFrameCallback,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { InSight } from '#/platform/inert/InSight';
import { useReducedMotion } from '#/platform/reduced-motion';

/** In points a second. */
const SCROLL_SPEED = 40;
const EASE_BACK_MS = 1000;

interface Props<Item> {
  data: readonly Item[];
  renderItem(item: Item): ReactNode;
  itemWidth: number;
  /** How much of the row is seen. */
  containerWidth: number;
  /** Drifts to the right. */
  reverse?: boolean;
}

/** An endless row that drifts by itself, stops under a finger, and can be flung. */
export function Marquee<Item>({ data, renderItem, itemWidth, containerWidth, reverse = false }: Props<Item>) {
  const isStill = useReducedMotion();
  const restingSpeed = isStill ? 0 : SCROLL_SPEED;
  const offset = useSharedValue(0);
  const speed = useSharedValue(restingSpeed);
  const lastX = useSharedValue(0);
  const allItemsWidth = data.length * itemWidth;
  const direction = reverse ? -1 : 1;

  const frames = useFrameCallback(({ timeSincePreviousFrame }) => {
    if (allItemsWidth <= 0) return;
    const moved = offset.get() + (direction * speed.get() * (timeSincePreviousFrame ?? 0)) / 1000;
    offset.set(((moved % allItemsWidth) + allItemsWidth) % allItemsWidth);
  }, false);
  // Out of sight it would only slow down what is seen.
  useFocusEffect(
    useCallback(() => {
      frames.setActive(true);
      return () => frames.setActive(false);
    }, [frames]),
  );

  const [pan] = useState(() =>
    Gesture.Pan()
      .activeOffsetX([-8, 8])
      .onTouchesDown(() => speed.set(0))
      .onTouchesUp(() => speed.set(restingSpeed))
      .onBegin(() => lastX.set(0))
      .onChange(({ translationX }) => {
        offset.set(offset.get() - (translationX - lastX.get()));
        lastX.set(translationX);
      })
      .onFinalize(({ velocityX }) => {
        speed.set(-direction * velocityX);
        speed.set(withTiming(restingSpeed, { duration: EASE_BACK_MS, easing: Easing.out(Easing.quad) }));
      }),
  );

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.row}>
        {data.map((item, index) => (
          <MarqueeItem key={index} {...{ index, offset, allItemsWidth, itemWidth, containerWidth }}>
            {renderItem(item)}
          </MarqueeItem>
        ))}
      </View>
    </GestureDetector>
  );
}

interface ItemProps {
  index: number;
  offset: SharedValue<number>;
  allItemsWidth: number;
  itemWidth: number;
  containerWidth: number;
  children: ReactNode;
}

function MarqueeItem({ index, offset, allItemsWidth, itemWidth, containerWidth, children }: ItemProps) {
  const initialLeft = index * itemWidth - (allItemsWidth - containerWidth) / 2;
  const place = useAnimatedStyle(() => {
    let left = initialLeft - offset.get();
    if (left + itemWidth < 0) left += allItemsWidth;
    if (left > containerWidth) left -= allItemsWidth;
    // Items further right lie on top.
    return { transform: [{ translateX: left }], zIndex: Math.round(left) };
  });
  return (
    <Animated.View style={[styles.item, { width: itemWidth }, place]}>
      <InSight>{children}</InSight>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1 },
  item: { position: 'absolute', top: 0, bottom: 0, left: 0, justifyContent: 'center' },
});
