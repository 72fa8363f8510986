import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { appInfo } from '#/platform/app-info';
import { confirmAgain } from '#/services/changes/confirmAgain';
import { signIn } from '#/states/testing/signIn';
import { useActivateProfileProductBlast } from './useActivateProduct';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/navigation/rememberPlace', () => ({ rememberPlace: () => () => true }));
jest.mock('#/services/changes/confirmAgain', () => ({ confirmAgain: jest.fn(async () => true) }));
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

const answer = (success: boolean) => ({
  activateProductBlast: { success, errorCode: success ? null : 'CONDITIONS_NOT_MATCHING' },
});
test.each([
  ['a won one after a paid one', undefined, 5, 1],
  ['a paid one after a won one', 5, undefined, 1],
  ['the same won one', 5, 5, 0],
])('whoever may have sent a text sends it again: %s', async (_case, first, second, questions) => {
  signIn(1, { id: 7 });
  localStorage.clear();
  const setting = jest.replaceProperty(appInfo.extra, 'repeatsChanges', false);
  jest.mocked(confirmAgain).mockClear();
  jest.mocked(obluneFetch).mockReturnValue(async () => {
    throw new Error('Network Error');
  });
  const { result } = renderAppHook(useActivateProfileProductBlast);
  for (const rewardId of [first, second]) {
    const asked = { message: 'Hi', ...(rewardId && { rewardId }) };
    await act(() => result.current.sendBlastMessages(asked).catch(() => {}));
  }
  setting.restore();
  expect(confirmAgain).toHaveBeenCalledTimes(questions);
});

test.each([
  ['counts as sent if the answer to it was lost', [['Hi', 5, 'lost']], true],
  ['by another text is refused', [['Ho', 5, 'lost']], false],
  [
    'by another text since is refused',
    [
      ['Hi', 5, 'lost'],
      ['Ho', 5, answer(true)],
    ],
    false,
  ],
  ['is refused if it was before', [['Hi', 5, answer(false)]], false],
  ['is refused if only another one has no answer', [['Hi', 6, 'lost']], false],
] as const)('a won Blast that is used up %s', async (_case, before, isSent) => {
  signIn(1, { id: 7 });
  localStorage.clear();
  const { result } = renderAppHook(useActivateProfileProductBlast);
  const send = (message: string, rewardId: number, end: object | 'lost') => {
    jest.mocked(obluneFetch).mockReturnValue(async () => {
      if (end === 'lost') throw new Error('Network Error');
      return end;
    });
    return act(() =>
      result.current.sendBlastMessages({ message, rewardId }).then(
        () => true,
        () => false,
      ),
    );
  };
  for (const [message, rewardId, end] of before) await send(message, rewardId, end);
  expect(await send('Hi', 5, answer(false))).toBe(isSent);
});
