import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL } from '#/theme/spacing';

interface PriceLabelProps {
  price: number;
  color: string;
}

const PriceLabel = ({ price, color }: PriceLabelProps) => (
  <View style={styles.price}>
    <OBCurrency.Value variant="12MonoButton" color={color}>
      {price}
    </OBCurrency.Value>
    <OBCurrency.Symbol size={12} tintColor={color} />
  </View>
);

interface ButtonTextDividerProps {
  color?: string;
  style?: StyleProp<ViewStyle>;
}

const ButtonTextDivider = ({ color = Color.WHITE_40, style }: ButtonTextDividerProps) => (
  <View style={[styles.divider, { backgroundColor: color }, style]} />
);

interface LabelProps {
  text: string;
  color?: string;
  price?: number | null;
}

/** Spoken by the button's own label. */
const Label = ({ text, color = Color.WHITE_95_SOLID, price }: LabelProps) => (
  <>
    <OBText variant="12MonoButton" color={color} transform="uppercase" numberOfLines={1}>
      {text}
    </OBText>
    {typeof price === 'number' && (
      <>
        <ButtonTextDivider color={color} />
        <PriceLabel price={price} color={color} />
      </>
    )}
  </>
);

interface ButtonProps {
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

interface PurchaseButtonProps extends ButtonProps {
  price?: number;
  isAlbum?: boolean;
  isLoading?: boolean;
  /** What the button does, where it doesn't begin to collect. */
  label?: string;
}

export function PurchaseButton({ price, isAlbum, isLoading, label, onPress, style }: PurchaseButtonProps) {
  const { t } = useLocalization();
  const kind = isAlbum ? 'collectAlbumLabel' : 'collectTrackLabel';
  const text = label ?? t(`collectableCollection.button.${kind}`);
  return (
    <ObluneMonoButton
      size="large"
      colorVariant="blue"
      haptic="contextClick"
      accessibilityLabel={price === undefined ? text : `${text}, ${price} credits`}
      isLoading={isLoading}
      onPress={onPress}
      style={style}
    >
      <Label text={text} price={price} />
    </ObluneMonoButton>
  );
}

interface ClaimButtonProps extends ButtonProps {
  theme?: 'dark' | 'light';
}

export function ClaimButton({ theme = 'dark', onPress, style }: ClaimButtonProps) {
  const { t } = useLocalization();
  const isDark = theme === 'dark';
  const color = isDark ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID;
  const text = t('collectableCollection.button.collectTrackLabel');
  return (
    <ObluneMonoButton
      size="large"
      haptic="selection"
      accessibilityLabel={`${text}, claim`}
      onPress={onPress}
      style={[{ backgroundColor: isDark ? Color.WHITE_95_SOLID : Color.BLACK_05_SOLID }, style]}
    >
      <Label text={text} color={color} />
      <ButtonTextDivider color={color} />
      <Label text="Claim" color={isDark ? color : Color.GREEN} />
    </ObluneMonoButton>
  );
}

export function SupportMoreButton({ isAlbum, style, ...props }: ButtonProps & { isAlbum?: boolean }) {
  const { t } = useLocalization();
  return (
    <ObluneMonoButton
      {...props}
      style={[isAlbum && styles.quiet, style]}
      size="large"
      haptic="selection"
      colorVariant={isAlbum ? 'secondary' : 'primary'}
      label={t('collectableCollection.button.supportMoreLabel')}
    />
  );
}

interface ShareButtonProps extends Pick<ButtonProps, 'onPress'> {
  label: string;
  price?: number;
}

export const ShareButton = ({ label, price, onPress }: ShareButtonProps) => (
  <ObluneMonoButton
    size="large"
    haptic="selection"
    colorVariant="secondary"
    accessibilityLabel={label}
    onPress={onPress}
    style={styles.quiet}
  >
    <Label text={label} price={price || null} />
  </ObluneMonoButton>
);

export function ReviewTrackButton({ onPress }: Pick<ButtonProps, 'onPress'>) {
  const { t } = useLocalization();
  return (
    <ObluneMonoButton
      size="large"
      colorVariant="dark"
      label={t('player.sections.reviews.reviewTrackButtonLabel')}
      onPress={onPress}
    />
  );
}

export function UnavailableButton() {
  const { t } = useLocalization();
  return (
    <ObluneMonoButton
      size="large"
      colorVariant="dark"
      disabled
      label={t('collectableCollection.button.unavailable')}
    />
  );
}

const styles = StyleSheet.create({
  // Opaque, as the player's sheet scrolls beneath it.
  quiet: { backgroundColor: Color.WHITE_10_SOLID },
  price: { flexDirection: 'row', alignItems: 'center', gap: SPACING_HORIZONTAL[4] },
  // With the button's own gaps there are 14 on each side.
  divider: { width: 1, height: 20, marginHorizontal: SPACING_HORIZONTAL[6], opacity: 0.2 },
});
