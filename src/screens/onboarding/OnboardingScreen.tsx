import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent, useRef, useState, type ComponentType } from 'react';
import { FlatList, Keyboard, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { Loaded } from '#/components/placeholders/Loaded';
import { Coverable } from '#/components/sheets/Coverable';
import { VerificationLimitReachedScreen } from '#/components/unverified/VerificationLimitReachedScreen';
import { ExperimentFlag, ExperimentVariant, useExperiment } from '#/hooks/experiments/useExperiment';
import { useUserId } from '#/hooks/user/useUser';
import { useFrame } from '#/platform/frame';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import {
  ActiveOnboardingScreenAtom,
  OnboardingListAtom,
  OnboardingScreensStepsAtom,
  SkipBulkDMsGenderAtom,
} from '#/states/Onboarding/onboardingAtoms';
import type { OnboardingPage, OnboardingPageName } from '#/states/Onboarding/onboardingPages';
import { MainStyles } from '#/theme/layout';
import { ChatPage } from './chats/ChatPage';
import { AdditionalInfoPage } from './form/AdditionalInfoPage';
import { BasicInfoPage } from './form/BasicInfoPage';
import { UsernamePage } from './form/UsernamePage';
import { OnboardingContext, useOnboardingPage } from './frame/OnboardingContext';
import { OnboardingProvider } from './frame/OnboardingProvider';
import { RecommendedMeetPage } from './matches/RecommendedMeetPage';
import type { PageProps } from './pages';
import { BulkDMGenderPage } from './pages/BulkDMGenderPage';
import { DspConnectPage } from './pages/DspConnectPage';
import { EducationalOnePage, EducationalThreePage, EducationalTwoPage } from './pages/EducationalPages';
import { ForceUpdatePage } from './pages/ForceUpdatePage';
import { OnboardingInvitePage } from './pages/InviteFriendsPage';
import { PromptsPage } from './pages/PromptsPage';
import { PushNotificationsPage } from './pages/PushNotificationsPage';
import { RatingPage } from './pages/RatingPage';
import { StatusPage } from './pages/StatusPage';
import { WaitlistPage } from './pages/WaitlistPage';
import { ProfilePicturePage } from './pictures/ProfilePicturePage';

const PAGES: Record<OnboardingPageName, ComponentType<PageProps>> = {
  Unverified: VerificationLimitReachedScreen,
  Waitlist: WaitlistPage,
  BasicInfo: BasicInfoPage,
  AdditionalInfo: AdditionalInfoPage,
  Username: UsernamePage,
  ProfilePicture: ProfilePicturePage,
  PushNotifications: PushNotificationsPage,
  Chat: ChatPage,
  DspConnect: DspConnectPage,
  Educational: EducationalOnePage,
  EducationalTwo: EducationalTwoPage,
  EducationalThree: EducationalThreePage,
  Prompts: PromptsPage,
  Status: StatusPage,
  Rating: RatingPage,
  ForceUpdate: ForceUpdatePage,
  BulkDMsGender: BulkDMGenderPage,
  RecommendedMeet: RecommendedMeetPage,
  InviteFriends: OnboardingInvitePage,
};

export function OnboardingScreen() {
  const list = useAtomValue(OnboardingListAtom);
  const userId = useUserId();
  return (
    <Loaded of={list} empty={null}>
      {() => <Onboarding key={userId} />}
    </Loaded>
  );
}

/** Decided once, so that no page disappears while somebody is on it. */
function useOnboardingGenderPreferenceExperiment() {
  const { isReady, variant } = useExperiment();
  const setIsSkipped = useSetAtom(SkipBulkDMsGenderAtom);
  const [isSkipped] = useState(
    () =>
      isReady &&
      variant(ExperimentFlag.OnboardingGenderPreferences, ExperimentVariant.Control).value ===
        ExperimentVariant.Treatment,
  );
  useEffect(() => setIsSkipped(isSkipped), [isSkipped, setIsSkipped]);
}

function Onboarding() {
  useOnboardingGenderPreferenceExperiment();
  return (
    <OnboardingProvider>
      <Pager />
    </OnboardingProvider>
  );
}

const SETTLE_AFTER_MS = 200;

/** The pages side by side. Only the pages themselves turn it, never a swipe. */
function Pager() {
  const pages = useAtomValue(OnboardingScreensStepsAtom) ?? [];
  const [activeScreen, setActiveScreen] = useAtom(ActiveOnboardingScreenAtom);
  const { width } = useFrame();
  const navigation = useOnboardingPage();
  // The second tap of a double tap may still meet the page that was just left.
  const navigationElsewhere = { ...navigation, goForward: async () => {} };
  const listRef = useRef<FlatList<OnboardingPage>>(null);
  const place = pages.findIndex(({ screen }) => screen === activeScreen?.screen);
  const first = pages[0] ?? null;

  useEffect(() => {
    Analytics.trackEvent(AnalyticsEvent.ONBOARDING_STARTED);
    // Somebody who is asked again later begins at the first page.
    return () => setActiveScreen(null);
  }, [setActiveScreen]);

  useEffect(() => {
    if (place === -1) setActiveScreen(first);
  }, [place, first, setActiveScreen]);

  const scrollTo = (index: number) => {
    if (index < 0) return;
    const offset = index * width;
    dispatchNativeCommand(() => listRef.current?.scrollToOffset({ offset, animated: index >= 2 }));
  };
  const turn = useEffectEvent(scrollTo);
  // The list keeps the field that was typed in, and with it the keyboard would stay.
  useEffect(() => Keyboard.dismiss(), [place]);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    turn(place);
    return () => clearTimeout(settling.current);
  }, [place, width]);

  // Browsers scroll the pages to show the focused element, and may leave them halfway.
  const settle = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    clearTimeout(settling.current);
    if (Math.abs(nativeEvent.contentOffset.x - place * width) < 1) return;
    settling.current = setTimeout(() => scrollTo(place), SETTLE_AFTER_MS);
  };

  return (
    <FlatList
      horizontal
      ref={listRef}
      data={pages}
      keyExtractor={({ screen }) => screen}
      scrollEnabled={false}
      scrollEventThrottle={16}
      onScroll={settle}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      initialNumToRender={2}
      windowSize={3}
      getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
      renderItem={({ item: { screen } }) => {
        const Page = PAGES[screen];
        const isActive = screen === activeScreen?.screen;
        return (
          // Until the next page has come, another tap would do this one's work again.
          <View collapsable={false} pointerEvents={isActive ? 'auto' : 'none'} style={{ width }}>
            <Coverable isCovered={!isActive}>
              <OnboardingContext value={isActive ? navigation : navigationElsewhere}>
                <Page active={isActive} />
              </OnboardingContext>
            </Coverable>
          </View>
        );
      }}
      style={MainStyles.screen}
    />
  );
}
