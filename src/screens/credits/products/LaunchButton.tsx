import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { OBText } from '#/components/text/OBText';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';

interface Props {
  label: string;
  onPress(): unknown;
  isLoading?: boolean;
  disabled?: boolean;
  /** What a press costs; nothing while the product is free. */
  price?: number;
}

export const LaunchButton = ({ label, onPress, isLoading, disabled, price }: Props) => (
  <Appearing>
    <ObluneMonoButton
      size="large"
      haptic="selection"
      accessibilityLabel={price ? `${label}, ${price} credits` : label}
      isLoading={isLoading}
      disabled={disabled}
      onPress={() => void onPress()}
    >
      <OBText variant="12MonoButton" color={Color.BLACK_90_SOLID}>
        {label}
      </OBText>
      {!!price && (
        <>
          <View style={styles.separator} />
          <View style={styles.price}>
            <OBText variant="12MonoButton" color={Color.BLACK_90_SOLID}>
              {price}
            </OBText>
            <OBCurrency.Symbol size={12} tintColor={Color.BLACK_90_SOLID} />
          </View>
        </>
      )}
    </ObluneMonoButton>
  </Appearing>
);

const styles = StyleSheet.create({
  // White on white would be invisible.
  separator: { width: 1, height: 20, marginHorizontal: 4, backgroundColor: Color.BLACK_20 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
