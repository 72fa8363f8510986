import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { MARKS } from '#/assets/icons/marks';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';

interface Props {
  color?: string;
  /** How far below the safe area the upper letters stand. */
  padding?: number;
}

const HEIGHT = 44;
const MARGIN = 12;

const outlines = MARKS.wordmarkStacked[1].split(/(?=M)/);
const letter = (...parts: number[]) => parts.map((part) => outlines[part - 1]).join('');
const scaledWidth = (viewBox: string) => {
  const [, , width = 1, height = 1] = viewBox.split(' ').map(Number);
  return (HEIGHT * width) / height;
};

/** Cut out of the stacked wordmark, each with its own view box. */
const LETTERS = [
  { d: letter(1, 2), viewBox: '0 0 136 136', corner: 'topLeft' },
  { d: letter(6), viewBox: '264 0 97 136', corner: 'topRight' },
  { d: letter(7), viewBox: '0 144 118 136', corner: 'bottomLeft' },
  { d: letter(9), viewBox: '256 144 105 136', corner: 'bottomRight' },
] as const;

/**
 * The outer letters of the wordmark in the corners of the screen, over everything and transparent to touches.
 */
export function FullScreenObluneEdges({ color = Color.WHITE_5, padding = 0 }: Props) {
  const { top, bottom } = useVerticalInsets();
  return (
    <View aria-hidden pointerEvents="none" style={[styles.layer, { top: top + padding, bottom }]}>
      {LETTERS.map(({ d, viewBox, corner }) => (
        <Svg
          key={corner}
          height={HEIGHT}
          width={scaledWidth(viewBox)}
          viewBox={viewBox}
          style={[styles.letter, styles[corner]]}
        >
          <Path d={d} fill={color} fillRule="evenodd" />
        </Svg>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0 },
  letter: { position: 'absolute' },
  topLeft: { top: MARGIN, left: MARGIN },
  topRight: { top: MARGIN, right: MARGIN },
  bottomLeft: { bottom: MARGIN, left: MARGIN },
  bottomRight: { bottom: MARGIN, right: MARGIN },
});
