import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, isInaccessible, render, screen } from '@testing-library/react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { queryClient } from '#/core/query/queryClient';
import { MusicFeedStoriesScreen } from './MusicFeedStoriesScreen';

const navigation = { addListener: () => () => {} } as never;

const heardBy = (id: number, ...songs: number[]) => ({
  profile: { id, handle: `friend ${id}` },
  stories: songs.map((song) => ({
    id: song,
    title: `song ${song}`,
    coverColour: '#000',
    hasSeen: song === 1,
  })),
});
const answer = (...getStories: object[]) =>
  act(async () => void queryClient.setQueryData(['GetStories'], { getStories }));
const watched = () =>
  screen.getAllByText(/^(=friend|song)/).flatMap((text) => (isInaccessible(text) ? [] : text.textContent));

it('stays with the story that is watched, whoever and whatever comes or goes', async () => {
  await answer(heardBy(7, 9), heardBy(8, 1, 2, 3));
  render(
    <QueryClientProvider client={queryClient}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <NavigationContext value={navigation}>
          <MusicFeedStoriesScreen navigation={navigation} route={{ params: { startIndex: 1 } } as never} />
        </NavigationContext>
      </SafeAreaInsetsContext>
    </QueryClientProvider>,
  );
  for (const news of [[heardBy(8, 2, 3)], [heardBy(7, 9), heardBy(6, 5), heardBy(8, 4, 1, 2)], []]) {
    await answer(...news);
    expect(watched()).toEqual(['=friend 8', 'song 2']);
  }
});
