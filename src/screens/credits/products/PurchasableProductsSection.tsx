import { StyleSheet, View } from 'react-native';

import { OBCurrency } from '#/components/credits/OBCurrency';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useGetAccountProductBlast, useGetAccountProductVuviv } from '#/hooks/credits/useAccountProducts';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToBlast } from '#/navigation/navigateToBlast';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Color } from '#/theme/Color';
import { EarnCreditsSection } from '../earn/EarnCreditsSection';

export function PurchasableProductsSection() {
  const { t } = useLocalization();
  const vuviv = useGetAccountProductVuviv();
  const blast = useGetAccountProductBlast();
  const isLoading = vuviv.isLoading || blast.isLoading;
  const duration = vuviv.data?.formattedDurationAtLowestPrice;
  return (
    <EarnCreditsSection title={t('earnCredits.purchasableProducts.sectionTitle')}>
      <View style={styles.row}>
        <EarnCreditsPurchasableProductCard
          title={t('earnCredits.purchasableProducts.vuviv.title')}
          description={
            duration
              ? t('earnCredits.purchasableProducts.vuviv.description', { duration })
              : t('vuviv.inactive.title')
          }
          imageSource={require('#/assets/images/vuviv.webp')}
          price={vuviv.data?.lowestPrice}
          isLoading={isLoading}
          onPress={() => openOverTabs('Vuviv')}
        />
        <EarnCreditsPurchasableProductCard
          title={t('earnCredits.purchasableProducts.blast.title')}
          description={t('earnCredits.purchasableProducts.blast.description')}
          imageSource={require('#/assets/images/blast.webp')}
          price={blast.data?.lowestPrice}
          isLoading={isLoading}
          onPress={() => navigateToBlast({ trigger: 'earnCreditsPurchasableProducts' })}
        />
      </View>
    </EarnCreditsSection>
  );
}

interface CardProps {
  title: string;
  description: string;
  imageSource: number;
  price?: number;
  isLoading: boolean;
  onPress(): void;
}

const EarnCreditsPurchasableProductCard = ({
  title,
  description,
  imageSource,
  price,
  isLoading,
  onPress,
}: CardProps) => (
  <PressableOpacity haptic="selection" hitSlop={0} onPress={onPress} style={styles.card}>
    <ObluneImage source={imageSource} contentFit="contain" style={styles.picture} />
    <OBText variant="14BoldParagraph">{title}</OBText>
    <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center">
      {description}
    </OBText>
    <View style={styles.space} />
    {isLoading && <View style={[styles.price, styles.awaited]} />}
    {!isLoading && !!price && (
      <View style={styles.price}>
        <OBText variant="12BoldParagraph" color={Color.BLACK_90_SOLID}>
          {Math.round(price)}
        </OBText>
        <OBCurrency.Symbol size={12} />
      </View>
    )}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: {
    flex: 1,
    alignItems: 'center',
    gap: 4,
    overflow: 'hidden',
    paddingVertical: 16,
    paddingHorizontal: 8,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  picture: { width: 60, height: 60, marginBottom: 4, backgroundColor: Color.TRANSPARENT },
  // Prices stand on one line, however long the descriptions are.
  space: { flex: 1 },
  price: {
    minWidth: 55,
    height: 27,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    marginTop: 4,
    paddingHorizontal: 12,
    borderRadius: 40,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  awaited: { backgroundColor: Color.WHITE_10 },
});
