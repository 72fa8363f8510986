import { useEffect, type PropsWithChildren } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneImage } from '#/components/images/ObluneImage';
import { useReducedMotion } from '#/platform/reduced-motion';
import { Turning } from '#/platform/transitions/Turning';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { disc } from '#/theme/layout';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { getProfileColourId } from '#/utils/profileColours';

const FANS = [
  [require('#/assets/images/fan_1.webp'), 34],
  [require('#/assets/images/fan_2.webp'), 38],
  [require('#/assets/images/fan_3.webp'), 34],
  [require('#/assets/images/fan_4.webp'), 40],
  [require('#/assets/images/fan_5.webp'), 34],
  [require('#/assets/images/fan_6.webp'), 40],
  [require('#/assets/images/fan_7.webp'), 36],
] as const;

const HEIGHT = 240;
const RADIUS = 104;
const RIM = 102;
const GROOVES = [0.93, 0.86, 0.79, 0.72, 0.65, 0.58, 0.51];
const NEXT_FAN_MS = 200;
const ARRIVAL_MS = 400;
/** From how far outside the fans arrive. */
const WAY = 40;
const RING = 3;
const GROOVE_COPPER = '#C9803F';
const LABEL_RED = '#F2673F';

interface Props {
  defaultImage?: string | null;
  loading: boolean;
  chatChannel?: ChatChannel;
}

/** The artist in the middle of a record, and fans all around it. */
export function InnerCircleAvatars({ defaultImage, loading, chatChannel }: Props) {
  const { name = '', picture, metadata } = chatChannel ?? {};
  return (
    <View aria-hidden style={styles.area}>
      <Arriving from={{ scale: 0.9 }} style={styles.record}>
        <Svg width={2 * RADIUS} height={2 * RADIUS}>
          <Circle cx={RADIUS} cy={RADIUS} r={RADIUS} fill={Color.MOON} />
          {GROOVES.map((share) => (
            <Circle
              key={share}
              cx={RADIUS}
              cy={RADIUS}
              r={RADIUS * share}
              fill="none"
              stroke={GROOVE_COPPER}
              strokeOpacity={0.3}
            />
          ))}
        </Svg>
      </Arriving>
      <Turning to={360} style={styles.ring}>
        {FANS.map(([source, face], place) => {
          const size = face + 2 * RING;
          const angle = ((place + 0.5) / FANS.length) * 2 * Math.PI;
          const [x, y] = [Math.sin(angle), -Math.cos(angle)];
          const middle = (HEIGHT - size) / 2;
          return (
            <Arriving
              key={place}
              after={place * NEXT_FAN_MS}
              from={{ x: WAY * x, y: WAY * y }}
              style={[styles.fan, { left: middle + RIM * x, top: middle + RIM * y }]}
            >
              <Turning to={-360}>
                <ObluneImage
                  source={source}
                  style={[styles.face, { width: size, height: size, borderRadius: size / 2 }]}
                />
              </Turning>
            </Arriving>
          );
        })}
      </Turning>
      <View style={styles.holder}>
        <Avatar
          size={80}
          loading={loading}
          imageAvatarProps={{ src: picture ?? defaultImage }}
          letterAvatarProps={{
            text: name,
            fontSize: 48,
            avatarColourMix: metadata?.avatarColourMix ?? getProfileColourId(metadata?.artistProfileId),
          }}
        />
      </View>
    </View>
  );
}

interface ArrivingProps {
  after?: number;
  from: { x?: number; y?: number; scale?: number };
  style: StyleProp<ViewStyle>;
}

/** Fades in on its way to its place. */
function Arriving({
  after = 0,
  from: { x = 0, y = 0, scale = 1 },
  style,
  children,
}: PropsWithChildren<ArrivingProps>) {
  const rest = useSharedValue(useReducedMotion() ? 0 : 1);
  useEffect(() => rest.set(withDelay(after, withTiming(0, { duration: ARRIVAL_MS }))), [rest, after]);
  const moving = useAnimatedStyle(() => ({
    opacity: 1 - rest.get(),
    transform: [
      { translateX: x * rest.get() },
      { translateY: y * rest.get() },
      { scale: 1 - (1 - scale) * rest.get() },
    ],
  }));
  return <Animated.View style={[style, moving]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({
  area: {
    width: HEIGHT,
    height: HEIGHT,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
  record: { position: 'absolute' },
  ring: { position: 'absolute', width: HEIGHT, height: HEIGHT },
  fan: { position: 'absolute' },
  face: { borderWidth: RING, borderColor: FORM_SHEET_BACKGROUND_COLOR },
  holder: { ...disc(88), backgroundColor: LABEL_RED, boxShadow: `0 8px 20px ${Color.BLACK_20}` },
});
