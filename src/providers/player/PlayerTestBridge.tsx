import { useEffect } from 'react';

import { getItems } from '#/hooks/player/getItems';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { testBridge } from '#/platform/test-bridge';
import { isTrackItem } from '#/transformers/item/itemTypes';

/** Taps tracks of a list, one right after the other. */
async function tapTracks(itemIds: number[], ...taps: number[]) {
  const playlist = (await getItems(itemIds)).filter(isTrackItem);
  await Promise.all(
    taps.map((activePlayableIdx) =>
      audioPlayerController.setPlaylist({ playlist, activePlayableIdx, mode: 'toggle-or-play' }),
    ),
  );
}

export function PlayerTestBridge() {
  const { playTrack } = usePreviewPlayback();
  useEffect(() => {
    testBridge.expose('playTracks', tapTracks);
    testBridge.expose('playPreview', (previewUrl: string) => playTrack({ previewUrl }));
  }, [playTrack]);
  return null;
}
