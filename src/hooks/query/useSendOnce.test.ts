import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { useSendOnce } from './useSendOnce';

jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

it('keeps the id of a repeated change until it is answered', async () => {
  const { result } = await renderAppHook(useSendOnce);
  const ids: string[] = [];
  const send = (text: string, isLost = false) =>
    result
      .current({ text }, async (requestId) => {
        ids.push(requestId);
        if (isLost) throw new Error('No answer');
      })
      .catch(() => {});

  await send('🔥', true);
  await send('🔥');
  await send('🔥');
  await send('Yo', true);
  await send('Hey');
  expect(ids[1]).toBe(ids[0]);
  expect(new Set(ids).size).toBe(4);
});
