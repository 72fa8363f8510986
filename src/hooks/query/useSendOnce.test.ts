import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useSendOnce } from './useSendOnce';

jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

const REFUSAL = new ObluneHttpError({ message: 'No', extensions: { obluneError: 'E', obluneCode: 'NO' } });

it('keeps the id of a repeated change until it is answered', async () => {
  const { result } = await renderAppHook(useSendOnce);
  const ids: string[] = [];
  const send = (text: string, failure?: Error) =>
    result
      .current({ text }, async (requestId) => {
        ids.push(requestId);
        if (failure) throw failure;
      })
      .catch(() => {});

  await send('🔥', new Error('No answer'));
  await send('🔥', REFUSAL);
  await send('🔥');
  await send('🔥');
  await send('Yo', new Error('No answer'));
  await send('Hey');
  expect(ids[1]).toBe(ids[0]);
  expect(new Set(ids).size).toBe(5);
});

it('an answer to another change leaves the id of a lost one', async () => {
  const { result } = await renderAppHook(useSendOnce);
  const ids: string[] = [];
  const send = (text: string, answer: Promise<void>) =>
    result
      .current({ text }, (requestId) => {
        ids.push(requestId);
        return answer;
      })
      .catch(() => {});
  let arrive = () => {};
  const first = send('Yo', new Promise((resolve) => (arrive = resolve)));
  await send('Hey', Promise.reject(new Error('No answer')));
  arrive();
  await first;
  await send('Hey', Promise.resolve());
  expect(ids[2]).toBe(ids[1]);
});
