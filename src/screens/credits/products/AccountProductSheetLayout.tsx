import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { CountingAmount } from '#/components/credits/CountingAmount';
import { ObluneImage } from '#/components/images/ObluneImage';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded } from '#/components/placeholders/Loaded';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useBalance } from '#/hooks/credits/useBalance';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Read } from '#/hooks/query/useReadState';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import { timeUntil } from '#/transformers/formatting/moments';
import { PRODUCT_LOOKS, type ProductKind } from './products';

const BADGE_HEIGHT = 30;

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
  return (
    <View style={[styles.sheet, { paddingBottom: bottom + 16 }]}>
      <Loaded
        of={of}
        size="list"
        waiting={<ProductSkeleton kind={product.kind} title={product.title} />}
        empty={<ErrorPlaceholder onRetry={of.refetch} />}
      >
        {() => (
          <>
            <SheetScrollView style={styles.scrolling}>
              {product.showBalanceBadge && (
                <BalanceBadge isSufficient={product.isBalanceSufficient ?? false} />
              )}
              <Description {...product} />
            </SheetScrollView>
            {children}
          </>
        )}
      </Loaded>
    </View>
  );
}

/** In the shape that most people see: free ones are rare. */
function ProductSkeleton({ kind, title }: Pick<Props, 'kind' | 'title'>) {
  const { t } = useLocalization();
  return (
    <View role="progressbar" aria-label={t('labels.loading')}>
      <Skeleton width={72} height={BADGE_HEIGHT} radius="round" style={styles.end} />
      <View style={styles.description}>
        <ProductTitle kind={kind} title={title} />
        <Skeleton width={200} height={getTextHeight(12) * (kind === 'vuviv' ? 2 : 1)} />
        <Skeleton width={130} height={getTextHeight(12)} />
      </View>
      <View style={styles.controls}>
        <Skeleton height={30} radius="round" />
        {kind === 'blast' && <Skeleton height={40} radius="round" />}
        <Skeleton height={45} radius="round" />
      </View>
    </View>
  );
}

function ProductTitle({ kind, title }: Pick<Props, 'kind' | 'title'>) {
  return (
    <>
      <ObluneImage source={PRODUCT_LOOKS[kind].picture} contentFit="contain" style={styles.icon} />
      <OBText role="heading" variant="20BoldParagraph" align="center">
        {title}
      </OBText>
    </>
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
  const { ink } = PRODUCT_LOOKS[kind];
  const hasActivations = remainingActivations !== undefined && !hideNextRefreshAndActivations;
  const duration = remainingActivations === 0 && nextRefreshDate && timeUntil(nextRefreshDate);
  return (
    <View style={styles.description}>
      <ProductTitle kind={kind} title={title} />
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
  sheet: { flexShrink: 1, paddingTop: 24, paddingHorizontal: 16 },
  scrolling: { flexGrow: 0, flexShrink: 1 },
  controls: { gap: 12 },
  end: { alignSelf: 'flex-end' },
  badge: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: BADGE_HEIGHT,
    paddingHorizontal: 12,
    borderRadius: 48,
    backgroundColor: Color.WHITE_10,
  },
  short: { backgroundColor: Color.ORANGE_20 },
  description: { alignItems: 'center', gap: 8, marginBottom: 32 },
  icon: { width: 80, height: 80, backgroundColor: Color.TRANSPARENT },
  figures: { fontVariant: ['tabular-nums'] },
});
