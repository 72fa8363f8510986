import { AppConstants } from '#/core/settings/AppConstants';
import { ArrayUtils } from '#/utils/ArrayUtils';

export interface FeaturedSubject {
  quizSubjectId: number;
  name: string;
  picture: number;
  colour: string;
}

/** The id in production, the id elsewhere, the name, the picture that ships with the app, and the colour. */
const TABLE: [production: number, elsewhere: number, name: string, picture: number, colour: string][] = [
  [480, 13, 'Love Songs', require('#/assets/images/quiz_01.webp'), '#d6a3a7'],
  [431, 6246, 'Fast Ones', require('#/assets/images/quiz_02.webp'), '#8511fe'],
  [12, 1309, 'Night Music', require('#/assets/images/quiz_03.webp'), '#000000'],
  [2904, 273, 'Headliners', require('#/assets/images/quiz_04.webp'), '#271b0b'],
  [264, 1586, 'Slow Burners', require('#/assets/images/quiz_05.webp'), '#b02500'],
  [446, 315, 'Sea Songs', require('#/assets/images/quiz_06.webp'), '#061d37'],
  [181, 5716, 'Songs That Leave', require('#/assets/images/quiz_07.webp'), '#c9dced'],
  [593, 1179, 'One Take', require('#/assets/images/quiz_08.webp'), '#f0e9db'],
  [324, 276, 'Summer Songs', require('#/assets/images/quiz_09.webp'), '#fafafa'],
  [2316, 481, 'Last Encores', require('#/assets/images/quiz_10.webp'), '#000000'],
  [166, 1318, 'Desert Songs', require('#/assets/images/quiz_11.webp'), '#6e4b2f'],
  [3622, 312, 'The Deep End', require('#/assets/images/quiz_12.webp'), '#3e4150'],
  [549, 809, 'Second Voices', require('#/assets/images/quiz_13.webp'), '#311a1a'],
  [1462, 153, 'Keys Only', require('#/assets/images/quiz_14.webp'), '#1c1214'],
  [322, 277, 'Quiet Ones', require('#/assets/images/quiz_15.webp'), '#11120f'],
  [269, 275, '3 a.m. Songs', require('#/assets/images/quiz_16.webp'), '#0f0a0c'],
  [1972, 2177, 'No Words', require('#/assets/images/quiz_17.webp'), '#979ea9'],
  [107512, 631, 'Rain Songs', require('#/assets/images/quiz_18.webp'), '#e4eceb'],
  [3019, 2823, 'First Light', require('#/assets/images/quiz_19.webp'), '#18110e'],
  [493, 807, 'Long Climbs', require('#/assets/images/quiz_20.webp'), '#74b69b'],
];

const isProduction = AppConstants.isPROD === 'true';

const PREDEFINED_ARTISTS = TABLE.map(([production, elsewhere, name, picture, colour]): FeaturedSubject => ({
  quizSubjectId: isProduction ? production : elsewhere,
  name,
  picture,
  colour,
}));

/** In another order at each start of the app. */
export const UPPER_ROW = ArrayUtils.shuffleArray(PREDEFINED_ARTISTS.slice(0, 10));
export const LOWER_ROW = ArrayUtils.shuffleArray(PREDEFINED_ARTISTS.slice(10));
