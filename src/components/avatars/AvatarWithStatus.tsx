import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Avatar, type AvatarProps } from './Avatar';
import { StatusBox } from './StatusBox';

const WIDEST_BUBBLE = 156;
const OVERLAP = 24;

interface Props extends AvatarProps {
  statusLabel?: string | null;
  isEditMode?: boolean;
  onPress?(): void;
  onPressStatusBox?(): void;
  accessibilityLabel?: string;
}

/** Somebody's picture, with their thought rising from its upper right. */
export function AvatarWithStatus({
  statusLabel,
  isEditMode = false,
  onPress,
  onPressStatusBox,
  accessibilityLabel,
  size = 60,
  ...avatar
}: Props) {
  return (
    <View style={{ width: size, height: size }}>
      <PressableOpacity
        haptic="selection"
        disabled={!onPress}
        onPress={onPress}
        accessibilityLabel={onPress && accessibilityLabel}
      >
        <Avatar size={size} {...avatar} />
      </PressableOpacity>
      {!!statusLabel && (
        <PressableOpacity
          key={statusLabel}
          disabled={!onPressStatusBox}
          onPress={onPressStatusBox}
          style={[styles.status, { right: (size - WIDEST_BUBBLE) / 2, bottom: size - OVERLAP }]}
        >
          <StatusBox statusLabel={statusLabel} isEditMode={isEditMode} />
        </PressableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ status: { position: 'absolute' } });
