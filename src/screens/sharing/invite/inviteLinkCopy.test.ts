import { writeInvitation } from './inviteLinkCopy';

const LINK = 'https://refer.oblune.test/r?a=$&b=1';

test.each([
  ['', LINK],
  ['Come in', `Come in ${LINK}`],
  ['Join {link} now', `Join ${LINK} now`],
  ['{link} or {link}', `${LINK} or {link}`],
])('"%s" becomes an invitation', (copy, text) => expect(writeInvitation(copy, LINK)).toBe(text));
