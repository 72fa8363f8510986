/** Anybody may install, change and pass on what is published under one of these. */
const OPEN = new Set([
  '0BSD',
  'Apache-2.0',
  'BlueOak-1.0.0',
  'BSD-2-Clause',
  'BSD-3-Clause',
  'CC-BY-4.0',
  'CC0-1.0',
  'ISC',
  'LGPL-2.1-or-later',
  'LGPL-3.0-or-later',
  'MIT',
  'MPL-2.0',
  'OFL-1.1',
  'Public Domain',
  'Python-2.0',
  'Unlicense',
]);

/** Reads an SPDX expression: with OR one licence has to be open, with AND all of them. */
export function isOpenLicence(expression: string): boolean {
  const inner = /\(([^()]*)\)/.exec(expression);
  if (inner) return isOpenLicence(expression.replace(inner[0], isOpenLicence(inner[1]!) ? 'MIT' : 'closed'));
  return expression
    .split(' OR ')
    .some((choice) => choice.split(' AND ').every((licence) => OPEN.has(licence.trim())));
}
