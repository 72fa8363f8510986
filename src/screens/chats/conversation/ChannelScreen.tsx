import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BUTTON_HEIGHT, PADDING_VERTICAL_ON_INPUT } from '#/components/chats/chatTheme';
import { ChannelMessageList } from '#/components/chats/ChannelMessageList';
import { Conversation } from '#/components/chats/Conversation';
import { ChannelFloatingMessageMenu } from '#/components/chats/menu/ChannelFloatingMessageMenu';
import {
  ChannelReactionsSheetModal,
  type ReactionsOf,
} from '#/components/chats/reactions/ChannelReactionsSheetModal';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import type { BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { useChatAuth } from '#/hooks/chats/useChatAuth';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useBottomTabBarHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { keyboard } from '#/platform/keyboard';
import { MainStyles } from '#/theme/layout';
import { ChannelFooter } from './footer/ChannelFooter';
import { ChannelHeader } from './headers/ChannelHeader';
import { useChannelMessageActions } from './useChannelMessageActions';
import { useWatchChannel } from './useWatchChannel';

const SPACE_BELOW = 12;
/** The composer with one line. */
const FOOT_HEIGHT = BUTTON_HEIGHT + 2 * PADDING_VERTICAL_ON_INPUT;

const openProfile = (profileId: number) => navigateToProfile({ profileId });

/** One conversation, of any kind. */
export function ChannelScreen({ route, navigation }: ScreenProps<'Channel'>) {
  const { chatChannelExternalId, preview } = route.params ?? {};
  useEffect(() => {
    if (!chatChannelExternalId) navigation.pop();
  }, [chatChannelExternalId, navigation]);
  if (!chatChannelExternalId) return null;
  return (
    <OpenChannel
      key={chatChannelExternalId}
      channelId={chatChannelExternalId}
      preview={preview}
      back={() => navigation.pop()}
    />
  );
}

interface Props {
  channelId: string;
  preview: ScreenProps<'Channel'>['route']['params']['preview'];
  back(): void;
}

function OpenChannel({ channelId, preview, back }: Props) {
  const { t } = useLocalization();
  const { externalId } = useChatAuth();
  const { channel, isDeleted, isRefused, conversation } = useWatchChannel({ channelId });
  const messageActions = useChannelMessageActions(channelId);
  const reactions = useRef<BottomSheetModalHandle<ReactionsOf>>(null);
  const playerHeight = useAdjustedBottomTabBarHeight();
  const tabBarHeight = useBottomTabBarHeight();
  useFloatingButton(FOOT_HEIGHT + SPACE_BELOW);

  const openReactions = (messageId: string) => {
    keyboard.dismiss();
    if (channel) reactions.current?.present({ channelId, messageId });
  };
  const openReactor = (profileId: number) => reactions.current?.close(() => openProfile(profileId));

  return (
    <View style={[MainStyles.screen, { paddingBottom: playerHeight + SPACE_BELOW }]}>
      <ChannelHeader channel={channel} preview={preview} back={back} />
      {channel ? (
        <Conversation
          channel={channel}
          messageActions={messageActions}
          openReactions={openReactions}
          openProfile={openProfile}
          roomBelow={playerHeight + tabBarHeight}
        >
          <ChannelMessageList me={externalId} />
          <Later room={<View style={styles.foot} />}>
            <ChannelFooter />
          </Later>
        </Conversation>
      ) : isDeleted || isRefused ? (
        <Placeholder
          role="alert"
          glyph="chatBubble"
          title={t(isDeleted ? 'chat.channelDeleted.title' : 'common.errors.notFound')}
          subtitle={isDeleted ? undefined : t('common.errors.notFoundWhy')}
          action={{ label: t('common.back'), onPress: back }}
        />
      ) : (
        <Loaded of={conversation} empty={null} />
      )}
      <Later>
        <ChannelReactionsSheetModal bottomSheetRef={reactions} onPressPerson={openReactor} />
        <MessageMenu />
      </Later>
    </View>
  );
}

/** All conversations that are open share one menu, which only the one in front draws. */
const MessageMenu = () => useIsFocused() && <ChannelFloatingMessageMenu />;

/** Draws what nobody needs at first, once the rest can be seen. */
function Later({ room = null, children }: { room?: ReactNode; children: ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setTimeout(() => setIsDrawn(true)));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isDrawn ? children : room;
}

const styles = StyleSheet.create({
  foot: { height: FOOT_HEIGHT },
});
