import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

export const Badge = ({ label, style }: { label: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <OBText variant="10MonoButton" transform="uppercase">
      {label}
    </OBText>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    height: 16,
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 4,
    backgroundColor: Color.GRAY,
  },
});
