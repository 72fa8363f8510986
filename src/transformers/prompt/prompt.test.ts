import type { GetPromptsForPublicProfilePageQuery } from '#/api/oblune/graphql/generated';
import { transformITunesSearchResult } from './transformITunesSearchResult';
import { transformProfilePromptsQuery, transformUpdateProfilePromptsQuery } from './transformPrompt';

const track = (name: string) => ({ externalId: name, name, artist: 'A', previewUrl: 'p', imageUrl: 'i' });
const cached: GetPromptsForPublicProfilePageQuery = {
  publicProfile: { prompts: [{ id: 9, promptId: 3, emoji: '🎧', prompt: 'On repeat', track: track('Old') }] },
};

it('shows answers that are still being saved', () => {
  const input = {
    profileId: 1,
    prompts: [
      { promptId: 4, promptTrack: track('New') },
      { promptId: 3, promptTrack: track('Changed') },
    ],
  };
  const saved = transformUpdateProfilePromptsQuery(input, cached);

  expect(transformProfilePromptsQuery(saved!)).toMatchObject([
    { id: 1, prompt: { id: 4, prompt: ' ' }, promptTrack: { trackName: 'New' } },
    { id: 9, prompt: { id: 3, prompt: '🎧 On repeat' }, promptTrack: { id: 'Changed', previewURL: 'p' } },
  ]);
  expect(transformUpdateProfilePromptsQuery(input, undefined)).toBeUndefined();
});

it('leaves out search results that can’t be played', () => {
  const found = { trackId: 1, artistName: 'A', trackName: 'T', artworkUrl100: 'i', previewUrl: 'p' };
  expect(transformITunesSearchResult({ results: [{ ...found, previewUrl: undefined }, found] })).toEqual([
    { id: '1', artistName: 'A', trackName: 'T', image: 'i', previewURL: 'p' },
  ]);
});
