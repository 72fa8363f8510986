import { badRequest } from '../../core/errors';
import type { ProfilePromptInput, PromptTrackInput } from '../../core/schemaTypes';
import { worldState, type World } from '../../core/world';
import { feed, songIdOf, type FeedSong } from '../feed/state';
import { releases } from '../music/state';
import { demoIdOf, PEOPLE, TEXTS } from '../people/seeds';

export interface PromptAnswer {
  id: number;
  promptId: number;
  track: PromptTrackInput;
}

const TRENDING = 8;

const toTrack = ({ id, name, artistName, pictureUrl, multimediaUrl }: FeedSong): PromptTrackInput => ({
  externalId: id,
  name,
  artist: artistName,
  imageUrl: pictureUrl,
  previewUrl: multimediaUrl,
});

interface PromptState {
  /** By profile, in the order that it gave them. */
  answers: Map<number, PromptAnswer[]>;
  lastId: number;
}

const prompts = worldState((world: World): PromptState => {
  let lastId = 9000;
  const { songs } = feed(world);
  const answers = PEOPLE.map(({ handle, prompts: seeds = [] }): [number, PromptAnswer[]] => [
    demoIdOf(handle),
    seeds.map(({ prompt, ...heard }) => ({
      id: ++lastId,
      promptId: prompt,
      track: toTrack(songs.get(songIdOf(heard)!)!),
    })),
  ]);
  return { answers: new Map(answers), lastId };
});

const promptOf = (id: number) => TEXTS.promptCatalogue.find((prompt) => prompt.id === id);

export const answersOf = (world: World, profileId: number) =>
  (prompts(world).answers.get(profileId) ?? []).map(({ promptId, ...answer }) => {
    const { emoji, prompt } = promptOf(promptId)!;
    return { ...answer, promptId, emoji, prompt };
  });

/** An answer that was there before keeps its id. */
export function replaceAnswers(world: World, profileId: number, given: readonly ProfilePromptInput[]) {
  const state = prompts(world);
  const before = [...(state.answers.get(profileId) ?? [])];
  const answers = given.map(({ promptId, promptTrack }): PromptAnswer => {
    if (!promptOf(promptId)) throw badRequest(`There is no prompt ${promptId}`);
    const same = before.findIndex(
      ({ promptId: id, track }) => id === promptId && track.externalId === promptTrack.externalId,
    );
    const id = same === -1 ? ++state.lastId : before.splice(same, 1)[0]!.id;
    return { id, promptId, track: { ...promptTrack } };
  });
  state.answers.set(profileId, answers);
  return answersOf(world, profileId);
}

/** What others answered with comes first. */
export function trendingFor(world: World, promptId: number): PromptTrackInput[] {
  const given = [...prompts(world).answers.values()].flat().filter((answer) => answer.promptId === promptId);
  const tracks = [...releases(world).values()].filter(({ type }) => type === 'Track');
  const first = (promptId * 5) % tracks.length;
  const others = [...tracks.slice(first), ...tracks.slice(0, first)].map(({ id }) =>
    toTrack(feed(world).songs.get(id)!),
  );
  const all = [...given.map(({ track }) => track), ...others];
  return [...new Map(all.map((track) => [track.externalId, track])).values()].slice(0, TRENDING);
}
