import { useState } from 'react';
import {
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import type { PullPastEndProps } from './types';

const SLOP = 10;

/** Follows a list and the finger on it. */
function createTracker() {
  let offset = 0;
  let visible = 0;
  let content = 0;
  let from: number | null = null;
  let isOver = false;
  return {
    scrolling: {
      scrollEventThrottle: 16,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        void (offset = nativeEvent.contentOffset.x),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => void (visible = nativeEvent.layout.width),
      onContentSizeChange: (width: number) => void (content = width),
    },
    /** Whether the finger has just gone far enough. */
    move(x: number, distance: number) {
      const isAtEnd = offset + visible >= content - 1;
      from = isAtEnd ? (from ?? x) : null;
      if (isOver || from === null || from - x <= distance) return false;
      isOver = true;
      return true;
    },
    release() {
      from = null;
      isOver = false;
    },
  };
}

/** Detects a horizontal list being pulled past its end, which Android's lists don't report. */
export function PullPastEnd({ distance, onPull, children }: PullPastEndProps) {
  const [tracker] = useState(createTracker);
  const list = Gesture.Native();
  const drag = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX(-SLOP)
    .simultaneousWithExternalGesture(list)
    .onUpdate(({ translationX }) => {
      if (tracker.move(translationX, distance)) onPull();
    })
    .onFinalize(tracker.release);

  return (
    <GestureDetector gesture={drag}>
      <View>
        <GestureDetector gesture={list}>{children(tracker.scrolling)}</GestureDetector>
      </View>
    </GestureDetector>
  );
}
