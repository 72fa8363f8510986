import { useFocusEffect } from '@react-navigation/native';
import { differenceInHours } from 'date-fns/differenceInHours';
import { useAtomValue } from 'jotai';
import { useCallback, useState } from 'react';

import {
  AdType,
  AdWatchedSource,
  ProfileTaskType,
  useAdWatchedMutation,
} from '#/api/oblune/graphql/generated';
import { operationKey } from '#/core/query/queryKeys';
import { useBalance } from '#/hooks/credits/useBalance';
import { useNavigateToEditProfile } from '#/hooks/profiles/useNavigateToEditProfile';
import { useAppQueryClient } from '#/hooks/query/useAppQueryClient';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { OnboardingCompletedTimestampAtom } from '#/states/Onboarding/onboardingAtoms';
import {
  transformActionableChallengeTasks,
  transformEarnCreditsActionsTasks,
  type ActionableEarnTask,
  type EarnActions,
  type TaskExplanation,
} from '#/transformers/credits/earnPage';
import { useRewardedAds } from '../useRewardedAds';
import { useEarnPageScreenData } from './useEarnPageScreenData';

/** How long after the first start the open tasks come first. */
const FOCUS_HOURS = 24;

const FIRST_STEPS: ProfileTaskType[] = [
  ProfileTaskType.PROFILE_PICTURE,
  ProfileTaskType.PROFILE_BIO,
  ProfileTaskType.PROFILE_FOLLOW,
  ProfileTaskType.PROFILE_FRIENDS,
  ProfileTaskType.ARTIST_CHANNEL_MESSAGE,
  ProfileTaskType.DIRECT_MESSAGE,
];

/** Newcomers see the first tasks on top, until these are done or a day has passed. */
function isFocusOn(onboardingTasks: ActionableEarnTask[] | null, completedAt: string | null) {
  const isAllDone = onboardingTasks?.every(({ completed }) => completed) ?? false;
  return !isAllDone && completedAt !== null && differenceInHours(Date.now(), completedAt) < FOCUS_HOURS;
}

export function useEarnPageScreen() {
  const profileId = useActiveProfileId();
  const queryClient = useAppQueryClient();
  const { data, isLoading, isError, isPaused, refetch, refresh, isRefreshing } = useEarnPageScreenData();
  const { refreshBalances } = useBalance();
  const { onNavigateToEditProfile } = useNavigateToEditProfile();
  const [explanation, setExplanation] = useState<TaskExplanation | null>(null);
  const completedAt = useAtomValue(OnboardingCompletedTimestampAtom);

  const { mutateAsync: reportAd } = useAdWatchedMutation();
  const { isRewardedAdLoading, showRewardedAd } = useRewardedAds({
    source: AdWatchedSource.EARN,
    async onRewardedAdWatched() {
      const input = { profileId: profileId ?? 0, adType: AdType.REWARDED, adSource: AdWatchedSource.EARN };
      await reportAd({ input }).catch(() => null);
      await Promise.all([refreshBalances(), refetch()]);
    },
  });

  useFocusEffect(
    useCallback(() => {
      Analytics.trackEvent(AnalyticsEvent.EARN_CREDITS_SCREEN_VISITED);
      if (profileId === undefined) return;
      void queryClient?.refetchQueries({ queryKey: operationKey('EarnPage') });
      void queryClient?.refetchQueries({
        queryKey: operationKey('GetSpendableProfileBalances', { profileId }),
      });
    }, [profileId, queryClient]),
  );

  const actions: EarnActions = {
    editProfile: onNavigateToEditProfile,
    explain: setExplanation,
    watchAd: () => void showRewardedAd(),
  };
  const tasks = data ? transformEarnCreditsActionsTasks(data, actions) : null;
  const onboardingTasks = tasks?.filter(({ type }) => FIRST_STEPS.includes(type)) ?? null;
  const adTasks = tasks?.filter(({ type }) => type === ProfileTaskType.ADS_WATCHED) ?? [];

  return {
    card: data?.card,
    isLoading,
    hasFailed: (isError || isPaused) && !data,
    isRefreshing,
    refresh: async () => {
      await Promise.all([refresh(), refreshBalances()]);
    },
    dailyRewards: data?.dailyRewards ?? null,
    inviteFriends: data?.inviteFriends,
    onboardingTasks,
    adTasks,
    onboardingChecklist: data?.onboardingChecklist
      ? transformActionableChallengeTasks(data.onboardingChecklist, actions)
      : null,
    showOnboardingTasksOnTop: isFocusOn(onboardingTasks, completedAt),
    canShowAds: adTasks.length > 0 && !isRewardedAdLoading,
    explanation,
    closeExplanation: () => setExplanation(null),
  };
}

export type EarnPage = ReturnType<typeof useEarnPageScreen>;
