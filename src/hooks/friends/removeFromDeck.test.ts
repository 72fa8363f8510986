import { queryClient } from '#/core/query/queryClient';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { FocusedHomeCardIndex } from '#/states/Home/homeDeckAtoms';
import type { HomeDeck } from '#/transformers/home/types';
import { removeFromDeck } from './removeFromDeck';

it('leaves whoever is on screen in their place', () => {
  const key = ['GetHomePage', {}];
  const cards = [1, 2, 3, 1, 4].map((profileId) => ({ profileId }));
  queryClient.setQueryData(key, { cards, isOver: false });
  AppAtomStore.set(FocusedHomeCardIndex, 1);

  removeFromDeck(1);
  removeFromDeck(2);
  const deck = queryClient.getQueryData<HomeDeck>(key)!;
  expect(deck.cards.map(({ profileId }) => profileId)).toEqual([1, 3, 4]);
});
