import { StyleSheet, View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  enabled: boolean;
  layout: object;
}

/** A screen fills the window and scrolls inside, so that nothing has to be measured when it opens. */
export const CardContent = ({ enabled: _enabled, layout: _layout, style, ...props }: Props) => (
  <View {...props} pointerEvents="box-none" style={[styles.card, style]} />
);

const styles = StyleSheet.create({ card: { flex: 1, overflow: 'hidden' } });
