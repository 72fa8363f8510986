import { calculateScoreColor } from './calculateScoreColor';

test.each([
  ['0.75', 'desc', '#e3f2c6'],
  [0.25, 'desc', '#ffb2b2'],
  [0.6, 'desc', '#f4fae8'],
  [0.2, 'asc', '#ddefbb'],
  [0.5, 'asc', '#FFFFFF'],
  ['-', 'desc', '#FFFFFF'],
  [1.7, 'desc', '#C6E58D'],
  [1, 'asc', '#FF6565'],
  [-3, 'desc', '#FF6565'],
] as const)('%s, %s: %s', (value, direction, color) =>
  expect(calculateScoreColor(value, direction)).toBe(color),
);
