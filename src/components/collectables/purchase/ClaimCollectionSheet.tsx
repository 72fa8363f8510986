import { StyleSheet, View } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { BalanceChip } from '#/components/credits/BalanceChip';
import { AboveSheet } from '#/components/sheets/AboveSheet';
import { OBText } from '#/components/text/OBText';
import { useItemPurchaseCheck } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { AnyItem } from '#/transformers/item/types';
import { CollectableItemPurchaseDetail } from './CollectableItemPurchaseDetail';
import { CollectionPaymentTitle } from './CollectionPaymentTitle';
import { PaymentBox, SpentBadge, StreamCountText } from './paymentParts';
import { ProcessingModal } from './ProcessingModal';
import { sheetStyles } from './sheetStyles';
import { UnclearPayment } from './UnclearPayment';
import { useBottomSheetCallbackProcessing } from './useBottomSheetCallbackProcessing';

interface Props {
  item: AnyItem;
  /** The wall that the release was found on. */
  gridId?: number;
  onCollected(): void;
  onCancel(): void;
}

/** The checkout of a release that is free. */
export function ClaimCollectionSheet({ item, gridId, onCollected, onCancel }: Props) {
  const { t } = useLocalization();
  const { itemId, itemReleaseId, resource, artistName } = item;
  const { claim, options, amountSpent, isLoading, isUnclear, tracks } = useItemPurchaseCheck({
    itemId,
    itemReleaseId,
  });
  const amount = options[0]?.price;

  const { bottomSheetProcess, isProcessing } = useBottomSheetCallbackProcessing({
    item,
    amountToPay: amount,
    currentBalance: amount,
    isInsufficientBalance: false,
    sourceGridId: gridId,
    callback: () => claim({ gridId, itemReleaseId }),
    onCollected,
  });

  if (isUnclear) return <UnclearPayment />;
  return (
    <View style={sheetStyles.sheet}>
      <AboveSheet>
        <BalanceChip
          text={t('collectableCollection.balance.myBalance')}
          mainColor={Color.WHITE_95_SOLID}
          style={sheetStyles.balance}
        />
      </AboveSheet>
      <CollectableItemPurchaseDetail
        resource={resource}
        title={item.name}
        subtitle={artistName}
        coverImage={item.artwork}
        collectionItemsNames={tracks}
        onCancel={onCancel}
      />
      <ProcessingModal active={isProcessing} artistName={artistName} />
      <View style={sheetStyles.payment}>
        <PaymentBox headline={<CollectionPaymentTitle isClaim isLoading={isLoading} />}>
          <View style={sheetStyles.label}>
            <OBText variant="14BoldParagraph">{t('collectableCollection.priceOptions.label')}</OBText>
            <SpentBadge spentAmount={amountSpent} />
          </View>
          <View style={styles.free}>
            <OBText variant="14MonoButton" color={Color.WHITE_50} transform="uppercase">
              {t('collectableCollection.priceOptions.claim')}
            </OBText>
          </View>
        </PaymentBox>
      </View>
      <StreamCountText amountToPay={amount} resource={resource} artistName={artistName} />
      <ObluneMonoButton
        size="large"
        haptic="selection"
        colorVariant={resource === ResourceType.Album ? 'secondary' : 'primary'}
        disabled={amount === undefined}
        label={t('collectableCollection.button.claim')}
        onPress={() => void bottomSheetProcess()}
        style={sheetStyles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  free: {
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Color.WHITE_5,
  },
});
