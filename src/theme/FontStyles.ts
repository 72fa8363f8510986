export const Font = {
  REGULAR: 'BricolageGrotesque_400Regular',
  BOLD: 'BricolageGrotesque_700Bold',
  TITLE: 'BricolageGrotesque_800ExtraBold',
  MONO: 'ObluneMono-Book',
  ULTRA: 'Unbounded_900Black',
} as const;

const { REGULAR: R, BOLD: B, TITLE: X, MONO: M, ULTRA: U } = Font;

/** Never add `fontWeight` or `fontStyle` beside these families: Android would fall back to the system face. */
const v = (fontFamily: string, fontSize: number, letterSpacing = 0) => ({
  fontFamily,
  fontSize,
  letterSpacing,
  lineHeight: Math.round(fontSize * 12) / 10,
  includeFontPadding: false,
});
export const FontStyles = {
  '8BoldParagraph': v(B, 8),
  '10BoldParagraph': v(B, 10),
  '12BoldParagraph': v(B, 12),
  '13BoldParagraph': v(B, 13),
  '14BoldParagraph': v(B, 14, -0.1),
  '15BoldParagraph': v(B, 15, -0.1),
  '16BoldParagraph': v(B, 16, -0.1),
  '18BoldParagraph': v(B, 18, -0.1),
  '20BoldParagraph': v(B, 20, -0.3),
  '24BoldParagraph': v(B, 24, -0.3),
  '32BoldParagraph': v(B, 32, -0.6),
  '40BoldParagraph': v(B, 40, -0.6),
  '8RegularParagraph': v(R, 8),
  '10RegularParagraph': v(R, 10),
  '12RegularParagraph': v(R, 12),
  '13RegularParagraph': v(R, 13),
  '14RegularParagraph': v(R, 14),
  '15RegularParagraph': v(R, 15),
  '16RegularParagraph': v(R, 16),
  '18RegularParagraph': v(R, 18),
  '20RegularParagraph': v(R, 20, -0.2),
  '24RegularParagraph': v(R, 24, -0.2),
  '11BoldTitle': v(B, 11, -0.1),
  '12BoldTitle': v(B, 12, -0.1),
  '13BoldTitle': v(B, 13, -0.1),
  '14BoldTitle': v(B, 14, -0.1),
  '16BoldTitle': v(B, 16, -0.1),
  '18BoldTitle': v(X, 18, -0.3),
  '20BoldTitle': v(X, 20, -0.3),
  '24BoldTitle': v(X, 24, -0.5),
  '32BoldTitle': v(X, 32, -0.5),
  '40BoldTitle': v(X, 40, -1),
  '48BoldTitle': v(X, 48, -1),
  '17BoltTitle': v(X, 17, -0.2),
  '11RegularTitle': v(R, 11),
  '13RegularTitle': v(R, 13),
  '10MonoButton': v(M, 10),
  '11MonoButton': v(M, 11),
  '12MonoButton': v(M, 12, -0.2),
  '13MonoButton': v(M, 13, -0.2),
  '14MonoButton': v(M, 14, -0.2),
  '16MonoButton': v(M, 16, -0.2),
  '10MonoParagraph': v(M, 10),
  '12MonoParagraph': v(M, 12),
  '14MonoParagraph': v(M, 14),
  '10ExtendedUltra': v(U, 10),
  '16ExtendedUltra': v(U, 16, -0.4),
  '20ExtendedUltra': v(U, 20, -0.4),
  '24ExtendedUltra': v(U, 24, -0.4),
  '28ExtendedUltra': v(U, 28, -0.8),
  '32ExtendedUltra': v(U, 32, -0.8),
  '40ExtendedUltra': v(U, 40, -0.8),
  '80ExtendedUltra': v(U, 80, -2.4),
  Uppercase: { textTransform: 'uppercase' },
} as const;

export type TextVariant = Exclude<keyof typeof FontStyles, 'Uppercase'>;

/** The font of a text field: a line height would cut off what is typed on Android. */
export function getFieldFont(variant: TextVariant) {
  const { lineHeight: _, ...font } = FontStyles[variant];
  return font;
}

/** How far the system's setting may enlarge a text. */
export const MAX_FONT_SIZE_MULTIPLIER = 1.2;

/** The height of one line. */
export const getTextHeight = (fontSize: number) => fontSize * 1.2;
