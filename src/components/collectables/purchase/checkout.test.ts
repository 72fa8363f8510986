import { act } from '@testing-library/react';

import { asUnmade } from '#/api/oblune/oblune-client/errors';
import { renderAppHook } from '#/hooks/testing/renderAppHook';
import { calculatePaidStreams, toFailureText } from './checkout';
import { getPaymentState } from './CollectionPaymentTitle';
import { MORE, useItemPriceOptions } from './useItemPriceOptions';

jest.mock('#/services/toast/systemToasts', () => ({ showErrorToast: jest.fn() }));

const offer = (...prices: number[]) => ({
  priceOptions: prices.map((price, index) => ({
    price,
    type: index === 1 ? ('Suggested' as const) : ('Step' as const),
  })),
});

it('counts paid streams exactly', () => {
  expect([0, 3, 7, 12, 25].map(calculatePaidStreams)).toEqual([0, 20, 47, 80, 165]);
});

it.each([
  ['the suggested amount', { suggestedAmount: 30, supportAmount: 30 }, 'almostTop'],
  ['less', { suggestedAmount: 30, supportAmount: 10 }, 'amountRequired'],
  ['less, but is first', { isFirstCollector: true, suggestedAmount: 30, supportAmount: 10 }, 'first'],
])('tells who gives %s where that puts them', (_case, standing, state) => {
  expect(getPaymentState(standing)).toBe(state);
});

it.each([
  ['that has no answer may have been paid', new Error('Network Error'), 'noAnswer'],
  ['that never left the phone hasn’t', asUnmade(new Error('Network Error')), 'nothingTaken'],
])('what %s', (_case, error, text) => {
  expect(toFailureText(error)).toBe(`collectableCollection.errors.${text}`);
});

it('begins with the smallest amount, for another artwork too, and only accepts more than that', () => {
  const { result, rerender } = renderAppHook(useItemPriceOptions, { initialProps: offer(5, 10, 20) });
  expect(result.current).toMatchObject({ amountToPay: 5, suggestedAmount: 10 });

  act(() => result.current.setSelectedOption(MORE));
  const check = () => [result.current.amountToPay, result.current.verifyCheckoutOption()];
  expect(check()).toEqual([15, 'success']);
  act(() => result.current.setCustomPricingOption(5));
  expect(check()).toEqual([5, 'error']);
  act(() => result.current.setCustomPricingOption(null));
  expect(check()).toEqual([0, 'error']);

  rerender(offer(8, 16));
  expect(check()).toEqual([8, 'success']);
});
