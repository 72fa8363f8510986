import { Color } from '#/theme/Color';
import { Icon } from './Icon';

interface Props {
  width: number;
  height: number;
  color?: string;
}

export const ObluneLogo = ({ width, height, color = Color.WHITE }: Props) => (
  <Icon name="ObluneLogo" width={width} height={height} color={color} />
);
