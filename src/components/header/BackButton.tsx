import type { StyleProp, ViewStyle } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

interface Props {
  onPress?: () => void;
  /** The ground that the arrow stands on. */
  theme?: 'dark' | 'light';
  noPadding?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function BackButton({ onPress, theme = 'dark', noPadding, style }: Props) {
  const { t } = useLocalization();
  const goBack = useGoBack();
  return (
    <IconButton
      icon="backArrowLeft"
      accessibilityLabel={t('common.back')}
      size={19}
      color={theme === 'dark' ? Color.WHITE_95_SOLID : Color.BLACK_90_SOLID}
      onPress={onPress ?? goBack}
      style={[!noPadding && { paddingHorizontal: SPACING_HORIZONTAL[16] }, style]}
    />
  );
}
