import { atom } from 'jotai';
import { atomWithQuery } from 'jotai-tanstack-query';

import { getOnboardingList } from '#/api/oblune/getOnboardingList';
import type { Gender } from '#/api/oblune/graphql/generated';
import { markBootTiming } from '#/core/monitoring/onceMarkers';
import { askAgainWhenMissing } from '#/core/query/askAgainWhenMissing';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { atomsByKey } from '#/core/storage/atomsByKey';
import { atomWithStorage, userScopeAtom } from '#/core/storage/atomWithStorage';
import { ActiveProfile, UserIdAtom } from '#/states/User/userAtoms';
import type { City } from '#/transformers/formatting/cities';
import type { PublicProfile } from '#/transformers/profile/types';
import { answerWithin } from '#/utils/answerWithin';
import { transformOnboardingScreens, type OnboardingPage, type OnboardingPageName } from './onboardingPages';

/** What a new person fills in, kept until they have signed out. */
export interface ProfileOnboardingFields {
  name: string | null;
  /** Restored from storage, it is a string. */
  birthday: Date | string | null;
  city: City | null;
  avatarColourMix: number | null;
  gender: Gender | null;
  handle: string | null;
  /** Proposed from the name. */
  generatedHandle: string | null;
  /** Null means any. */
  preferenceMatchingGender: Gender | null;
}

export const ProfileOnboardingDefaultFields: ProfileOnboardingFields = {
  name: null,
  birthday: null,
  city: null,
  avatarColourMix: null,
  gender: null,
  handle: null,
  generatedHandle: null,
  preferenceMatchingGender: null,
};

const NO_CHAT_CHOICE: { joinedChatPublicProfile: PublicProfile[] } = { joinedChatPublicProfile: [] };

export const OnboardingDataAtom = atomWithStorage<ProfileOnboardingFields>(
  'OnboardingInitialData',
  ProfileOnboardingDefaultFields,
);
export const OnboardingChatDataAtom = atomWithStorage('OnboardingChatDataAtom', NO_CHAT_CHOICE);
export const OnboardingRatingCompletedAtom = atomWithStorage('OnboardingRatingCompleted', false);
export const OnboardingCompletedTimestampAtom = atomWithStorage<string | null>(
  'OnboardingCompletedTimestamp',
  null,
  'DeviceStorage',
);

interface StepList {
  screens: OnboardingPage[];
  /** Whether the backend already counted the user as onboarded. */
  appOnboarded: boolean;
}

const NOTHING_LEFT: StepList = { screens: [], appOnboarded: true };

/** Whether the backend asked for nothing more when it last answered. */
const IsNothingLeftAtom = atomWithStorage('OnboardingIsNothingLeft', false);

/** How long the start waits to hear whether there is something new to ask of somebody who was let in before. */
const PATIENCE_MS = 3000;

/** Asks the backend now. */
export async function loadSteps(): Promise<StepList> {
  const { steps, appOnboarded } = await getOnboardingList();
  markBootTiming('boot.onboarding_resolved');
  const screens = transformOnboardingScreens(steps, {
    skipRating: AppAtomStore.get(OnboardingRatingCompletedAtom),
    activeHandle: AppAtomStore.get(ActiveProfile)?.handle,
  });
  AppAtomStore.set(IsNothingLeftAtom, screens.length === 0);
  return { screens, appOnboarded };
}

/** The steps that the backend still asks of the signed-in user, as pages. */
export const OnboardingListAtom = atomWithQuery((get) => {
  const userId = get(UserIdAtom);
  return {
    queryKey: ['OnboardingList', userId ?? ''],
    enabled: userId !== null,
    // The request has retries of its own.
    retry: false,
    // Without the steps that are done, the open page would move, and lose what was typed into it.
    refetchOnReconnect: ({ state }: { state: { data?: unknown } }) => state.data === undefined,
    refetchInterval: askAgainWhenMissing,
    queryFn: async () => {
      const steps = loadSteps();
      if (!AppAtomStore.get(IsNothingLeftAtom)) return steps;
      return (await answerWithin(PATIENCE_MS, steps).catch(() => undefined)) ?? NOTHING_LEFT;
    },
  };
});

export const IsLoadingOnboardingAtom = atom((get) => get(OnboardingListAtom).isLoading);

/** Set by the experiment that leaves the question out. */
export const SkipBulkDMsGenderAtom = userScopeAtom(false);

export const OnboardingScreensStepsAtom = atom((get): OnboardingPage[] | undefined => {
  const isGenderSkipped = get(SkipBulkDMsGenderAtom);
  return get(OnboardingListAtom).data?.screens.filter(
    ({ screen }) => !(isGenderSkipped && screen === 'BulkDMsGender'),
  );
});

export const OnboardingCompletedAtom = atom((get) => get(OnboardingScreensStepsAtom)?.length === 0);

/** The step of one screen. */
export const OnboardingScreenStepAtom = atomsByKey((screen: OnboardingPageName) =>
  atom((get) => get(OnboardingScreensStepsAtom)?.find((page) => page.screen === screen)),
);

export const ActiveOnboardingScreenAtom = userScopeAtom<OnboardingPage | null>(null);
