import { act } from '@testing-library/react';

import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { AnyItem } from '#/transformers/item/types';
import { useBottomSheetCallbackProcessing } from './useBottomSheetCallbackProcessing';

jest.mock('#/utils/wait', () => ({ wait: async () => {} }));
jest.mock('#/navigation/openOverTabs', () => ({ openOverTabs: jest.fn() }));
jest.mock('#/hooks/sheets/useBottomSheet', () => {
  const sheet = { closeBottomSheet: (andThen?: () => void) => andThen?.() };
  return { useBottomSheet: () => sheet, useStackedBottomSheet: () => sheet };
});

test('too few credits are never paid: the wallet opens, and what was added there pays', async () => {
  const callback = jest.fn(async () => {});
  const checkout = (isInsufficientBalance: boolean) => {
    const item = { price: 45 } as AnyItem;
    const purse = { amountToPay: 60, currentBalance: 50, isInsufficientBalance };
    const initialProps = { item, ...purse, callback, onCollected: () => {} };
    return renderAppHook(useBottomSheetCallbackProcessing, { initialProps }).result.current;
  };
  await act(checkout(true).bottomSheetProcess);
  expect(callback).not.toHaveBeenCalled();
  expect(openOverTabs).toHaveBeenCalledWith('Wallet', expect.anything());

  const { onTopUpSuccess } = jest.mocked(openOverTabs).mock.lastCall![1] as { onTopUpSuccess(): unknown };
  await act(async () => void (await onTopUpSuccess()));
  await act(checkout(false).bottomSheetProcess);
  expect(callback).toHaveBeenCalledTimes(2);
  expect(openOverTabs).toHaveBeenCalledTimes(1);
});
