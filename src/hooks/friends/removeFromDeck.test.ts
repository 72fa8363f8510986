import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import { removeFromDeck } from './removeFromDeck';

it('leaves whoever is on screen in their place', () => {
  const key = ['GetHomePage', {}];
  const pages = [
    [1, 2, 3],
    [1, 4],
  ].map((page) => page.map((profileId) => ({ profileId })));
  queryClient.setQueryData(key, { pages, pageParams: [0, 1] });
  AppAtomStore.set(FocusedHomeCardIndex, 1);

  removeFromDeck(1);
  removeFromDeck(2);
  const deck = queryClient.getQueryData<{ pages: typeof pages }>(key)!;
  expect(deck.pages.map((page) => page.map(({ profileId }) => profileId))).toEqual([[1, 3], [4]]);
});
