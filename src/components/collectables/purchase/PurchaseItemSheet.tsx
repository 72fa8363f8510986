import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { ResourceType } from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { BalanceChip } from '#/components/credits/BalanceChip';
import { IconButton } from '#/components/icons/IconButton';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { AboveSheet } from '#/components/sheets/AboveSheet';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useItemPurchaseCheck } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { transition, TransitionView } from '#/platform/transitions';
import { Color } from '#/theme/Color';
import type { AnyItem } from '#/transformers/item/types';
import { AlbumOptionPicker } from './AlbumOptionPicker';
import { CollectableItemPurchaseDetail } from './CollectableItemPurchaseDetail';
import { PurchaseButton } from './CollectionButtons';
import { CollectionPaymentTitle } from './CollectionPaymentTitle';
import { CustomPricingTextInput } from './CustomPricingTextInput';
import { PaymentBox, SpentBadge, StreamCountText } from './paymentParts';
import { PricingOption } from './PricingOption';
import { ProcessingModal } from './ProcessingModal';
import { sheetStyles } from './sheetStyles';
import { UnclearPayment } from './UnclearPayment';
import { useBottomSheetCallbackProcessing } from './useBottomSheetCallbackProcessing';
import { useItemPriceOptions } from './useItemPriceOptions';

interface Props {
  item: AnyItem;
  /** The wall that the release was found on. */
  gridId?: number;
  onCollected(itemReleaseId: number): void;
  onCancel(): void;
}

/** The checkout of a release that costs credits. */
export function PurchaseItemSheet({ item, gridId, onCollected, onCancel }: Props) {
  const { t } = useLocalization();
  const { itemId, itemReleaseId, resource, artistName } = item;
  const check = useItemPurchaseCheck({ itemId, itemReleaseId });
  const [optionIndex, setOptionIndex] = useState(0);
  const [paid, setPaid] = useState<number>();
  const option = check.options[optionIndex];
  const {
    amountToPay,
    checkoutOptions,
    customPricingOption,
    minPricingOption,
    moreOptionsSelected,
    selectedOption,
    setCustomPricingOption,
    setSelectedOption,
    suggestedAmount,
    verifyCheckoutOption,
  } = useItemPriceOptions({ priceOptions: option?.priceOptions ?? [] });
  // If the balance isn't known yet, the backend decides.
  const isInsufficientBalance = check.isBalanceLoaded && amountToPay > check.balance;

  const { bottomSheetProcess, isProcessing } = useBottomSheetCallbackProcessing({
    item,
    amountToPay,
    currentBalance: check.balance,
    isInsufficientBalance,
    sourceGridId: gridId,
    async callback() {
      if (!option) throw new ObluneHttpError({ message: 'There is nothing to buy' });
      const result = await check.pay({
        itemReleaseId: option.itemReleaseId,
        originGrid: gridId,
        creditAmount: amountToPay,
      });
      if (result.success) setPaid(amountToPay);
      return result;
    },
    onCollected: () => option && onCollected(option.itemReleaseId),
  });

  const checkOut = () => {
    Keyboard.dismiss();
    if (verifyCheckoutOption() === 'success') void bottomSheetProcess();
  };

  if (check.isLoading) {
    return (
      <View style={styles.loading}>
        <Skeleton width="90%" height={130} />
      </View>
    );
  }
  if (check.isUnclear) return <UnclearPayment />;
  if (check.isError) return <ErrorPlaceholder onRetry={check.retry} />;

  return (
    <View style={sheetStyles.sheet}>
      <AboveSheet>
        <BalanceChip
          text={t(
            `collectableCollection.balance.${isInsufficientBalance ? 'insufficientBalance' : 'myBalance'}`,
          )}
          mainColor={isInsufficientBalance ? Color.ORANGE : Color.WHITE_95_SOLID}
          style={sheetStyles.balance}
        />
      </AboveSheet>
      <CollectableItemPurchaseDetail
        resource={resource}
        title={item.name}
        subtitle={artistName}
        coverImage={option?.artwork ?? item.artwork}
        collectionItemsNames={check.tracks}
        onCancel={onCancel}
      />
      <AlbumOptionPicker
        options={check.options}
        selectedOptionIndex={optionIndex}
        onSelectOption={setOptionIndex}
      />
      <ProcessingModal active={isProcessing} artistName={artistName} obluneAmount={paid} />
      <View style={sheetStyles.payment}>
        <PaymentBox
          headline={
            <CollectionPaymentTitle
              isFirstCollector={check.isFirstSupporter}
              isTopCollector={check.isTopSupporter}
              suggestedAmount={suggestedAmount}
              supportAmount={amountToPay}
            />
          }
        >
          <View style={sheetStyles.label}>
            <PressableOpacity
              disabled={!moreOptionsSelected}
              onPress={moreOptionsSelected ? () => setSelectedOption(minPricingOption) : undefined}
            >
              <OBText variant="14BoldParagraph">
                {`${moreOptionsSelected ? '← ' : ''}${t('collectableCollection.priceOptions.label')}`}
              </OBText>
            </PressableOpacity>
            <SpentBadge spentAmount={amountToPay + check.amountSpent} />
          </View>
          {moreOptionsSelected ? (
            <Appearing key="own" style={styles.own}>
              <CustomPricingTextInput
                value={customPricingOption}
                minValue={minPricingOption}
                onUpdatePricing={setCustomPricingOption}
                onResetPricing={() => setCustomPricingOption(null)}
                onSubmit={checkOut}
              />
              <IconButton
                icon="rightArrow"
                size={16}
                color={Color.BLACK_90_SOLID}
                haptic="selection"
                accessibilityLabel={t('collectableCollection.button.checkOutNow')}
                onPress={checkOut}
                style={styles.submit}
              />
            </Appearing>
          ) : (
            <Appearing key="offered" style={styles.offered}>
              {checkoutOptions.map((amount) => (
                <PricingOption
                  key={amount}
                  option={amount}
                  highlighted={amount === selectedOption}
                  onPress={() => setSelectedOption(amount)}
                />
              ))}
            </Appearing>
          )}
        </PaymentBox>
      </View>
      <StreamCountText amountToPay={amountToPay} resource={resource} artistName={artistName} />
      <TransitionView
        aria-hidden={moreOptionsSelected}
        pointerEvents={moreOptionsSelected ? 'none' : 'auto'}
        style={[FADE, moreOptionsSelected && styles.hidden]}
      >
        <PurchaseButton
          isAlbum={resource === ResourceType.Album}
          label={t('collectableCollection.button.checkOutNow')}
          onPress={moreOptionsSelected ? undefined : checkOut}
          style={sheetStyles.button}
        />
      </TransitionView>
    </View>
  );
}

const FADE = transition(['opacity'], 200);

const styles = StyleSheet.create({
  loading: { alignItems: 'center', paddingVertical: 24 },
  own: { flexDirection: 'row', gap: 8 },
  submit: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  offered: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  hidden: { opacity: 0 },
});
