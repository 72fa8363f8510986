import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { CountingAmount } from '#/components/credits/CountingAmount';
import { ObluneImage } from '#/components/images/ObluneImage';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded } from '#/components/placeholders/Loaded';
import { Waiting } from '#/components/placeholders/Waiting';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useRoomForKeyboard } from '#/hooks/inputs/useRoomForKeyboard';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Read } from '#/hooks/query/useReadState';
import { Color } from '#/theme/Color';
import { timeUntil } from '#/transformers/formatting/moments';
import { PRODUCT_LOOKS, type ProductKind } from './products';

interface Props {
  kind: ProductKind;
  of: Read<object | null>;
  title: string;
  subtitle: string;
  remainingActivations?: number;
  nextRefreshDate?: Date;
  /** For a product that costs credits. */
  showBalanceBadge?: boolean;
  isBalanceSufficient?: boolean;
  hideNextRefreshAndActivations?: boolean;
}

/** The sheet on which a Blast or a Vuviv is started. */
export function AccountProductSheetLayout({ of, children, ...product }: PropsWithChildren<Props>) {
  const { bottom } = useVerticalInsets();
  const paddingBottom = bottom + 16;
  const room = useRoomForKeyboard(paddingBottom);
  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <Loaded
        of={of}
        size="list"
        waiting={
          <View style={styles.waiting}>
            <Waiting />
          </View>
        }
        empty={<ErrorPlaceholder onRetry={of.refetch} />}
      >
        {() => (
          <>
            {product.showBalanceBadge && <BalanceBadge isSufficient={product.isBalanceSufficient ?? false} />}
            <Description {...product} />
            {children}
            <Animated.View style={room} />
          </>
        )}
      </Loaded>
    </View>
  );
}

function Description({
  kind,
  title,
  subtitle,
  remainingActivations,
  nextRefreshDate,
  hideNextRefreshAndActivations,
}: Omit<Props, 'of'>) {
  const { t } = useLocalization();
  const { picture, ink } = PRODUCT_LOOKS[kind];
  const hasActivations = remainingActivations !== undefined && !hideNextRefreshAndActivations;
  const duration = remainingActivations === 0 && nextRefreshDate && timeUntil(nextRefreshDate);
  return (
    <View style={styles.description}>
      <ObluneImage source={picture} contentFit="contain" style={styles.icon} />
      <OBText role="heading" variant="20BoldParagraph" align="center">
        {title}
      </OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center" style={styles.figures}>
        {subtitle}
      </OBText>
      {hasActivations && (
        <OBText variant="12BoldParagraph" color={ink} align="center">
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
  const { shownBalance } = useBalance();
  const color = isSufficient ? Color.WHITE_95_SOLID : Color.ORANGE;
  return (
    <View style={[styles.badge, !isSufficient && styles.short]}>
      <CountingAmount amount={shownBalance} variant="12MonoButton" color={color} coinColor={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingTop: 24, paddingHorizontal: 16 },
  // As high as what comes, or the sheet would jump.
  waiting: { height: 330 },
  badge: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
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
