import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { CheckCollectableStatus, ResourceType } from '#/api/oblune/graphql/generated';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useItemPurchaseCheck } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import type { AnyItem } from '#/transformers/item/types';
import {
  ClaimButton,
  PurchaseButton,
  ReviewTrackButton,
  ShareButton,
  SupportMoreButton,
  UnavailableButton,
} from './purchase/CollectionButtons';
import { CheckoutType, useCollectionBottomSheet } from './useCollectionBottomSheet';

interface Props {
  item: AnyItem;
  /** The host is still loading. */
  isLoading?: boolean;
  /** Called before a sheet opens. */
  onCheckoutPress?(): void;
  onSharePress?(): void;
  /** For a release that can't be bought. */
  onReviewTrackPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/** What somebody can do to have a release: buy it, claim it, give more for it, and share it once it is theirs. */
export function CollectionButton({
  item,
  isLoading: isHostLoading = false,
  onCheckoutPress,
  onSharePress,
  onReviewTrackPress,
  style,
}: Props) {
  const { t } = useLocalization();
  const check = useItemPurchaseCheck(item);
  const { openPurchaseCollection, openClaimCollection, goToConfirmationScreen } = useCollectionBottomSheet();
  const { status, amountSpent } = check;
  const isAlbum = item.resource === ResourceType.Album;
  const isAvailable = status === CheckCollectableStatus.Available;
  const price = isAvailable ? check.options[0]?.price : undefined;

  const buy = () => {
    onCheckoutPress?.();
    openPurchaseCollection({
      item,
      isTopCollector: check.isTopSupporter,
      checkoutType: isAvailable ? CheckoutType.InitialPurchase : CheckoutType.SupportMore,
    });
  };
  const claim = () => {
    onCheckoutPress?.();
    openClaimCollection({ item });
  };
  const share = () => {
    onSharePress?.();
    goToConfirmationScreen({ itemReleaseId: item.itemReleaseId });
  };

  const isLoading = check.isLoading || check.isProcessing || isHostLoading;
  const renderMainAction = () => {
    if (isLoading) return <PurchaseButton isLoading isAlbum={isAlbum} />;
    if (check.isError) {
      return (
        <ObluneMonoButton
          size="large"
          colorVariant="secondary"
          label={t('common.tryAgain')}
          isLoading={check.isRetrying}
          onPress={() => void check.retry()}
        />
      );
    }
    switch (status) {
      case CheckCollectableStatus.Available:
        return <PurchaseButton price={price} isAlbum={isAlbum} onPress={buy} />;
      case CheckCollectableStatus.FreeVinyl:
        return <ClaimButton onPress={claim} />;
      case CheckCollectableStatus.SupportMore:
        return <SupportMoreButton isAlbum={isAlbum} onPress={buy} />;
      case CheckCollectableStatus.Collected:
        return null;
      default:
        return onReviewTrackPress ? (
          <ReviewTrackButton onPress={onReviewTrackPress} />
        ) : (
          <UnavailableButton />
        );
    }
  };

  const mainAction = renderMainAction();
  return (
    <View style={[styles.row, style]}>
      {mainAction && <Appearing key={isLoading ? 'loading' : status}>{mainAction}</Appearing>}
      {amountSpent > 0 && (
        <Appearing key="share">
          <ShareButton label={t('collectableCollection.button.share')} price={price} onPress={share} />
        </Appearing>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
});
