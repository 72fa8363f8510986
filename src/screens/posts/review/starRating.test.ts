import { rateByDrag, rateByTap } from './starRating';

const FIRST = 14;
const THIRD = 90;
const LAST = 500;

test.each([
  [FIRST, [0, 1, 0.5, 0, 1]],
  [THIRD, [2.5, 2, 3, 2.5]],
  [LAST, [0, 5, 4.5, 4]],
  [-3, [0, 1]],
])('taps at %d lead through %j', (x, ratings) => {
  ratings.slice(1).forEach((next, index) => expect(rateByTap(x, ratings[index]!)).toBe(next));
});

test.each([
  [-20, 0],
  [8.1, 0],
  [8.3, 0.5],
  [82, 2.5],
  [164, 5],
  [900, 5],
])('a drag to %d gives %d', (x, rating) => expect(rateByDrag(x)).toBe(rating));
