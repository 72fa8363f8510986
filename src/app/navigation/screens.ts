import { lazyScreen, type ScreenList } from './lazyScreen';

const withOwnFoot = { hasOwnFoot: true };

/** Most people who look at their chats open one next. */
const Channel = lazyScreen(() => import('#/screens/chats/conversation/ChannelScreen'), withOwnFoot);

/** The screen of each route. */
export const SCREENS: ScreenList = {
  ControlledUpdateForce: lazyScreen(() => import('#/screens/controlled-update/ForceUpdateScreen')),

  // Anybody who isn't signed in sees it first, so its code comes with the start, and runs when it is shown.
  Landing: lazyScreen(async (): Promise<typeof import('#/screens/authentication/LandingScreen')> =>
    require('#/screens/authentication/LandingScreen'),
  ),
  SignUp: lazyScreen(() => import('#/screens/authentication/SignUpScreen')),
  SignIn: lazyScreen(() => import('#/screens/authentication/SignInScreen')),
  ForgotPassword: lazyScreen(() => import('#/screens/authentication/ForgotPasswordScreen')),
  ResetPassword: lazyScreen(() => import('#/screens/authentication/ResetPasswordScreen')),
  SignUpEmailVerificationCode: lazyScreen(
    () => import('#/screens/authentication/SignUpEmailVerificationCodeScreen'),
  ),
  AccountSuspended: lazyScreen(() => import('#/screens/account-suspended/AccountSuspendedScreen')),
  VerificationLimitReached: lazyScreen(
    () => import('#/components/unverified/VerificationLimitReachedScreen'),
  ),

  MainTabs: lazyScreen(() => import('./MainBottomTabs')),
  Onboarding: lazyScreen(() => import('#/screens/onboarding/OnboardingScreen')),

  Notifications: lazyScreen(() => import('#/screens/notifications/NotificationsScreen')),

  Verification: lazyScreen(() => import('#/screens/verification/VerificationStack')),

  Settings: lazyScreen(() => import('#/screens/settings/SettingsScreen')),
  SettingsAccount: lazyScreen(() => import('#/screens/settings/AccountScreen')),
  SettingsPreferences: lazyScreen(() => import('#/screens/settings/PreferencesScreen')),
  SettingsBlockedAccounts: lazyScreen(() => import('#/screens/settings/BlockedAccountsScreen')),
  SettingsNotifications: lazyScreen(() => import('#/screens/settings/NotificationsScreen')),
  SettingsContactUs: lazyScreen(() => import('#/screens/settings/ContactUsScreen')),
  SettingsAbout: lazyScreen(() => import('#/screens/settings/AboutScreen')),
  SettingsTermsAndConditions: lazyScreen(() => import('#/screens/settings/LegalPage'), {
    name: 'TermsAndConditionsScreen',
  }),
  SettingsPrivacyPolicy: lazyScreen(() => import('#/screens/settings/LegalPage'), {
    name: 'PrivacyPolicyScreen',
  }),
  SettingsDebug: lazyScreen(() => import('#/screens/debug/DebugScreen')),
  UserFeedback: lazyScreen(() => import('#/screens/feedback/UserFeedbackStack')),

  SettingsMusicProvider: lazyScreen(() => import('#/screens/music-services/MusicProviderScreen')),
  ConnectMusicSheet: lazyScreen(() => import('#/screens/music-services/ConnectMusicSheetScreen')),
  ConfirmDisconnectMusicProvider: lazyScreen(
    () => import('#/screens/music-services/ConfirmDisconnectMusicProviderScreen'),
  ),

  CurrentContextPlayer: lazyScreen(() => import('#/screens/player/CurrentContextPlayerScreen')),
  ItemInitialisedContextPlayer: lazyScreen(
    () => import('#/screens/player/ItemInitialisedContextPlayerScreen'),
  ),

  Profile: lazyScreen(() => import('#/screens/profiles/ProfileScreen'), withOwnFoot),
  ProfileImage: lazyScreen(() => import('#/screens/profiles/ProfileImageScreen')),
  FollowInfo: lazyScreen(() => import('#/screens/profiles/lists/FollowInfoScreen')),
  RecentlyPlayed: lazyScreen(() => import('#/screens/profiles/lists/RecentlyPlayedScreen')),
  ProfileMusicFeedPosts: lazyScreen(() => import('#/screens/profiles/lists/ProfileMusicFeedPostsScreen')),
  ProfileMusicQuizResults: lazyScreen(() => import('#/screens/profiles/lists/ProfileMusicQuizResultsScreen')),
  MusicScore: lazyScreen(() => import('#/screens/profiles/lists/MusicScoreScreen')),

  EditProfile: lazyScreen(() => import('#/screens/profile-editing/form/EditProfileScreen')),
  EditProfileImages: lazyScreen(() => import('#/screens/profile-editing/pictures/EditProfileImagesScreen')),
  EditProfileCity: lazyScreen(() => import('#/screens/profile-editing/city/EditProfileCityScreen')),
  EditProfileBirthday: lazyScreen(() => import('#/screens/profile-editing/EditProfileBirthdayScreen')),
  EditProfilePersonalStatus: lazyScreen(() => import('#/screens/profile-editing/EditStatusScreen')),
  Prompt: lazyScreen(() => import('#/screens/profile-editing/prompts/PromptStackScreens')),
  Viewers: lazyScreen(() => import('#/screens/viewers/ViewersScreen')),
  SecretAdmirers: lazyScreen(() => import('#/screens/viewers/SecretAdmirersScreen')),

  AlbumItem: lazyScreen(() => import('#/screens/collectables/album/AlbumItemScreen')),
  EditGrid: lazyScreen(() => import('#/screens/collectables/wall/EditGridScreen')),
  AddToGrid: lazyScreen(() => import('#/screens/collectables/wall/AddToGridScreen')),
  ReplaceGridItem: lazyScreen(() => import('#/screens/collectables/wall/ReplaceGridItemScreen')),
  Collection: lazyScreen(() => import('#/screens/collectables/collection/CollectionScreen')),
  ProfileAlbums: lazyScreen(() => import('#/screens/collectables/collection/AlbumsScreen')),
  ProfileTracks: lazyScreen(() => import('#/screens/collectables/collection/TracksScreen')),
  Supporters: lazyScreen(() => import('#/screens/collectables/collection/SupportersScreens'), {
    name: 'SupportersScreen',
  }),
  Collectors: lazyScreen(() => import('#/screens/collectables/collection/SupportersScreens'), {
    name: 'Collectors',
  }),
  FeaturedIn: lazyScreen(() => import('#/screens/collectables/collection/FeaturedInScreen')),

  EarnCredits: lazyScreen(() => import('#/screens/credits/earn/EarnCreditsScreen')),
  Wallet: lazyScreen(() => import('#/screens/credits/WalletScreen')),
  DailyRewards: lazyScreen(() => import('#/screens/credits/daily-rewards/DailyRewardsScreen')),
  Blast: lazyScreen(() => import('#/screens/credits/products/BlastScreen')),
  BlastReward: lazyScreen(() => import('#/screens/credits/products/BlastRewardScreen')),
  BlastSendingAnimation: lazyScreen(() => import('#/screens/credits/products/BlastSendingAnimationScreen')),
  Vuviv: lazyScreen(() => import('#/screens/credits/products/VuvivScreen')),
  VuvivReward: lazyScreen(() => import('#/screens/credits/products/VuvivRewardScreen')),
  Ads: lazyScreen(() => import('#/screens/credits/ads/AdsScreen')),
  SettingsAds: lazyScreen(() => import('#/screens/credits/ads/AdSettingsScreen')),

  CreateCommunityChatChannelVisibilitySelect: lazyScreen(
    () => import('#/screens/chats/communities/CreateCommunityChatChannelVisibilitySelectScreen'),
  ),
  CreateCommunityChatChannel: lazyScreen(
    () => import('#/screens/chats/communities/CreateCommunityChatChannelScreen'),
  ),
  CreateCommunityChatChannelSelectArtists: lazyScreen(
    () => import('#/screens/chats/communities/CreateCommunityChatChannelSelectArtistsScreen'),
  ),
  CreateCommunityChatChannelConditionTypePicker: lazyScreen(
    () => import('#/screens/chats/communities/ConditionTypePickerScreen'),
  ),
  CreateCommunityChatChannelConditionSearch: lazyScreen(
    () => import('#/screens/chats/communities/ConditionItemSearchScreen'),
  ),
  UpdateCommunityChatChannel: lazyScreen(
    () => import('#/screens/chats/communities/UpdateCommunityChatChannelScreen'),
  ),
  ChannelsSearch: lazyScreen(() => import('#/screens/chats/search/ChannelsSearchScreen')),
  CommunityChannelMembers: lazyScreen(
    () => import('#/screens/chats/members/community/CommunityChannelMembersScreen'),
  ),
  CommunityChannelPendingMembers: lazyScreen(
    () => import('#/screens/chats/members/community/CommunityChannelPendingMembersScreen'),
  ),
  ArtistChatChannelsList: lazyScreen(() => import('#/screens/chats/artists/ArtistChatChannelsListScreen')),
  JoinedArtistChatChannels: lazyScreen(
    () => import('#/screens/chats/artists/JoinedArtistChatChannelsScreen'),
  ),
  JoinArtistChatRoom: lazyScreen(() => import('#/screens/chats/join/JoinArtistChatRoomScreen')),
  JoinCommunityChatChannel: lazyScreen(() => import('#/screens/chats/join/JoinCommunityChatChannelScreen')),
  NewMessage: lazyScreen(() => import('#/screens/chats/new-message/NewMessageScreen'), withOwnFoot),
  QuickChatMessage: lazyScreen(() => import('#/screens/chats/quick-chat/QuickChatMessageScreen')),
  MainChats: lazyScreen(async () => {
    const screen = await import('#/screens/chats/lists/MessagesTabNavigator');
    // Offline, it is loaded on demand.
    Channel.preload().catch(() => undefined);
    return screen;
  }, withOwnFoot),
  Chatrooms: lazyScreen(() => import('#/screens/chats/lists/ChatroomsScreen'), withOwnFoot),
  Channel,
  ChannelMembers: lazyScreen(() => import('#/screens/chats/members/ChannelMembersScreen')),

  MainHome: lazyScreen(() => import('#/screens/home/HomeScreen'), withOwnFoot),
  StatusMessageReply: lazyScreen(() => import('#/screens/home/StatusMessageReplyScreen')),
  CountrySelect: lazyScreen(() => import('#/screens/home/filters/CountrySelectScreen')),
  Search: lazyScreen(() => import('#/screens/search/SearchScreen')),
  MainActivity: lazyScreen(() => import('./MainActivityTabs')),
  FriendsList: lazyScreen(() => import('#/screens/friends/FriendsListScreen')),
  ProfileFriends: lazyScreen(() => import('#/screens/friends/ProfileFriendsScreen')),
  NewFriend: lazyScreen(() => import('#/screens/friends/NewFriendScreen')),

  MainMusicFeed: lazyScreen(() => import('#/screens/feed/tab/MusicFeedTabsNavigator'), withOwnFoot),
  ArtistMusicFeed: lazyScreen(() => import('#/screens/feed/tab/ArtistMusicFeedScreen')),
  MusicFeedPost: lazyScreen(() => import('#/screens/feed/post/MusicFeedPostScreen'), withOwnFoot),
  MusicFeedPostReply: lazyScreen(() => import('#/screens/feed/post/MusicFeedPostReplyScreen'), withOwnFoot),
  MusicFeedPostLikes: lazyScreen(() => import('#/screens/feed/likes/LikesScreens'), {
    name: 'MusicFeedPostLikesScreen',
  }),
  MusicFeedPostReplyLikes: lazyScreen(() => import('#/screens/feed/likes/LikesScreens'), {
    name: 'MusicFeedPostReplyLikesScreen',
  }),
  MusicFeedStories: lazyScreen(() => import('#/screens/feed/stories/MusicFeedStoriesScreen')),

  AddMusicFeedPostSheet: lazyScreen(() => import('#/screens/posts/AddMusicFeedPostStack')),
  CreateMusicFeedPostSelectTrack: lazyScreen(
    () => import('#/screens/posts/choose/CreateMusicFeedPostSelectTrackScreen'),
  ),
  SelectMusicFeedPostArtist: lazyScreen(
    () => import('#/screens/posts/choose/SelectMusicFeedPostArtistScreen'),
  ),
  AddMusicFeedPostReply: lazyScreen(() => import('#/screens/posts/reply/AddMusicFeedPostReplyScreen')),
  QuoteRepostMusicFeedPost: lazyScreen(() => import('#/screens/posts/quote/QuoteRepostMusicFeedPostScreen')),

  InviteFriendsSheet: lazyScreen(() => import('#/screens/sharing/invite/InviteFriendsSheetScreen')),
  Share: lazyScreen(() => import('#/screens/sharing/chats/ShareScreen')),
  ShareItemModal: lazyScreen(() => import('#/screens/sharing/item/ShareItemModal')),

  MusicQuizTab: lazyScreen(() => import('#/screens/quiz/tab/MusicQuizTabScreen'), withOwnFoot),
  MusicQuiz: lazyScreen(() => import('#/screens/quiz/MusicQuizStack')),
  WorldCupIntroSheet: lazyScreen(() => import('#/screens/quiz/world-cup/WorldCupIntroSheetScreen')),
  WorldCupPrizes: lazyScreen(() => import('#/screens/quiz/world-cup/WorldCupPrizesSheetScreen')),
};
