import { lazyScreen, type ScreenList } from '../lazyScreen';

/** Most people who look at their chats open one next. */
const Channel = lazyScreen(() => import('#/screens/chats/conversation/ChannelScreen'), 'ChannelScreen', {
  hasOwnFoot: true,
});

export const chatsScreens: ScreenList = {
  CreateCommunityChatChannelVisibilitySelect: lazyScreen(
    () => import('#/screens/chats/communities/CreateCommunityChatChannelVisibilitySelectScreen'),
    'CreateCommunityChatChannelVisibilitySelectScreen',
  ),
  CreateCommunityChatChannel: lazyScreen(
    () => import('#/screens/chats/communities/CreateCommunityChatChannelScreen'),
    'CreateCommunityChatChannelScreen',
  ),
  CreateCommunityChatChannelSelectArtists: lazyScreen(
    () => import('#/screens/chats/communities/CreateCommunityChatChannelSelectArtistsScreen'),
    'CreateCommunityChatChannelSelectArtistsScreen',
  ),
  CreateCommunityChatChannelConditionTypePicker: lazyScreen(
    () => import('#/screens/chats/communities/ConditionTypePickerScreen'),
    'ConditionTypePickerScreen',
  ),
  CreateCommunityChatChannelConditionSearch: lazyScreen(
    () => import('#/screens/chats/communities/ConditionItemSearchScreen'),
    'ConditionItemSearchScreen',
  ),
  UpdateCommunityChatChannel: lazyScreen(
    () => import('#/screens/chats/communities/UpdateCommunityChatChannelScreen'),
    'UpdateCommunityChatChannelScreen',
  ),
  ChannelsSearch: lazyScreen(
    () => import('#/screens/chats/search/ChannelsSearchScreen'),
    'ChannelsSearchScreen',
  ),
  CommunityChannelMembers: lazyScreen(
    () => import('#/screens/chats/members/community/CommunityChannelMembersScreen'),
    'CommunityChannelMembersScreen',
  ),
  CommunityChannelPendingMembers: lazyScreen(
    () => import('#/screens/chats/members/community/CommunityChannelPendingMembersScreen'),
    'CommunityChannelPendingMembersScreen',
  ),
  ArtistChatChannelsList: lazyScreen(
    () => import('#/screens/chats/artists/ArtistChatChannelsListScreen'),
    'ArtistChatChannelsListScreen',
  ),
  JoinedArtistChatChannels: lazyScreen(
    () => import('#/screens/chats/artists/JoinedArtistChatChannelsScreen'),
    'JoinedArtistChatChannelsScreen',
  ),
  JoinArtistChatRoom: lazyScreen(
    () => import('#/screens/chats/join/JoinArtistChatRoomScreen'),
    'JoinArtistChatRoomScreen',
  ),
  JoinCommunityChatChannel: lazyScreen(
    () => import('#/screens/chats/join/JoinCommunityChatChannelScreen'),
    'JoinCommunityChatChannelScreen',
  ),
  NewMessage: lazyScreen(() => import('#/screens/chats/new-message/NewMessageScreen'), 'NewMessageScreen', {
    hasOwnFoot: true,
  }),
  QuickChatMessage: lazyScreen(
    () => import('#/screens/chats/quick-chat/QuickChatMessageScreen'),
    'QuickChatMessageScreen',
  ),
  MainChats: lazyScreen(
    async () => {
      const screen = await import('#/screens/chats/lists/MessagesTabNavigator');
      // Offline, it is loaded on demand.
      Channel.preload().catch(() => undefined);
      return screen;
    },
    'MessagesTabNavigator',
    { hasOwnFoot: true },
  ),
  Chatrooms: lazyScreen(() => import('#/screens/chats/lists/ChatroomsScreen'), 'ChatroomsScreen', {
    hasOwnFoot: true,
  }),
  Channel,
  ChannelMembers: lazyScreen(
    () => import('#/screens/chats/members/ChannelMembersScreen'),
    'ChannelMembersScreen',
  ),
};
