import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

export const ReactionCount = ({ children }: { children: string }) => (
  <OBText color={Color.WHITE_80} style={styles.count}>
    {children}
  </OBText>
);

const styles = StyleSheet.create({ count: { fontVariant: ['tabular-nums'] } });
