import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { Icon, type IconName } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

const RADIUS = 50;
const LABEL_RADIUS = 22;
const GROOVES = [46.5, 43.5, 40.5, 37.5, 34.5, 31.5, 28.5, 25.5];
const SHADOW = { x: 21, y: -9, radius: 47 };
const SMALL = 60;

/** The ends of the part of a circle around the middle that the shadow leaves free. */
function findLitEnds(radius: number) {
  const distance = Math.hypot(SHADOW.x, SHADOW.y);
  const towards = Math.atan2(SHADOW.y, SHADOW.x);
  const half = Math.acos((radius ** 2 + distance ** 2 - SHADOW.radius ** 2) / (2 * radius * distance));
  const pointAt = (angle: number) => `${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  return { start: pointAt(towards + half), end: pointAt(towards - half), isLong: half < Math.PI / 2 ? 1 : 0 };
}

function drawLitArc(radius: number) {
  const { start, end, isLong } = findLitEnds(radius);
  return `M${start}A${radius} ${radius} 0 ${isLong} 1 ${end}`;
}

const CRESCENT = `${drawLitArc(RADIUS)}A${SHADOW.radius} ${SHADOW.radius} 0 0 0 ${findLitEnds(RADIUS).start}Z`;

interface MoonRecordProps {
  size: number;
  /** Lit, and half in a shadow; otherwise the record lies in the dark. */
  isLit?: boolean;
  /** One of the two stands in the label of a record in the dark. */
  glyph?: IconName;
  emoji?: string;
}

/** The record that stands where something is missing. */
export function MoonRecord({ size, isLit, glyph, emoji }: MoonRecordProps) {
  const grooves = GROOVES.filter((_, place) => size > SMALL || place % 3 === 0);
  const line = { fill: 'none', strokeWidth: (2 * RADIUS) / size };
  const ring = isLit ? RADIUS : RADIUS - LABEL_RADIUS;
  return (
    <View aria-hidden style={[styles.record, { width: size, height: size }]}>
      <Svg width={size} height={size} viewBox="-50 -50 100 100" style={StyleSheet.absoluteFill}>
        <Circle r={RADIUS - ring / 2} fill="none" stroke={Color.WHITE_5} strokeWidth={ring} />
        {grooves.map((radius) => (
          <Circle key={radius} r={radius} stroke={Color.WHITE_5} {...line} />
        ))}
        {isLit && <Path d={CRESCENT} fill={Color.MOON} />}
        {isLit &&
          grooves.map((radius) => (
            <Path key={radius} d={drawLitArc(radius)} stroke={Color.MOON_GROOVE} {...line} />
          ))}
      </Svg>
      {glyph && <Icon name={glyph} size={size > 100 ? 28 : 16} color={Color.WHITE_50} />}
      {!!emoji && <OBText variant={size > 100 ? '24BoldTitle' : '16RegularParagraph'}>{emoji}</OBText>}
    </View>
  );
}

const styles = StyleSheet.create({ record: { alignItems: 'center', justifyContent: 'center' } });
