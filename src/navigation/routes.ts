import type { NavigatorScreenParams } from '@react-navigation/native';
import type { NativeStackNavigationProp, NativeStackScreenProps } from '@react-navigation/native-stack';

import type {
  AdWatchedSource,
  ChatroomJoinConditionType,
  DspConnectionProvider,
  FeedPostMainType,
  InviteFriendsGateContext,
  StreamingProvider,
} from '#/api/oblune/graphql/generated';
import type { MusicFeedPost, MusicFeedSong, TaggableArtist } from '#/transformers/feed/types';
import type { City } from '#/transformers/formatting/cities';
import type { DetailedFriend } from '#/transformers/friend/types';
import type { PersonalStatus } from '#/transformers/profile/types';
import type { Prompt, PromptTrack } from '#/transformers/prompt/transformPrompt';
import type { GeneratedQuiz, GradientQuizSubject, QuizResult } from '#/transformers/quiz/types';

type None = undefined;
type ProfileId = number;

interface OfProfile {
  profileId: ProfileId;
  /** Shown in the header before the profile has loaded. */
  handle?: string;
}

interface OfChatChannel {
  chatChannelExternalId: string;
}

interface Person {
  name?: string | null;
  picture?: string | null;
  avatarColourMix?: number | null;
}

/** What a chat's header shows until the channel has loaded. */
export interface ChannelPreview extends Person {
  isOnline?: boolean;
  memberCount?: number;
  channelType?: string;
}

/** What is shared; the link is made from it. */
export interface ShareContent {
  contentVariant: 'referral' | 'profile' | 'track' | 'feedPost' | 'chatChannel' | 'quizSubject';
  sourceScreen: string;
  deeplinkGenerationData: Record<string, unknown>;
  deeplinkShareData: { shareTitle?: string; shareDescription?: string; shareImage?: string };
}

/** What led the person to their credits. */
export type TopupSource =
  | 'userMenu'
  | 'itemPurchase'
  | 'onboarding'
  | 'earnCredits'
  | 'profileGrid'
  | 'vuviv'
  | 'blast'
  | 'musicQuiz';

/** What the sheet says that inviting friends unlocks. Its texts are translated already. */
export type InviteFriendsHeader =
  | { variant: 'default'; icon: string; title: string; subtitle: string }
  | {
      variant: 'streamUnlock';
      streamPreview?: {
        artwork: string;
        trackName: string;
        artistName: string;
        provider?: StreamingProvider;
      };
    }
  | {
      variant: 'musicQuizLives';
      /** In milliseconds since the epoch. */
      nextLifeAt: number;
      onCountdownExpired?(): unknown;
    }
  | {
      variant: 'friendsStories';
      avatars: { name: string; url: string | null; avatarColourMix: number }[];
    };

interface VerificationParams {
  onSuccess?(result: { verifiedPictureUrl?: string }): unknown;
  ageMatchDateOfBirth?: string;
}

/** What every tab's own stack can show. */
export type CommonParamList = {
  Profile: OfProfile & { isArtist?: boolean };
  FollowInfo: OfProfile & { count: number; direction: 'Followers' | 'Following' };
  Collection: OfProfile;
  Supporters: OfProfile & { supportersCount: number };
  Collectors: OfProfile & { collectorsCount: number };
  FeaturedIn: OfProfile & { featuredInCount: number };
  ProfileAlbums: OfProfile;
  ProfileTracks: OfProfile;
  ProfileFriends: OfProfile & { friendsCount?: number };
  ProfileMusicFeedPosts: OfProfile;
  ProfileMusicQuizResults: OfProfile;
  RecentlyPlayed: OfProfile;
  MusicScore: OfProfile;
  JoinedArtistChatChannels: OfProfile;
  EditProfile: None;
  EditProfileImages: None;
  EditGrid: None;
  AddToGrid: { position: number };
  ReplaceGridItem: { itemReleaseId: number; itemImageUrl: string };
  AlbumItem: { itemId: number; itemReleaseId?: number };
  EarnCredits: { source?: TopupSource } | None;
  Notifications: None;
  Search: None;
  Channel: OfChatChannel & { streamChannelType?: string; preview?: ChannelPreview };
  ChannelMembers: { channelId: string };
  CommunityChannelMembers: OfChatChannel;
  CommunityChannelPendingMembers: OfChatChannel & { chatChannelId: number };
  ArtistChatChannelsList: {
    artistId: ProfileId;
    artistName: string;
    /** The artist's official channel, if there is one. */
    chatChannelExternalId: string | null;
    artistImage?: string | null;
  };
  NewMessage: Person & { profileId: ProfileId };
  MusicFeedPost: { feedPostId: number; numberOfReplies?: number; highlightedReplyId?: number };
  MusicFeedPostReply: CommonParamList['MusicFeedPost'] & { feedPostReplyId: number };
  MusicFeedPostLikes: { feedPostId: number; likesCount: number };
  MusicFeedPostReplyLikes: { feedPostReplyId: number; likesCount: number };
};

export type MusicFeedTabsParamList = { MusicFeedForYou: None; MusicFeedFriends: None };
export type ChatsTabsParamList = { Messages: None; Requests: None };
export type ActivityTabsParamList = { Viewers: None; Friends: None };

export type MusicFeedStackParamList = CommonParamList & {
  MainMusicFeed: NavigatorScreenParams<MusicFeedTabsParamList> | None;
  ArtistMusicFeed: { artistProfileId: ProfileId; name: string };
};
type HomeStackParamList = CommonParamList & { MainHome: None };
type ChatsStackParamList = CommonParamList & {
  MainChats: NavigatorScreenParams<ChatsTabsParamList> | None;
  Chatrooms: None;
};
type MusicQuizTabStackParamList = CommonParamList & { MusicQuizTab: None };
type ActivityStackParamList = CommonParamList & {
  MainActivity: NavigatorScreenParams<ActivityTabsParamList> | None;
  FriendsList: None;
};

export type MainTabsParamList = {
  MusicFeedStack: NavigatorScreenParams<MusicFeedStackParamList> | None;
  HomeStack: NavigatorScreenParams<HomeStackParamList> | None;
  ChatsStack: NavigatorScreenParams<ChatsStackParamList> | None;
  MusicQuizStack: NavigatorScreenParams<MusicQuizTabStackParamList> | None;
  ActivityStack: NavigatorScreenParams<ActivityStackParamList> | None;
};

/** The screens of a person who has not signed in. */
export type AuthParamList = {
  Landing: None;
  SignUp: None;
  ForgotPassword: None;
  SignIn: { email: string } | None;
  SignUpEmailVerificationCode: None;
  ResetPassword: { code: string; email: string };
};

export type SettingsParamList = {
  Settings: None;
  SettingsAccount: None;
  SettingsPreferences: None;
  SettingsBlockedAccounts: None;
  SettingsNotifications: None;
  SettingsMusicProvider: None;
  SettingsAds: None;
  SettingsContactUs: None;
  SettingsAbout: None;
  SettingsTermsAndConditions: None;
  SettingsPrivacyPolicy: None;
  SettingsDebug: None;
};

export type VerificationParamList = {
  GetStarted: VerificationParams | None;
  ConfirmYourPhoto: VerificationParams | None;
  TakePhoto: VerificationParams & { selectedPhotoUrl: string };
  TryAgain: { failureReason: string; hasReachedMaxAttempts: boolean };
};

export type UserFeedbackParamList = {
  AskUserFeedback: None;
  SubmitFeedback: { source: 'shake' | 'other' } | None;
};

interface PromptAnswer {
  isOnboarding?: boolean;
  onSuccess?(prompt: Prompt, track: PromptTrack): unknown;
}

export type PromptParamList = {
  SelectPrompt: PromptAnswer | None;
  SelectMusic: PromptAnswer & { selectedPrompt: Prompt };
};

export type AddMusicFeedPostParamList = {
  SelectMainType: None;
  CreateMusicFeedPostForm: { selectedMainType: FeedPostMainType };
  CreateMusicFeedReviewForm: {
    selectedMainType: FeedPostMainType;
    shouldPopToTop?: boolean;
    isItemPost?: boolean;
    release?: { itemId: number; itemReleaseId: number };
    investorFeedSong?: MusicFeedSong;
  };
};

interface QuizGame {
  /** Its previews lie on the phone. */
  quiz: GeneratedQuiz;
  subject: GradientQuizSubject;
  /** The person's best result before this game; missing when it couldn't be read. */
  globalBestResult?: QuizResult | null;
}

/** The stack in which a quiz is played. */
export type MusicQuizParamList = {
  QuizSubject: {
    quizSubjectId: number;
    name?: string;
    /** An address, or a picture that ships with the app. */
    picture?: string | number;
    colour?: string;
    quizSubjectKey?: string;
  };
  Game: QuizGame;
  Summary: QuizGame & { timeSpentMilliseconds: number; score: number };
  GlobalLeaderboard: MusicQuizParamList['QuizSubject'] & { backBehavior: 'goBack' | 'closeMusicQuiz' };
  LocalLeaderboard: {
    subject: GradientQuizSubject;
    gradientColors: [darker: string, lighter: string];
    isDarkMode: boolean;
    jurisdictionBestResult: QuizResult | null;
    locationIsoCode?: string;
  };
  /** Named apart from the root's "Share", which any screen can open. */
  MusicQuizShare: { quizSubjectId: number; isNewRecord?: boolean };
};

/** Everything that opens over the tabs. */
export type GeneralParamList = SettingsParamList & {
  ControlledUpdateForce: None;
  AccountSuspended: { userIdentifier: string | number };
  Verification: NavigatorScreenParams<VerificationParamList> | None;
  UserFeedback: NavigatorScreenParams<UserFeedbackParamList> | None;
  ConnectMusicSheet: None;
  ConfirmDisconnectMusicProvider: { provider: DspConnectionProvider };

  CurrentContextPlayer: None;
  ItemInitialisedContextPlayer: {
    itemId: number;
    itemReleaseId?: number;
    destination?: { screen: 'Preview' };
  };

  ProfileImage: OfProfile & { images: string[]; isArtist?: boolean };
  Prompt: NavigatorScreenParams<PromptParamList> | None;
  EditProfileCity: { showFlag?: boolean; onboardingCity?: string; onSelect?(city: City): unknown } | None;
  EditProfileBirthday:
    { initialBirthday?: Date | string; onSuccess?: VerificationParams['onSuccess'] } | None;
  EditProfilePersonalStatus: None;
  Viewers: None;
  SecretAdmirers: None;
  NewFriend: { newFriend: DetailedFriend };
  StatusMessageReply: Person & { id: ProfileId; handle: string; personalStatus: PersonalStatus };
  CountrySelect: { defaultCountry?: string; onSelect(name: string, code: string): unknown };

  QuickChatMessage: { profileId: ProfileId; trigger: string };
  ChannelsSearch: None;
  JoinArtistChatRoom: OfChatChannel & { defaultImage?: string | null };
  JoinCommunityChatChannel: OfChatChannel;
  CreateCommunityChatChannelVisibilitySelect: { artistId: ProfileId };
  CreateCommunityChatChannel: { artistId: ProfileId; communityChatChannelVisibility: 'public' | 'private' };
  CreateCommunityChatChannelSelectArtists: None;
  CreateCommunityChatChannelConditionTypePicker: None;
  CreateCommunityChatChannelConditionSearch: { conditionType: ChatroomJoinConditionType };
  UpdateCommunityChatChannel: OfChatChannel;

  Wallet: { source: TopupSource; onTopUpSuccess?(creditsAdded: number): unknown };
  DailyRewards: None;
  Blast: { trigger: string; profileId?: ProfileId };
  BlastReward: { rewardId: number | null };
  BlastSendingAnimation: { images: string[] };
  Vuviv: None;
  VuvivReward: { rewardId: number };
  Ads: { source: AdWatchedSource; preloadedMRecId?: string };

  MusicFeedStories: { startIndex: number };
  AddMusicFeedPostSheet: NavigatorScreenParams<AddMusicFeedPostParamList> | None;
  CreateMusicFeedPostSelectTrack: { onSelect(track: MusicFeedSong): unknown };
  SelectMusicFeedPostArtist: { onSelect(artist: TaggableArtist): unknown };
  AddMusicFeedPostReply:
    | { feedPostId: number; type: 'replyToPost' }
    | { feedPostId: number; type: 'replyToPostReply'; feedPostReplyId: number };
  QuoteRepostMusicFeedPost: { post: MusicFeedPost };

  Share: ShareContent;
  ShareItemModal: { itemReleaseId: number; isCollaborator?: boolean; reloadGrid?: boolean };
  InviteFriendsSheet: {
    context: InviteFriendsGateContext;
    requiredInvites?: number;
    header: InviteFriendsHeader;
    onSuccess?(result: { via: string }): unknown;
    onDismiss?(): unknown;
  };
  MusicQuiz: NavigatorScreenParams<MusicQuizParamList> | None;
  WorldCupIntroSheet: None;
  WorldCupPrizes: None;
};

export type RootStackParamList = {
  Onboarding: None;
  MainTabs: NavigatorScreenParams<MainTabsParamList> | None;
  VerificationLimitReached: None;
} & AuthParamList &
  GeneralParamList;

/** Every route of the tabs' stacks. */
export type TabScreensParamList = MusicFeedStackParamList &
  HomeStackParamList &
  ChatsStackParamList &
  MusicQuizTabStackParamList &
  ActivityStackParamList;

/** Every route that a screen can name, wherever it stands. */
export type AppParamList = RootStackParamList & MainTabsParamList & TabScreensParamList;

export type RouteName = keyof AppParamList;

export type AppNavigation = NativeStackNavigationProp<AppParamList>;
/** What a screen is given: `function ProfileScreen({ route }: ScreenProps<'Profile'>)`. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<AppParamList, Name>;

declare global {
  // oxlint-disable-next-line typescript/no-namespace -- the library reads the routes from here
  namespace ReactNavigation {
    interface RootParamList extends AppParamList {}
  }
}
