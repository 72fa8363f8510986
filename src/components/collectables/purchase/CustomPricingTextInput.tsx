import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneTextInput } from '#/components/inputs/ObluneTextInput';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';

const MAX_DIGITS = 6;

interface Props {
  /** Null when there is no usable amount. */
  value: number | null;
  onUpdatePricing(amount: number): void;
  /** What has been typed is no usable amount. */
  onResetPricing(): void;
  /** The amount has to be greater. */
  minValue?: number;
  onSubmit(): void;
}

/** For an amount of one's own, in whole credits. */
export function CustomPricingTextInput({
  value,
  onUpdatePricing,
  onResetPricing,
  minValue = 0,
  onSubmit,
}: Props) {
  const { t } = useLocalization();
  // Counts for nothing, but has to stay while somebody types, or "35.5" would become 355.
  const [fraction, setFraction] = useState('');
  const isTooLittle = (value ?? 0) <= minValue;
  const read = (text: string) => {
    const [whole = ''] = text.split(/[.,]/);
    const amount = Number(whole.replace(/\D/g, ''));
    setFraction(text.slice(whole.length));
    if (amount) onUpdatePricing(amount);
    else onResetPricing();
  };
  return (
    <View style={styles.field}>
      <ObluneTextInput
        autoFocus
        aria-label={t('collectableCollection.priceOptions.label')}
        inputMode="numeric"
        keyboardType="number-pad"
        maxLength={MAX_DIGITS}
        value={value ? `${value}${fraction}` : ''}
        onBlur={() => setFraction('')}
        onChangeText={read}
        onSubmitEditing={onSubmit}
        style={[styles.input, isTooLittle && styles.wrong]}
      />
      {isTooLittle && (
        <ReadOut role="alert">
          <OBText variant="12RegularParagraph" color={Color.ERROR_RED_LIGHT}>
            {t('itemPurchase.priceInput.minValueErrorMsg', { minValue })}
          </OBText>
        </ReadOut>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, gap: 8 },
  input: {
    ...getFieldFont('14MonoButton'),
    height: 46,
    textAlign: 'center',
    borderWidth: 1,
    borderColor: Color.WHITE_20,
    borderRadius: 8,
  },
  wrong: { borderColor: Color.ERROR_RED },
});
