import { lazyScreen, type ScreenList } from './lazyScreen';

const withOwnFoot = { hasOwnFoot: true };

/** Most people who look at their chats open one next. */
const Channel = lazyScreen(
  () => import('#/screens/chats/conversation/ChannelScreen'),
  'ChannelScreen',
  withOwnFoot,
);

/** Every screen that is built. A route without one is not registered. */
export const SCREENS: ScreenList = {
  ControlledUpdateForce: lazyScreen(
    () => import('#/screens/controlled-update/ForceUpdateScreen'),
    'ForceUpdateScreen',
  ),

  // Anybody who isn't signed in sees it first, so its code comes with the start, and runs when it is shown.
  Landing: lazyScreen(
    async (): Promise<typeof import('#/screens/authentication/LandingScreen')> =>
      require('#/screens/authentication/LandingScreen'),
    'LandingScreen',
  ),
  SignUp: lazyScreen(() => import('#/screens/authentication/SignUpScreen'), 'SignUpScreen'),
  SignIn: lazyScreen(() => import('#/screens/authentication/SignInScreen'), 'SignInScreen'),
  ForgotPassword: lazyScreen(
    () => import('#/screens/authentication/ForgotPasswordScreen'),
    'ForgotPasswordScreen',
  ),
  ResetPassword: lazyScreen(
    () => import('#/screens/authentication/ResetPasswordScreen'),
    'ResetPasswordScreen',
  ),
  SignUpEmailVerificationCode: lazyScreen(
    () => import('#/screens/authentication/SignUpEmailVerificationCodeScreen'),
    'SignUpEmailVerificationCodeScreen',
  ),
  AccountSuspended: lazyScreen(
    () => import('#/screens/account-suspended/AccountSuspendedScreen'),
    'AccountSuspendedScreen',
  ),
  VerificationLimitReached: lazyScreen(
    () => import('#/components/unverified/VerificationLimitReachedScreen'),
    'VerificationLimitReachedScreen',
  ),

  Onboarding: lazyScreen(() => import('#/screens/onboarding/OnboardingScreen'), 'OnboardingScreen'),

  Notifications: lazyScreen(
    () => import('#/screens/notifications/NotificationsScreen'),
    'NotificationsScreen',
  ),

  Verification: lazyScreen(() => import('#/screens/verification/VerificationStack'), 'VerificationStack'),

  Settings: lazyScreen(() => import('#/screens/settings/SettingsScreen'), 'SettingsScreen'),
  SettingsAccount: lazyScreen(() => import('#/screens/settings/AccountScreen'), 'AccountScreen'),
  SettingsPreferences: lazyScreen(() => import('#/screens/settings/PreferencesScreen'), 'PreferencesScreen'),
  SettingsBlockedAccounts: lazyScreen(
    () => import('#/screens/settings/BlockedAccountsScreen'),
    'BlockedAccountsScreen',
  ),
  SettingsNotifications: lazyScreen(
    () => import('#/screens/settings/NotificationsScreen'),
    'NotificationsScreen',
  ),
  SettingsContactUs: lazyScreen(() => import('#/screens/settings/ContactUsScreen'), 'ContactUsScreen'),
  SettingsAbout: lazyScreen(() => import('#/screens/settings/AboutScreen'), 'AboutScreen'),
  SettingsTermsAndConditions: lazyScreen(
    () => import('#/screens/settings/LegalPage'),
    'TermsAndConditionsScreen',
  ),
  SettingsPrivacyPolicy: lazyScreen(() => import('#/screens/settings/LegalPage'), 'PrivacyPolicyScreen'),
  SettingsDebug: lazyScreen(() => import('#/screens/debug/DebugScreen'), 'DebugScreen'),
  UserFeedback: lazyScreen(() => import('#/screens/feedback/UserFeedbackStack'), 'UserFeedbackStack'),

  SettingsMusicProvider: lazyScreen(
    () => import('#/screens/music-services/MusicProviderScreen'),
    'MusicProviderScreen',
  ),
  ConnectMusicSheet: lazyScreen(
    () => import('#/screens/music-services/ConnectMusicSheetScreen'),
    'ConnectMusicSheetScreen',
  ),
  ConfirmDisconnectMusicProvider: lazyScreen(
    () => import('#/screens/music-services/ConfirmDisconnectMusicProviderScreen'),
    'ConfirmDisconnectMusicProviderScreen',
  ),

  CurrentContextPlayer: lazyScreen(
    () => import('#/screens/player/CurrentContextPlayerScreen'),
    'CurrentContextPlayerScreen',
  ),
  ItemInitialisedContextPlayer: lazyScreen(
    () => import('#/screens/player/ItemInitialisedContextPlayerScreen'),
    'ItemInitialisedContextPlayerScreen',
  ),

  Profile: lazyScreen(() => import('#/screens/profiles/ProfileScreen'), 'ProfileScreen', withOwnFoot),
  ProfileImage: lazyScreen(() => import('#/screens/profiles/ProfileImageScreen'), 'ProfileImageScreen'),
  FollowInfo: lazyScreen(() => import('#/screens/profiles/lists/FollowInfoScreen'), 'FollowInfoScreen'),
  RecentlyPlayed: lazyScreen(
    () => import('#/screens/profiles/lists/RecentlyPlayedScreen'),
    'RecentlyPlayedScreen',
  ),
  ProfileMusicFeedPosts: lazyScreen(
    () => import('#/screens/profiles/lists/ProfileMusicFeedPostsScreen'),
    'ProfileMusicFeedPostsScreen',
  ),
  ProfileMusicQuizResults: lazyScreen(
    () => import('#/screens/profiles/lists/ProfileMusicQuizResultsScreen'),
    'ProfileMusicQuizResultsScreen',
  ),
  MusicScore: lazyScreen(() => import('#/screens/profiles/lists/MusicScoreScreen'), 'MusicScoreScreen'),

  EditProfile: lazyScreen(
    () => import('#/screens/profile-editing/form/EditProfileScreen'),
    'EditProfileScreen',
  ),
  EditProfileImages: lazyScreen(
    () => import('#/screens/profile-editing/pictures/EditProfileImagesScreen'),
    'EditProfileImagesScreen',
  ),
  EditProfileCity: lazyScreen(
    () => import('#/screens/profile-editing/city/EditProfileCityScreen'),
    'EditProfileCityScreen',
  ),
  EditProfileBirthday: lazyScreen(
    () => import('#/screens/profile-editing/EditProfileBirthdayScreen'),
    'EditProfileBirthdayScreen',
  ),
  EditProfilePersonalStatus: lazyScreen(
    () => import('#/screens/profile-editing/EditStatusScreen'),
    'EditStatusScreen',
  ),
  Prompt: lazyScreen(
    () => import('#/screens/profile-editing/prompts/PromptStackScreens'),
    'PromptStackScreens',
  ),
  Viewers: lazyScreen(() => import('#/screens/viewers/ViewersScreen'), 'ViewersScreen'),
  SecretAdmirers: lazyScreen(() => import('#/screens/viewers/SecretAdmirersScreen'), 'SecretAdmirersScreen'),

  AlbumItem: lazyScreen(() => import('#/screens/collectables/album/AlbumItemScreen'), 'AlbumItemScreen'),
  EditGrid: lazyScreen(() => import('#/screens/collectables/wall/EditGridScreen'), 'EditGridScreen'),
  AddToGrid: lazyScreen(() => import('#/screens/collectables/wall/AddToGridScreen'), 'AddToGridScreen'),
  ReplaceGridItem: lazyScreen(
    () => import('#/screens/collectables/wall/ReplaceGridItemScreen'),
    'ReplaceGridItemScreen',
  ),
  Collection: lazyScreen(
    () => import('#/screens/collectables/collection/CollectionScreen'),
    'CollectionScreen',
  ),
  ProfileAlbums: lazyScreen(() => import('#/screens/collectables/collection/AlbumsScreen'), 'AlbumsScreen'),
  ProfileTracks: lazyScreen(() => import('#/screens/collectables/collection/TracksScreen'), 'TracksScreen'),
  Supporters: lazyScreen(
    () => import('#/screens/collectables/collection/SupportersScreens'),
    'SupportersScreen',
  ),
  Collectors: lazyScreen(() => import('#/screens/collectables/collection/SupportersScreens'), 'Collectors'),
  FeaturedIn: lazyScreen(
    () => import('#/screens/collectables/collection/FeaturedInScreen'),
    'FeaturedInScreen',
  ),

  EarnCredits: lazyScreen(() => import('#/screens/credits/earn/EarnCreditsScreen'), 'EarnCreditsScreen'),
  Wallet: lazyScreen(() => import('#/screens/credits/WalletScreen'), 'WalletScreen'),
  DailyRewards: lazyScreen(
    () => import('#/screens/credits/daily-rewards/DailyRewardsScreen'),
    'DailyRewardsScreen',
  ),
  Blast: lazyScreen(() => import('#/screens/credits/products/BlastScreen'), 'BlastScreen'),
  BlastReward: lazyScreen(() => import('#/screens/credits/products/BlastRewardScreen'), 'BlastRewardScreen'),
  BlastSendingAnimation: lazyScreen(
    () => import('#/screens/credits/products/BlastSendingAnimationScreen'),
    'BlastSendingAnimationScreen',
  ),
  Vuviv: lazyScreen(() => import('#/screens/credits/products/VuvivScreen'), 'VuvivScreen'),
  VuvivReward: lazyScreen(() => import('#/screens/credits/products/VuvivRewardScreen'), 'VuvivRewardScreen'),
  Ads: lazyScreen(() => import('#/screens/credits/ads/AdsScreen'), 'AdsScreen'),
  SettingsAds: lazyScreen(() => import('#/screens/credits/ads/AdSettingsScreen'), 'AdSettingsScreen'),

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
  NewMessage: lazyScreen(
    () => import('#/screens/chats/new-message/NewMessageScreen'),
    'NewMessageScreen',
    withOwnFoot,
  ),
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
    withOwnFoot,
  ),
  Chatrooms: lazyScreen(
    () => import('#/screens/chats/lists/ChatroomsScreen'),
    'ChatroomsScreen',
    withOwnFoot,
  ),
  Channel,
  ChannelMembers: lazyScreen(
    () => import('#/screens/chats/members/ChannelMembersScreen'),
    'ChannelMembersScreen',
  ),

  MainHome: lazyScreen(() => import('#/screens/home/HomeScreen'), 'HomeScreen', withOwnFoot),
  StatusMessageReply: lazyScreen(
    () => import('#/screens/home/StatusMessageReplyScreen'),
    'StatusMessageReplyScreen',
  ),
  CountrySelect: lazyScreen(
    () => import('#/screens/home/filters/CountrySelectScreen'),
    'CountrySelectScreen',
  ),
  Search: lazyScreen(() => import('#/screens/search/SearchScreen'), 'SearchScreen'),
  MainActivity: lazyScreen(() => import('./MainActivityTabs'), 'MainActivityTabs'),
  FriendsList: lazyScreen(() => import('#/screens/friends/FriendsListScreen'), 'FriendsListScreen'),
  ProfileFriends: lazyScreen(() => import('#/screens/friends/ProfileFriendsScreen'), 'ProfileFriendsScreen'),
  NewFriend: lazyScreen(() => import('#/screens/friends/NewFriendScreen'), 'NewFriendScreen'),

  MainMusicFeed: lazyScreen(
    () => import('#/screens/feed/tab/MusicFeedTabsNavigator'),
    'MusicFeedTabsNavigator',
    withOwnFoot,
  ),
  ArtistMusicFeed: lazyScreen(
    () => import('#/screens/feed/tab/ArtistMusicFeedScreen'),
    'ArtistMusicFeedScreen',
  ),
  MusicFeedPost: lazyScreen(
    () => import('#/screens/feed/post/MusicFeedPostScreen'),
    'MusicFeedPostScreen',
    withOwnFoot,
  ),
  MusicFeedPostReply: lazyScreen(
    () => import('#/screens/feed/post/MusicFeedPostReplyScreen'),
    'MusicFeedPostReplyScreen',
    withOwnFoot,
  ),
  MusicFeedPostLikes: lazyScreen(
    () => import('#/screens/feed/likes/LikesScreens'),
    'MusicFeedPostLikesScreen',
  ),
  MusicFeedPostReplyLikes: lazyScreen(
    () => import('#/screens/feed/likes/LikesScreens'),
    'MusicFeedPostReplyLikesScreen',
  ),
  MusicFeedStories: lazyScreen(
    () => import('#/screens/feed/stories/MusicFeedStoriesScreen'),
    'MusicFeedStoriesScreen',
  ),

  AddMusicFeedPostSheet: lazyScreen(
    () => import('#/screens/posts/AddMusicFeedPostStack'),
    'AddMusicFeedPostStack',
  ),
  CreateMusicFeedPostSelectTrack: lazyScreen(
    () => import('#/screens/posts/choose/CreateMusicFeedPostSelectTrackScreen'),
    'CreateMusicFeedPostSelectTrackScreen',
  ),
  SelectMusicFeedPostArtist: lazyScreen(
    () => import('#/screens/posts/choose/SelectMusicFeedPostArtistScreen'),
    'SelectMusicFeedPostArtistScreen',
  ),
  AddMusicFeedPostReply: lazyScreen(
    () => import('#/screens/posts/reply/AddMusicFeedPostReplyScreen'),
    'AddMusicFeedPostReplyScreen',
  ),
  QuoteRepostMusicFeedPost: lazyScreen(
    () => import('#/screens/posts/quote/QuoteRepostMusicFeedPostScreen'),
    'QuoteRepostMusicFeedPostScreen',
  ),

  InviteFriendsSheet: lazyScreen(
    () => import('#/screens/sharing/invite/InviteFriendsSheetScreen'),
    'InviteFriendsSheetScreen',
  ),
  Share: lazyScreen(() => import('#/screens/sharing/chats/ShareScreen'), 'ShareScreen'),
  ShareItemModal: lazyScreen(() => import('#/screens/sharing/item/ShareItemModal'), 'ShareItemModal'),

  MusicQuizTab: lazyScreen(
    () => import('#/screens/quiz/tab/MusicQuizTabScreen'),
    'MusicQuizTabScreen',
    withOwnFoot,
  ),
  MusicQuiz: lazyScreen(() => import('#/screens/quiz/MusicQuizStack'), 'MusicQuizStack'),
  WorldCupIntroSheet: lazyScreen(
    () => import('#/screens/quiz/world-cup/WorldCupIntroSheetScreen'),
    'WorldCupIntroSheetScreen',
  ),
  WorldCupPrizes: lazyScreen(
    () => import('#/screens/quiz/world-cup/WorldCupPrizesSheetScreen'),
    'WorldCupPrizesSheetScreen',
  ),
};
