import { BaseButton, type ButtonProps } from './BaseButton';

interface Props extends ButtonProps {
  size?: 'small' | 'large';
}

const SHAPES = {
  small: { height: 30, borderRadius: 48, paddingHorizontal: 14 },
  large: { height: 44, borderRadius: 48, paddingHorizontal: 14 },
};

export const ObluneTabButton = ({ size = 'small', ...props }: Props) => (
  <BaseButton
    {...props}
    variant={size === 'small' ? '12BoldParagraph' : '14BoldParagraph'}
    shape={SHAPES[size]}
  />
);
