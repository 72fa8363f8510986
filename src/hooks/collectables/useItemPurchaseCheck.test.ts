import { waitFor } from '@testing-library/react';

import { CheckCollectableStatus } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import * as user from '#/hooks/user/useUser';
import { useItemPurchaseCheck } from './useItemPurchaseCheck';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('./playFullTrack', () => ({ playFullTrack: async () => {} }));
jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

const release = { itemId: 1, itemReleaseId: 2 };

it('pays once when the answer was lost and the sheet is opened again', async () => {
  jest.spyOn(user, 'useActiveProfileId').mockReturnValue(7);
  const checkProfileItem = { amountSpent: 0, status: CheckCollectableStatus.Available, options: [] };
  const ids: unknown[] = [];
  jest.mocked(obluneFetch).mockImplementation((document, _variables, options) => async () => {
    if (String(document).includes('query CheckProfileItem')) return { checkProfileItem } as never;
    if (String(document).includes('mutation')) ids.push(options?.requestId);
    throw new Error('No answer');
  });
  const pay = async () => {
    const { result, unmount } = renderAppHook(() => useItemPurchaseCheck(release));
    await waitFor(() => expect(result.current.status).toBe(CheckCollectableStatus.Available));
    await result.current.pay({ itemReleaseId: 2, creditAmount: 45 });
    unmount();
  };
  await pay();
  await pay();
  expect(ids[1]).toBe(ids[0]);

  // The payment had arrived, so the next one is another.
  checkProfileItem.amountSpent = 45;
  await pay();
  await pay();
  expect(ids.at(-1)).not.toBe(ids[0]);
}, 40_000);
