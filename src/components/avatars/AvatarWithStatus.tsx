import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { ScrollLinked } from '#/platform/scroll-linked';
import type { ScrollLinkedProps } from '#/platform/scroll-linked/types';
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
  /** How the thought leaves as a page scrolls. */
  statusMovement?: ScrollLinkedProps;
}

/** Somebody's picture, with their thought rising from its upper right. */
export function AvatarWithStatus({
  statusLabel,
  isEditMode = false,
  onPress,
  onPressStatusBox,
  accessibilityLabel,
  statusMovement,
  size = 60,
  ...avatar
}: Props) {
  const place = [styles.status, { right: (size - WIDEST_BUBBLE) / 2, bottom: size - OVERLAP }];
  const bubble = !!statusLabel && (
    <PressableOpacity key={statusLabel} disabled={!onPressStatusBox} onPress={onPressStatusBox}>
      <StatusBox statusLabel={statusLabel} isEditMode={isEditMode} />
    </PressableOpacity>
  );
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
      {statusMovement ? (
        <ScrollLinked {...statusMovement} style={place}>
          {bubble}
        </ScrollLinked>
      ) : (
        <View style={place}>{bubble}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Phones would have the words wrap at the picture's width.
  status: { position: 'absolute', marginLeft: -WIDEST_BUBBLE },
});
