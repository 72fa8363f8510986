import { useAtomValue } from 'jotai';

import { LoggerService } from '#/core/logger/LoggerService';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useLazyGetItemById } from '#/hooks/collectables/useGetItem';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAudioPlayerController, useNavigateToPlayer } from '#/hooks/player/useAudioPlayerController';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { AudioPlayerService } from '#/services/AudioPlayerHandler/AudioPlayerService';
import { AwaitedTrackAtom, IsReleasePlaying } from '#/states/Player/playbackAtoms';
import { isTrackItem } from '#/transformers/item/itemTypes';

interface Heard {
  itemId?: number;
  itemReleaseId?: number;
  previewUrl?: string;
}

/** Plays a release in full, and any other track by its preview. */
export function useMusicFeedTrack({ itemId, itemReleaseId, previewUrl }: Heard) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { setPlaylist, pause } = useAudioPlayerController();
  const { goToPlayer } = useNavigateToPlayer();
  const { getItemById } = useLazyGetItemById();
  const { activeTrackUrl, playTrack, stopTrack } = usePreviewPlayback();

  const canOpenPlayer = Boolean(itemId && itemReleaseId);
  const isReleasePlaying = useAtomValue(IsReleasePlaying(canOpenPlayer ? itemReleaseId : undefined));
  const isPreviewPlaying = Boolean(previewUrl) && previewUrl === activeTrackUrl;
  const isPlaying = isPreviewPlaying || isReleasePlaying;

  const playPreview = () => previewUrl && playTrack({ previewUrl, loop: false });

  const play = async () => {
    if (!itemId || !itemReleaseId) return playPreview();
    const isStillWanted = AudioPlayerService.beginWish({ itemReleaseId });
    const reading = getItemById({ itemId, itemReleaseId });
    await Promise.allSettled([reading]);
    if (!isStillWanted()) return;
    try {
      const track = await reading;
      if (!isTrackItem(track)) throw new Error('There is no such track');
      await setPlaylist({ playlist: [track], mode: 'force-play', activePlayableIdx: 0 });
    } catch (error) {
      LoggerService.warn('useMusicFeedTrack: Failed to play track', { error });
      if (previewUrl) await playPreview();
      else showToast({ title: t('common.errors.sorry') });
    }
  };

  return {
    canOpenPlayer,
    isPlaying,
    onPressPlayOrPauseIcon() {
      if (isPreviewPlaying) void stopTrack();
      else if (!isReleasePlaying) void play();
      else if (AppAtomStore.get(AwaitedTrackAtom)?.itemReleaseId === itemReleaseId)
        AudioPlayerService.cancelWish();
      else void pause();
    },
    openPlayer() {
      if (itemId && itemReleaseId) goToPlayer({ itemId, itemReleaseId });
    },
  };
}
