import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { ObluneImage } from '#/components/images/ObluneImage';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useRoomForKeyboard } from '#/hooks/inputs/useRoomForKeyboard';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { timeUntil } from '#/transformers/formatting/moments';

interface Props {
  title: string;
  subtitle: string;
  iconImage: number;
  isLoading: boolean;
  /** The product could not be loaded. */
  error: boolean;
  onRetry?(): unknown;
  remainingActivations?: number;
  nextRefreshDate?: Date;
  accentColor: string;
  /** For a product that costs credits. */
  showBalanceBadge?: boolean;
  isBalanceSufficient?: boolean;
  hideNextRefreshAndActivations?: boolean;
}

/** The sheet on which a Blast or a Vuviv is started. */
export function AccountProductSheetLayout({
  isLoading,
  error,
  onRetry,
  children,
  ...product
}: PropsWithChildren<Props>) {
  const { bottom } = useVerticalInsets();
  const paddingBottom = bottom + 16;
  const room = useRoomForKeyboard(paddingBottom);
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      {isLoading || error ? (
        <View style={styles.waiting}>
          {isLoading ? <ObluneActivityIndicator size="large" /> : <ErrorPlaceholder onRetry={onRetry} />}
        </View>
      ) : (
        <>
          {product.showBalanceBadge && <BalanceBadge isSufficient={product.isBalanceSufficient ?? false} />}
          <Description {...product} />
          {children}
          <Animated.View style={room} />
        </>
      )}
    </View>
  );
}

type DescriptionProps = Omit<Props, 'isLoading' | 'error' | 'onRetry'>;

function Description({
  title,
  subtitle,
  iconImage,
  remainingActivations,
  nextRefreshDate,
  accentColor,
  hideNextRefreshAndActivations,
}: DescriptionProps) {
  const { t } = useLocalization();
  const hasActivations = remainingActivations !== undefined && !hideNextRefreshAndActivations;
  const duration = remainingActivations === 0 && nextRefreshDate && timeUntil(nextRefreshDate);
  return (
    <View style={styles.description}>
      <ObluneImage source={iconImage} contentFit="contain" style={styles.icon} />
      <OBText role="heading" variant="20BoldParagraph" align="center">
        {title}
      </OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center" style={styles.figures}>
        {subtitle}
      </OBText>
      {hasActivations && (
        <OBText variant="12BoldParagraph" color={accentColor} align="center">
          {[
            t('accountProductSheet.remainingActivations', { count: remainingActivations }).trim(),
            duration && t('accountProductSheet.nextRefresh', { duration }),
          ]
            .filter(Boolean)
            .join(' / ')}
        </OBText>
      )}
    </View>
  );
}

function BalanceBadge({ isSufficient }: { isSufficient: boolean }) {
  const { totalBalance } = useBalance();
  const color = isSufficient ? Color.WHITE_95_SOLID : Color.ORANGE;
  return (
    <View style={[styles.badge, !isSufficient && styles.short]}>
      <OBText variant="12MonoButton" color={color}>
        {Math.round(totalBalance)}
      </OBText>
      <OBCurrency.Symbol size={12} tintColor={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 24, paddingHorizontal: 16 },
  waiting: { minHeight: 100, justifyContent: 'center' },
  badge: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 48,
    backgroundColor: Color.WHITE_10,
  },
  short: { backgroundColor: Color.ORANGE_20 },
  description: { alignItems: 'center', gap: 8, marginBottom: 32 },
  icon: { width: 80, height: 80, backgroundColor: Color.TRANSPARENT },
  figures: { fontVariant: ['tabular-nums'] },
});
