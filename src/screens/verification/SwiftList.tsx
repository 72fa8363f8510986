import { Children, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';

export function SwiftList({ children }: PropsWithChildren) {
  if (Children.count(children) === 0) return null;
  return (
    <View role="list" style={styles.box}>
      {children}
    </View>
  );
}

interface ItemProps extends PropsWithChildren {
  /** Has no line below it. */
  isLast?: boolean;
}

SwiftList.Item = function Item({ isLast, children }: ItemProps) {
  return (
    <View role="listitem" style={[styles.row, !isLast && styles.line]}>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    paddingHorizontal: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.WHITE_10 },
});
