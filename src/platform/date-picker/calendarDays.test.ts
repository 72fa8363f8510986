import { moveTo, weeksOf } from './calendarDays';

const limits = { minimum: new Date(1906, 5, 20, 15), maximum: new Date(2014, 5, 20, 15) };

test.each([
  ['a day that the month lacks', new Date(2012, 2, 31), { month: 1 }, new Date(2012, 1, 29)],
  ['a leap day in another year', new Date(2012, 1, 29), { year: 2011 }, new Date(2011, 1, 28)],
  ['a day after the last allowed one', new Date(2013, 10, 3), { year: 2014 }, new Date(2014, 5, 20)],
  ['the first allowed day itself', new Date(1907, 5, 20), { year: 1906 }, new Date(1906, 5, 20)],
])('moves to the nearest day: %s', (_, date, change, expected) => {
  expect(moveTo(date, change, limits)).toEqual(expected);
});

test('a month covers its weeks and nothing of its neighbours', () => {
  const weeks = weeksOf(new Date(2014, 5));
  expect(weeks.map((week) => week.length)).toEqual([7, 7, 7, 7, 7]);
  expect(weeks.flat().filter(Boolean)).toHaveLength(30);
  expect(weeks[0]?.[0]).toEqual(new Date(2014, 5, 1));
});
