import { createWorld } from '../../core/world';
import { sendMail } from './state';

test('a mailed link is printed as an address that a browser opens', () => {
  const printed: string[] = [];
  const link = 'oblune://app/reset-password?code=1&email=ravi%40oblune.test';
  sendMail(
    createWorld('http://127.0.0.1:4100', (text) => printed.push(text)),
    {
      to: 'ravi@oblune.test',
      subject: 'Reset your password',
      link,
    },
  );
  const { origin, searchParams } = new URL(printed[0]!.split(' ').at(-1)!);
  expect([origin, searchParams.get('link')]).toEqual(['http://127.0.0.1:4100', link]);
});
