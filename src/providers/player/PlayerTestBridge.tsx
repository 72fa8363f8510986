import { useEffect, useState } from 'react';

import { GetGridDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { getItems } from '#/hooks/player/getItems';
import { audioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { testBridge } from '#/platform/test-bridge';
import { isTrackItem } from '#/transformers/item/itemTypes';
import { transformGrid } from '#/transformers/item/transformGrid';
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

/** Plays the walls of some people and then some tracks. */
async function playWalls(profileIds: number[], itemIds: number[] = []) {
  const answers = await Promise.all(
    profileIds.map((profileId) => obluneFetch(GetGridDocument, { profileId })()),
  );
  const walls = answers.map(({ grid }) => transformGrid(grid));
  const tracks = (await getItems(itemIds)).filter(isTrackItem);
  await audioPlayerController.setPlaylist({ playlist: [...walls, ...tracks], mode: 'force-play' });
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
    testBridge.expose('playWalls', playWalls);
    testBridge.expose('playPreview', (url: string) => setPresses((before) => [...before, url]));
  }, []);
  return presses.length > 0 && <Preview key={presses.length} url={presses.at(-1)!} />;
}
