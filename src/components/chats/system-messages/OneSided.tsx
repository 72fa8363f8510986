import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

/** Marks what an answer is about. */
export const SideBar = () => <View style={styles.bar} />;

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
  bar: { width: 4, borderRadius: 4, backgroundColor: Color.WHITE_20 },
});
