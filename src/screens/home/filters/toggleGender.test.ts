import { toggleGender } from './toggleGender';

test.each([
  ['male alone, from any', undefined, 'male', { male: true }],
  ['the last one stays', { male: true }, 'male', { male: true }],
  ['all are the same as any', { male: true, female: true }, 'non-binary', undefined],
  ['one less', { male: true, female: true }, 'male', { male: false, female: true }],
] as const)('%s', (_name, wanted, gender, next) => expect(toggleGender(wanted, gender)).toEqual(next));
