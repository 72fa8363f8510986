import type { QuizSubjectResultFragment } from '#/api/oblune/graphql/generated';
import { formatTimeFromMilliseconds } from './formatTimeFromMilliseconds';
import { generateHslVariants } from './generateHslVariants';
import { getPlaceholderDataForQuizSubject, transformQuizSubjectResult } from './transformQuiz';

it.each([
  [5, '00:00.005'],
  [59_999, '00:59.999'],
  [60_000, '01:00.000'],
  [3_723_004, '62:03.004'],
  [6_000_000, '100:00.000'],
])('writes %d milliseconds as %s', (milliseconds, text) => {
  expect(formatTimeFromMilliseconds(milliseconds)).toBe(text);
});

it.each([
  ['#FFFFFF', false, 'hsl(0, 0%, 100%)', 'hsl(0, 0%, 90%)'],
  ['#000', true, 'hsl(0, 0%, 10%)', 'hsl(0, 0%, 0%)'],
  ['#6C2572', true, 'hsl(295.32, 50.99%, 39.61%)', 'hsl(295.32, 50.99%, 29.61%)'],
  // Neither ink could be read on these as they are.
  ['#56748C', true, 'hsl(206.67, 23.89%, 42.81%)', 'hsl(206.67, 23.89%, 32.81%)'],
  ['#3D7A55', true, 'hsl(143.61, 33.33%, 35.38%)', 'hsl(143.61, 33.33%, 25.38%)'],
])('shades %s', (colour, isDarkMode, lighterColor, darkerColor) => {
  expect(generateHslVariants(colour)).toEqual({ isDarkMode, lighterColor, darkerColor });
});

const result = {
  id: 1,
  score: 7,
  maximumScore: 10,
  timeSpentMilliseconds: 12_345,
} as QuizSubjectResultFragment;

it.each([
  [null, { topPercentile: null }],
  [
    { global: 12, jurisdiction: 0, topPercentile: 0.56 },
    { global: 12, percentile: '0.5', topPercentile: 0.56 },
  ],
  [
    { jurisdiction: 1_234_567, topPercentile: 12.9 },
    { jurisdiction: '1,234,567', percentile: '12', topPercentile: 12.9 },
  ],
  [{ topPercentile: 0.04 }, { percentile: '0', topPercentile: 0.04 }],
])('ranks a result that the backend ranks %o', (ranking, expected) => {
  expect(transformQuizSubjectResult({ ...result, ranking } as never).ranking).toEqual(expected);
});

it('shows a subject before it has loaded if it was opened with a name and a picture', () => {
  expect(getPlaceholderDataForQuizSubject({ quizSubjectId: 1, name: 'Low Tides' })).toBeUndefined();
  expect(getPlaceholderDataForQuizSubject({ quizSubjectId: 1, name: 'Low Tides', picture: 'a' })).toEqual({
    getQuizSubject: { id: 1, name: 'Low Tides', picture: 'a', colour: '#CCCCCC' },
  });
});
