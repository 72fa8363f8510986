import { useEffect } from 'react';

import { getItems } from '#/hooks/player/getItems';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { testBridge } from '#/platform/test-bridge';
import { isTrackItem } from '#/transformers/item/itemTypes';
import type { TrackItem } from '#/transformers/item/types';

let playlist: TrackItem[] = [];

/** Taps a track of the list that was loaded last. */
const tapTrack = (activePlayableIdx: number) =>
  audioPlayerController.setPlaylist({ playlist, activePlayableIdx, mode: 'toggle-or-play' });

/** Loads a list of tracks and taps some of them, one right after the other. */
async function playTracks(itemIds: number[], ...taps: number[]) {
  playlist = (await getItems(itemIds)).filter(isTrackItem);
  await Promise.all(taps.map(tapTrack));
}

export function PlayerTestBridge() {
  const { playTrack } = usePreviewPlayback();
  useEffect(() => {
    testBridge.expose('playTracks', playTracks);
    testBridge.expose('tapTrack', tapTrack);
    testBridge.expose('playPreview', (previewUrl: string) => playTrack({ previewUrl }));
  }, [playTrack]);
  return null;
}
