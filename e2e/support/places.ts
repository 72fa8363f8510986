import type { MusicFeedPost } from '../../src/transformers/feed/types';
import type {
  ActivityTabsParamList,
  AddMusicFeedPostParamList,
  AppParamList,
  ChatsTabsParamList,
  MusicFeedTabsParamList,
  MusicQuizParamList,
  PromptParamList,
  RouteName,
  UserFeedbackParamList,
  VerificationParamList,
} from '../../src/navigation/routes';

const [INES, THEO, MIRA_SOL] = [1002, 1005, 1031];
const [HARBOUR_LIGHTS, STREETS] = [2001, 3002];
const ROOM = { chatChannelExternalId: 'community-channel-night-bus' };
const LOVE_SONGS = 13;
const [POST, REPLY] = [180, 5120];

const COVER = 'http://127.0.0.1:4100/files/covers/01-harbour-lights.svg';
const PREVIEW = `http://127.0.0.1:4100/files/audio/${HARBOUR_LIGHTS}-preview.mp3`;

const ofInes = { profileId: INES };
const ofMira = { profileId: MIRA_SOL };
const onSelect = () => {};

const subject = {
  quizSubjectId: LOVE_SONGS,
  name: 'Love Songs',
  picture: COVER,
  colour: '#5b3df5',
  isDarkMode: true,
  colours: ['#8f7bff', '#2a1b8f'] as [string, string],
};
const option = (id: number) => ({ id, label: `Song ${id}`, picture: COVER, icon: null });
const game = {
  quiz: {
    quizId: 1,
    questions: [{ correctOptionId: 1, trackPreviewUrl: PREVIEW, options: [1, 2, 3, 4].map(option) }],
    subject,
  },
  subject,
  globalBestResult: null,
};

const person = { profileId: THEO, displayName: 'Theo Baptiste', picture: null, avatarColourMix: 3 };
const author = { ...person, id: THEO, handle: 'theo', isArtist: false };
const post = {
  feedPostId: POST,
  text: 'Night two.',
  mentions: [],
  author,
  photos: [],
  videos: [],
  taggedArtists: [],
  createdAt: '2026-01-01T00:00:00.000Z',
} as unknown as MusicFeedPost;

type Every<List> = { [Name in keyof List]-?: List[Name] };

const MUSIC_QUIZ: Every<MusicQuizParamList> = {
  QuizSubject: { quizSubjectId: LOVE_SONGS },
  Game: game,
  Summary: { ...game, timeSpentMilliseconds: 21_000, score: 1 },
  GlobalLeaderboard: { quizSubjectId: LOVE_SONGS, backBehavior: 'goBack' },
  LocalLeaderboard: {
    subject,
    gradientColors: subject.colours,
    isDarkMode: true,
    jurisdictionBestResult: null,
    locationIsoCode: 'GB',
  },
  MusicQuizShare: { quizSubjectId: LOVE_SONGS },
};
const VERIFICATION: Every<VerificationParamList> = {
  GetStarted: undefined,
  ConfirmYourPhoto: undefined,
  TakePhoto: { selectedPhotoUrl: COVER },
  TryAgain: { failureReason: 'NotSamePerson', hasReachedMaxAttempts: false },
};
const FEEDBACK: Every<UserFeedbackParamList> = {
  AskUserFeedback: undefined,
  SubmitFeedback: { source: 'shake' },
};
const PROMPT: Every<PromptParamList> = {
  SelectPrompt: undefined,
  SelectMusic: { selectedPrompt: { id: 1, prompt: '☕ First song of the morning' } },
};
const NEW_POST: Every<AddMusicFeedPostParamList> = {
  SelectMainType: undefined,
  CreateMusicFeedPostForm: { selectedMainType: 'POST' },
  CreateMusicFeedReviewForm: { selectedMainType: 'REVIEW' },
};
const FEED_TABS: Every<MusicFeedTabsParamList> = { MusicFeedForYou: undefined, MusicFeedFriends: undefined };
const CHATS_TABS: Every<ChatsTabsParamList> = { Messages: undefined, Requests: undefined };
const ACTIVITY_TABS: Every<ActivityTabsParamList> = { Viewers: undefined, Friends: undefined };

/** Routes that hold others of their own. */
const STACKS: { [Name in RouteName]?: object } = {
  MusicQuiz: MUSIC_QUIZ,
  Verification: VERIFICATION,
  UserFeedback: FEEDBACK,
  Prompt: PROMPT,
  AddMusicFeedPostSheet: NEW_POST,
  MainMusicFeed: FEED_TABS,
  MainChats: CHATS_TABS,
  MainActivity: ACTIVITY_TABS,
};

/** Those that only some people have. */
type Missing = 'Onboarding' | 'SettingsDebug';
/** Nothing leads on from here but a restart. */
type Last = 'ControlledUpdateForce';

const ROUTES: Omit<Every<AppParamList>, Missing | Last> = {
  MainTabs: undefined,
  MusicFeedStack: undefined,
  HomeStack: undefined,
  ChatsStack: undefined,
  MusicQuizStack: undefined,
  ActivityStack: undefined,
  MainMusicFeed: undefined,
  MainHome: undefined,
  MainChats: undefined,
  MusicQuizTab: undefined,
  MainActivity: undefined,
  ArtistMusicFeed: { artistProfileId: MIRA_SOL, name: 'Mira Sol' },
  Chatrooms: undefined,
  FriendsList: undefined,

  Profile: ofInes,
  FollowInfo: { ...ofMira, direction: 'Followers', count: 3 },
  Collection: ofInes,
  Supporters: { ...ofMira, supportersCount: 3 },
  Collectors: { ...ofMira, collectorsCount: 3 },
  FeaturedIn: { ...ofMira, featuredInCount: 3 },
  ProfileAlbums: ofMira,
  ProfileTracks: ofMira,
  ProfileFriends: ofInes,
  ProfileMusicFeedPosts: ofInes,
  ProfileMusicQuizResults: ofInes,
  RecentlyPlayed: ofInes,
  MusicScore: ofInes,
  JoinedArtistChatChannels: ofInes,
  EditProfile: undefined,
  EditProfileImages: undefined,
  EditGrid: undefined,
  AddToGrid: { position: 14 },
  ReplaceGridItem: { itemReleaseId: STREETS + 50_000, itemImageUrl: COVER },
  AlbumItem: { itemId: STREETS },
  EarnCredits: undefined,
  Notifications: undefined,
  Search: undefined,
  Channel: ROOM,
  ChannelMembers: { channelId: ROOM.chatChannelExternalId },
  CommunityChannelMembers: ROOM,
  CommunityChannelPendingMembers: { ...ROOM, chatChannelId: 1 },
  ArtistChatChannelsList: {
    artistId: MIRA_SOL,
    artistName: 'Mira Sol',
    chatChannelExternalId: 'artist-channel-mirasol',
  },
  NewMessage: { profileId: THEO, name: 'Theo Baptiste' },
  MusicFeedPost: { feedPostId: POST },
  MusicFeedPostReply: { feedPostId: POST, feedPostReplyId: REPLY },
  MusicFeedPostLikes: { feedPostId: POST, likesCount: 3 },
  MusicFeedPostReplyLikes: { feedPostReplyId: REPLY, likesCount: 3 },

  Settings: undefined,
  SettingsAccount: undefined,
  SettingsPreferences: undefined,
  SettingsBlockedAccounts: undefined,
  SettingsNotifications: undefined,
  SettingsMusicProvider: undefined,
  SettingsAds: undefined,
  SettingsContactUs: undefined,
  SettingsAbout: undefined,
  SettingsTermsAndConditions: undefined,
  SettingsPrivacyPolicy: undefined,
  Verification: undefined,
  UserFeedback: undefined,
  ConnectMusicSheet: undefined,
  ConfirmDisconnectMusicProvider: { provider: 'Spotify' },

  CurrentContextPlayer: undefined,
  ItemInitialisedContextPlayer: { itemId: HARBOUR_LIGHTS },

  ProfileImage: { ...ofInes, images: [COVER] },
  Prompt: undefined,
  EditProfileCity: undefined,
  EditProfileBirthday: undefined,
  EditProfilePersonalStatus: undefined,
  Viewers: undefined,
  SecretAdmirers: undefined,
  NewFriend: {
    newFriend: {
      ...person,
      chatChannels: [],
      lastSeen: '',
      isOnline: true,
      musicScore: 0.7,
      formattedMusicScore: '70%',
      hasMusicScore: true,
    },
  },
  StatusMessageReply: {
    id: INES,
    handle: 'ines',
    personalStatus: { displayText: '3rd listen 🌙', setAt: '2026-01-01T00:00:00.000Z', formattedSetAt: '3h' },
  },
  CountrySelect: { onSelect },

  QuickChatMessage: { ...ofInes, trigger: 'profile' },
  ChannelsSearch: undefined,
  JoinArtistChatRoom: { chatChannelExternalId: 'artist-channel-talaferrin' },
  JoinCommunityChatChannel: { chatChannelExternalId: 'community-channel-bass-end' },
  CreateCommunityChatChannelVisibilitySelect: { artistId: MIRA_SOL },
  CreateCommunityChatChannel: { artistId: MIRA_SOL, communityChatChannelVisibility: 'public' },
  CreateCommunityChatChannelSelectArtists: undefined,
  CreateCommunityChatChannelConditionTypePicker: undefined,
  CreateCommunityChatChannelConditionSearch: { conditionType: 'LOCATION' },
  UpdateCommunityChatChannel: ROOM,

  Wallet: { source: 'userMenu' },
  DailyRewards: undefined,
  Blast: { trigger: 'chatScreenMessages' },
  BlastReward: { rewardId: 1 },
  BlastSendingAnimation: { images: [COVER] },
  Vuviv: undefined,
  VuvivReward: { rewardId: 1 },
  Ads: { source: 'EARN' },

  MusicFeedStories: { startIndex: 0 },
  AddMusicFeedPostSheet: undefined,
  CreateMusicFeedPostSelectTrack: { onSelect },
  SelectMusicFeedPostArtist: { onSelect },
  AddMusicFeedPostReply: { feedPostId: POST, type: 'replyToPost' },
  QuoteRepostMusicFeedPost: { post },

  Share: {
    contentVariant: 'profile',
    sourceScreen: 'public-profile',
    deeplinkGenerationData: { publicProfileId: THEO },
    deeplinkShareData: { shareTitle: 'Theo' },
  },
  ShareItemModal: { itemReleaseId: STREETS + 50_000, isCollaborator: true },
  InviteFriendsSheet: {
    context: 'ProfileViewers',
    header: { variant: 'default', icon: '👀', title: 'See who viewed you', subtitle: 'Invite friends' },
  },
  MusicQuiz: undefined,
  WorldCupIntroSheet: undefined,
  WorldCupPrizes: undefined,

  VerificationLimitReached: undefined,
  AccountSuspended: { userIdentifier: 1 },
  Landing: undefined,
  SignUp: undefined,
  ForgotPassword: undefined,
  SignIn: undefined,
  SignUpEmailVerificationCode: undefined,
  ResetPassword: { code: '1234', email: 'ravi@oblune.test' },
};

/** Screens of tabs that aren't there before somebody opens them. */
const TAB_OF: { [Name in RouteName]?: RouteName } = {
  MainHome: 'HomeStack',
  MainChats: 'ChatsStack',
  Chatrooms: 'ChatsStack',
  MusicQuizTab: 'MusicQuizStack',
  MainActivity: 'ActivityStack',
  FriendsList: 'ActivityStack',
};

type Place = [route: string, params?: object];

function placeOf(name: string, params?: object): Place {
  const tab = TAB_OF[name as RouteName];
  return tab ? [tab, { screen: name, params }] : [name, params];
}

/** Every screen by its route, and how it is opened. */
export const PLACES: Record<string, Place> = Object.fromEntries(
  Object.entries(ROUTES).flatMap(([name, params]): [string, Place][] => {
    const screens = Object.entries(STACKS[name as RouteName] ?? {});
    if (screens.length === 0) return [[name, placeOf(name, params)]];
    return screens.map(([screen, inner]) => [`${name} ${screen}`, placeOf(name, { screen, params: inner })]);
  }),
);
