import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useActivateProfileProductBlast } from './useActivateProduct';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/navigation/rememberPlace', () => ({ rememberPlace: () => () => true }));
jest.mock('#/services/changes/confirmAgain', () => ({ confirmAgain: async () => true }));
jest.mock('#/services/toast/systemToasts');

test('after a lost answer a Blast is the same one, for whatever price, unless it goes to other people', async () => {
  signIn(1, { id: 7 });
  const ids: unknown[] = [];
  jest.mocked(obluneFetch).mockImplementation((_document, _variables, options) => async () => {
    ids.push(options?.requestId);
    throw new Error('Network Error');
  });
  const { result } = renderAppHook(useActivateProfileProductBlast);
  const send = (selectedProfileIds: number[], creditAmount?: number) =>
    act(() =>
      result.current.sendBlastMessages({ message: 'Hi', selectedProfileIds, creditAmount }).catch(() => {}),
    );
  await send([2]);
  await send([2], 50);
  await send([3]);
  expect([ids[1] === ids[0], ids[2] === ids[0]]).toEqual([true, false]);
});

const used = { activateProductBlast: { success: false, errorCode: 'CONDITIONS_NOT_MATCHING' } };
const lost = new Error('Network Error');
test.each([
  ['counts as sent if the answer to it was lost', lost, 5, 'Hi', true],
  ['by another text is refused', lost, 5, 'Ho', false],
  ['is refused if it was before', used, 5, 'Hi', false],
  ['is refused if only another one has no answer', lost, 6, 'Hi', false],
])('a won Blast that is used up %s', async (_case, first, rewardId, message, isSent) => {
  signIn(1, { id: 7 });
  localStorage.clear();
  const answers = [first, used];
  jest.mocked(obluneFetch).mockImplementation(() => async () => {
    const answer = answers.shift();
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const { result } = renderAppHook(useActivateProfileProductBlast);
  const send = (input: { message: string; rewardId: number }) =>
    act(() =>
      result.current.sendBlastMessages(input).then(
        () => true,
        () => false,
      ),
    );
  expect(await send({ message: 'Hi', rewardId })).toBe(false);
  expect(await send({ message, rewardId: 5 })).toBe(isSent);
});
