import { StyleSheet, View } from 'react-native';

import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { Color } from '#/theme/Color';
import { WORLD_CUP_PRIZES, type WorldCupPrize } from './worldCupContent';

export function WorldCupPrizesSheetScreen() {
  const { bottom } = useVerticalInsets();
  return (
    <SheetScrollView contentContainerStyle={[styles.list, { paddingBottom: bottom + 16 }]}>
      {WORLD_CUP_PRIZES.map((prize) => (
        <WorldCupPrizeBlock key={prize.title} prize={prize} />
      ))}
    </SheetScrollView>
  );
}

const WorldCupPrizeBlock = ({ prize: { title, packageName, items } }: { prize: WorldCupPrize }) => (
  <View style={styles.block}>
    <OBText role="heading" variant="16ExtendedUltra">
      {title}
    </OBText>
    {packageName && <OBText variant="13BoldParagraph">{packageName}</OBText>}
    {items.map((item) => (
      <View key={item} style={styles.item}>
        <OBText variant="13RegularTitle" color={Color.WHITE_50}>
          •
        </OBText>
        <OBText variant="13RegularTitle" color={Color.WHITE_50} style={styles.line}>
          {item}
        </OBText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8, paddingTop: 28, paddingHorizontal: 16 },
  block: {
    gap: 8,
    padding: 16,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_90_SOLID,
  },
  item: { flexDirection: 'row', gap: 8 },
  line: { flex: 1 },
});
