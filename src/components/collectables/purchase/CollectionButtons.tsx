import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ButtonTextDivider, PricedLabel } from '#/components/credits/PricedLabel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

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
      accessibilityLabel={price === undefined ? text : `${text}, ${t('labels.credits', { count: price })}`}
      isLoading={isLoading}
      onPress={onPress}
      style={style}
    >
      <PricedLabel text={text} price={price} />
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
  const claim = t('collectableCollection.button.claimShort');
  return (
    <ObluneMonoButton
      size="large"
      haptic="selection"
      accessibilityLabel={`${text}, ${claim}`}
      onPress={onPress}
      style={[{ backgroundColor: isDark ? Color.WHITE_95_SOLID : Color.BLACK_05_SOLID }, style]}
    >
      <PricedLabel text={text} color={color} />
      <ButtonTextDivider color={color} />
      <PricedLabel text={claim} color={isDark ? color : Color.GREEN} />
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
    <PricedLabel text={label} price={price || null} />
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
});
