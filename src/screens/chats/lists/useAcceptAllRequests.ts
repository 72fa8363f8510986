import { useNavigation } from '@react-navigation/native';

import { JoinAllChatChannelInvitationsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { assertSession, currentSession } from '#/core/session/currentSession';
import { useNavigateChatChannelsMessages } from '#/hooks/chats/useNavigateChatChannel';
import { useBusy } from '#/hooks/state/useBusy';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ChatChannel } from '#/platform/chat/types';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change } from '#/services/changes/change';
import {
  CHANNEL_LIST_OPTIONS,
  PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS,
} from '#/services/chats/channelQueries';
import { GetStreamClient } from '#/services/chats/GetStreamClient';
import type { ChannelsContext } from '#/states/Chat/chatAtoms';

const PAGE = CHANNEL_LIST_OPTIONS.limit!;

/** Also those to which the person hasn't scrolled. */
async function findRequests({ channels, hasNextPage }: ChannelsContext) {
  const session = currentSession();
  const found = new Set(channels);
  while (hasNextPage) {
    const offset = found.size;
    const options = { ...CHANNEL_LIST_OPTIONS, offset };
    const page = await GetStreamClient.chat.queryChannels(
      PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS,
      undefined,
      options,
    );
    assertSession(session);
    page.forEach((channel) => found.add(channel));
    hasNextPage = found.size > offset && page.received >= PAGE;
  }
  return [...found];
}

/** One that fails stays in the list, and holds up no other. */
async function acceptEach(requests: readonly ChatChannel[]) {
  for (let at = 0; at < requests.length; at += PAGE) {
    // The person may have refused some meanwhile.
    const pending = requests
      .slice(at, at + PAGE)
      .filter(({ state }) => state.membership?.status === 'pending');
    await Promise.allSettled(pending.map((channel) => channel.acceptInvite()));
  }
}

/** Lets everybody in who has asked by now. */
export function useAcceptAllRequests() {
  const navigation = useNavigation();
  const openMessages = useNavigateChatChannelsMessages();
  const profileId = useActiveProfileId()!;
  const { isBusy, run } = useBusy();

  const acceptAll = async (listed: ChannelsContext) => {
    Analytics.trackEvent(AnalyticsEvent.CHAT_ACCEPT_ALL_REQUESTS_CLICKED);
    const requests = await change({
      of: 'all message requests',
      input: { profileId },
      async send(request: RequestOptions) {
        const found = await findRequests(listed);
        await obluneFetch(JoinAllChatChannelInvitationsDocument, { input: { profileId } }, request)();
        return found;
      },
      isRepeatable: true,
    });
    if (navigation.isFocused()) openMessages();
    await acceptEach(requests);
    await listed.reloadList();
  };
  return {
    isAccepting: isBusy,
    acceptAll: (listed: ChannelsContext) => void run(() => acceptAll(listed)).catch(() => {}),
  };
}
