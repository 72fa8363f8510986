import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { Color } from '#/theme/Color';

/** Marks what an answer is about. */
export const SideBar = () => <View style={styles.bar} />;

export const SideCard = ({ isMine, children }: PropsWithChildren<{ isMine: boolean }>) => (
  <View style={[styles.card, isMine ? styles.myCard : styles.theirCard]}>{children}</View>
);

interface Props {
  caption: string;
  /** One's own stands at the right. */
  isMine?: boolean;
  isBesideAvatar?: boolean;
}

/** A card under a line that says what happened. */
export const OneSided = ({ caption, isMine, isBesideAvatar, children }: PropsWithChildren<Props>) => (
  <View style={[styles.column, isMine ? styles.mine : !isBesideAvatar && styles.theirs]}>
    <OBText
      variant="12RegularParagraph"
      color={Color.WHITE_50}
      align={isMine ? 'right' : undefined}
      style={!isMine && styles.caption}
    >
      {caption}
    </OBText>
    <View style={styles.row}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  column: { gap: 4 },
  mine: { alignItems: 'flex-end' },
  theirs: { alignItems: 'flex-start', marginLeft: 36 },
  caption: { marginLeft: 12 },
  row: { flexDirection: 'row', gap: 8 },
  card: { gap: 8, padding: 12, borderRadius: 16, borderCurve: 'continuous' },
  myCard: { width: calculateScaledSize(269), backgroundColor: Color.WHITE_10_SOLID },
  theirCard: { width: calculateScaledSize(257), backgroundColor: Color.WHITE_10 },
  bar: { width: 4, borderRadius: 4, backgroundColor: Color.WHITE_20 },
});
