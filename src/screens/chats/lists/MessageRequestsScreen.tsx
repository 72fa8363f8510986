import { useAtomValue } from 'jotai';
import { View } from 'react-native';

import { FloatingBottomButton } from '#/components/buttons/FloatingBottomButton';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { placeRequests, PRIVATE_CHAT_CHANNELS_REQUESTS_FILTERS } from '#/services/chats/channelQueries';
import { MessageRequestsChannelsContextAtom } from '#/states/Chat/chatAtoms';
import { MainStyles } from '#/theme/layout';
import { ChatsTabList } from './ChatsTabList';
import { useAcceptAllRequests } from './useAcceptAllRequests';

/** Who would like to write to the person. */
export function MessageRequestsScreen() {
  const { t } = useLocalization();
  const requests = useAtomValue(MessageRequestsChannelsContextAtom);
  const { acceptAll, isAccepting } = useAcceptAllRequests();
  return (
    <View style={MainStyles.screen}>
      {requests && requests.channels.length > 0 && (
        <FloatingBottomButton
          label={t('messageRequests.list.acceptAllButton')}
          isLoading={isAccepting}
          onPress={() => acceptAll(requests)}
        />
      )}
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
