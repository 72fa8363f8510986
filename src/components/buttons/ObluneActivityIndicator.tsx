import { ActivityIndicator } from 'react-native';

import { Color } from '#/theme/Color';

interface Props {
  size?: 'small' | 'large';
  theme?: 'dark' | 'light';
  color?: string;
}

export const ObluneActivityIndicator = ({ size = 'large', theme = 'dark', color }: Props) => (
  <ActivityIndicator
    accessibilityLabel="Loading"
    size={size}
    color={color ?? (theme === 'light' ? Color.BLACK_90 : Color.WHITE_95_SOLID)}
  />
);
