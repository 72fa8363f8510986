import { useEffect, useState } from 'react';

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

function Preview({ url }: { url: string }) {
  const { playTrack } = usePreviewPlayback();
  useEffect(() => void playTrack({ previewUrl: url }), [playTrack, url]);
  return null;
}

export function PlayerTestBridge() {
  const [presses, setPresses] = useState<string[]>([]);
  useEffect(() => {
    testBridge.expose('playTracks', playTracks);
    testBridge.expose('tapTrack', tapTrack);
    testBridge.expose('playPreview', (url: string) => setPresses((before) => [...before, url]));
  }, []);
  return presses.length > 0 && <Preview key={presses.length} url={presses.at(-1)!} />;
}
