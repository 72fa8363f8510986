import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { Color } from '#/theme/Color';

/** A card of rows: those of a menu, or each with a label and a control. */
export const SettingsOptionsCard = ({
  children,
  marginTop = 16,
}: PropsWithChildren<{ marginTop?: number }>) => <View style={[styles.card, { marginTop }]}>{children}</View>;

SettingsOptionsCard.Row = function SettingsOptionsCardRow({ children }: PropsWithChildren) {
  return <View style={styles.row}>{children}</View>;
};

const styles = StyleSheet.create({
  card: {
    overflow: 'hidden',
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_90_SOLID,
  },
  // The line is a border because a gap of one pixel gets lost on phones that round it away.
  row: {
    minHeight: 49 + StyleSheet.hairlineWidth,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Color.BLACK_90_SOLID,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: Color.WHITE_10,
  },
});
