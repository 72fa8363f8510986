import { useFocusEffect } from '@react-navigation/native';
import { useAtom } from 'jotai';
import { useCallback } from 'react';

import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { selectCanSendMessage } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import type { ScreenProps } from '#/navigation/routes';
import type { ChatChannel } from '#/platform/chat/types';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { dropUndefined } from '#/utils/dropUndefined';
import { SelectedChannelsAtom } from './selectedChannels';
import { shareInChatChannel } from './shareInChatChannel';

export function useShareScreen({ navigation, route }: ScreenProps<'Share'>) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const [selectedChannels, setSelectedChannels] = useAtom(SelectedChannelsAtom);
  const { isBusy, run } = useBusy();
  const content = route.params;
  const { contentVariant, sourceScreen, deeplinkGenerationData: ids } = content;

  useFocusEffect(
    useCallback(() => {
      Analytics.trackEvent(AnalyticsEvent.SHARE_SCREEN_OPENED, {
        source_screen: sourceScreen,
        trigger: contentVariant,
      });
      return () => setSelectedChannels([]);
    }, [sourceScreen, contentVariant, setSelectedChannels]),
  );

  /** Resolves to false when nothing was shared, so that the message returns to its field. */
  async function share(message: string) {
    const session = currentSession();
    try {
      await shareInChatChannel(content, { chatRoomIds: selectedChannels, message: message.trim() });
    } catch {
      return false;
    }
    if (!isCurrentSession(session)) return true;
    const properties = {
      shared_object: contentVariant,
      item_release_id: ids.itemReleaseId,
      profile_id: ids.publicProfileId,
    };
    Analytics.trackEvent(AnalyticsEvent.SHARED_INTERNALLY, dropUndefined(properties));
    showToast({ title: t(message.trim() ? 'share.messageSent' : 'share.sharedSuccessfully') });
    // What was chosen while it was on its way hasn't got it yet.
    const others = AppAtomStore.get(SelectedChannelsAtom).filter((id) => !selectedChannels.includes(id));
    if (others.length > 0 && navigation.isFocused()) setSelectedChannels(others);
    else navigation.goBack();
    return true;
  }

  return {
    shareInChatChannelAndClose: async (message: string) => (await run(() => share(message))) ?? false,
    isSharing: isBusy,
    hasSelectedChannels: selectedChannels.length > 0,
    /** One that was chosen in time can still be taken back. */
    canSelect: ({ id, state }: ChatChannel) => selectCanSendMessage(state) || selectedChannels.includes(id),
  };
}
