import { getTranslation } from '#/localization/translator';
import { navigateToShare } from '#/navigation/navigateTo';
import type { TrackItem } from '#/transformers/item/types';

export const openTrackShare = (
  { itemId, itemReleaseId, artwork, description, name }: TrackItem,
  sourceScreen: string,
) =>
  navigateToShare({
    contentVariant: 'track',
    sourceScreen,
    deeplinkGenerationData: { itemId, itemReleaseId },
    deeplinkShareData: {
      shareImage: artwork,
      shareDescription: description || getTranslation('track.share.shareDescription'),
      shareTitle: name,
    },
  });
