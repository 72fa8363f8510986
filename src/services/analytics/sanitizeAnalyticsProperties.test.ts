import { sanitizeAnalyticsProperties } from './sanitizeAnalyticsProperties';

const nested = (levels: number): object => (levels === 0 ? { end: 1 } : { in: nested(levels - 1) });
const shared = { id: 1 };
const own: Record<string, unknown> = { id: 1 };
own.self = own;

test.each<[string, unknown, object]>([
  ['nothing', undefined, {}],
  ['plain values', { a: null, b: 'x', c: 0, d: false }, { a: null, b: 'x', c: 0, d: false }],
  [
    'a long list',
    { list: Array.from({ length: 12 }, (_, at) => at) },
    { list: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] },
  ],
  ['records in a list', { list: [1, null, {}, []] }, { list: [1, '[object]', '[object]', '[object]'] }],
  ['a cycle', own, { id: 1, self: {} }],
  ['one record twice', { a: shared, b: shared }, { a: { id: 1 }, b: {} }],
  ['five levels', nested(5), nested(5)],
  ['six levels', nested(6), { in: { in: { in: { in: { in: { in: {} } } } } } }],
  [
    'what JSON has no word for',
    { a: () => 1, b: undefined, c: 1n },
    {
      a: '[non-serializable: function]',
      b: '[non-serializable: undefined]',
      c: '[non-serializable: bigint]',
    },
  ],
])('%s', (_case, value, sanitized) => {
  expect(sanitizeAnalyticsProperties(value)).toEqual(sanitized);
});
