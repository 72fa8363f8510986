import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';

import { useErrorToast } from '#/components/notices/useErrorToast';
import { LoggerService } from '#/core/logger/LoggerService';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { useAuth } from '#/hooks/auth/useAuth';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import {
  OnboardingChatDataAtom,
  OnboardingCompletedTimestampAtom,
  OnboardingListAtom,
} from '#/states/Onboarding/onboardingAtoms';
import { getAndSetTrackForPlayer } from './getAndSetTrackForPlayer';

function setOnboardingCompletedTimestamp() {
  if (AppAtomStore.get(OnboardingCompletedTimestampAtom)) return;
  AppAtomStore.set(OnboardingCompletedTimestampAtom, new Date().toISOString());
}

/** Lets the person into the app once the backend asks for nothing more. It reports every failure itself. */
export function useCompleteOnboarding() {
  const navigation = useNavigation();
  const { refreshAccessToken } = useAuth();
  const showErrorToast = useErrorToast();
  const { data, refetch } = useAtomValue(OnboardingListAtom);
  const [wasOnboarded] = useState(data?.appOnboarded);

  return async () => {
    const session = currentSession();
    try {
      await refreshAccessToken();
      const { data: list, isError, error } = await refetch();
      if (!isCurrentSession(session)) return;
      if (isError || !list) {
        LoggerService.warn('Onboarding completion blocked: failed to verify backend steps', { error });
        return showErrorToast('tryAgain');
      }
      if (list.screens.length > 0) {
        const remainingSteps = list.screens.map(({ screen }) => screen);
        return LoggerService.warn('Onboarding completion attempted but steps remain', { remainingSteps });
      }

      if (wasOnboarded === false) Analytics.trackEvent(AnalyticsEvent.ONBOARDING_COMPLETED);
      const artists = AppAtomStore.get(OnboardingChatDataAtom).joinedChatPublicProfile;
      void getAndSetTrackForPlayer(artists.map(({ id }) => id));
      setOnboardingCompletedTimestamp();
      // The empty list may have led there already, and the person on from there.
      if (navigation.isFocused()) navigation.navigate('MainTabs');
    } catch (error) {
      LoggerService.error('Error completing onboarding', { error });
      if (isCurrentSession(session)) showErrorToast('tryAgain');
    }
  };
}
