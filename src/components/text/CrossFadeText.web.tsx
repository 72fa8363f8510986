import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { CrossFadeTextProps } from './CrossFadeText';
import { OBText } from './OBText';

/** The browser can't keep the old label, so the new one just drops into place. */
export function CrossFadeText({ label, align = 'center', ...props }: CrossFadeTextProps) {
  const [shown, setShown] = useState({ label, isFirst: true });
  if (shown.label !== label) setShown({ label, isFirst: false });
  if (!label) return null;
  return (
    <View key={label} style={!shown.isFirst && styles.comes}>
      <OBText align={align} {...props}>
        {label}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  comes: {
    // In keyframes a list of transforms would be dropped.
    animationKeyframes: {
      from: { opacity: 0, transform: 'translateY(-8px)' },
      to: { opacity: 1, transform: 'translateY(0)' },
    },
    animationDuration: '200ms',
  } as ViewStyle,
});
