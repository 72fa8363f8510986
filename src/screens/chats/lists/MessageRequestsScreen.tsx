import { useNavigation } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { View } from 'react-native';

import { JoinAllChatChannelInvitationsDocument } from '#/api/oblune/graphql/generated';
import { FloatingBottomButton } from '#/components/buttons/FloatingBottomButton';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useNavigateChatChannelsMessages } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { operation } from '#/services/changes/change';
import { placeRequests, PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS } from '#/services/chats/channelQueries';
import { MessageRequestsChannelsContextAtom, type ChannelsContext } from '#/states/Chat/chatAtoms';
import { MainStyles } from '#/theme/layout';
import { ChatsTabList } from './ChatsTabList';

/** Who would like to write to the person. */
export function MessageRequestsScreen() {
  const { t } = useLocalization();
  const requests = useAtomValue(MessageRequestsChannelsContextAtom);
  return (
    <View style={MainStyles.screen}>
      {requests && requests.channels.length > 0 && <MessageRequestsFooter {...requests} />}
      <ChatsTabList
        filters={PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS}
        eventHandlers={placeRequests}
        Empty={
          <Placeholder
            glyph="chatBubble"
            title={t('messageRequests.empty.title')}
            subtitle={t('messageRequests.empty.description')}
          />
        }
        holder={MessageRequestsChannelsContextAtom}
      />
    </View>
  );
}

/** Lets everybody in at once. */
function MessageRequestsFooter({ channels, reloadList }: ChannelsContext) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const openMessages = useNavigateChatChannelsMessages();
  const profileId = useActiveProfileId();
  const [accept, isAccepting] = useChange(() => ({
    of: 'all message requests',
    ...operation(JoinAllChatChannelInvitationsDocument, { input: { profileId: profileId! } }),
    isRepeatable: true,
  }));

  const acceptAll = async () => {
    if (profileId === undefined) return;
    Analytics.trackEvent(AnalyticsEvent.CHAT_ACCEPT_ALL_REQUESTS_CLICKED);
    await accept();
    // One that fails stays in the list, and holds up no other.
    void Promise.allSettled(channels.map((channel) => channel.acceptInvite())).then(reloadList);
    if (navigation.isFocused()) openMessages();
  };
  return (
    <FloatingBottomButton
      label={t('messageRequests.list.acceptAllButton')}
      isLoading={isAccepting}
      onPress={() => void acceptAll().catch(() => {})}
    />
  );
}
