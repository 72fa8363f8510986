import { Color } from '#/theme/Color';

export type ButtonColorVariant =
  | 'primary'
  | 'secondary'
  | 'tertiary'
  | 'disabled'
  | 'incomplete'
  | 'blue'
  | 'purple'
  | 'dark'
  | 'yellow'
  | 'danger';

interface ButtonColors {
  ground: string;
  label: string;
  border?: string;
}

export const BUTTON_COLORS: Record<ButtonColorVariant, ButtonColors> = {
  primary: { ground: Color.WHITE_95_SOLID, label: Color.BLACK_90_SOLID },
  secondary: { ground: Color.WHITE_10, label: Color.WHITE_95_SOLID },
  tertiary: { ground: Color.TRANSPARENT, label: Color.WHITE_50, border: Color.WHITE_20 },
  disabled: { ground: Color.WHITE_10, label: Color.WHITE_40 },
  /** Can be pressed, to learn what is missing, and so has to be read, also where it floats over a text. */
  incomplete: { ground: Color.WHITE_10_SOLID, label: Color.WHITE_60 },
  blue: { ground: Color.BLUE, label: Color.WHITE_95_SOLID },
  purple: { ground: Color.PURPLE, label: Color.BLACK_90_SOLID },
  dark: { ground: Color.BLACK_81_SOLID, label: Color.WHITE_95_SOLID },
  yellow: { ground: Color.YELLOW, label: Color.BLACK_90_SOLID },
  /** For what can't be undone. */
  danger: { ground: Color.ERROR_RED, label: Color.BLACK_90_SOLID },
};
