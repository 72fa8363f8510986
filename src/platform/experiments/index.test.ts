import { createExperimentClient } from './index';

test('the variants of one user do not reach the next', async () => {
  let userId = 'ada';
  const answers: (() => void)[] = [];
  globalThis.fetch = jest.fn((address: string) => {
    const json = async () => ({
      copy: { key: `for ${new URL(address).searchParams.get('user_id')}`, payload: { copy: 'Hi' } },
    });
    return new Promise((resolve) => answers.push(() => resolve({ ok: true, json } as Response)));
  }) as never;
  const client = createExperimentClient({
    url: 'https://experiments.test',
    apiKey: 'key',
    fetchTimeoutMs: 1000,
    getUser: () => ({ userId, deviceId: 'phone' }),
    trackExposure: () => {},
  });

  const first = client.fetch();
  userId = 'bob';
  const second = client.fetch();
  answers[1]!();
  await second;
  answers[0]!();
  await first;
  expect(client.variant('copy', 'control')).toEqual({ value: 'for bob', payload: { copy: 'Hi' } });
});
