import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { PressableOpacity, type PressableOpacityProps } from '#/components/pressables/PressableOpacity';
import { Color } from '#/theme/Color';
import { Icon, type IconProps } from './Icon';

export interface IconButtonProps extends PressableOpacityProps, Pick<IconProps, 'size' | 'color' | 'fill'> {
  icon: IconProps['name'];
  /** Says what the button does; an icon has no words. */
  accessibilityLabel: string;
  /** Turns while what it has begun goes on. It still takes presses, which would reach what lies beneath it. */
  isBusy?: boolean;
}

const TOUCH_SIZE = 44;

export function IconButton({
  icon,
  size = 16,
  color = Color.WHITE_95_SOLID,
  fill,
  isBusy,
  onPress,
  ...props
}: IconButtonProps) {
  return (
    <PressableOpacity
      haptic="contextClick"
      hitSlop={Math.max(5, (TOUCH_SIZE - size) / 2)}
      aria-busy={isBusy}
      {...props}
      onPress={isBusy ? () => {} : onPress}
    >
      {isBusy ? (
        <ObluneActivityIndicator size={size} />
      ) : (
        <Icon name={icon} size={size} color={color} fill={fill} />
      )}
    </PressableOpacity>
  );
}
