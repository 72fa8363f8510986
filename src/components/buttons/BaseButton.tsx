import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity, type PressableOpacityProps } from '#/components/pressables/PressableOpacity';
import { slopOf } from '#/components/pressables/slopOf';
import { OBText } from '#/components/text/OBText';
import type { TextVariant } from '#/theme/FontStyles';
import { BUTTON_COLORS, type ButtonColorVariant } from './buttonColors';
import { ObluneActivityIndicator } from './ObluneActivityIndicator';

export interface ButtonProps extends Omit<PressableOpacityProps, 'style' | 'children'> {
  label?: string;
  /** Drawn in place of the label. */
  children?: ReactNode;
  colorVariant?: ButtonColorVariant;
  leadingIcon?: IconName;
  iconSize?: number;
  /** Shows a spinner in place of the content and ignores presses. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

interface Props extends ButtonProps {
  variant: TextVariant;
  shape: ViewStyle & { height?: number };
  isUppercase?: boolean;
}

/** What all buttons share; each gives its shape and its text variant. */
export function BaseButton({
  label,
  children,
  colorVariant = 'primary',
  leadingIcon,
  iconSize = 20,
  isLoading = false,
  disabled,
  variant,
  shape,
  isUppercase,
  style,
  labelStyle,
  ...props
}: Props) {
  const { ground, label: labelColor, border } = BUTTON_COLORS[props.missing ? 'incomplete' : colorVariant];
  const { color = labelColor } = StyleSheet.flatten(labelStyle) ?? {};

  return (
    <PressableOpacity
      accessibilityLabel={label}
      aria-busy={isLoading}
      disabledVisual={!isLoading && colorVariant !== 'disabled'}
      hitSlop={shape.height && slopOf(shape.height)}
      {...props}
      disabled={disabled || isLoading}
      style={[
        styles.button,
        { backgroundColor: ground, borderColor: border, borderWidth: border ? 1 : 0 },
        shape,
        style,
      ]}
    >
      {/* Otherwise Android moves the label between two views with each wait, which has crashed the app. */}
      <View collapsable={false} style={[styles.content, isLoading && styles.hidden]}>
        {leadingIcon && <Icon name={leadingIcon} size={iconSize} color={String(color)} />}
        {children ?? (
          <OBText
            variant={variant}
            color={labelColor}
            transform={isUppercase ? 'uppercase' : undefined}
            numberOfLines={1}
            style={[styles.label, labelStyle]}
          >
            {label}
          </OBText>
        )}
      </View>
      {isLoading && (
        <View style={styles.spinner}>
          <ObluneActivityIndicator size="small" color={labelColor} />
        </View>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { alignItems: 'center', justifyContent: 'center', borderCurve: 'continuous' },
  content: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  label: { flexShrink: 1 },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
