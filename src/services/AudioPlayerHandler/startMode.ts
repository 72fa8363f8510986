import type { AudioPlayerTrack } from './PlayerTransformer';

/** "keep-previous-state" plays when something played before. */
export type PlayMode = 'force-play' | 'force-pause' | 'toggle-or-play' | 'keep-previous-state';

interface QueueNow {
  queue: readonly AudioPlayerTrack[];
  activeIndex: number | null;
  isPlaying: boolean;
}

type Start = { do: 'go-on' } | { do: 'stay' } | { do: 'skip' } | { do: 'replace'; play: boolean };

const hasSameQueue = (queue: readonly AudioPlayerTrack[], tracks: readonly AudioPlayerTrack[]) =>
  queue.length === tracks.length && queue.every(({ hash }, index) => hash === tracks[index]!.hash);

/** How the queue has to change so that the track at `index` of `tracks` is the active one. */
export function decideStart(
  mode: PlayMode | undefined,
  tracks: readonly AudioPlayerTrack[],
  index: number,
  { queue, activeIndex, isPlaying }: QueueNow,
): Start {
  if (mode === 'force-play' || mode === 'force-pause') return { do: 'replace', play: mode === 'force-play' };
  if (mode !== 'toggle-or-play') {
    const isTheSame = activeIndex === index && queue[index]?.url === tracks[index]?.url;
    return isTheSame ? { do: 'stay' } : { do: 'replace', play: isPlaying };
  }

  const isActive = activeIndex !== null && queue[activeIndex]?.hash === tracks[index]?.hash;
  if (isActive) return { do: 'go-on' };
  return hasSameQueue(queue, tracks) ? { do: 'skip' } : { do: 'replace', play: true };
}
