import { findBrokenRule, type UserAuthAttribute } from './userAuthForms';

it.each<[UserAuthAttribute, string, string | null]>([
  ['email', '', 'required'],
  ['email', 'ada@oblune', 'email'],
  ['email', 'ada@oblune.t', 'email'],
  ['email', 'ada@oblune.test', null],
  ['email', ' Ada.L+1@mail.oblune.test ', null],
  ['password', '', 'required'],
  ['password', 'seven77', 'tooShort'],
  ['newPassword', 'eight888', null],
  ['newPassword', 'x'.repeat(40), null],
  ['repeatNewPassword', 'x'.repeat(41), 'tooLong'],
])('%s "%s" breaks the rule %s', (field, value, rule) => {
  expect(findBrokenRule(field, value)).toBe(rule && `auth.validation.${rule}`);
});
