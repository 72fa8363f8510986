import Svg, { Path } from 'react-native-svg';

import { MARKS } from '#/assets/icons/marks';
import { Color } from '#/theme/Color';

export const PLAY_ICON_SIZES = { large: 48, medium: 32, small: 24 };

export interface PlayIconProps {
  size?: keyof typeof PLAY_ICON_SIZES;
  color?: string;
}

interface Props extends PlayIconProps {
  playing: boolean;
}

export function PlayPauseIcon({ size = 'large', color = Color.WHITE_95_SOLID, playing }: Props) {
  const [viewBox, outline] = playing ? MARKS.pause : MARKS.play;
  return (
    <Svg aria-hidden width={PLAY_ICON_SIZES[size]} height={PLAY_ICON_SIZES[size]} viewBox={viewBox}>
      <Path d={outline} fill={color} />
    </Svg>
  );
}

export const PlayIcon = (props: PlayIconProps) => <PlayPauseIcon {...props} playing={false} />;
export const PauseIcon = (props: PlayIconProps) => <PlayPauseIcon {...props} playing />;
