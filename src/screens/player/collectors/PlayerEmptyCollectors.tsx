import { CheckCollectableStatus } from '#/api/oblune/graphql/generated';
import { ObluneSquareButton } from '#/components/buttons/ObluneSquareButton';
import { CheckoutType, useCollectionBottomSheet } from '#/components/collectables/useCollectionBottomSheet';
import { useItemPurchaseCheck } from '#/hooks/collectables/useItemPurchaseCheck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useMainPlayer } from '../MainPlayerProvider';

/** Invites to become the first collector while the track is on sale. */
export function PlayerEmptyCollectors() {
  const { t } = useLocalization();
  const { debouncedFocusedPlayableItem: track } = useMainPlayer();
  const { openPurchaseCollection } = useCollectionBottomSheet();
  const { isLoading, status } = useItemPurchaseCheck({
    itemId: track?.itemId ?? 0,
    itemReleaseId: track?.itemReleaseId ?? 0,
  });
  if (!track || isLoading || status !== CheckCollectableStatus.Available) return null;
  return (
    <ObluneSquareButton
      label={t('supporters.preview.beTheFirst')}
      onPress={() => openPurchaseCollection({ item: track, checkoutType: CheckoutType.InitialPurchase })}
    />
  );
}
