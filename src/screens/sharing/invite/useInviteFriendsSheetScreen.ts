import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useInviteFriendsGate } from '#/hooks/invite-friends/useInviteFriendsGate';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAutoGenerateAndShareLink } from '#/hooks/sharing/useGenerateAndShareLink';
import { useReferralContent } from '#/hooks/sharing/useReferralContent';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { showErrorToast } from '#/services/toast/systemToasts';
import { useInviteLinkCopyVariant } from './inviteLinkCopy';

const ALWAYS_FRESH = { refetchOnMount: 'always', gcTime: 0 } as const;
/** Friends join while somebody waits for them. */
const LOOK_AGAIN_MS = 5000;

const report = (source: 'link' | 'code' | 'external' | 'qr') =>
  Analytics.trackEvent(AnalyticsEvent.INVITE_FRIENDS_LINK_COPIED, { invite_source: source });

export function useInviteFriendsSheetScreen({ navigation, route }: ScreenProps<'InviteFriendsSheet'>) {
  const { params } = route;
  const { t } = useLocalization();
  const profile = useActiveProfile();
  const [isQrModalVisible, setIsQrModalVisible] = useState(false);
  const invitations = useInviteFriendsGate(params.context, {
    ...ALWAYS_FRESH,
    // The sheet may close then, but not while a friend scans its code.
    refetchInterval: !isQrModalVisible && LOOK_AGAIN_MS,
  });
  const { gate, met, currentInvites, isLoading, refetch } = invitations;
  const { buildInviteShareText } = useInviteLinkCopyVariant();
  const content = useReferralContent('invite-friends-sheet');
  const links = useAutoGenerateAndShareLink(content, undefined, buildInviteShareText);
  const close = () => navigation.goBack();

  useFocusEffect(useCallback(() => void refetch({ cancelRefetch: false }), [refetch]));

  const hasSucceeded = useRef(false);
  const succeed = useEffectEvent(() => {
    if (hasSucceeded.current) return;
    hasSucceeded.current = true;
    params.onSuccess?.({ via: 'invites' });
    close();
  });
  useEffect(() => {
    if (met) succeed();
  }, [met]);

  const dismiss = useEffectEvent(() => params.onDismiss?.());
  useEffect(() => navigation.addListener('beforeRemove', () => dismiss()), [navigation]);

  return {
    params,
    invitations,
    currentInvites,
    requiredInvites: gate?.requiredInvites ?? params.requiredInvites ?? currentInvites + 1,
    inviterName: profile?.name || profile?.handle || '',
    isLoading,
    referralCode: profile?.referralCode ?? null,
    referralLink: links.generatedLink,
    isMakingLink: links.generatingLink,
    isQrModalVisible,
    /** A failure has already been reported. */
    copyInviteLink: async () => {
      if (!(await links.copyLink().catch(() => false))) return;
      report('link');
      close();
    },
    handleReferralCodeCopied() {
      report('code');
      close();
    },
    openNativeShareSheet() {
      report('external');
      return links
        .shareLinkUsingNativeSheet(({ didShare }) => {
          if (didShare) close();
        })
        .catch(() => false);
    },
    async openQrModal() {
      report('qr');
      setIsQrModalVisible(true);
      try {
        if (content) await links.generateLinkOnce(content);
      } catch {
        setIsQrModalVisible(false);
        if (navigation.isFocused()) showErrorToast(t('common.errors.tryAgain'));
      }
    },
    closeQrModal() {
      setIsQrModalVisible(false);
      void refetch();
    },
    close,
    refetch,
  };
}
