import type { HomeCard } from '#/transformers/home/types';
import { addToDeck } from './addToDeck';

const deal = (key: string, ...people: number[]) =>
  people.map((profileId) => ({ profileId, key: `${profileId}${key}` }) as HomeCard);

it.each([
  ['further people follow', deal('', 4, 5), ['1', '2', '3', '4', '5']],
  ['the same people stay in their places', deal('b', 3, 2), ['1', '2b', '3b']],
  ['who was passed may come again', deal('b', 1, 3), ['1', '2', '3b', '1b']],
  ['nobody leaves', [], ['1', '2', '3']],
])('%s', (_, dealt, keys) => {
  expect(addToDeck(deal('', 1, 2, 3), 1, dealt).map(({ key }) => key)).toEqual(keys);
});
