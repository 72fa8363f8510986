import { isOpenLicence } from './openLicences';

test.each([
  ['MIT', true],
  ['SEE LICENSE IN LICENSE', false],
  ['UNLICENSED', false],
  ['(BSD-3-Clause OR GPL-2.0)', true],
  ['MIT AND GPL-3.0', false],
  ['(MIT OR ISC) AND GPL-3.0', false],
  ['GPL-3.0 OR (MIT AND OFL-1.1)', true],
])('%s may be installed by anybody: %s', (expression, isOpen) => {
  expect(isOpenLicence(expression)).toBe(isOpen);
});
