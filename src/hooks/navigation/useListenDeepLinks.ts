import { useEffect } from 'react';

import { LoggerService } from '#/core/logger/LoggerService';
import { SPOTIFY_CALLBACK_HOST } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { AppLinkNavigation, type AppLink, type LinkTarget } from '#/navigation/AppLinkNavigation';
import {
  navigateToMusicFeedPost,
  navigateToMusicQuizSubject,
  navigateToProfile,
} from '#/navigation/navigateTo';
import { openChatChannel } from '#/navigation/openChatChannel';
import { openOverTabs } from '#/navigation/openOverTabs';
import { UseNavigationUtils } from '#/navigation/UseNavigationUtils';
import { whenTabsOpen } from '#/navigation/whenTabsOpen';
import { webAuthentication } from '#/platform/web-authentication';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { AppsFlyer } from '#/services/attribution/AppsFlyer';
import { appReferrerAtom, deepLinkParamsAtom, waitingLinkAtom } from '#/states/Navigation/deepLinkAtoms';

/** One-time tokens and addresses are for their screen alone. */
const NOT_KEPT = new Set(['code', 'email']);

function remember({ query, params }: AppLink) {
  if (params.referral) AppAtomStore.set(appReferrerAtom, params.referral);
  const kept = Object.entries(query).filter(([name]) => !NOT_KEPT.has(name));
  AppAtomStore.set(deepLinkParamsAtom, Object.fromEntries(kept));
}

function open(target: LinkTarget) {
  switch (target.to) {
    case 'track': {
      const { itemId, itemReleaseId } = target;
      return openOverTabs('ItemInitialisedContextPlayer', { itemId, itemReleaseId });
    }
    case 'profile':
      return navigateToProfile({ profileId: target.profileId });
    case 'chatRoom':
      return openChatChannel(target.chatChannelExternalId);
    case 'quizSubject':
      return navigateToMusicQuizSubject({ quizSubjectId: target.quizSubjectId }, 'push');
    case 'feedPost':
      return navigateToMusicFeedPost({ feedPostId: target.feedPostId, action: 'push' });
    case 'reset-password':
      return openOverTabs('ResetPassword', target.params);
  }
}

/** It waits for a sign-up and its onboarding, also if the app is started anew on the way. */
async function openOnceLetIn(target: LinkTarget) {
  const waiting = { ...target };
  const forget = () => {
    if (AppAtomStore.get(waitingLinkAtom) === waiting) AppAtomStore.set(waitingLinkAtom, undefined);
  };
  AppAtomStore.set(waitingLinkAtom, waiting);
  await whenTabsOpen(() => {
    forget();
    return open(target);
  });
  forget();
}

/** Links that lead back from a sign-in page are for the code that opened that page. */
const isAuthorisationReturn = (url: string) =>
  url.startsWith(webAuthentication.returnAddress('sign-in/')) ||
  (!!SPOTIFY_CALLBACK_HOST && url.includes(SPOTIFY_CALLBACK_HOST));

async function receive(url: string, isDeferred: boolean) {
  if (isAuthorisationReturn(url)) return;
  const link = AppLinkNavigation.parse(url);
  if (!link) {
    LoggerService.warn('[DeepLink] A link could not be read');
    return;
  }
  const { path, params } = link;
  remember(link);
  Analytics.trackEvent(AnalyticsEvent.DEEPLINK_OPENED, {
    path,
    campaign: params.campaign,
    is_deferred: isDeferred,
  });

  const target = AppLinkNavigation.findTarget(link);
  if (!target) {
    LoggerService.info('[DeepLink] A link names no screen', { path });
    return;
  }
  if (target.to === 'reset-password') {
    await UseNavigationUtils.waitForNavigationRef();
    open(target);
  } else {
    await openOnceLetIn(target);
  }
}

/** Links that open the app lead to what they name, once there is somebody signed in to see it. */
export function useListenDeepLinks() {
  useEffect(() => {
    const report = (error: unknown) =>
      LoggerService.error('[DeepLink] A link could not be opened', { error });
    const waiting = AppAtomStore.get(waitingLinkAtom);
    if (waiting) openOnceLetIn(waiting as LinkTarget).catch(report);
    AppsFlyer.clearOnDeepLinkListeners();
    AppsFlyer.addOnDeepLinkListener((url, isDeferred) => void receive(url, isDeferred).catch(report));
    return () => AppsFlyer.clearOnDeepLinkListeners();
  }, []);
}
