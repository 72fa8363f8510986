import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

const MOST = 99;

export function TabBadge({ count }: { count: number }) {
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      <OBText variant="10BoldParagraph" style={styles.count}>
        {count > MOST ? `${MOST}+` : count}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    left: 13,
    top: -8,
    minWidth: 20,
    height: 20,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 2,
    borderColor: Color.BLACK_90_SOLID,
    backgroundColor: Color.RED,
  },
  count: { fontVariant: ['tabular-nums'] },
});
