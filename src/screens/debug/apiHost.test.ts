import axios, { AxiosError } from 'axios';

import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { ObluneConfig } from '#/api/oblune/oblune-client/ObluneConfig';
import { isValidApiHost, switchApiHost } from './apiHost';
import { maskSecret } from './maskSecret';

const failure = (status?: number) =>
  new AxiosError('No', undefined, undefined, undefined, status ? ({ status } as never) : undefined);

it.each([
  ['answers', 'https://api.test', { status: 200 }, true],
  ['does not know its root', 'https://api.test', failure(404), true],
  ['is broken', 'https://api.test', failure(500), false],
  ['does not answer', 'https://api.test', failure(), false],
  ['is none', 'api', { status: 200 }, false],
])('judges a host that %s', async (_name, address, answer, expected) => {
  jest.spyOn(axios, 'get').mockImplementation(async () => {
    if (answer instanceof Error) throw answer;
    return answer;
  });
  expect(await isValidApiHost(address)).toBe(expected);
});

it('takes no tokens to another host', async () => {
  ObluneClient.storeAccessTokens({ accessToken: 'a', refreshToken: 'r' });
  const setDynamicBaseURL = jest.spyOn(ObluneConfig, 'setDynamicBaseURL').mockImplementation(() => {
    expect(ObluneClient.getTokens()).toBeNull();
  });
  await switchApiHost('https://api.test');
  expect(setDynamicBaseURL).toHaveBeenCalledWith('https://api.test');
});

it.each([
  ['0123456789abcdef0123456789abcdef', `${'*'.repeat(28)}cdef`],
  ['1234567', '*******'],
  ['', ''],
])('masks "%s"', (secret, expected) => expect(maskSecret(secret)).toBe(expected));
