import { secureStore } from '#/platform/secure-store';
import { getAuthTokenClaims } from './accessTokenClaims';
import { SecureStorage } from './SecureStorage';

const tokenWith = (payload: object) => `e30.${btoa(JSON.stringify(payload))}.`;

it.each([
  [
    'every claim in its type',
    { sub: 42, email: 'a@b.c', profiles: ['7', 9], displayName: '', dspSwapAuth: 'swap', roleLevel: 'ADMIN' },
    { userId: '42', email: 'a@b.c', profilesId: [7, 9], dspSwapAuth: 'swap', roleLevel: 'ADMIN' },
  ],
  [
    'no claims without an e-mail',
    { sub: 42, roleLevel: 'ADMIN' },
    { userId: '42', email: '', profilesId: [] },
  ],
  ['no profiles', { sub: 'u', email: 'a@b.c' }, { userId: 'u', email: 'a@b.c', profilesId: [] }],
])('reads %s', (_name, payload, claims) => {
  expect(getAuthTokenClaims(tokenWith(payload))).toEqual(claims);
});

it('reads what it can from the secure store', () => {
  SecureStorage.setItem('text', 'abc');
  SecureStorage.setItem('object', { a: 1 });
  expect(SecureStorage.getItem('text')).toBe('abc');
  expect(SecureStorage.getObject('text')).toBeNull();
  expect(SecureStorage.getObject('object')).toEqual({ a: 1 });

  const read = jest.spyOn(secureStore, 'getItem');
  read.mockImplementation(() => {
    throw new Error('User Interaction Is Not Allowed.');
  });
  expect(SecureStorage.getItem('object')).toBeNull();
  read.mockImplementation(() => {
    throw new Error('The store is damaged');
  });
  expect(() => SecureStorage.getItem('object')).toThrow('damaged');
});
