import type { HomeCard } from '#/transformers/home/types';

/**
 * Whoever is still to come stays in their place, as they are now, and those who are new follow them. The deck
 * loses nobody, whether an answer brings further people or the same again.
 */
export function addToDeck(cards: HomeCard[], current: number, dealt: HomeCard[]) {
  const left = new Map(dealt.map((card) => [card.profileId, card]));
  const kept = cards.map((card, place) => {
    const renewed = place >= current && left.get(card.profileId);
    if (!renewed) return card;
    left.delete(card.profileId);
    return renewed;
  });
  return [...kept, ...left.values()];
}
