import { DefaultTheme, type Theme } from '@react-navigation/native';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';

/** Each family has its weight built in; another one would fall back to the system's font. */
export function getAppTheme(): Theme {
  const bold = { fontFamily: FontStyles['14BoldTitle'].fontFamily, fontWeight: 'normal' } as const;
  const regular = { fontFamily: FontStyles['14RegularParagraph'].fontFamily, fontWeight: 'normal' } as const;
  return {
    ...DefaultTheme,
    dark: true,
    colors: {
      ...DefaultTheme.colors,
      background: Color.BLACK_90_SOLID,
      card: Color.BLACK_90_SOLID,
      text: Color.WHITE_95_SOLID,
      border: Color.WHITE_10,
    },
    fonts: { regular, medium: regular, bold, heavy: bold },
  };
}
