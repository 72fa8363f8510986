import { useIsFocused, useRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useGetItem, useGetItemByItemId } from '#/hooks/collectables/useGetItem';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import type { GeneralParamList } from '#/navigation/routes';
import { isTrackItem } from '#/transformers/item/itemTypes';
import type { TrackItem } from '#/transformers/item/types';

/** Long enough for the screen to slide in, and for the indicator not to flash. */
const SHORTEST_LOADING_MS = 750;

/** Looks up the route's item once: a track plays, an album opens on its own page. */
export function useItemInitialisedContextPlayerScreen() {
  const { itemId, itemReleaseId, destination } =
    useRoute<RouteProp<GeneralParamList, 'ItemInitialisedContextPlayer'>>().params;
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { setPlaylist } = useAudioPlayerController();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const release = useGetItem({ itemId, itemReleaseId });
  const anyRelease = useGetItemByItemId({ itemId }, { enabled: !itemReleaseId });
  const { item, isLoading } = itemReleaseId ? release : anyRelease;

  const wanted = `${itemId}-${itemReleaseId}`;
  const answered = useRef<string>(undefined);
  const [playing, setPlaying] = useState<{ wanted: string; track: TrackItem } | null>(null);
  const [isBeginning, setIsBeginning] = useState(true);

  useEffect(() => {
    const timer = setTimeout(() => setIsBeginning(false), SHORTEST_LOADING_MS);
    return () => clearTimeout(timer);
  }, []);

  const open = useEffectEvent(() => {
    // The music continues, whatever the lookup brings later.
    if (answered.current === wanted) return;
    answered.current = wanted;
    if (isTrackItem(item)) {
      void setPlaylist({ playlist: [item], mode: 'force-play' }).then(() =>
        setPlaying({ wanted, track: item }),
      );
    } else if (item) {
      navigateToAlbumItem({ itemId, itemReleaseId: item.itemReleaseId }, 'navigate');
    } else {
      goBack();
      showToast({ title: t('common.errors.sorry') });
    }
  });
  // Nothing starts under another screen.
  useEffect(() => {
    if (!isLoading && isFocused) open();
  }, [isLoading, isFocused, wanted]);

  const track = playing?.wanted === wanted ? playing.track : undefined;
  return { item: track, destination, isLoading: !track || isBeginning };
}
