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

it('leaves the others in the suggested friends', () => {
  const key = ['GetRecommendedMusicMatchingProfile', { countryCodes: ['PT'] }];
  const cards = [8, 9].map((profileId) => ({ data: { profileId } }));
  queryClient.setQueryData(key, { homePage: { cards } });
  removeFromDeck(9);
  expect(queryClient.getQueryData(key)).toEqual({ homePage: { cards: [cards[0]] } });
});
