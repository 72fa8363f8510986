import { BaseButton, type ButtonProps } from './BaseButton';

const shape = { height: 30, borderRadius: 8, paddingHorizontal: 12 };

export const ObluneSquareButton = (props: ButtonProps) => (
  <BaseButton {...props} variant="12BoldParagraph" shape={shape} />
);
