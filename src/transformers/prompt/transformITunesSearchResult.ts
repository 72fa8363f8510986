import type { PromptTrack } from './transformPrompt';

interface ITunesTrack {
  trackId: number;
  artistName: string;
  trackName?: string;
  artworkUrl100?: string;
  previewUrl?: string;
}

/** Leaves out songs without a name, a cover or a preview. */
export const transformITunesSearchResult = ({ results }: { results: ITunesTrack[] }): PromptTrack[] =>
  results.flatMap(({ trackId, artistName, trackName, artworkUrl100, previewUrl }) =>
    trackName && artworkUrl100 && previewUrl
      ? { id: trackId, trackName, artistName, image: artworkUrl100, previewURL: previewUrl }
      : [],
  );
