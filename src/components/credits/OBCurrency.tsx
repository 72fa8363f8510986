import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { Icon } from '#/components/icons/Icon';
import { OBText, type OBTextProps } from '#/components/text/OBText';
import { useInAppCurrency } from '#/hooks/credits/useInAppCurrency';
import { Color } from '#/theme/Color';

interface SymbolProps {
  size?: number;
  tintColor?: string | null;
  style?: StyleProp<ViewStyle>;
}

function CurrencySymbol({ size = 12, tintColor = Color.STAR_BLUE, style }: SymbolProps) {
  const symbol = useInAppCurrency().data?.symbol;
  const color = tintColor ?? Color.WHITE_95_SOLID;
  const builtIn = <Icon name="currency" size={size} color={color} style={style} />;
  if (!symbol) return builtIn;
  return (
    <View aria-hidden style={style}>
      <SvgXml xml={symbol} width={size} height={size} color={color} fill={color} fallback={builtIn} />
    </View>
  );
}

function CurrencyName(props: OBTextProps) {
  const name = useInAppCurrency().data?.name;
  return <OBText {...props}>{name || ' '}</OBText>;
}

/** In figures of equal width. */
const CurrencyValue = ({ style, ...props }: OBTextProps) => (
  <OBText {...props} style={[styles.value, style]} />
);

interface AmountProps extends Pick<OBTextProps, 'variant' | 'color' | 'children'> {
  coinSize?: number;
}

const CurrencyAmount = ({ coinSize = 12, ...value }: AmountProps) => (
  <View style={[styles.amount, { gap: Math.round(coinSize / 3) }]}>
    <CurrencyValue {...value} />
    <CurrencySymbol size={coinSize} tintColor={value.color} />
  </View>
);

export const OBCurrency = {
  Symbol: CurrencySymbol,
  /** An amount as the caller writes it. */
  Value: CurrencyValue,
  /** The same with the coin behind it, in the amount's colour if it has one of its own. */
  Amount: CurrencyAmount,
  Name: CurrencyName,
};

const styles = StyleSheet.create({
  value: { fontVariant: ['tabular-nums'], lineHeight: undefined },
  amount: { flexDirection: 'row', alignItems: 'center' },
});
