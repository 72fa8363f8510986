import type { ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type EntryOrExitLayoutType } from 'react-native-reanimated';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

export interface FormTitleProps {
  /** An emoji, or an element of 40 points. */
  icon?: string | ReactElement;
  title?: string;
  description?: string;
  hidden?: boolean;
  titleEnteringAnimation?: EntryOrExitLayoutType;
  style?: StyleProp<ViewStyle>;
}

export function FormTitle({
  icon,
  title,
  description,
  hidden,
  titleEnteringAnimation,
  style,
}: FormTitleProps) {
  if (hidden) return null;
  return (
    <Animated.View entering={titleEnteringAnimation} style={[styles.block, style]}>
      {typeof icon === 'string' ? (
        <OBText aria-hidden variant="24BoldTitle">
          {icon}
        </OBText>
      ) : (
        icon && <View style={styles.icon}>{icon}</View>
      )}
      <OBText role="heading" variant="24BoldTitle" align="center">
        {title}
      </OBText>
      {!!description && (
        <OBText color={Color.WHITE_50} align="center">
          {description}
        </OBText>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 6, paddingHorizontal: 24 },
  icon: { height: 40, justifyContent: 'center', marginBottom: 2 },
});
