import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

export const AppearingLate = ({ after, children }: PropsWithChildren<{ after: number }>) => (
  <View style={[styles.fade, { animationDelay: `${after}ms` } as ViewStyle]}>{children}</View>
);

const styles = StyleSheet.create({
  fade: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: '300ms',
    animationFillMode: 'backwards',
  } as ViewStyle,
});
