import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CostButtonRow } from './CostButtonRow';
import { LaunchButton } from './LaunchButton';
import { PRODUCT_LOOKS } from './products';
import type { ProductStart } from './useProductStart';

interface Props {
  of: ProductStart;
  /** On the button; without one there is no button. */
  label?: string;
  isLoading: boolean;
  onPress?(): unknown;
}

/** The choice among the prices, what the product has to know, and the button that starts it. */
export function ProductControls({
  of: { kind, costs, isFree, isPaid, start },
  label,
  isLoading,
  onPress = start,
  children,
}: PropsWithChildren<Props>) {
  const { color, ground, ink } = PRODUCT_LOOKS[kind];
  return (
    <View style={styles.controls}>
      {isPaid && (
        <CostButtonRow
          options={costs.optionsArray}
          selectedOption={costs.selectedOption}
          onSelect={costs.updateSelectedOption}
          accentColor={color}
          dimmedColor={ground}
          inkColor={ink}
        />
      )}
      {children}
      {label && (
        <LaunchButton
          label={label}
          price={isPaid ? costs.selectedPrice : undefined}
          disabled={!isFree && !isPaid}
          isLoading={isLoading}
          onPress={onPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ controls: { gap: 12 } });
