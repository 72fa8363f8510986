import { useFocusEffect } from '@react-navigation/native';
import { differenceInHours } from 'date-fns/differenceInHours';
import { useAtomValue } from 'jotai';
import { useCallback, useState } from 'react';

import { AdType, AdWatchedSource, ProfileTaskType } from '#/api/oblune/graphql/generated';
import { useNavigateToEditProfile } from '#/hooks/profiles/useNavigateToEditProfile';
import { useReadState } from '#/hooks/query/useReadState';
import { useActiveProfileId, useUserId } from '#/hooks/user/useUser';
import { hasKey } from '#/platform/outsideServices';
import { reportWatchedAd } from '#/services/ads/reportWatchedAd';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { OnboardingCompletedTimestampAtom } from '#/states/Onboarding/onboardingAtoms';
import {
  transformActionableChallengeTasks,
  transformEarnCreditsActionsTasks,
  type EarnActions,
  type TaskExplanation,
} from '#/transformers/credits/earnPage';
import { useRewardedAds } from '../useRewardedAds';
import { useEarnPageScreenData, useRefetchEarnTabOnFocus } from './useEarnPageScreenData';

/** How long the open tasks come first. */
const FOCUS_HOURS = 24;

const HAS_ADS = hasKey('APPLOVIN_SDK_KEY');

const FIRST_STEPS: ProfileTaskType[] = [
  ProfileTaskType.PROFILE_PICTURE,
  ProfileTaskType.PROFILE_BIO,
  ProfileTaskType.PROFILE_FOLLOW,
  ProfileTaskType.PROFILE_FRIENDS,
  ProfileTaskType.ARTIST_CHANNEL_MESSAGE,
  ProfileTaskType.DIRECT_MESSAGE,
];

export function useEarnPageScreen() {
  const { data, refresh, isRefreshing, ...query } = useEarnPageScreenData();
  const state = useReadState({ data, ...query });
  const { onNavigateToEditProfile } = useNavigateToEditProfile();
  const [selectedTaskExplanationAnimation, setAnimation] = useState<TaskExplanation | null>(null);
  const completedAt = useAtomValue(OnboardingCompletedTimestampAtom);
  // An open page keeps its order.
  const [openedAt] = useState(Date.now);

  const profileId = useActiveProfileId() ?? 0;
  const userId = useUserId();
  const { isRewardedAdReady, isRewardedAdLoading, showRewardedAd } = useRewardedAds({
    source: AdWatchedSource.EARN,
    onRewardedAdWatched() {
      const ad = { profileId, adType: AdType.REWARDED, adSource: AdWatchedSource.EARN };
      reportWatchedAd({ ...ad, watchedAt: Date.now() }, userId);
    },
  });

  useFocusEffect(useCallback(() => Analytics.trackEvent(AnalyticsEvent.EARN_CREDITS_SCREEN_VISITED), []));
  useRefetchEarnTabOnFocus();

  const actions: EarnActions = {
    editProfile: onNavigateToEditProfile,
    explain: setAnimation,
    watchAd: () => void showRewardedAd(),
  };
  const tasks = data ? transformEarnCreditsActionsTasks(data, actions) : null;
  const onboardingActionableTasks = tasks?.filter(({ type }) => FIRST_STEPS.includes(type)) ?? null;
  const adsActionableTasks =
    tasks?.filter(({ type }) => HAS_ADS && type === ProfileTaskType.ADS_WATCHED) ?? [];
  const isFirstDay = completedAt !== null && differenceInHours(openedAt, completedAt) < FOCUS_HOURS;

  return {
    card: data?.card,
    isLoading: state === 'waiting',
    hasFailed: state === 'failed',
    isRefreshing,
    refresh,
    dailyRewards: data?.dailyRewards ?? null,
    inviteFriends: data?.inviteFriends,
    onboardingActionableTasks,
    adsActionableTasks,
    onboardingChecklist: data?.onboardingChecklist
      ? transformActionableChallengeTasks(data.onboardingChecklist, actions)
      : null,
    showOnboardingTasksOnTop: isFirstDay && !onboardingActionableTasks?.every(({ completed }) => completed),
    canShowAds: adsActionableTasks.length > 0 && isRewardedAdReady,
    /** Something will stand there shortly. */
    isAwaitingAds: state === 'waiting' || (adsActionableTasks.length > 0 && isRewardedAdLoading),
    selectedTaskExplanationAnimation,
    clearSelectedTaskExplanationAnimation: () => setAnimation(null),
  };
}

export type EarnPage = ReturnType<typeof useEarnPageScreen>;
