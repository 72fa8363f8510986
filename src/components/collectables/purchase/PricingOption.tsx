import { StyleSheet } from 'react-native';

import { OBCurrency } from '#/components/credits/OBCurrency';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { MORE } from './useItemPriceOptions';

interface Props {
  option: number | typeof MORE;
  highlighted: boolean;
  onPress(): void;
}

export function PricingOption({ option, highlighted, onPress }: Props) {
  const { t } = useLocalization();
  const words =
    option === MORE
      ? t('collectableCollection.priceOptions.more')
      : option === 0 && t('collectableCollection.priceOptions.free');
  return (
    <PressableOpacity
      accessibilityLabel={words || `${option} credits`}
      aria-pressed={highlighted}
      haptic="selection"
      hitSlop={4}
      onPress={onPress}
      style={[styles.chip, highlighted && styles.highlighted]}
    >
      <OBCurrency.Value
        variant="14MonoButton"
        transform="uppercase"
        color={highlighted ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID}
      >
        {words || option}
      </OBCurrency.Value>
      {!words && <OBCurrency.Symbol size={12} tintColor={highlighted ? Color.STAR_BLUE : Color.WHITE_50} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: {
    height: 46,
    // Three in a line, however long their amounts are.
    flexGrow: 1,
    flexBasis: '30%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    borderRadius: 8,
    backgroundColor: Color.WHITE_5,
  },
  highlighted: { backgroundColor: Color.WHITE_95_SOLID },
});
