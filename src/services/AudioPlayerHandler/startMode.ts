import type { AudioPlayerTrack } from './PlayerTransformer';

/** "keep-previous-state" plays when something played before. */
export type PlayMode = 'force-play' | 'force-pause' | 'toggle-or-play' | 'keep-previous-state';

interface QueueNow {
  queue: readonly AudioPlayerTrack[];
  activeIndex: number | null;
  isPlaying: boolean;
}

type Start = { do: 'toggle' } | { do: 'stay' } | { do: 'skip' } | { do: 'replace'; play: boolean };

export const hasSameQueue = (queue: readonly AudioPlayerTrack[], tracks: readonly AudioPlayerTrack[]) =>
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

  if (hasSameQueue(queue, tracks)) return { do: activeIndex === index ? 'toggle' : 'skip' };
  const isActive = activeIndex !== null && queue[activeIndex]?.hash === tracks[index]?.hash;
  return isActive ? { do: 'toggle' } : { do: 'replace', play: true };
}
