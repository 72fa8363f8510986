/** The pages that show each step of the backend's list, in order. */
const OnboardingNavigationScreenMap = {
  Unverified: ['Unverified'],
  Waitlist: ['Waitlist'],
  BasicInfo: ['BasicInfo', 'AdditionalInfo', 'Username'],
  Educational: ['Educational', 'EducationalTwo', 'EducationalThree'],
  ProfilePicture: ['ProfilePicture'],
  Prompts: ['Prompts'],
  Status: ['Status'],
  PushNotifications: ['PushNotifications'],
  Rating: ['Rating'],
  Chat: ['Chat'],
  DspConnect: ['DspConnect'],
  RecommendedMeet: ['BulkDMsGender', 'RecommendedMeet'],
  InviteFriends: ['InviteFriends'],
} as const;

type StepName = keyof typeof OnboardingNavigationScreenMap;
export type OnboardingPageName = (typeof OnboardingNavigationScreenMap)[StepName][number] | 'ForceUpdate';

export interface OnboardingStep {
  step: string;
  data?: Record<string, unknown> | null;
}

export interface OnboardingPage {
  screen: OnboardingPageName;
  data?: Record<string, unknown>;
}

interface SkipRules {
  skipRating: boolean;
  activeHandle?: string | null;
}

export function transformOnboardingScreens(
  steps: OnboardingStep[],
  { skipRating, activeHandle }: SkipRules,
): OnboardingPage[] {
  const isKnown = steps.every(({ step }) => Object.hasOwn(OnboardingNavigationScreenMap, step));
  // A step that this version can't show needs a newer app, whatever stands around it.
  if (!isKnown) return [{ screen: 'ForceUpdate' }];

  return steps.flatMap(({ step, data }) => {
    const copy = data ? { ...data } : undefined;
    const isShown = (page: OnboardingPageName) =>
      !(page === 'Rating' && skipRating) &&
      !(page === 'Username' && activeHandle) &&
      !(page === 'BulkDMsGender' && data?.selectGenrePreference === false);
    return OnboardingNavigationScreenMap[step as StepName]
      .filter(isShown)
      .map((screen) => (copy ? { screen, data: copy } : { screen }));
  });
}
