import type { StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  icon?: IconName;
  onPress?: () => void;
  /** The ground that the arrow stands on. */
  theme?: 'dark' | 'light';
  noPadding?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ icon = 'backArrowLeft', onPress, theme = 'dark', noPadding, style }: Props) {
  const { t } = useLocalization();
  const goBack = useGoBack();
  return (
    <IconButton
      icon={icon}
      accessibilityLabel={t(icon === 'backArrowLeft' ? 'common.back' : 'common.close')}
      size={19}
      color={theme === 'dark' ? Color.WHITE_95_SOLID : Color.BLACK_90_SOLID}
      onPress={onPress ?? goBack}
      style={[!noPadding && { paddingHorizontal: 16 }, style]}
    />
  );
}
