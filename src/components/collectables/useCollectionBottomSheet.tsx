import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useBalance } from '#/hooks/credits/useBalance';
import { useBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { getTranslation } from '#/localization/translator';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { isPlayableGridItem } from '#/states/Player/playlistItems';
import { ItemErrorMissingImplementation, type AnyItem } from '#/transformers/item/types';
import { ClaimCollectionSheet } from './purchase/ClaimCollectionSheet';
import { PurchaseItemSheet } from './purchase/PurchaseItemSheet';

export const CheckoutType = { InitialPurchase: 'InitialPurchase', SupportMore: 'SupportMore' } as const;
export type CheckoutType = keyof typeof CheckoutType;

interface Purchase {
  item: AnyItem;
  checkoutType: CheckoutType;
  /** Runs once the release is collected, in place of the share screen. */
  onSuccess?(): void;
  isTopCollector?: boolean;
}

interface Confirmation {
  itemReleaseId: number;
  reloadGrid?: boolean;
  isCollaborator?: boolean;
}

const CONFIRMATION_DELAY_MS = 1000;

const SHEET = {
  label: getTranslation('collectableCollection.title'),
  rounded: false,
  showHandle: false,
  handleKeyboard: true,
};

/** The wall that a release was opened from, if any. */
const gridIdOf = (item: AnyItem) => (isPlayableGridItem(item) ? item.gridId : undefined);

/** The share screen of a collected release, unless its owner has left meanwhile. */
function goToConfirmationScreen({ itemReleaseId, reloadGrid = false, isCollaborator }: Confirmation) {
  const session = currentSession();
  setTimeout(() => {
    if (!isCurrentSession(session)) return;
    openOverTabs('ShareItemModal', { itemReleaseId, reloadGrid, isCollaborator });
  }, CONFIRMATION_DELAY_MS);
}

export function useCollectionBottomSheet() {
  const { totalBalance } = useBalance();
  const { openBottomSheet, closeBottomSheet } = useBottomSheet();

  const openPurchaseCollection = ({ item, checkoutType, onSuccess, isTopCollector = false }: Purchase) => {
    const { itemReleaseId, price, resource } = item;
    if (price === null) {
      const error = new ItemErrorMissingImplementation('useCollectionBottomSheet');
      LoggerService.error('[Collection] A release without a price', { error, itemReleaseId });
      return;
    }
    const gridId = gridIdOf(item);
    const properties = {
      item_release_id: itemReleaseId,
      price,
      item_type: resource,
      current_balance: totalBalance,
    };
    if (checkoutType === CheckoutType.InitialPurchase) {
      Analytics.trackEvent(AnalyticsEvent.ITEM_COLLECTION_COLLECT_BUTTON_CLICKED, {
        ...properties,
        grid_id: gridId,
      });
    } else {
      Analytics.trackEvent(AnalyticsEvent.ITEM_COLLECTION_SUPPORT_MORE_CLICKED, {
        ...properties,
        is_top_collector: isTopCollector,
      });
    }
    openBottomSheet(
      <PurchaseItemSheet
        item={item}
        gridId={gridId}
        onCancel={closeBottomSheet}
        onCollected={onSuccess ?? ((collectedId) => goToConfirmationScreen({ itemReleaseId: collectedId }))}
      />,
      SHEET,
    );
  };

  const openClaimCollection = ({ item, onSuccess }: Pick<Purchase, 'item' | 'onSuccess'>) =>
    openBottomSheet(
      <ClaimCollectionSheet
        item={item}
        gridId={gridIdOf(item)}
        onCancel={closeBottomSheet}
        onCollected={onSuccess ?? (() => goToConfirmationScreen({ itemReleaseId: item.itemReleaseId }))}
      />,
      SHEET,
    );

  return { openPurchaseCollection, openClaimCollection, goToConfirmationScreen };
}
