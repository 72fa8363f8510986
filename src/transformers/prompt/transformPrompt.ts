import type {
  GetPromptsForPublicProfilePageQuery,
  ProfilePromptFragment,
  PromptFragment,
  PromptTrackFragment,
} from '#/api/oblune/graphql/generated';
import { readEach } from '#/transformers/readEach';

export interface Prompt {
  id: number;
  /** With its emoji in front. */
  prompt: string;
}

export interface PromptTrack {
  id: number;
  trackName: string;
  artistName: string;
  image: string;
  previewURL: string;
}

export interface ProfilePrompt {
  id: number;
  prompt: Prompt;
  promptTrack: PromptTrack;
}

const concatenatePromptTitle = (emoji: string, prompt: string) => `${emoji} ${prompt}`;

export const transformPrompts = (prompts: PromptFragment[]): Prompt[] =>
  prompts.map(({ id, emoji, prompt }) => ({ id, prompt: concatenatePromptTitle(emoji, prompt) }));

const transformPromptTrack = (track: PromptTrackFragment): PromptTrack => ({
  id: track.externalId,
  trackName: track.name,
  artistName: track.artist,
  image: track.imageUrl,
  previewURL: track.previewUrl,
});

export const transformPromptTracks = (tracks: PromptTrackFragment[]) =>
  readEach(tracks, transformPromptTrack);

export const transformProfilePrompt = ({
  id,
  promptId,
  emoji,
  prompt,
  track,
}: ProfilePromptFragment): ProfilePrompt => ({
  id,
  prompt: { id: promptId, prompt: concatenatePromptTitle(emoji, prompt) },
  promptTrack: transformPromptTrack(track),
});

export const transformProfilePromptsQuery = (data: GetPromptsForPublicProfilePageQuery): ProfilePrompt[] =>
  readEach(data.publicProfile?.prompts ?? [], transformProfilePrompt);
