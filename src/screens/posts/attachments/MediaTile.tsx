import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconButton } from '#/components/icons/IconButton';
import { Color } from '#/theme/Color';

interface Props {
  removeLabel?: string;
  onRemove?(): void;
  children?: ReactNode;
}

export const MediaTile = ({ removeLabel = '', onRemove, children }: Props) => (
  <View style={styles.tile}>
    {children}
    {onRemove && (
      <ObluneBlurView style={styles.remove}>
        <IconButton
          icon="closeX"
          size={12}
          haptic="selection"
          accessibilityLabel={removeLabel}
          onPress={onRemove}
        />
      </ObluneBlurView>
    )}
  </View>
);

export const WorkingOverlay = ({ children }: { children?: ReactNode }) => (
  <ObluneBlurView intensity={30} style={styles.working}>
    <ObluneActivityIndicator size="small" />
    {children}
  </ObluneBlurView>
);

const CORNERS = { borderRadius: 16, borderCurve: 'continuous' } as const;

const styles = StyleSheet.create({
  tile: {
    ...CORNERS,
    width: 218,
    height: 244,
    overflow: 'hidden',
    backgroundColor: Color.WHITE_10,
  },
  remove: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  // Browsers don't clip a blur to its parent's round corners.
  working: { ...StyleSheet.absoluteFill, ...CORNERS, alignItems: 'center', justifyContent: 'center' },
});
