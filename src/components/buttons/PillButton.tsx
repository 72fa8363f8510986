import type { StyleProp, TextStyle } from 'react-native';

import { BaseButton, type ButtonProps } from './BaseButton';

interface Props extends ButtonProps {
  textStyle?: StyleProp<TextStyle>;
}

const shape = { borderRadius: 40, paddingHorizontal: 40, paddingVertical: 12 };

export const PillButton = ({ textStyle, ...props }: Props) => (
  <BaseButton haptic="selection" labelStyle={textStyle} {...props} variant="16BoldParagraph" shape={shape} />
);
