import { ActivityIndicator } from 'react-native';

import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  size?: 'small' | 'large' | number;
  theme?: 'dark' | 'light';
  color?: string;
}

export function ObluneActivityIndicator({ size = 'large', theme = 'dark', color }: Props) {
  const { t } = useLocalization();
  return (
    <ActivityIndicator
      accessibilityLabel={t('labels.loading')}
      size={size}
      color={color ?? (theme === 'light' ? Color.BLACK_90 : Color.WHITE_95_SOLID)}
    />
  );
}
