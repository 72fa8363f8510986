import { isStaffEmail } from './useShowDebugMenu';

it.each([
  ['greta@staff.oblune.test', 'staff.oblune.test', true],
  ['greta@staff.oblune.test', '@staff.oblune.test', true],
  ['greta@notstaff.oblune.test', 'staff.oblune.test', false],
  ['greta@staff.oblune.test', '', false],
  [undefined, 'staff.oblune.test', false],
])('%s among the staff of "%s": %s', (email, domain, expected) => {
  expect(isStaffEmail(email, domain)).toBe(expected);
});
