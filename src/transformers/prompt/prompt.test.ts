import type { ProfilePromptFragment } from '#/api/oblune/graphql/generated';
import { appendAnswer, keyPrompts, removeAnswer, reorderAnswers } from './promptAnswers';
import { transformITunesSearchResult } from './transformITunesSearchResult';
import { transformProfilePrompt } from './transformPrompt';

const answer = (name: string, id = 1): ProfilePromptFragment => ({
  id,
  promptId: 3,
  emoji: '🎧',
  prompt: 'On repeat',
  track: { externalId: name.length, name, artist: 'A', previewUrl: 'p', imageUrl: 'i' },
});
const answers = [answer('Echo'), answer('Tide'), answer('Echo')];
const keysOf = (list: ProfilePromptFragment[]) =>
  keyPrompts(list.map(transformProfilePrompt)).map(({ key }) => key);

it('tells answers apart that share everything', () => {
  const keys = keysOf(answers);
  expect(new Set(keys).size).toBe(3);
  expect(removeAnswer(keys[2]!)(answers)).toEqual([answers[0], answers[1]]);
});

it('changes the list that the backend holds, not the one that was seen', () => {
  const [echo, tide] = keysOf([answer('Echo'), answer('Tide')]);
  const stored = [answer('Echo'), answer('Tide'), answer('New elsewhere')];
  const names = (list: ProfilePromptFragment[]) => list.map(({ track }) => track.name);

  expect(names(reorderAnswers([tide!, echo!])(stored))).toEqual(['Tide', 'Echo', 'New elsewhere']);
  expect(names(removeAnswer('gone already')(stored))).toEqual(names(stored));

  const track = { id: 7, trackName: 'Daisy', artistName: 'B', image: 'i', previewURL: 'p' };
  const add = appendAnswer({ id: 4, prompt: '☕ First song' }, track);
  expect(add(add(stored))).toHaveLength(stored.length + 1);
  expect(transformProfilePrompt(add(stored).at(-1)!)).toMatchObject({
    prompt: { prompt: '☕ First song' },
    promptTrack: track,
  });
});

it('leaves out search results that can’t be played', () => {
  const found = { trackId: 1, artistName: 'A', trackName: 'T', artworkUrl100: 'i', previewUrl: 'p' };
  expect(transformITunesSearchResult({ results: [{ ...found, previewUrl: undefined }, found] })).toEqual([
    { id: 1, artistName: 'A', trackName: 'T', image: 'i', previewURL: 'p' },
  ]);
});
