import type { FlashListRef } from '@shopify/flash-list';
import { useAtom, useAtomValue } from 'jotai';
import { useRef } from 'react';

import { JoinOnboardingChatsDocument, useGetPublicProfilesQuery } from '#/api/oblune/graphql/generated';
import { passPerhapsMade } from '#/core/session/currentSession';
import { useChatAnalytics } from '#/hooks/chats/useChatAnalytics';
import { useChange } from '#/hooks/query/useChange';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { operation } from '#/services/changes/change';
import { OnboardingChatDataAtom, OnboardingScreenStepAtom } from '#/states/Onboarding/onboardingAtoms';
import { transformPublicProfile } from '#/transformers/profile/transformProfile';
import type { PublicProfile } from '#/transformers/profile/types';
import { readEach } from '#/transformers/readEach';

const USUAL_MINIMUM = 5;

export function useOnboardingChatChannels() {
  const step = useAtomValue(OnboardingScreenStepAtom('Chat'))?.data;
  const profileIds = Array.isArray(step?.profileIds) ? step.profileIds.map(Number) : [];
  const minimum = Number(step?.min) || USUAL_MINIMUM;
  const [{ joinedChatPublicProfile: joinedProfiles }, setChoice] = useAtom(OnboardingChatDataAtom);
  const { trackOnboardingChatChannelJoined } = useChatAnalytics();
  const [joinChats] = useChange((chatProfileIds: number[]) => ({
    of: 'first rooms',
    ...operation(JoinOnboardingChatsDocument, { chatProfileIds }),
    isRepeatable: true,
  }));
  const listRef = useRef<FlashListRef<PublicProfile>>(null);

  const chatProfiles = useGetPublicProfilesQuery(
    { profileId: profileIds },
    {
      enabled: profileIds.length > 0,
      initialData: profileIds.length > 0 ? undefined : { publicProfiles: [] },
      select: ({ publicProfiles }) => {
        const known = readEach(publicProfiles, transformPublicProfile);
        return profileIds.flatMap(
          (id) => known.find((profile) => profile.id === id && profile.chatChannelExternalId) ?? [],
        );
      },
    },
  );

  const selectedProfileIds = new Set(joinedProfiles.map(({ id }) => id));

  const toggleProfile = (profile: PublicProfile) => {
    const isChosen = selectedProfileIds.has(profile.id);
    const others = joinedProfiles.filter(({ id }) => id !== profile.id);
    setChoice({ joinedChatPublicProfile: isChosen ? others : [profile, ...others] });
    Analytics.trackEvent(
      isChosen
        ? AnalyticsEvent.ONBOARDING_ARTIST_CHATROOM_UNSELECTED
        : AnalyticsEvent.ONBOARDING_ARTIST_CHATROOM_SELECTED,
      { artist_profile_id: profile.id },
    );
    if (!isChosen)
      dispatchNativeCommand(() => listRef.current?.scrollToOffset({ offset: 0, animated: true }));
  };

  const joinSelectedProfileChats = async () => {
    await joinChats(joinedProfiles.map(({ id }) => id)).catch(passPerhapsMade);
    for (const { chatChannelExternalId } of joinedProfiles) {
      if (chatChannelExternalId) trackOnboardingChatChannelJoined({ chatChannelExternalId });
    }
  };

  return {
    chatProfiles,
    joinedProfiles,
    selectedProfileIds,
    remainingProfilesCount: Math.max(0, minimum - joinedProfiles.length),
    listRef,
    toggleProfile,
    joinSelectedProfileChats,
  };
}
