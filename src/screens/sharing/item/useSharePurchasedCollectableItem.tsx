import { useLocalization } from '#/hooks/localization/useLocalization';
import { shareAnalytics } from '#/hooks/sharing/useShareAnalytics';
import { useBottomSheet } from '#/hooks/sheets/useBottomSheet';
import { hapticFeedback } from '#/platform/haptics';
import { chooseScreenType, type CollectedItem } from './collectedItem';
import { PlayerShareSheet } from './PlayerShareSheet';
import { TRACK_IMAGE_SIZE, TrackImage } from './TrackImage';

/** Offers the picture of a collected release. Right after a purchase other events tell of it. */
export function useSharePurchasedCollectableItem(isPurchase: boolean) {
  const { t } = useLocalization();
  const { openBottomSheet } = useBottomSheet();

  return (collected: CollectedItem) => {
    const { itemReleaseId: item_release_id, resource: type } = collected.item;
    const release = { item_release_id, type };
    const screenType = chooseScreenType(collected);
    hapticFeedback('selection');
    if (isPurchase) shareAnalytics.trackPurchaseConfirmationClickedEvent(release);
    else shareAnalytics.trackCollectedItemShareClickedEvent({ ...release, screenType });

    openBottomSheet(
      <PlayerShareSheet
        component={<TrackImage collected={collected} />}
        dimensions={TRACK_IMAGE_SIZE}
        onShareWith={(share_platform) => {
          const share = { ...release, share_platform };
          if (isPurchase) shareAnalytics.trackPurchaseConfirmationSharedEvent(share);
          else shareAnalytics.trackCollectedItemShareCompletedEvent({ ...share, screenType });
        }}
      />,
      { label: t('common.share'), rounded: false, showHandle: false },
    );
  };
}
