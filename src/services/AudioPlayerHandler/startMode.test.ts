import type { AudioPlayerTrack } from './PlayerTransformer';
import { decideStart, type PlayMode } from './startMode';

const tracks = (hashes: string) => [...hashes].map((hash) => ({ hash }) as AudioPlayerTrack);

it.each<[PlayMode | undefined, string, number, boolean, object]>([
  ['force-play', 'abc', 1, false, { do: 'replace', play: true }],
  ['force-pause', 'abc', 1, true, { do: 'replace', play: false }],
  ['toggle-or-play', 'abc', 1, true, { do: 'go-on' }],
  ['toggle-or-play', 'abc', 2, true, { do: 'skip' }],
  ['toggle-or-play', 'xb', 1, true, { do: 'go-on' }],
  ['toggle-or-play', 'acb', 1, false, { do: 'replace', play: true }],
  ['keep-previous-state', 'xyz', 0, true, { do: 'replace', play: true }],
  [undefined, 'xyz', 0, false, { do: 'replace', play: false }],
])('%s with %s at %i while it plays: %s', (mode, asked, index, isPlaying, start) => {
  const now = { queue: tracks('abc'), activeIndex: 1, isPlaying };
  expect(decideStart(mode, tracks(asked), index, now)).toEqual(start);
});
