import { StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { Color } from '#/theme/Color';
import { FontStyles, MAX_FONT_SIZE_MULTIPLIER, type TextVariant } from '#/theme/FontStyles';
import { changeCase } from './changeCase';
import { FittingText } from './FittingText';
import { toLiveRegion } from './toLiveRegion';

const FONTS = StyleSheet.create(FontStyles);

/** Centred lines are balanced, so that no word stands alone on the last one. */
const BALANCED = { textBreakStrategy: 'balanced' } as const;
/** A long word would run off both sides of a centred text, since only there it widens its text instead of breaking. */
const CENTRED_IN_BROWSERS = { textWrap: 'balance', maxWidth: '100%' } as object;

const tints = new Map<string, { color: string }>();

/** Cached, since there are few colours and a new style for each text would be slower. */
function tint(color: string) {
  if (!tints.has(color)) tints.set(color, StyleSheet.create({ text: { color } }).text);
  return tints.get(color);
}

export interface OBTextProps extends TextProps {
  variant?: TextVariant;
  color?: string;
  align?: TextStyle['textAlign'];
  transform?: TextStyle['textTransform'];
  /** Has no effect: these typefaces are vertically centred as they are. */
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
      {...(props.onPress && { role: 'link' })}
      {...(props['aria-live'] && toLiveRegion(props['aria-live']))}
      {...(align === 'center' && BALANCED)}
      {...props}
      style={[
        FONTS[variant],
        tint(color),
        (align || transform) && { textAlign: align, textTransform: transform },
        // In browsers this allows breaks, which a single line must not have.
        align === 'center' && props.numberOfLines !== 1 && CENTRED_IN_BROWSERS,
        style,
      ]}
    >
      {changeCase(props.children, transform)}
    </Line>
  );
}
