import { act } from '@testing-library/react';

import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { signIn } from '#/states/testing/signIn';
import { useActivateProfileProductBlast } from './useActivateProduct';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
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
