import { useEffect, useRef } from 'react';

const DELAY_MS = 1000;

interface StartupModals {
  /** Nothing opens before the person has answered about ads. */
  isAdsConsentKnown: boolean;
  /** Returns whether it opened. */
  openWorldCupIntroSheet(): boolean;
  openDailyPlacementBottomSheet(): boolean;
}

/** Opens at most one sheet by itself while the tabs are up. An opener that changes may have something to show now. */
export function useMainTabsStartupModals({
  isAdsConsentKnown,
  openWorldCupIntroSheet,
  openDailyPlacementBottomSheet,
}: StartupModals) {
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!isAdsConsentKnown || hasOpened.current) return;
    const timer = setTimeout(() => {
      hasOpened.current = openWorldCupIntroSheet() || openDailyPlacementBottomSheet();
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAdsConsentKnown, openWorldCupIntroSheet, openDailyPlacementBottomSheet]);
}
