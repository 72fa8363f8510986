import { PressableOpacity, type PressableOpacityProps } from '#/components/pressables/PressableOpacity';
import { Color } from '#/theme/Color';
import { Icon, type IconProps } from './Icon';

export interface IconButtonProps extends PressableOpacityProps, Pick<IconProps, 'size' | 'color' | 'fill'> {
  icon: IconProps['name'];
  /** Says what the button does; an icon has no words. */
  accessibilityLabel: string;
}

const TOUCH_SIZE = 44;

export function IconButton({
  icon,
  size = 16,
  color = Color.WHITE_95_SOLID,
  fill,
  ...props
}: IconButtonProps) {
  return (
    <PressableOpacity haptic="contextClick" hitSlop={Math.max(5, (TOUCH_SIZE - size) / 2)} {...props}>
      <Icon name={icon} size={size} color={color} fill={fill} />
    </PressableOpacity>
  );
}
