import { OBText, type OBTextProps } from './OBText';

export const OBTextWithoutLineHeight = ({ variant = '16RegularParagraph', style, ...props }: OBTextProps) => (
  <OBText variant={variant} {...props} style={[{ lineHeight: undefined }, style]} />
);
