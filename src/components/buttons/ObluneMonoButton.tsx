import { BaseButton, type ButtonProps } from './BaseButton';

interface Props extends ButtonProps {
  size?: 'small' | 'medium' | 'large';
}

const SHAPES = {
  small: { height: 27, borderRadius: 48, paddingHorizontal: 12 },
  medium: { height: 37, borderRadius: 48, paddingHorizontal: 16 },
  large: { height: 45, borderRadius: 48, paddingHorizontal: 16 },
};

export const ObluneMonoButton = ({ size = 'medium', ...props }: Props) => (
  <BaseButton
    iconSize={16}
    {...props}
    variant={size === 'small' ? '11MonoButton' : '12MonoButton'}
    shape={SHAPES[size]}
    isUppercase
  />
);
