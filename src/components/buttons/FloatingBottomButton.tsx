import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconProps } from '#/components/icons/Icon';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import type { ButtonColorVariant } from './buttonColors';
import { OBLUNE_ACTION_BUTTON_SIZE, ObluneActionButton } from './ObluneActionButton';

const GAP = 16;
const GAP_ABOVE = 12;

/** Where the button stands, and the room that a list under it leaves at its end. */
export function useFloatingBottomButtonHeight() {
  const miniPlayerRoom = useAdjustedBottomTabBarHeight();
  const bottom = GAP + (miniPlayerRoom && miniPlayerRoom + GAP);
  return { bottom, adjustedFloatingBottomButtonHeight: bottom + OBLUNE_ACTION_BUTTON_SIZE + GAP_ABOVE };
}

interface Props {
  label: string;
  onPress(): void;
  colorVariant?: ButtonColorVariant;
  iconProps?: Pick<IconProps, 'name' | 'size'>;
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
}

/** The main action of a list's screen. Stands before the list, over which it floats: a keyboard reaches it first. */
export function FloatingBottomButton({
  label,
  onPress,
  colorVariant = 'blue',
  iconProps,
  isLoading,
  style,
  buttonStyle,
}: Props) {
  const { bottom } = useFloatingBottomButtonHeight();
  useFloatingButton(GAP + OBLUNE_ACTION_BUTTON_SIZE);
  return (
    <View pointerEvents="box-none" style={[styles.place, { bottom }, style]}>
      <ObluneActionButton
        colorVariant={colorVariant}
        haptic="impactMedium"
        label={label}
        leadingIcon={iconProps?.name}
        iconSize={iconProps?.size}
        isLoading={isLoading}
        onPress={onPress}
        style={buttonStyle}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', zIndex: 1, left: 0, right: 0, alignItems: 'center' },
});
