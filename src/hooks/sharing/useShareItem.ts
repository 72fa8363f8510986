import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { rememberPlace } from '#/navigation/rememberPlace';
import { share as openShareSheet } from '#/platform/share';
import { reportFailure } from '#/services/toast/reportFailure';
import { showErrorToast } from '#/services/toast/systemToasts';
import { toShareDestination } from './iosActivityMap';
import { canMakeLinks, makeContentLink } from './makeContentLink';
import { shareAnalytics, type ItemLinkShare } from './useShareAnalytics';

interface ItemShare {
  item: { itemId: number; name: string; artwork: string; description?: string | null };
  deeplinkCampaign: string;
  eventData: ItemLinkShare;
}

/** Hands a release's link to the system's share sheet. */
export function useShareItem() {
  const { t } = useLocalization();
  const { run } = useBusy();

  async function share({ item, deeplinkCampaign, eventData }: ItemShare) {
    shareAnalytics.trackItemLinkShareClickedEvent(eventData);
    if (!canMakeLinks) return void showErrorToast(t('share.noLinks'));
    const isStillThere = rememberPlace();
    try {
      const { itemId, name, artwork, description } = item;
      const url = await makeContentLink({
        type: 'track',
        generationData: { itemId, campaign: deeplinkCampaign },
        shareData: {
          shareImage: artwork,
          shareTitle: name,
          shareDescription: description || t('track.share.shareDescription'),
        },
      });
      if (!isStillThere()) return;
      const { didShare, destination } = await openShareSheet({ title: name, url });
      if (didShare) {
        shareAnalytics.trackItemLinkShareCompletedEvent({
          ...eventData,
          share_platform: toShareDestination(destination),
        });
      }
    } catch (error) {
      reportFailure('Error sharing item', { error });
    }
  }

  return { share: (item: ItemShare) => run(() => share(item)) };
}
