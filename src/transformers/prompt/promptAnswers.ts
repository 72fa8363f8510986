import type { ProfilePromptFragment, ProfilePromptInput } from '#/api/oblune/graphql/generated';
import { transformProfilePrompt, type ProfilePrompt, type Prompt, type PromptTrack } from './transformPrompt';

/** An answer under a name that no other has: two answers may share everything, and until they are saved their id. */
export interface KeyedPrompt extends ProfilePrompt {
  key: string;
}

export function keyPrompts(prompts: readonly ProfilePrompt[]): KeyedPrompt[] {
  const names = prompts.map(
    ({ prompt, promptTrack }) => `${promptTrack.trackName}${promptTrack.artistName}${prompt.id}`,
  );
  return prompts.map((prompt, index) => {
    const name = names[index]!;
    const isAlone = names.indexOf(name) === names.lastIndexOf(name);
    const number = names.slice(0, index + 1).filter((other) => other === name).length;
    return { ...prompt, key: isAlone ? name : `${name}-${number}` };
  });
}

/** A change of the profile's answers, which works on whatever list it meets. */
export type ChangeAnswers = (answers: readonly ProfilePromptFragment[]) => ProfilePromptFragment[];

const keysOf = (answers: readonly ProfilePromptFragment[]) =>
  keyPrompts(answers.map(transformProfilePrompt)).map(({ key }) => key);

export const removeAnswer =
  (key: string): ChangeAnswers =>
  (answers) => {
    const index = keysOf(answers).indexOf(key);
    return answers.filter((_, place) => place !== index);
  };

/** Answers that the order doesn't name stay behind the others. */
export const reorderAnswers =
  (order: readonly string[]): ChangeAnswers =>
  (answers) => {
    const keys = keysOf(answers);
    const placeOf = (place: number) => {
      const wanted = order.indexOf(keys[place]!);
      return wanted === -1 ? order.length : wanted;
    };
    return answers
      .map((answer, place) => ({ answer, place: placeOf(place) }))
      .sort((one, other) => one.place - other.place)
      .map(({ answer }) => answer);
  };

/** The id is the backend's to give. */
const NEW_ANSWER_ID = -1;

/** The same song for the same prompt is the same answer. */
export function appendAnswer({ id: promptId, prompt }: Prompt, track: PromptTrack): ChangeAnswers {
  const [emoji = '', ...words] = prompt.split(' ');
  const answer: ProfilePromptFragment = {
    __typename: 'ProfilePrompt',
    id: NEW_ANSWER_ID,
    promptId,
    emoji,
    prompt: words.join(' '),
    track: {
      __typename: 'PromptTrack',
      externalId: track.id,
      name: track.trackName,
      artist: track.artistName,
      imageUrl: track.image,
      previewUrl: track.previewURL,
    },
  };
  const isSame = (other: ProfilePromptFragment) =>
    other.promptId === promptId && other.track.externalId === track.id;
  return (answers) => (answers.some(isSame) ? [...answers] : [...answers, answer]);
}

export const toPromptInput = ({ promptId, track }: ProfilePromptFragment): ProfilePromptInput => ({
  promptId,
  promptTrack: {
    artist: track.artist,
    externalId: track.externalId,
    imageUrl: track.imageUrl,
    name: track.name,
    previewUrl: track.previewUrl,
  },
});
