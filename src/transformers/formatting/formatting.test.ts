import { cityToString, isoCodeToEmoji, transformCity, transformCityToFragment } from './cities';
import {
  formatDate,
  formatDateDistance,
  getAge,
  timeUntil,
  toCalendarDate,
  type DistanceUnit,
} from './moments';
import { formatHandle, formatNounWithPossessiveSuffix, formatSocialUsername, unformatHandle } from './names';
import { formatNumber, formatPercent, getHasMusicScore, isNumeric, toDecimalString } from './numbers';

const NOW = new Date(2026, 5, 15, 12).getTime();
const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

it.each([
  [0, '0'],
  [12.34, '12.3'],
  [999, '999'],
  [999.95, '1000'],
  [1_000, '1k'],
  [1_050, '1.1k'],
  [1_250, '1.3k'],
  [1_450, '1.4k'],
  [999_950, '1000k'],
  [12_345_678, '12.3m'],
  [2_500_000_000_000, '2500b'],
  [-5_000, '-5000'],
])('shortens the count %d to %s', (count, text) => expect(formatNumber(count)).toBe(text));

it.each([
  [4.7, 0, '4'],
  [-3.7, 0, '-3'],
  [0.55, 1, '0.5'],
  [0.05, 1, '0'],
  [1, 1, '1'],
  [100, 1, '100'],
  [0.29, 2, '0.28'],
])('cuts %d to %d places', (value, places, text) => expect(toDecimalString(value, places)).toBe(text));

it('knows numbers in any spelling', () => {
  expect(['7', '1e3', ' ', '', '0x1F', '-Infinity', 3, NaN].filter(isNumeric)).toHaveLength(8);
  expect(['a', '+', '.', '1,5', 'NaN', null, undefined, [7]].filter(isNumeric)).toEqual([]);
});

it.each([
  [0.875, undefined, '88%'],
  [0.285, undefined, '28%'],
  [0.12345, 1, '12.3%'],
  [null, undefined, '0%'],
  [Infinity, undefined, '0%'],
])('writes %d as a percentage', (fraction, decimals, text) =>
  expect(formatPercent(fraction, decimals)).toBe(text),
);

it('takes no score and a score of 0 alike', () =>
  expect([null, 0, 0.01].map(getHasMusicScore)).toEqual([false, false, true]));

it.each<[number, { suffix?: string; justNowTokens?: DistanceUnit[] }, string]>([
  [-20_000, {}, 'Just now'],
  [-20_000, { suffix: 'ago' }, 'Just now'],
  [10 * MINUTE, {}, 'Just now'],
  [20_000, { justNowTokens: [] }, '20s'],
  [-5 * MINUTE, { suffix: 'ago' }, '5m ago'],
  [-10 * MINUTE, { justNowTokens: ['xSeconds', 'xMinutes'], suffix: 'ago' }, 'Just now'],
  [-23.5 * HOUR, {}, '24h'],
  [-3 * DAY, {}, '3d'],
  [-45 * DAY, {}, '2mo'],
  [-360 * DAY, {}, '1y'],
  [-400 * DAY, {}, '1y'],
])('tells the distance of %d ms with %o', (offset, options, text) =>
  expect(formatDateDistance({ date: new Date(NOW + offset), ...options })).toBe(text),
);

it('takes a date that can’t be read for none', () =>
  expect([
    formatDateDistance({ date: 'soon' }),
    formatDate(new Date('soon'), 'yyyy'),
    toCalendarDate('31.13.1990'),
  ]).toEqual(['', '', null]));

it.each([
  [-1, '0h'],
  [10 * MINUTE, ''],
  [90 * MINUTE, '2h'],
  [1_500 * MINUTE, '1d 1h'],
  [3 * DAY + 10 * MINUTE, '3d'],
  [47 * HOUR + 40 * MINUTE, '1d 24h'],
])('tells the time left for %d ms', (offset, text) => expect(timeUntil(NOW + offset)).toBe(text));

it('counts a year of age on the birthday, and keeps the day of a UTC midnight', () => {
  expect([getAge(new Date(2000, 5, 15, 12)), getAge(new Date(2000, 5, 16))]).toEqual([26, 25]);
  expect(toCalendarDate('1990-05-17T00:00:00Z')).toEqual(new Date(1990, 4, 17));
});

it('writes handles and names', () => {
  expect(['bob', '=bob', '', undefined].map(formatHandle)).toEqual(['=bob', '=bob', '', '']);
  expect(['=bob', 'bob', '==bob'].map(unformatHandle)).toEqual(['bob', 'bob', '=bob']);
  expect(['__john.doe!', '._', 'é_a_', 'x'.repeat(40)].map(formatSocialUsername)).toEqual([
    '@john.doe',
    '',
    '@a_',
    `@${'x'.repeat(30)}`,
  ]);
  expect(['=bob', '=JAMES', ''].map(formatNounWithPossessiveSuffix)).toEqual(["=bob's", "=JAMES'", "'s"]);
});

it('names cities', () => {
  const record = {
    key: 'paris',
    name: 'Paris, Île-de-France, France',
    longName: null,
    country: { isoCode: 'fr', emoji: '', name: 'France' },
  };
  const paris = transformCity(record);

  expect(paris).toMatchObject({ name: 'Paris', longName: record.name, emoji: '🇫🇷' });
  expect(transformCity(transformCityToFragment(paris))).toEqual(paris);
  expect([cityToString(paris), cityToString(paris, true), cityToString(null)]).toEqual([
    'Paris, fr',
    '🇫🇷 Paris',
    undefined,
  ]);
  expect([isoCodeToEmoji('de'), transformCity(null)]).toEqual(['🇩🇪', null]);
});
