import { Text, type TextProps, type TextStyle } from 'react-native';

import { Color } from '#/theme/Color';
import { FontStyles, MAX_FONT_SIZE_MULTIPLIER, type TextVariant } from '#/theme/FontStyles';
import { FittingText } from './FittingText';
import { toLink } from './toLink';

export interface OBTextProps extends TextProps {
  variant?: TextVariant;
  color?: string;
  align?: TextStyle['textAlign'];
  transform?: TextStyle['textTransform'];
  /** Accepted for older callers: the typefaces sit in the middle of their line as they are. */
  noPaddingTop?: boolean;
}

/** The one text component. */
export function OBText({
  variant = '14RegularParagraph',
  color = Color.WHITE_95_SOLID,
  align,
  transform,
  noPaddingTop: _noPaddingTop,
  style,
  ...props
}: OBTextProps) {
  const Line = props.adjustsFontSizeToFit ? FittingText : Text;
  return (
    <Line
      maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
      {...(props.onPress && toLink(props.onPress))}
      {...props}
      style={[FontStyles[variant], { color, textAlign: align, textTransform: transform }, style]}
    />
  );
}
