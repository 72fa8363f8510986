import { act, renderHook } from '@testing-library/react';

import { useMainTabsStartupModals } from './useMainTabsStartupModals';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('one sheet opens, a second after the consent is known and again after each change', () => {
  const closed = jest.fn(() => false);
  const opens = jest.fn(() => true);
  const { rerender } = renderHook(useMainTabsStartupModals, {
    initialProps: {
      isAdsConsentKnown: false,
      openWorldCupIntroSheet: closed,
      openDailyPlacementBottomSheet: closed,
    },
  });
  act(() => jest.advanceTimersByTime(5000));
  expect(closed).not.toHaveBeenCalled();

  rerender({
    isAdsConsentKnown: true,
    openWorldCupIntroSheet: closed,
    openDailyPlacementBottomSheet: closed,
  });
  act(() => jest.advanceTimersByTime(1000));
  expect(closed).toHaveBeenCalledTimes(2);

  rerender({
    isAdsConsentKnown: true,
    openWorldCupIntroSheet: closed,
    openDailyPlacementBottomSheet: opens,
  });
  act(() => jest.advanceTimersByTime(1000));
  rerender({ isAdsConsentKnown: true, openWorldCupIntroSheet: opens, openDailyPlacementBottomSheet: opens });
  act(() => jest.advanceTimersByTime(1000));
  expect(opens).toHaveBeenCalledTimes(1);
});
