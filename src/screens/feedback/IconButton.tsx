import { StyleSheet } from 'react-native';

import type { ButtonProps } from '#/components/buttons/BaseButton';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import type { IconName } from '#/components/icons/Icon';
import { Color } from '#/theme/Color';

interface IconButtonProps extends Pick<ButtonProps, 'label' | 'disabled' | 'onPress' | 'style'> {
  icon: IconName;
  theme?: 'light' | 'dark';
}

export const IconButton = ({ icon, theme = 'light', style, ...props }: IconButtonProps) => (
  <ObluneActionButton
    {...props}
    leadingIcon={icon}
    iconSize={16}
    colorVariant={theme === 'light' ? 'primary' : 'dark'}
    style={[styles.pill, theme === 'dark' && styles.dark, style]}
  />
);

const styles = StyleSheet.create({
  // Two of them share a narrow screen, also with larger text.
  pill: { paddingHorizontal: 8 },
  dark: { backgroundColor: Color.BLACK_90_SOLID },
});
