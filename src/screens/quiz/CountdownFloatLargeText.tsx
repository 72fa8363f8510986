import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { padDigits } from '#/utils/padDigits';

interface Props {
  timeSpentMilliseconds: number;
  color: string;
}

/** The whole seconds, with the rest smaller beside them: 12 .045 */
export function CountdownFloatLargeText({ timeSpentMilliseconds, color }: Props) {
  const seconds = Math.floor(timeSpentMilliseconds / 1000);
  const rest = padDigits(timeSpentMilliseconds % 1000, 3);
  return (
    <View accessible accessibilityLabel={`${seconds}.${rest}`} style={styles.row}>
      <OBText variant="80ExtendedUltra" color={color} style={styles.figures}>
        {seconds}
      </OBText>
      <OBText variant="28ExtendedUltra" color={color} style={styles.figures}>
        {`.${rest}`}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'center' },
  figures: { fontVariant: ['tabular-nums'] },
});
