import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { OBCurrency } from './OBCurrency';

interface ButtonTextDividerProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

export const ButtonTextDivider = ({ color = Color.WHITE_40, style }: ButtonTextDividerProps) => (
  <View style={[styles.divider, { backgroundColor: color }, style]} />
);

interface Props {
  text: string;
  color?: string;
  price?: number | null;
}

/** What stands on a button that may cost credits. Spoken by the button's own label. */
export const PricedLabel = ({ text, color = Color.WHITE_95_SOLID, price }: Props) => (
  <>
    <OBText variant="12MonoButton" color={color} transform="uppercase" numberOfLines={1}>
      {text}
    </OBText>
    {typeof price === 'number' && (
      <>
        <ButtonTextDivider color={color} />
        <OBCurrency.Amount variant="12MonoButton" color={color}>
          {price}
        </OBCurrency.Amount>
      </>
    )}
  </>
);

const styles = StyleSheet.create({
  // With the button's own gaps there are 14 on each side.
  divider: { width: 1, height: 20, marginHorizontal: 6, opacity: 0.2 },
});
