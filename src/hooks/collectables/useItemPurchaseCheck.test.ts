import { act, waitFor } from '@testing-library/react';

import { CheckCollectableStatus as Status } from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { runResets } from '#/core/resets/sessionResets';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { confirmAgain } from '#/services/changes/confirmAgain';
import { signIn } from '#/states/testing/signIn';
import { useItemPurchaseCheck } from './useItemPurchaseCheck';

jest.mock('#/api/oblune/oblune-client/obluneFetch', () => ({ obluneFetch: jest.fn() }));
jest.mock('#/hooks/player/playWholeTracks', () => ({ playWholeTracks: async () => {} }));
jest.mock('#/navigation/rememberPlace', () => ({ rememberPlace: () => () => true }));
jest.mock('#/services/changes/confirmAgain', () => ({ confirmAgain: jest.fn(async () => false) }));
jest.mock('#/services/changes/waitToSendAgain');
jest.mock('expo-crypto', () => {
  let count = 0;
  return { randomUUID: () => `random-${++count}` };
});

const release = { itemId: 1, itemReleaseId: 2 };
const refused = new ObluneHttpError({ message: 'No' });
const lost = new Error('Network Error');

let standing: { amountSpent: number; status: Status };
const ids: (string | undefined)[] = [];

/** Answers whoever collects; `made` is how the profile stands from then on, or once that was asked some times. */
function answerWith(outcome?: Error, made: Partial<typeof standing> = {}, asks = 0) {
  let left = Infinity;
  jest.mocked(obluneFetch).mockImplementation((document, _variables, options) => async () => {
    if (String(document).includes('mutation')) {
      ids.push(options?.requestId);
      left = asks;
    }
    if (left-- <= 0) standing = { ...standing, ...made };
    if (outcome && String(document).includes('mutation')) throw outcome;
    return { checkProfileItem: { ...standing, options: [] }, item: null } as never;
  });
}

/** Opens the sheet and presses, also once more after `meanwhile`. */
async function collect(way: 'pay' | 'claim', meanwhile?: () => void) {
  const { result, unmount } = renderAppHook(() => useItemPurchaseCheck(release));
  await waitFor(() => expect(result.current).toMatchObject(standing));
  const press = () =>
    way === 'pay'
      ? result.current.pay({ itemReleaseId: 2, creditAmount: 45 }).then(({ success }) => success)
      : result.current.claim({ itemReleaseId: 2 }).then(
          () => true,
          () => false,
        );
  const isCollected = await act(press);
  if (meanwhile) {
    meanwhile();
    await act(press);
  }
  unmount();
  return isCollected;
}

beforeEach(() => {
  signIn(1, { id: 7 });
  queryClient.clear();
});

const PAID = { amountSpent: 45, status: Status.SupportMore };
const CLAIMED = { status: Status.Collected };

it.each([
  ['pay', 'lost its answer while the backend was still at it', lost, PAID, true, 3],
  ['pay', 'was accepted', undefined, PAID, true],
  ['pay', 'was refused', refused, {}, false],
  ['pay', 'never arrived', lost, {}, false],
  ['pay', 'lost only its answer', lost, PAID, true],
  ['claim', 'was accepted', undefined, CLAIMED, true],
  ['claim', 'was refused', refused, {}, false],
  ['claim', 'lost only its answer', lost, CLAIMED, true],
] as const)('tells whether a release is collected: %s %s', async (...row) => {
  const [way, , outcome, made, isCollected, asks] = row;
  standing = { amountSpent: 0, status: way === 'pay' ? Status.Available : Status.FreeVinyl };
  answerWith(outcome, made, asks);
  expect(await collect(way)).toBe(isCollected);
});

it('no longer offers an album that was paid for, nor its tracks, also when they can’t be read again', async () => {
  standing = { amountSpent: 0, status: Status.Available };
  const track = { id: 5, itemReleaseId: 6, type: 'Track', content: { url: 'a', duration: 1 } };
  const item = {
    id: 3,
    itemReleaseId: 4,
    type: 'Album',
    artworkUrl: '',
    relations: { albums: [], tracks: [track] },
  };
  let isPaid = false;
  jest.mocked(obluneFetch).mockImplementation((document) => async () => {
    if (isPaid) throw lost;
    isPaid = String(document).includes('mutation');
    return { checkProfileItem: { ...standing, options: [] }, item } as never;
  });
  const { result } = renderAppHook(() => ({
    album: useItemPurchaseCheck({ itemId: 3, itemReleaseId: 4 }),
    track: useItemPurchaseCheck({ itemId: 5, itemReleaseId: 6 }),
  }));
  await waitFor(() => expect(result.current).toMatchObject({ album: { tracks: [{}] }, track: standing }));
  await act(() => result.current.album.pay({ itemReleaseId: 4, creditAmount: 45 }));
  expect(result.current).toMatchObject({ album: PAID, track: { status: Status.SupportMore } });
});

it.each(['was read while it was answered', 'is found once its answer was lost'])(
  'counts what has been paid on another phone as well, if that %s',
  async (way) => {
    standing = { amountSpent: 0, status: Status.Available };
    const checkProfileItem = { amountSpent: 105, status: Status.SupportMore, options: [] };
    let asked = -Infinity;
    jest.mocked(obluneFetch).mockImplementation((document) => async () => {
      if (String(document).includes('mutation')) {
        asked = 0;
        if (way.includes('lost')) throw lost;
        queryClient.setQueryData(operationKey('CheckProfileItem', release), { checkProfileItem });
      }
      if (asked++ > 1) throw lost;
      return {
        checkProfileItem: asked > 0 ? checkProfileItem : { ...standing, options: [] },
        item: null,
      } as never;
    });
    const { result } = renderAppHook(() => useItemPurchaseCheck(release));
    await waitFor(() => expect(result.current).toMatchObject(standing));
    await act(() => result.current.pay({ itemReleaseId: 2, creditAmount: 45 }));
    expect(result.current.amountSpent).toBe(105);
  },
);

it('says so when a release is no longer free', async () => {
  standing = { amountSpent: 0, status: Status.Available };
  answerWith();
  expect(await collect('claim')).toBe(false);
});

it('pays once when the answer was lost, until a sheet is opened that shows what was paid', async () => {
  standing = { amountSpent: 0, status: Status.Available };
  ids.length = 0;
  answerWith(lost);
  await collect('pay');
  // The payment arrives after all, but whoever presses again has read that it failed.
  await collect('pay', () => (standing.amountSpent = 45));
  expect(new Set(ids).size).toBe(1);

  await collect('pay');
  expect(ids.at(-1)).not.toBe(ids[0]);
});

it.each([
  ['more is given for it', Status.SupportMore, 45],
  ['it is bought', Status.Available, 0],
])('asks before a second payment if the app was closed while %s', async (_case, status, amountSpent) => {
  standing = { amountSpent, status };
  const press = async () => {
    const { result, unmount } = renderAppHook(() => useItemPurchaseCheck(release));
    await waitFor(() => expect(result.current).toMatchObject(standing));
    await act(async () => void result.current.pay({ itemReleaseId: 2, creditAmount: 45 }));
    unmount();
  };
  answerWith(undefined, { amountSpent: amountSpent + 45, status: Status.SupportMore });
  const answer = jest.mocked(obluneFetch).getMockImplementation()!;
  jest.mocked(obluneFetch).mockImplementation((document, ...rest) => async () => {
    const answered = await answer(document, ...rest)();
    return String(document).includes('mutation') ? new Promise(() => {}) : answered;
  });
  await press();
  await runResets('expiry');
  signIn(1, { id: 7 });
  jest.mocked(confirmAgain).mockClear();
  await press();
  expect(confirmAgain).toHaveBeenCalledTimes(1);
});
