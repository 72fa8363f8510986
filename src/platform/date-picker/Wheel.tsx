import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { useScrollSettled } from '#/platform/scroll-settled';
import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { clamp } from '#/utils/clamp';

const ROW = 40;
const ROWS_BESIDE = 2;

interface WheelProps {
  label: string;
  options: string[];
  index: number;
  onChange(index: number): void;
  style?: StyleProp<ViewStyle>;
}

/** A column that scrolls like a wheel; the option that stops in the middle is chosen. */
export function Wheel({ label, options, index, onChange, style }: WheelProps) {
  const column = useRef<ScrollView>(null);
  const offset = useRef(index * ROW);
  /** Android jumps to each new one, even under a finger. */
  const [start] = useState({ x: 0, y: index * ROW });
  /** The option that the wheel turns to by itself. On a slow phone it may seem to rest on the way. */
  const goal = useRef<number>(undefined);
  const [choices, setChoices] = useState(0);

  const turnTo = (position: number) => {
    const y = position * ROW;
    const isThere = Math.abs(offset.current - y) <= 1;
    goal.current = isThere ? undefined : position;
    if (!isThere) column.current?.scrollTo({ y, animated: true });
  };

  const takeOver = () => {
    goal.current = undefined;
  };
  /** A mouse's. */
  const hands = { onPointerDown: takeOver, onPointerUp: takeOver, onWheel: takeOver };

  const choose = (position: number) => {
    onChange(position);
    setChoices((count) => count + 1);
  };

  const scrolling = useScrollSettled(({ y }) => {
    const next = goal.current ?? clamp(Math.round(y / ROW), 0, options.length - 1);
    turnTo(next);
    if (next !== index) choose(next);
  });

  // A choice may be refused, as a day that is still to come, and leaves the index as it was.
  useEffect(() => turnTo(index), [index, choices]);

  // Browsers don't know `contentOffset`.
  useEffect(() => column.current?.scrollTo({ y: offset.current, animated: false }), []);

  return (
    <View role="radiogroup" aria-label={label} style={[styles.wheel, style]}>
      <ScrollView
        ref={column}
        {...scrolling}
        {...hands}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y;
          scrolling.onScroll(event);
        }}
        onScrollBeginDrag={() => {
          takeOver();
          scrolling.onScrollBeginDrag();
        }}
        contentOffset={start}
        // Android cuts an interval to whole pixels, which adds up to half a row over a century.
        snapToOffsets={options.map((_, position) => position * ROW)}
        showsVerticalScrollIndicator={false}
        style={styles.column}
        contentContainerStyle={styles.content}
      >
        {options.map((option, position) => (
          <Pressable
            key={option}
            role="radio"
            aria-label={option}
            aria-checked={position === index}
            tabIndex={position === index ? 0 : -1}
            style={styles.row}
            onPress={() => {
              turnTo(position);
              choose(position);
            }}
          >
            <Text style={[styles.label, position !== index && styles.other]}>{option}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

/** Wheels stand side by side over one band that marks the middle. */
export const Wheels = ({ children }: { children: React.ReactNode }) => (
  <View style={styles.wheels}>
    <View style={styles.band} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', paddingHorizontal: 16 },
  band: {
    position: 'absolute',
    top: ROW * ROWS_BESIDE,
    left: 16,
    right: 16,
    height: ROW,
    borderRadius: 12,
    backgroundColor: Color.WHITE_10,
  },
  wheel: { flex: 1, height: ROW * (2 * ROWS_BESIDE + 1) },
  // Browsers don't know `snapToOffsets`, and a wheel that is turned back by script misses a mouse's next turn.
  column: { scrollSnapType: 'y mandatory' } as ViewStyle,
  content: { paddingVertical: ROW * ROWS_BESIDE },
  row: {
    height: ROW,
    alignItems: 'center',
    justifyContent: 'center',
    scrollSnapAlign: 'center',
  } as ViewStyle,
  label: { ...FontStyles['16BoldParagraph'], color: Color.WHITE_95_SOLID, fontVariant: ['tabular-nums'] },
  other: { color: Color.WHITE_50 },
});
