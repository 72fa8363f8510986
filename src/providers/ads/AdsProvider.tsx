import { useAtomValue } from 'jotai';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { AdStage } from '#/platform/ads';
import { AdsService } from '#/services/ads/AdsService';
import { IsAdsConsentGivenAtom } from '#/states/Ads/isAdsConsentGivenAtom';

const logFailure = (error: unknown) => LoggerService.error('Ads - Failed to initialize ads', { error });

export function AdsProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);
  const isSignedIn = useActiveProfileId() !== undefined;
  const isSettled = useAtomValue(IsAdsConsentGivenAtom) !== null;

  useEffect(() => {
    AdsService.configure().then(() => setIsReady(true), logFailure);
  }, []);

  // Signing out forgets the answer, so that the next person gives their own.
  useEffect(() => {
    if (isReady && isSignedIn && !isSettled) AdsService.settleConsent().catch(logFailure);
  }, [isReady, isSignedIn, isSettled]);

  return (
    <>
      {children}
      <AdStage />
    </>
  );
}
