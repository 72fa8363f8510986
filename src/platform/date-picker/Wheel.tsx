import { useEffect, useRef } from 'react';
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
  const isFirst = useRef(true);

  const scrolling = useScrollSettled(({ y }) => {
    const next = clamp(Math.round(y / ROW), 0, options.length - 1);
    if (Math.abs(y - next * ROW) > 1) column.current?.scrollTo({ y: next * ROW, animated: true });
    if (next !== index) onChange(next);
  });

  useEffect(() => {
    column.current?.scrollTo({ y: index * ROW, animated: !isFirst.current });
    isFirst.current = false;
  }, [index]);

  return (
    <View role="radiogroup" aria-label={label} style={[styles.wheel, style]}>
      <ScrollView
        ref={column}
        {...scrolling}
        contentOffset={{ x: 0, y: index * ROW }}
        snapToInterval={ROW}
        decelerationRate="fast"
        showsVerticalScrollIndicator={false}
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
            onPress={() => onChange(position)}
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
  content: { paddingVertical: ROW * ROWS_BESIDE },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center' },
  label: { ...FontStyles['16BoldParagraph'], color: Color.WHITE_95_SOLID, fontVariant: ['tabular-nums'] },
  other: { color: Color.WHITE_50 },
});
