import type { ReactElement } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { FadeIn, LinearTransition } from 'react-native-reanimated';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  title: string | ReactElement;
  onTap: () => void;
}

export function BlurToast({ title, onTap }: Props) {
  return (
    <Animated.View
      role="status"
      aria-live="polite"
      entering={FadeIn}
      layout={LinearTransition.duration(1000)}
      style={styles.layer}
    >
      <Pressable accessibilityRole="button" onPress={onTap} style={styles.tapArea}>
        <ObluneBlurView intensity={20} style={styles.card}>
          {typeof title === 'string' ? (
            <OBText variant="12BoldParagraph" align="center">
              {title}
            </OBText>
          ) : (
            title
          )}
        </ObluneBlurView>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, backgroundColor: Color.BLACK_80 },
  tapArea: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 45 },
  card: { overflow: 'hidden', borderRadius: 20, padding: 20, backgroundColor: Color.WHITE_10 },
});
