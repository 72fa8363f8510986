import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

/** The browser can't keep what is gone, so it only fades in. */
export const Appearing = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.fade, style]} />;

const styles = StyleSheet.create({
  fade: {
    animationKeyframes: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: '200ms',
  } as ViewStyle,
});
