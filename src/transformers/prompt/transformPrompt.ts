import type {
  AddPromptAnswerMutationVariables,
  GetPromptsForPublicProfilePageQuery,
  PromptFragment,
  PromptTrackFragment,
} from '#/api/oblune/graphql/generated';

export interface Prompt {
  id: number;
  /** With its emoji in front. */
  prompt: string;
}

export interface PromptTrack {
  id: string;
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

/** An answer to a prompt that the cache doesn't know has this id until the backend gives it its own. */
const UNKNOWN_ANSWER = { emoji: '', id: 1, prompt: '' };

export const concatenatePromptTitle = (emoji: string, prompt: string) => `${emoji} ${prompt}`;

export const transformPrompts = (prompts: PromptFragment[]): Prompt[] =>
  prompts.map(({ id, emoji, prompt }) => ({ id, prompt: concatenatePromptTitle(emoji, prompt) }));

const transformPromptTrack = (track: PromptTrackFragment): PromptTrack => ({
  id: track.externalId,
  trackName: track.name,
  artistName: track.artist,
  image: track.imageUrl,
  previewURL: track.previewUrl,
});

export const transformPromptTracks = (tracks: PromptTrackFragment[]) => tracks.map(transformPromptTrack);

export const transformProfilePromptsQuery = (data: GetPromptsForPublicProfilePageQuery): ProfilePrompt[] =>
  (data.publicProfile?.prompts ?? []).map(({ id, promptId, emoji, prompt, track }) => ({
    id,
    prompt: { id: promptId, prompt: concatenatePromptTitle(emoji, prompt) },
    promptTrack: transformPromptTrack(track),
  }));

/** The cached answers with those in it that are being saved. Nothing cached stays nothing. */
export function transformUpdateProfilePromptsQuery(
  { prompts }: AddPromptAnswerMutationVariables['input'],
  cached: GetPromptsForPublicProfilePageQuery | undefined,
): GetPromptsForPublicProfilePageQuery | undefined {
  const profile = cached?.publicProfile;
  if (!profile) return undefined;

  const answers = prompts.map(({ promptId, promptTrack }) => {
    const known = profile.prompts.find((answer) => answer.promptId === promptId) ?? UNKNOWN_ANSWER;
    const { emoji, id, prompt } = known;
    return { __typename: 'ProfilePrompt' as const, promptId, track: promptTrack, emoji, id, prompt };
  });
  return { ...cached, publicProfile: { ...profile, prompts: answers } };
}
