// Written by scripts/codegen.ts: change the schema instead.
export type Maybe<T> = T | null;
export type InputMaybe<T> = Maybe<T>;
export type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
export type MakeOptional<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]?: Maybe<T[SubKey]> };
export type MakeMaybe<T, K extends keyof T> = Omit<T, K> & { [SubKey in K]: Maybe<T[SubKey]> };
export type MakeEmpty<T extends { [key: string]: unknown }, K extends keyof T> = { [_ in K]?: never };
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/** All built-in and custom scalars, mapped to their actual values */
export type Scalars = {
  ID: { input: string; output: string; }
  String: { input: string; output: string; }
  Boolean: { input: boolean; output: boolean; }
  Int: { input: number; output: number; }
  Float: { input: number; output: number; }
  /** An ISO 8601 text: a moment, or a calendar date alone. */
  DateTime: { input: string; output: string; }
  /** An object whose keys depend on its owner. */
  JSON: { input: Record<string, any>; output: Record<string, any>; }
};

export type User = {
  __typename?: 'User';
  id: Scalars['Int']['output'];
  email: Scalars['String']['output'];
  usedSocialLogin: Scalars['Boolean']['output'];
  profiles: Array<Profile>;
  settings?: Maybe<UserSettings>;
};

export type UserSettings = {
  __typename?: 'UserSettings';
  notifications?: Maybe<Scalars['Boolean']['output']>;
  whatsAppNumber?: Maybe<Scalars['String']['output']>;
  supportEmail?: Maybe<Scalars['String']['output']>;
  termsAndConditionsURL?: Maybe<Scalars['String']['output']>;
  privacyPolicyURL?: Maybe<Scalars['String']['output']>;
};

/** A profile as its own user sees it. */
export type Profile = {
  __typename?: 'Profile';
  /** The code that the user hands out in invitations. */
  referralCode?: Maybe<Scalars['String']['output']>;
  id: Scalars['Int']['output'];
  uuid: Scalars['String']['output'];
  email: Scalars['String']['output'];
  displayName: Scalars['String']['output'];
  /** Without the leading equals sign. */
  handle: Scalars['String']['output'];
  /** The hue of the letter avatar. */
  avatarColourMix: Scalars['Int']['output'];
  description: Scalars['String']['output'];
  pictures?: Maybe<Array<Scalars['String']['output']>>;
  picture?: Maybe<Scalars['String']['output']>;
  cover?: Maybe<Scalars['String']['output']>;
  coverColour?: Maybe<Scalars['String']['output']>;
  birthday?: Maybe<Scalars['DateTime']['output']>;
  showAge: Scalars['Boolean']['output'];
  age?: Maybe<Scalars['Int']['output']>;
  gender?: Maybe<Gender>;
  isFollowing?: Maybe<Scalars['Boolean']['output']>;
  isVerified?: Maybe<Scalars['Boolean']['output']>;
  roleLevel?: Maybe<RoleLevel>;
  city?: Maybe<City>;
  personalStatus?: Maybe<ProfilePersonalStatus>;
  matchPreference?: Maybe<ProfileMatchPreference>;
  showFriendsCount: Scalars['Boolean']['output'];
  showLocation: Scalars['Boolean']['output'];
  socialMedia?: Maybe<SocialMedia>;
  messagingToken?: Maybe<MessagingToken>;
  notificationPreferences?: Maybe<ProfileNotificationPreferences>;
  pictureAnalysis?: Maybe<ProfileMediaAck>;
  /** Friendships of the status made between the two moments. */
  friendsCount?: Maybe<Scalars['Int']['output']>;
  viewersCount?: Maybe<Scalars['Int']['output']>;
  statistics?: Maybe<ProfileStatistics>;
  /** The most frequent viewers. */
  topViewers: Array<TopProfileViewer>;
  viewers: Array<ProfileViewer>;
  anonymousViewers: Array<ProfileAnonymousViewer>;
};


/** A profile as its own user sees it. */
export type ProfileFriendsCountArgs = {
  dateFrom: Scalars['DateTime']['input'];
  dateTo: Scalars['DateTime']['input'];
  status?: InputMaybe<FriendshipStatus>;
};


/** A profile as its own user sees it. */
export type ProfileViewersCountArgs = {
  dateFrom: Scalars['DateTime']['input'];
  dateTo: Scalars['DateTime']['input'];
};


/** A profile as its own user sees it. */
export type ProfileViewersArgs = {
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


/** A profile as its own user sees it. */
export type ProfileAnonymousViewersArgs = {
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};

export type SocialMedia = {
  __typename?: 'SocialMedia';
  website?: Maybe<Scalars['String']['output']>;
  instagram?: Maybe<Scalars['String']['output']>;
  twitter?: Maybe<Scalars['String']['output']>;
  tiktok?: Maybe<Scalars['String']['output']>;
  snapchat?: Maybe<Scalars['String']['output']>;
};

/** The profile's identity on the chat service. */
export type MessagingToken = {
  __typename?: 'MessagingToken';
  accessToken: Scalars['String']['output'];
  externalId: Scalars['String']['output'];
};

export type ProfileMatchPreference = {
  __typename?: 'ProfileMatchPreference';
  minAge?: Maybe<Scalars['Int']['output']>;
  maxAge?: Maybe<Scalars['Int']['output']>;
  gender?: Maybe<Array<Gender>>;
  countries?: Maybe<Array<MatchPreferenceCountry>>;
};

export type MatchPreferenceCountry = {
  __typename?: 'MatchPreferenceCountry';
  code: Scalars['String']['output'];
  name: Scalars['String']['output'];
  emoji: Scalars['String']['output'];
};

export type ProfileNotificationPreferences = {
  __typename?: 'ProfileNotificationPreferences';
  friendRequestNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  friendAcceptanceNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  profileViewNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  newMessageNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  pendingMessageReplyNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  privateMessageRequestNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  privateMessageNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  artistReleaseNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  feedPostLikesNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  feedPostCommentsNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  feedPostCommentRepliesNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  feedPostRepostsNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  feedPostMentionsNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  chatChannelJoinRequestsNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
  chatChannelJoinRequestResponsesNotificationsEnabled?: Maybe<Scalars['Boolean']['output']>;
};

export type ProfileMediaAck = {
  __typename?: 'ProfileMediaAck';
  success: Scalars['Boolean']['output'];
  results?: Maybe<Array<ProfileMediaResult>>;
};

export type ProfileMediaResult = {
  __typename?: 'ProfileMediaResult';
  url: Scalars['String']['output'];
  failureReason?: Maybe<ProfileMediaFailureReason>;
  status: ProfileMediaStatus;
  warningReason?: Maybe<ProfileMediaWarningReason>;
};

export type PreSignedAsset = {
  __typename?: 'PreSignedAsset';
  expires?: Maybe<Scalars['DateTime']['output']>;
  /** The form fields to post with the file, its key among them. */
  fields: Scalars['JSON']['output'];
  url: Scalars['String']['output'];
  /** A faster address for the same upload. */
  acceleratedUrl?: Maybe<Scalars['String']['output']>;
};

export type PersonalStatus = {
  __typename?: 'PersonalStatus';
  displayText: Scalars['String']['output'];
};

export type AccountHandle = {
  __typename?: 'AccountHandle';
  handle: Scalars['String']['output'];
};

export type AccountHandleCheck = {
  __typename?: 'AccountHandleCheck';
  success?: Maybe<Scalars['Boolean']['output']>;
  /** "taken" when another account holds the handle. */
  message?: Maybe<Scalars['String']['output']>;
};

export type IdentityVerification = {
  __typename?: 'IdentityVerification';
  isVerified?: Maybe<Scalars['Boolean']['output']>;
  failureReason?: Maybe<IdentityVerificationFailureReason>;
  hasReachedMaxAttempts?: Maybe<Scalars['Boolean']['output']>;
};

export type PaginatedPublicProfiles = {
  __typename?: 'PaginatedPublicProfiles';
  data: Array<PublicProfile>;
  total: Scalars['Int']['output'];
};

/** A field that is left out keeps its stored value. */
export type UpdateProfileInput = {
  profileId: Scalars['Int']['input'];
  displayName?: InputMaybe<Scalars['String']['input']>;
  handle?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  cover?: InputMaybe<Scalars['String']['input']>;
  showAge?: InputMaybe<Scalars['Boolean']['input']>;
  city?: InputMaybe<CityInput>;
  gender?: InputMaybe<Gender>;
  website?: InputMaybe<Scalars['String']['input']>;
  instagram?: InputMaybe<Scalars['String']['input']>;
  tiktok?: InputMaybe<Scalars['String']['input']>;
  twitter?: InputMaybe<Scalars['String']['input']>;
  snapchat?: InputMaybe<Scalars['String']['input']>;
  showFriendsCount?: InputMaybe<Scalars['Boolean']['input']>;
  showLocation?: InputMaybe<Scalars['Boolean']['input']>;
};

/** Null removes a bound, an empty list admits any; a field that is left out keeps its stored value. */
export type UpdateProfileMatchPreferenceInput = {
  profileId: Scalars['Int']['input'];
  minAge?: InputMaybe<Scalars['Int']['input']>;
  maxAge?: InputMaybe<Scalars['Int']['input']>;
  gender?: InputMaybe<Array<Gender>>;
  countryCodes?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type UpdateProfilePicturesInput = {
  profileId: Scalars['Int']['input'];
  pictures: Array<Scalars['String']['input']>;
  analyse: Scalars['Boolean']['input'];
};

export type ProfileIdInput = {
  profileId: Scalars['Int']['input'];
};

export type VerifyIdentityInput = {
  profileId: Scalars['Int']['input'];
  /** A data address that holds a JPEG. */
  selfieImage: Scalars['String']['input'];
  profilePhotoUrl: Scalars['String']['input'];
  /** A new birthday that the selfie has to bear out. */
  ageMatchDateOfBirth?: InputMaybe<Scalars['String']['input']>;
};

export type UpdateProfileNotificationPreferencesInput = {
  profileId: Scalars['Int']['input'];
  friendRequestNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  friendAcceptanceNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  profileViewNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  newMessageNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  pendingMessageReplyNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  privateMessageRequestNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  privateMessageNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  artistReleaseNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  feedPostLikesNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  feedPostCommentsNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  feedPostCommentRepliesNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  feedPostRepostsNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  feedPostMentionsNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  chatChannelJoinRequestsNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
  chatChannelJoinRequestResponsesNotificationsEnabled?: InputMaybe<Scalars['Boolean']['input']>;
};

export type GeneratePreSignedAssetInput = {
  contentType: Scalars['String']['input'];
  type: UserSignedAssetType;
};

export type UpdateProfileStatusInput = {
  profileId: Scalars['Int']['input'];
  displayText: Scalars['String']['input'];
};

export type UpsertUserProfileInput = {
  city?: InputMaybe<CityInput>;
  handle: Scalars['String']['input'];
  displayName: Scalars['String']['input'];
  avatarColourMix: Scalars['Int']['input'];
  birthday?: InputMaybe<Scalars['String']['input']>;
  gender?: InputMaybe<Gender>;
};

export type RequestEmailVerificationInput = {
  email: Scalars['String']['input'];
  context: Apps;
};

export type VerifyEmailInput = {
  email: Scalars['String']['input'];
  code: Scalars['String']['input'];
};

export type AttributionLink = {
  __typename?: 'AttributionLink';
  url: Scalars['String']['output'];
  subs?: Maybe<Scalars['JSON']['output']>;
  path: Scalars['String']['output'];
  oneLinkId: Scalars['String']['output'];
  forceDeeplink?: Maybe<Scalars['Boolean']['output']>;
};

export type Query = {
  __typename?: 'Query';
  user: User;
  /** The signed-in user's own profile. */
  profile?: Maybe<Profile>;
  /** A free handle near the seed. */
  calculateAccountHandle: AccountHandle;
  checkIsValidAccountHandle: AccountHandleCheck;
  personalStatusOptions: Array<PersonalStatus>;
  blockedProfiles: PaginatedPublicProfiles;
  userAttributionLink: AttributionLink;
  getChatChannel: ChatRoom;
  getChatChannels: PaginatedChatChannels;
  getChatChannelMembers: PaginatedChatRoomMembers;
  getChatChannelJoinRequests: PaginatedChatRoomJoinRequests;
  getJoinedChatChannels: PaginatedChatChannels;
  /** Takes the id on the chat service. */
  getMemoryChatroom: ChatRoom;
  searchChatRooms?: Maybe<Array<ChatRoom>>;
  /** The id holds also before the two profiles have a channel. */
  getDirectMessageChannelId: DirectMessageChannel;
  getUnreadChatCounts: UnreadChatCounts;
  item?: Maybe<Item>;
  items: Array<Item>;
  searchItems: Array<Item>;
  ownedPaginatedItems: PaginatedItems;
  itemTrackPage: ItemTrackPage;
  itemSupporters: PaginatedItemSupporters;
  itemGrids: PaginatedGrids;
  /** What the acting profile may do with a release. */
  checkProfileItem: ProfileItemCheck;
  /** The acting profile's own support of a release. */
  ownedProfileItemRelease?: Maybe<SupportedItem>;
  grid: Grid;
  publicProfileGrids: PaginatedGrids;
  collectorProfile: CollectorProfile;
  publicProfileSupportedItems: PaginatedSupportedItems;
  publicProfileItemStreams: PaginatedItemStreams;
  getProfileBalances: ProfileBalances;
  earnPage: EarnPage;
  getChallenge?: Maybe<Challenge>;
  accountProductBlast?: Maybe<AccountProductBlast>;
  accountProductVuviv?: Maybe<AccountProductVuviv>;
  /** Each request brings a further batch; an answer without cards ends the round. */
  homePage: HomePage;
  friendRequests: Array<FriendEntry>;
  friends: Array<FriendEntry>;
  unmessagedFriends: Array<FriendEntry>;
  inviteFriendsPage: InviteFriendsPage;
  /** The strategy is artists, collectors or friends. */
  searchProfiles: Array<PublicProfile>;
  feedPost: InvestorFeedPost;
  /** Each call brings a further batch; an empty answer ends the round. */
  recommendedPosts: Array<InvestorFeedPost>;
  feedPosts: Array<InvestorFeedPost>;
  publicProfileFeedPosts: PaginatedInvestorFeedPosts;
  /** Release id 0 stands for any release of the item. */
  itemPosts: PaginatedInvestorFeedPosts;
  /** The replies to the post itself, or to one of its replies; `replyIds` admits only the replies it names. */
  feedPostReplies: Array<InvestorFeedPostReply>;
  feedPostReply: InvestorFeedPostReply;
  feedPostLikes: Array<PublicProfile>;
  feedPostReplyLikes: Array<PublicProfile>;
  profileFeedPostReplies: Array<ProfileFeedPostReply>;
  /** The empty text finds the trending songs. */
  searchFeedSongs: Array<InvestorFeedSong>;
  /** What the user's friends played lately. */
  getStories: Array<ProfileStories>;
  userDspConnections: DspConnections;
  /** The cursor is the id of the last message received. */
  getProfileMessages: Array<Message>;
  profileMessages: ProfileMessages;
  onboardingSteps: OnboardingSteps;
  publicProfile?: Maybe<PublicProfile>;
  publicProfiles: Array<PublicProfile>;
  publicProfilePage?: Maybe<PublicProfilePage>;
  /** Whether the first profile follows the second. */
  isFollowingProfile: Scalars['Boolean']['output'];
  publicProfileArtistSupporters: PaginatedArtistSupporters;
  publicProfileSupportedArtists: PaginatedSupportedArtists;
  prompts: Array<Prompt>;
  trendingTracksForPrompt: Array<PromptTrack>;
  publicProfileQuizResults: PaginatedQuizResults;
  /** An empty text finds the trending subjects. */
  searchQuizSubjects: QuizSubjects;
  getQuizSubject?: Maybe<QuizSubject>;
  /** The condition is best or local-best. */
  getQuizSubjectResult?: Maybe<QuizSubjectResult>;
  getQuizSubjectLeaderBoard: QuizLeaderboard;
  secretAdmirers?: Maybe<SecretAdmirers>;
};


export type QueryProfileArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryCalculateAccountHandleArgs = {
  seed?: InputMaybe<Scalars['String']['input']>;
};


export type QueryCheckIsValidAccountHandleArgs = {
  handle: Scalars['String']['input'];
};


export type QueryBlockedProfilesArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryUserAttributionLinkArgs = {
  reason: Scalars['String']['input'];
  content?: InputMaybe<Scalars['JSON']['input']>;
};


export type QueryGetChatChannelArgs = {
  chatChannelExternalId?: InputMaybe<Scalars['String']['input']>;
  chatChannelId?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetChatChannelsArgs = {
  type: ChatChannelType;
  artistProfileIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  take?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  sortBy?: InputMaybe<ChatChannelsSortBy>;
};


export type QueryGetChatChannelMembersArgs = {
  chatChannelExternalId?: InputMaybe<Scalars['String']['input']>;
  chatChannelId?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetChatChannelJoinRequestsArgs = {
  chatChannelId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<Array<ChatroomMemberRequestStatus>>;
};


export type QueryGetJoinedChatChannelsArgs = {
  profileId?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  type: ChatChannelType;
  sortBy?: InputMaybe<JoinedChatChannelSortBy>;
};


export type QueryGetMemoryChatroomArgs = {
  chatRoomId: Scalars['String']['input'];
};


export type QuerySearchChatRoomsArgs = {
  query: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetDirectMessageChannelIdArgs = {
  profileId: Scalars['Int']['input'];
  recipientProfileId: Scalars['Int']['input'];
};


export type QueryItemArgs = {
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryItemsArgs = {
  itemId: Array<Scalars['Int']['input']>;
};


export type QuerySearchItemsArgs = {
  query: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryOwnedPaginatedItemsArgs = {
  profileId: Scalars['Int']['input'];
  resource: ResourceType;
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryItemTrackPageArgs = {
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryItemSupportersArgs = {
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
  sort?: InputMaybe<ItemSupporterSort>;
};


export type QueryItemGridsArgs = {
  itemId: Scalars['Int']['input'];
  itemReleaseId: Scalars['Int']['input'];
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
};


export type QueryCheckProfileItemArgs = {
  itemId: Scalars['Int']['input'];
  itemReleaseId: Scalars['Int']['input'];
};


export type QueryOwnedProfileItemReleaseArgs = {
  itemReleaseId: Scalars['Int']['input'];
};


export type QueryGridArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryPublicProfileGridsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryCollectorProfileArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryPublicProfileSupportedItemsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryPublicProfileItemStreamsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryGetProfileBalancesArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryEarnPageArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryGetChallengeArgs = {
  profileId: Scalars['Int']['input'];
  challengeCampaignId: ChallengeCampaign;
};


export type QueryHomePageArgs = {
  cardType?: InputMaybe<HomeCardTypeFilter>;
  genders?: InputMaybe<Array<Gender>>;
  ageFrom?: InputMaybe<Scalars['Int']['input']>;
  ageTo?: InputMaybe<Scalars['Int']['input']>;
  countryCodes?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type QueryFriendRequestsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryFriendsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<FriendshipStatus>;
};


export type QueryUnmessagedFriendsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QuerySearchProfilesArgs = {
  query: Scalars['String']['input'];
  strategy: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryFeedPostArgs = {
  feedPostId: Scalars['Int']['input'];
};


export type QueryFeedPostsArgs = {
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
  scope?: InputMaybe<FeedScope>;
  artistProfileId?: InputMaybe<Scalars['Int']['input']>;
  mainType?: InputMaybe<Array<FeedPostMainType>>;
};


export type QueryPublicProfileFeedPostsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  mainType?: InputMaybe<Array<FeedPostMainType>>;
  scope?: InputMaybe<FeedScope>;
};


export type QueryItemPostsArgs = {
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
  mainType?: InputMaybe<Array<FeedPostMainType>>;
};


export type QueryFeedPostRepliesArgs = {
  take?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  feedPostId: Scalars['Int']['input'];
  feedPostReplyId?: InputMaybe<Scalars['Int']['input']>;
  replyIds?: InputMaybe<Array<Scalars['Int']['input']>>;
};


export type QueryFeedPostReplyArgs = {
  feedPostReplyId: Scalars['Int']['input'];
};


export type QueryFeedPostLikesArgs = {
  feedPostId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryFeedPostReplyLikesArgs = {
  feedPostReplyId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryProfileFeedPostRepliesArgs = {
  authorProfileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QuerySearchFeedSongsArgs = {
  text: Scalars['String']['input'];
};


export type QueryGetProfileMessagesArgs = {
  profileId: Scalars['Int']['input'];
  cursor?: InputMaybe<Scalars['Int']['input']>;
  period: NotificationMessageAge;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryProfileMessagesArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryPublicProfileArgs = {
  profileId?: InputMaybe<Scalars['Int']['input']>;
  handle?: InputMaybe<Scalars['String']['input']>;
};


export type QueryPublicProfilesArgs = {
  profileId?: InputMaybe<Array<Scalars['Int']['input']>>;
  handle?: InputMaybe<Array<Scalars['String']['input']>>;
};


export type QueryPublicProfilePageArgs = {
  profileId: Scalars['Int']['input'];
};


export type QueryIsFollowingProfileArgs = {
  profileId: Scalars['Int']['input'];
  followeeId: Scalars['Int']['input'];
};


export type QueryPublicProfileArtistSupportersArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryPublicProfileSupportedArtistsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryPromptsArgs = {
  cursor?: InputMaybe<Scalars['Int']['input']>;
};


export type QueryTrendingTracksForPromptArgs = {
  promptId: Scalars['Int']['input'];
};


export type QueryPublicProfileQuizResultsArgs = {
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


export type QuerySearchQuizSubjectsArgs = {
  text: Scalars['String']['input'];
  subject: Scalars['String']['input'];
};


export type QueryGetQuizSubjectArgs = {
  quizSubjectId?: InputMaybe<Scalars['Int']['input']>;
  quizSubjectKey?: InputMaybe<Scalars['String']['input']>;
};


export type QueryGetQuizSubjectResultArgs = {
  quizSubjectId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
  condition: Scalars['String']['input'];
};


export type QueryGetQuizSubjectLeaderBoardArgs = {
  quizSubjectId: Scalars['Int']['input'];
  local: Scalars['Boolean']['input'];
};


export type QuerySecretAdmirersArgs = {
  profileId: Scalars['Int']['input'];
};

export type Mutation = {
  __typename?: 'Mutation';
  updateProfile: Ack;
  updateProfileMatchPreference: Ack;
  updateProfilePictures: ProfileMediaAck;
  updateProfileStatus: Ack;
  updateNotificationPreferences: ProfileNotificationPreferences;
  userPreSignedAsset: PreSignedAsset;
  verifyIdentity: IdentityVerification;
  upsertProfile: Profile;
  deleteUserProfile: Ack;
  /** Open to callers without a token, as is verifyEmail. */
  requestEmailVerification: Ack;
  verifyEmail: Ack;
  joinChatRoom: ChatRoom;
  leaveChatRoom: Ack;
  requestToJoinChatChannel: ChatRoomJoinRequest;
  respondChatChannelJoinRequest: ChatRoomJoinRequest;
  /** Accepts every direct-message request that waits for the profile. */
  joinAllChatChannelInvitations: Ack;
  changeChatChannelsPosition: Ack;
  createCommunityChatChannel: ChatRoom;
  updateCommunityChatChannel: ChatRoom;
  kickChatChannelMember: Ack;
  muteChatChannelMember: Ack;
  sendDirectMessageRequest: DirectMessageChannel;
  sendDirectMessageRequestWithStatus: DirectMessageChannel;
  sendDirectMessageRequestWithPrompt: DirectMessageChannel;
  respondDirectMessageRequest: Ack;
  chatRoomShareItem: Ack;
  chatRoomShareProfile: Ack;
  chatRoomShareChatRoom: Ack;
  chatRoomShareFeedPost: Ack;
  purchaseItemRelease: ItemReleasePurchase;
  claimItemRelease: ItemReleasePurchase;
  gridAddItemRelease: Ack;
  gridRemoveItemRelease: Ack;
  gridReplace: Ack;
  gridReplaceItemRelease: Ack;
  hideItemStreams: Array<ItemStream>;
  unhideItemStreams: Array<ItemStream>;
  adWatched: Ack;
  reportChallengeAction: Ack;
  activateProductBlast: BlastActivation;
  /** Without an input the free allowance is used. */
  activateProfileProductVuviv: VuvivActivation;
  /** Sends a request, or accepts the one that the other profile has sent. */
  addFriend: FriendEntry;
  ignoreFriend: Ack;
  removeFriend: Ack;
  skipFriend: Ack;
  createFeedPost: FeedPostAck;
  createItemPost: FeedPostAck;
  createFeedPostReply: Ack;
  deleteFeedPost: Ack;
  deleteFeedPostReply: Ack;
  likeFeedPost: Ack;
  likeFeedPostReply: Ack;
  repostFeedPost: Ack;
  unlikeFeedPost: Ack;
  unlikeFeedPostReply: Ack;
  unrepostFeedPost: Ack;
  viewFeedPost: Ack;
  voteFeedPostPoll: FeedPostAck;
  markStoriesAsSeen: Ack;
  sendStoryReplyMessage: DirectMessageChannel;
  generateAppleMusicDeveloperToken: DeveloperToken;
  dspConnectAppleMusic: Ack;
  dspDisconnect: Ack;
  onboardingFriendInvited: Ack;
  onboardingPrivateInvites: Ack;
  skipDspOnboardingStep: Ack;
  onboardJoinCuratedArtistChats: Ack;
  followProfile: Ack;
  unfollowProfile: Ack;
  blockProfile: Ack;
  unblockProfile: Ack;
  /** For administrators alone. */
  banProfile: Ack;
  updateProfilePrompts: Array<ProfilePrompt>;
  generateQuiz: QuizGeneration;
  storeQuizResult: Ack;
  updateQuizResultVisibility: Ack;
  profileView: Ack;
};


export type MutationUpdateProfileArgs = {
  input: UpdateProfileInput;
};


export type MutationUpdateProfileMatchPreferenceArgs = {
  input: UpdateProfileMatchPreferenceInput;
};


export type MutationUpdateProfilePicturesArgs = {
  input: UpdateProfilePicturesInput;
};


export type MutationUpdateProfileStatusArgs = {
  input: UpdateProfileStatusInput;
};


export type MutationUpdateNotificationPreferencesArgs = {
  input: UpdateProfileNotificationPreferencesInput;
};


export type MutationUserPreSignedAssetArgs = {
  input: GeneratePreSignedAssetInput;
};


export type MutationVerifyIdentityArgs = {
  input: VerifyIdentityInput;
};


export type MutationUpsertProfileArgs = {
  input: UpsertUserProfileInput;
};


export type MutationDeleteUserProfileArgs = {
  input: ProfileIdInput;
};


export type MutationRequestEmailVerificationArgs = {
  requestEmailVerificationInput: RequestEmailVerificationInput;
};


export type MutationVerifyEmailArgs = {
  verifyEmailInput: VerifyEmailInput;
};


export type MutationJoinChatRoomArgs = {
  input: JoinChatRoomInput;
};


export type MutationLeaveChatRoomArgs = {
  input: LeaveChatRoomInput;
};


export type MutationRequestToJoinChatChannelArgs = {
  input: RequestToJoinChatChannelInput;
};


export type MutationRespondChatChannelJoinRequestArgs = {
  input: RespondChatChannelJoinRequestInput;
};


export type MutationJoinAllChatChannelInvitationsArgs = {
  input: ProfileIdInput;
};


export type MutationChangeChatChannelsPositionArgs = {
  input: ChangeChatChannelsPositionInput;
};


export type MutationCreateCommunityChatChannelArgs = {
  input: CreateCommunityChatChannelInput;
};


export type MutationUpdateCommunityChatChannelArgs = {
  input: UpdateCommunityChatChannelInput;
};


export type MutationKickChatChannelMemberArgs = {
  input: KickChatChannelMemberInput;
};


export type MutationMuteChatChannelMemberArgs = {
  input: MuteChatChannelMemberInput;
};


export type MutationSendDirectMessageRequestArgs = {
  input: SendDirectMessageRequestInput;
};


export type MutationSendDirectMessageRequestWithStatusArgs = {
  input: SendDirectMessageRequestWithStatusInput;
};


export type MutationSendDirectMessageRequestWithPromptArgs = {
  input: SendDirectMessageRequestWithPromptInput;
};


export type MutationRespondDirectMessageRequestArgs = {
  input: RespondDirectMessageRequestInput;
};


export type MutationChatRoomShareItemArgs = {
  input: ChatRoomShareItemInput;
};


export type MutationChatRoomShareProfileArgs = {
  input: ChatRoomShareProfileInput;
};


export type MutationChatRoomShareChatRoomArgs = {
  input: ChatRoomShareChatRoomInput;
};


export type MutationChatRoomShareFeedPostArgs = {
  input: ChatRoomShareFeedPostInput;
};


export type MutationPurchaseItemReleaseArgs = {
  input: PurchaseItemReleaseInput;
};


export type MutationClaimItemReleaseArgs = {
  input: ClaimItemReleaseInput;
};


export type MutationGridAddItemReleaseArgs = {
  input: GridItemActionInput;
};


export type MutationGridRemoveItemReleaseArgs = {
  input: GridItemActionInput;
};


export type MutationGridReplaceArgs = {
  input: GridReplaceInput;
};


export type MutationGridReplaceItemReleaseArgs = {
  input: GridItemActionInput;
};


export type MutationHideItemStreamsArgs = {
  input: SetItemStreamsHiddenInput;
};


export type MutationUnhideItemStreamsArgs = {
  input: SetItemStreamsHiddenInput;
};


export type MutationAdWatchedArgs = {
  input: AdWatchedInput;
};


export type MutationReportChallengeActionArgs = {
  input: ReportChallengeActionInput;
};


export type MutationActivateProductBlastArgs = {
  input: ActivateBlastInput;
};


export type MutationActivateProfileProductVuvivArgs = {
  input?: InputMaybe<ActivateProductInput>;
};


export type MutationAddFriendArgs = {
  input: AddFriendInput;
};


export type MutationIgnoreFriendArgs = {
  input: IgnoreFriendInput;
};


export type MutationRemoveFriendArgs = {
  input: RemoveFriendInput;
};


export type MutationSkipFriendArgs = {
  input: SkipFriendInput;
};


export type MutationCreateFeedPostArgs = {
  input: InvestorFeedPostInput;
};


export type MutationCreateItemPostArgs = {
  input: CreateItemPostInput;
};


export type MutationCreateFeedPostReplyArgs = {
  input: ReplyFeedPostInput;
};


export type MutationDeleteFeedPostArgs = {
  input: DeleteInvestorFeedPostInput;
};


export type MutationDeleteFeedPostReplyArgs = {
  input: DeleteReplyFeedPostInput;
};


export type MutationLikeFeedPostArgs = {
  input: LikeFeedPostInput;
};


export type MutationLikeFeedPostReplyArgs = {
  input: LikeFeedPostReplyInput;
};


export type MutationRepostFeedPostArgs = {
  input: RepostFeedPostInput;
};


export type MutationUnlikeFeedPostArgs = {
  input: UnlikeFeedPostInput;
};


export type MutationUnlikeFeedPostReplyArgs = {
  input: UnlikeFeedPostReplyInput;
};


export type MutationUnrepostFeedPostArgs = {
  input: UnrepostFeedPostInput;
};


export type MutationViewFeedPostArgs = {
  input: FeedPostActionInput;
};


export type MutationVoteFeedPostPollArgs = {
  input: VoteFeedPostPollInput;
};


export type MutationMarkStoriesAsSeenArgs = {
  input: MarkStoriesAsSeenInput;
};


export type MutationSendStoryReplyMessageArgs = {
  input: SendStoryReplyMessageInput;
};


export type MutationDspConnectAppleMusicArgs = {
  input: AppleMusicDspConnectInput;
};


export type MutationDspDisconnectArgs = {
  input: DisconnectDspInput;
};


export type MutationOnboardingPrivateInvitesArgs = {
  profileIds: Array<Scalars['Int']['input']>;
  sayHiMessageId?: InputMaybe<Scalars['Int']['input']>;
};


export type MutationOnboardJoinCuratedArtistChatsArgs = {
  chatProfileIds: Array<Scalars['Int']['input']>;
};


export type MutationFollowProfileArgs = {
  input: FollowManyInput;
};


export type MutationUnfollowProfileArgs = {
  input: FollowConnectionInput;
};


export type MutationBlockProfileArgs = {
  input: BlockProfileInput;
};


export type MutationUnblockProfileArgs = {
  input: BlockProfileInput;
};


export type MutationBanProfileArgs = {
  input: BanProfileInput;
};


export type MutationUpdateProfilePromptsArgs = {
  input: UpdateProfilePromptsInput;
};


export type MutationGenerateQuizArgs = {
  input: GenerateQuizInput;
};


export type MutationStoreQuizResultArgs = {
  input: QuizResultInput;
};


export type MutationUpdateQuizResultVisibilityArgs = {
  input: UpdateQuizResultVisibilityInput;
};


export type MutationProfileViewArgs = {
  input: ProfileViewInput;
};

/** The answer of a change that has nothing else to tell. */
export type Ack = {
  __typename?: 'Ack';
  success: Scalars['Boolean']['output'];
};

export type PaginatedChatChannels = {
  __typename?: 'PaginatedChatChannels';
  data: Array<ChatRoom>;
  total: Scalars['Int']['output'];
};

export type ChatRoomArtistProfile = {
  __typename?: 'ChatRoomArtistProfile';
  profileId: Scalars['Int']['output'];
  displayName: Scalars['String']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  avatarColourMix: Scalars['Int']['output'];
};

/** What a profile has to meet before it may join. */
export type ChatRoomJoinConditions = {
  __typename?: 'ChatRoomJoinConditions';
  satisfied: Scalars['Boolean']['output'];
  groups: Array<ChatRoomJoinConditionGroup>;
};

export type ChatRoomJoinConditionGroup = {
  __typename?: 'ChatRoomJoinConditionGroup';
  id: Scalars['String']['output'];
  order: Scalars['Int']['output'];
  type: ChatroomJoinConditionType;
  /** How the group combines with the others; the same on each, null for a lone group. */
  combinator?: Maybe<LogicalCombinator>;
  items: Array<ChatRoomJoinConditionItem>;
  satisfied: Scalars['Boolean']['output'];
};

export type ChatRoomJoinConditionItem = {
  __typename?: 'ChatRoomJoinConditionItem';
  /** A profile id, a country code or an item id, by the type of the group. */
  value: Scalars['String']['output'];
  satisfied: Scalars['Boolean']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  text: Scalars['String']['output'];
};

export type ChatRoomMember = {
  __typename?: 'ChatRoomMember';
  channelRole?: Maybe<ChatRoomRole>;
  joinedAt: Scalars['DateTime']['output'];
  profile: PublicProfile;
};

export type PaginatedChatRoomMembers = {
  __typename?: 'PaginatedChatRoomMembers';
  data: Array<ChatRoomMember>;
  total: Scalars['Int']['output'];
};

export type ChatRoomJoinRequest = {
  __typename?: 'ChatRoomJoinRequest';
  chatChannelId: Scalars['Int']['output'];
  createdAt: Scalars['DateTime']['output'];
  /** Who asks to join. */
  profile: PublicProfile;
  status: ChatroomMemberRequestStatus;
};

export type PaginatedChatRoomJoinRequests = {
  __typename?: 'PaginatedChatRoomJoinRequests';
  data: Array<ChatRoomJoinRequest>;
  total: Scalars['Int']['output'];
};

/** The private channel of two profiles. */
export type DirectMessageChannel = {
  __typename?: 'DirectMessageChannel';
  /** The channel's id on the chat service. */
  channelId: Scalars['String']['output'];
};

export type UnreadChatCounts = {
  __typename?: 'UnreadChatCounts';
  pendingMessageRequestsCount: Scalars['Int']['output'];
  unreadArtistChannelsCount: Scalars['Int']['output'];
  unreadPrivateChannelsCount: Scalars['Int']['output'];
};

export type JoinChatRoomInput = {
  /** The id on the chat service, here as in every `chatRoomId` and `chatRoomIds`. */
  chatRoomId: Scalars['String']['input'];
  profileId: Scalars['Int']['input'];
};

export type LeaveChatRoomInput = {
  chatRoomId: Scalars['String']['input'];
  profileId: Scalars['Int']['input'];
};

export type RequestToJoinChatChannelInput = {
  chatChannelId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
};

export type RespondChatChannelJoinRequestInput = {
  chatChannelId: Scalars['Int']['input'];
  decision: ChatChannelJoinRequestDecision;
  profileId: Scalars['Int']['input'];
  requesterProfileId: Scalars['Int']['input'];
};

export type ChangeChatChannelsPositionInput = {
  /** From the top down. */
  chatChannelIds: Array<Scalars['Int']['input']>;
};

export type CreateCommunityChatChannelInput = {
  name: Scalars['String']['input'];
  description: Scalars['String']['input'];
  image: Scalars['String']['input'];
  profileId: Scalars['Int']['input'];
  /** The primary artist first. */
  artistProfileIds: Array<Scalars['Int']['input']>;
  isPubliclyVisible: Scalars['Boolean']['input'];
  conditions?: InputMaybe<Array<ChatroomJoinConditionInput>>;
};

export type UpdateCommunityChatChannelInput = {
  chatChannelId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
  name?: InputMaybe<Scalars['String']['input']>;
  description?: InputMaybe<Scalars['String']['input']>;
  image?: InputMaybe<Scalars['String']['input']>;
  /** The primary artist first. */
  artistProfileIds: Array<Scalars['Int']['input']>;
  conditions?: InputMaybe<Array<ChatroomJoinConditionInput>>;
};

export type ChatroomJoinConditionInput = {
  type: ChatroomJoinConditionType;
  /** Profile ids, country codes or item ids, by the type. */
  conditions: Array<Scalars['String']['input']>;
  /** The same on each condition; absent from a lone one. */
  combinator?: InputMaybe<LogicalCombinator>;
};

export type KickChatChannelMemberInput = {
  chatRoomId: Scalars['String']['input'];
  /** The member to remove. */
  profileId: Scalars['Int']['input'];
};

export type MuteChatChannelMemberInput = {
  chatRoomId: Scalars['String']['input'];
  /** The member to mute. */
  profileId: Scalars['Int']['input'];
  timeoutMinutes: Scalars['Int']['input'];
};

export type SendDirectMessageRequestInput = {
  profileId: Scalars['Int']['input'];
  recipientProfileId: Scalars['Int']['input'];
  message: Scalars['String']['input'];
};

/** Answers the recipient's personal status. */
export type SendDirectMessageRequestWithStatusInput = {
  profileId: Scalars['Int']['input'];
  message: Scalars['String']['input'];
  recipientProfileId: Scalars['Int']['input'];
};

/** Reacts to one of the recipient's prompt answers. */
export type SendDirectMessageRequestWithPromptInput = {
  profileId: Scalars['Int']['input'];
  recipientProfileId: Scalars['Int']['input'];
  profilePromptId: Scalars['Int']['input'];
};

export type RespondDirectMessageRequestInput = {
  decision: DirectMessageResponseDecision;
  profileId: Scalars['Int']['input'];
  chatRoomId: Scalars['String']['input'];
};

export type ChatRoomShareItemInput = {
  itemId: Scalars['Int']['input'];
  itemReleaseId: Scalars['Int']['input'];
  chatRoomIds: Array<Scalars['String']['input']>;
  message: Scalars['String']['input'];
};

export type ChatRoomShareProfileInput = {
  /** The shared profile. */
  profileId: Scalars['Int']['input'];
  message: Scalars['String']['input'];
  chatRoomIds: Array<Scalars['String']['input']>;
};

export type ChatRoomShareChatRoomInput = {
  /** The shared channel. */
  chatRoomId: Scalars['String']['input'];
  chatRoomIds: Array<Scalars['String']['input']>;
  message: Scalars['String']['input'];
};

export type ChatRoomShareFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  chatRoomIds: Array<Scalars['String']['input']>;
  message: Scalars['String']['input'];
};

export type ItemRelations = {
  __typename?: 'ItemRelations';
  albums: Array<Item>;
  tracks: Array<Item>;
};

export type PaginatedItems = {
  __typename?: 'PaginatedItems';
  data: Array<Item>;
  total: Scalars['Int']['output'];
};

/** A collection wall. It lists only the occupied cells. */
export type Grid = {
  __typename?: 'Grid';
  gridId: Scalars['Int']['output'];
  profileId: Scalars['Int']['output'];
  profileHandle: Scalars['String']['output'];
  statistics: GridStatistics;
  vinyls: Array<GridItem>;
};

export type GridStatistics = {
  __typename?: 'GridStatistics';
  /** In seconds. */
  duration: Scalars['Float']['output'];
};

export type GridItem = {
  __typename?: 'GridItem';
  gridId: Scalars['Int']['output'];
  itemId: Scalars['Int']['output'];
  itemReleaseId: Scalars['Int']['output'];
  /** From 0 to 14. */
  position: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  description: Scalars['String']['output'];
  artistName: Scalars['String']['output'];
  artworkUrl: Scalars['String']['output'];
  explicit: Scalars['Boolean']['output'];
  releaseDate: Scalars['DateTime']['output'];
  /** In credits. */
  price?: Maybe<Scalars['Int']['output']>;
  content?: Maybe<ItemContent>;
};

export type PaginatedGrids = {
  __typename?: 'PaginatedGrids';
  data: Array<Grid>;
  total: Scalars['Int']['output'];
};

export type ItemTrackPage = {
  __typename?: 'ItemTrackPage';
  collaboration?: Maybe<Collaboration>;
  supporters: PaginatedItemSupporters;
  posts: PaginatedInvestorFeedPosts;
  ratings?: Maybe<ItemRatings>;
  featuredIn: PaginatedGrids;
  statistics?: Maybe<ItemStatistics>;
};

export type Collaboration = {
  __typename?: 'Collaboration';
  credits?: Maybe<Scalars['String']['output']>;
  collaborators: Array<Collaborator>;
};

export type Collaborator = {
  __typename?: 'Collaborator';
  profileId: Scalars['Int']['output'];
  handle: Scalars['String']['output'];
  displayName: Scalars['String']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  avatarColourMix: Scalars['Int']['output'];
};

export type ItemRatings = {
  __typename?: 'ItemRatings';
  average?: Maybe<Scalars['Float']['output']>;
  scores: Array<ItemRatingScore>;
};

export type ItemRatingScore = {
  __typename?: 'ItemRatingScore';
  score: Scalars['Float']['output'];
  value: Scalars['Int']['output'];
};

export type ItemStatistics = {
  __typename?: 'ItemStatistics';
  /** In credits. */
  amountSpent: Scalars['Int']['output'];
  collections: Scalars['Int']['output'];
  collectors: Scalars['Int']['output'];
  comments: Scalars['Int']['output'];
  listeners: Scalars['Int']['output'];
  shares: Scalars['Int']['output'];
  streams: Scalars['Int']['output'];
};

/** A profile that has collected a release. */
export type ItemSupporter = {
  __typename?: 'ItemSupporter';
  amountSpent: Scalars['Int']['output'];
  supportingSince: Scalars['DateTime']['output'];
  tier?: Maybe<Scalars['Int']['output']>;
  supportId: Scalars['Int']['output'];
  /** 1 for the first. */
  supporterNumber: Scalars['Int']['output'];
  profile: PublicProfile;
};

export type PaginatedItemSupporters = {
  __typename?: 'PaginatedItemSupporters';
  data: Array<ItemSupporter>;
  first?: Maybe<ItemSupporter>;
  top?: Maybe<ItemSupporter>;
  total: Scalars['Int']['output'];
};

/** A release that a profile has collected. */
export type SupportedItem = {
  __typename?: 'SupportedItem';
  amountSpent: Scalars['Int']['output'];
  supportingSince: Scalars['DateTime']['output'];
  tier?: Maybe<Scalars['Int']['output']>;
  supportId: Scalars['Int']['output'];
  supporterNumber: Scalars['Int']['output'];
  item: Item;
};

export type PaginatedSupportedItems = {
  __typename?: 'PaginatedSupportedItems';
  data: Array<SupportedItem>;
  total: Scalars['Int']['output'];
};

export type ProfileItemCheck = {
  __typename?: 'ProfileItemCheck';
  amountSpent: Scalars['Int']['output'];
  status: CheckCollectableStatus;
  options: Array<PurchaseItemOption>;
  topSupporter?: Maybe<ItemSupporter>;
};

export type PurchaseItemOption = {
  __typename?: 'PurchaseItemOption';
  artworkUrl: Scalars['String']['output'];
  itemReleaseId: Scalars['Int']['output'];
  price: Scalars['Int']['output'];
  priceOptions: Array<PriceOption>;
  provider: StreamingProvider;
  providerReleaseId?: Maybe<Scalars['String']['output']>;
  tierThresholds: Array<TierThreshold>;
};

export type PriceOption = {
  __typename?: 'PriceOption';
  amount: Scalars['Int']['output'];
  type: PriceOptionType;
};

export type TierThreshold = {
  __typename?: 'TierThreshold';
  startAmount: Scalars['Int']['output'];
  tier: Scalars['Int']['output'];
};

export type ItemReleasePurchase = {
  __typename?: 'ItemReleasePurchase';
  amountPaid: Scalars['Int']['output'];
  collectedItem?: Maybe<CollectedItem>;
  id: Scalars['Int']['output'];
  itemId: Scalars['Int']['output'];
  itemReleaseId: Scalars['Int']['output'];
  profileId: Scalars['Int']['output'];
  purchaseDate: Scalars['DateTime']['output'];
  status: Scalars['String']['output'];
  supporterNumber: Scalars['Int']['output'];
  supporterSince: Scalars['DateTime']['output'];
  tier?: Maybe<Scalars['Int']['output']>;
};

export type CollectedItem = {
  __typename?: 'CollectedItem';
  amountPaid: Scalars['Int']['output'];
  collectedItemId: Scalars['Int']['output'];
  collectorId: Scalars['Int']['output'];
  supporterNumber: Scalars['Int']['output'];
  tier?: Maybe<Scalars['Int']['output']>;
};

/** A play on the profile's connected streaming account. */
export type ItemStream = {
  __typename?: 'ItemStream';
  streamId: Scalars['Int']['output'];
  hidden: Scalars['Boolean']['output'];
  isBlurred?: Maybe<Scalars['Boolean']['output']>;
  streamedAt?: Maybe<Scalars['DateTime']['output']>;
  item: Item;
};

export type PaginatedItemStreams = {
  __typename?: 'PaginatedItemStreams';
  data: Array<ItemStream>;
  total: Scalars['Int']['output'];
};

export type CollectorProfile = {
  __typename?: 'CollectorProfile';
  statistics: CollectorProfileStatistics;
};

export type CollectorProfileStatistics = {
  __typename?: 'CollectorProfileStatistics';
  unplacedCollectablesInGrid: Scalars['Int']['output'];
  placedCollectablesInGrid: Scalars['Int']['output'];
};

export type PurchaseItemReleaseInput = {
  itemReleaseId: Scalars['Int']['input'];
  originGrid?: InputMaybe<Scalars['Int']['input']>;
  creditAmount: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
  itemId: Scalars['Int']['input'];
};

export type ClaimItemReleaseInput = {
  itemId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
  gridId?: InputMaybe<Scalars['Int']['input']>;
  itemReleaseId: Scalars['Int']['input'];
};

export type GridItemActionInput = {
  position: Scalars['Int']['input'];
  itemReleaseId: Scalars['Int']['input'];
};

export type GridReplaceInput = {
  itemReleases: Array<GridItemActionInput>;
};

export type SetItemStreamsHiddenInput = {
  streamIds: Array<Scalars['Int']['input']>;
};

export type ProfileBalances = {
  __typename?: 'ProfileBalances';
  credits?: Maybe<ObluneTokenBalance>;
  tastemaker?: Maybe<ObluneTokenBalance>;
};

export type ObluneTokenBalance = {
  __typename?: 'ObluneTokenBalance';
  balance: Scalars['Float']['output'];
  /** The total ever received. */
  historicalTotal?: Maybe<Scalars['Float']['output']>;
};

export type EarnPage = {
  __typename?: 'EarnPage';
  card: EarnCard;
  tasks?: Maybe<Array<ProfileTask>>;
  inviteFriends: EarnInviteFriends;
  dailyRewards?: Maybe<Challenge>;
  onboardingChecklist?: Maybe<Challenge>;
};

export type EarnCard = InitialEarnCard | CompletedEarnCard | CollectedEarnCard;

export type InitialEarnCard = {
  __typename?: 'InitialEarnCard';
  currentProgress: Scalars['Float']['output'];
  targetProgress: Scalars['Float']['output'];
};

export type CompletedEarnCard = {
  __typename?: 'CompletedEarnCard';
  currentProgress: Scalars['Float']['output'];
  targetProgress: Scalars['Float']['output'];
};

export type CollectedEarnCard = {
  __typename?: 'CollectedEarnCard';
  earningsBalance: Scalars['Float']['output'];
};

export type EarnInviteFriends = {
  __typename?: 'EarnInviteFriends';
  inviteCount: Scalars['Int']['output'];
  inviteCreditAmount: Scalars['Int']['output'];
};

export type ProfileTask = {
  __typename?: 'ProfileTask';
  type: ProfileTaskType;
  icon: Scalars['String']['output'];
  title: Scalars['String']['output'];
  state: ProfileTaskState;
  progress: Scalars['Int']['output'];
  goal?: Maybe<Scalars['Int']['output']>;
  creditAmount: Scalars['Int']['output'];
};

export type Challenge = {
  __typename?: 'Challenge';
  challengeCampaignId: ChallengeCampaign;
  name: Scalars['String']['output'];
  tasks: Array<ChallengeTask>;
  /** The reward of the whole campaign. */
  reward?: Maybe<ChallengeReward>;
};

export type ChallengeTask = {
  __typename?: 'ChallengeTask';
  challengeTaskId: Scalars['Int']['output'];
  actionType: ChallengeActionType;
  goal: Scalars['Int']['output'];
  /** The place among the campaign's tasks; for daily rewards the day. */
  position: Scalars['Int']['output'];
  progress?: Maybe<Scalars['Int']['output']>;
  reward?: Maybe<ChallengeReward>;
};

export type ChallengeReward = {
  __typename?: 'ChallengeReward';
  rewardId?: Maybe<Scalars['Int']['output']>;
  /** Credits, where it is null. */
  type?: Maybe<RewardType>;
  state?: Maybe<ProfileRewardState>;
  quantity: Scalars['Int']['output'];
  validUntil?: Maybe<Scalars['DateTime']['output']>;
  claimedAt?: Maybe<Scalars['DateTime']['output']>;
};

export type AccountProductBlast = {
  __typename?: 'AccountProductBlast';
  action: ProductActivateAction;
  remainingActivations: Scalars['Int']['output'];
  settings: BlastSettings;
  prices: Array<BlastPrice>;
};

export type BlastSettings = {
  __typename?: 'BlastSettings';
  periodicity: TimePeriod;
  nextRefresh?: Maybe<Scalars['DateTime']['output']>;
  allowance: Scalars['Int']['output'];
  recipients: Scalars['Int']['output'];
};

export type BlastPrice = {
  __typename?: 'BlastPrice';
  recipients: Scalars['Int']['output'];
  /** In credits. */
  price: Scalars['Int']['output'];
};

export type AccountProductVuviv = {
  __typename?: 'AccountProductVuviv';
  action: ProductActivateAction;
  remainingActivations: Scalars['Int']['output'];
  endsAt?: Maybe<Scalars['DateTime']['output']>;
  startsAt?: Maybe<Scalars['DateTime']['output']>;
  refresh: VuvivRefresh;
  prices: Array<VuvivPrice>;
};

export type VuvivRefresh = {
  __typename?: 'VuvivRefresh';
  durationInSeconds: Scalars['Int']['output'];
  periodicity: TimePeriod;
  nextRefresh?: Maybe<Scalars['DateTime']['output']>;
  allowance: Scalars['Int']['output'];
};

export type VuvivPrice = {
  __typename?: 'VuvivPrice';
  durationInSeconds: Scalars['Int']['output'];
  /** In credits. */
  price: Scalars['Int']['output'];
};

export type BlastActivation = {
  __typename?: 'BlastActivation';
  success: Scalars['Boolean']['output'];
  errorCode?: Maybe<Scalars['String']['output']>;
  /** Faces for the sending animation. */
  pictures?: Maybe<Array<Scalars['String']['output']>>;
  processed?: Maybe<AccountProductBlast>;
};

export type VuvivActivation = {
  __typename?: 'VuvivActivation';
  success: Scalars['Boolean']['output'];
  errorCode?: Maybe<Scalars['String']['output']>;
  activated?: Maybe<AccountProductVuviv>;
};

export type AdWatchedInput = {
  profileId: Scalars['Int']['input'];
  adType: AdType;
  adSource: AdWatchedSource;
};

export type ReportChallengeActionInput = {
  actionType: ChallengeActionType;
  profileId: Scalars['Int']['input'];
};

export type ActivateBlastInput = {
  message: Scalars['String']['input'];
  screen?: InputMaybe<ServerNavigationScreen>;
  creditAmount?: InputMaybe<Scalars['Int']['input']>;
  rewardId?: InputMaybe<Scalars['Int']['input']>;
  ageFrom?: InputMaybe<Scalars['Int']['input']>;
  ageTo?: InputMaybe<Scalars['Int']['input']>;
  countryCodes?: InputMaybe<Array<Scalars['String']['input']>>;
  genders?: InputMaybe<Array<Gender>>;
  selectedProfileIds?: InputMaybe<Array<Scalars['Int']['input']>>;
};

export type ActivateProductInput = {
  creditAmount?: InputMaybe<Scalars['Int']['input']>;
  rewardId?: InputMaybe<Scalars['Int']['input']>;
};

export type HomePage = {
  __typename?: 'HomePage';
  cards: Array<CardSection>;
};

export type CardSection = {
  __typename?: 'CardSection';
  /** How the card was ranked. */
  explain?: Maybe<Scalars['JSON']['output']>;
  data: HomeCard;
};

/** The home deck shows people alone, and passes the other kinds over. */
export type HomeCard = CardMeetProfileMusicMatch | CardMusicMeetProfile | CardArtistChatRoom | CardMeetProfileChannelsGallery;

export type CardArtistChatRoom = {
  __typename?: 'CardArtistChatRoom';
  chatRoom: ChatRoom;
};

export type CardMeetProfileChannelsGallery = {
  __typename?: 'CardMeetProfileChannelsGallery';
  profileId: Scalars['Int']['output'];
  chatChannels: Array<ChatRoom>;
};

export type CardMeetProfileMusicMatch = {
  __typename?: 'CardMeetProfileMusicMatch';
  profileId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  handle: Scalars['String']['output'];
  age?: Maybe<Scalars['Int']['output']>;
  picture?: Maybe<Scalars['String']['output']>;
  isOnline: Scalars['Boolean']['output'];
  isVerified: Scalars['Boolean']['output'];
  /** From 0 to 1. */
  score: Scalars['Float']['output'];
  location?: Maybe<Scalars['String']['output']>;
  context: Array<CardContext>;
  friendshipStatus?: Maybe<FriendshipStatus>;
  description?: Maybe<Scalars['String']['output']>;
};

export type CardMusicMeetProfile = {
  __typename?: 'CardMusicMeetProfile';
  profileId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  age?: Maybe<Scalars['Int']['output']>;
  location?: Maybe<Scalars['String']['output']>;
  picture?: Maybe<Scalars['String']['output']>;
  pictures: Array<Scalars['String']['output']>;
  handle: Scalars['String']['output'];
  isOnline: Scalars['Boolean']['output'];
  isVerified: Scalars['Boolean']['output'];
  context: Array<CardContext>;
  personalStatus?: Maybe<ProfilePersonalStatus>;
  backgroundColour: Scalars['String']['output'];
  friendshipStatus?: Maybe<FriendshipStatus>;
  chatChannels: Array<ChatRoom>;
};

/** What a card tells beside the person. */
export type CardContext = CardContextCommonChatroom | CardContextPromptTrack | CardContextQuizScoreResult | CardContextMusicScore | CardContextTrackPost | CardContextPhotoPost | CardContextInvestorFeedPost | CardContextLatestRelease;

export type CardContextCommonChatroom = {
  __typename?: 'CardContextCommonChatroom';
  externalChannelId: Scalars['String']['output'];
  chatChannelId?: Maybe<Scalars['Int']['output']>;
  name: Scalars['String']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  tagColour: Scalars['String']['output'];
};

export type CardContextPromptTrack = {
  __typename?: 'CardContextPromptTrack';
  emoji: Scalars['String']['output'];
  profilePromptId: Scalars['Int']['output'];
  promptTrackId: Scalars['Int']['output'];
  promptText: Scalars['String']['output'];
  trackArtist: Scalars['String']['output'];
  trackCover: Scalars['String']['output'];
  trackName: Scalars['String']['output'];
  trackUrl: Scalars['String']['output'];
};

export type CardContextQuizScoreResult = {
  __typename?: 'CardContextQuizScoreResult';
  maximumScore: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  picture: Scalars['String']['output'];
  quizSubjectId: Scalars['Int']['output'];
  ranking?: Maybe<Scalars['Int']['output']>;
  percentile?: Maybe<Scalars['Float']['output']>;
  score: Scalars['Int']['output'];
  timeSpentMilliseconds: Scalars['Int']['output'];
  colour: Scalars['String']['output'];
};

export type CardContextMusicScore = {
  __typename?: 'CardContextMusicScore';
  /** From 0 to 1; 0 means that there is none. */
  musicScore: Scalars['Float']['output'];
  chatChannels: Array<ChatRoom>;
  profileId: Scalars['Int']['output'];
};

export type CardContextTrackPost = {
  __typename?: 'CardContextTrackPost';
  artistName: Scalars['String']['output'];
  multimediaUrl: Scalars['String']['output'];
  name: Scalars['String']['output'];
  pictureUrl: Scalars['String']['output'];
  rating?: Maybe<Scalars['Float']['output']>;
  text: Scalars['String']['output'];
  postType: FeedPostMainType;
};

export type CardContextPhotoPost = {
  __typename?: 'CardContextPhotoPost';
  photos: Array<Scalars['String']['output']>;
  text: Scalars['String']['output'];
};

export type CardContextInvestorFeedPost = {
  __typename?: 'CardContextInvestorFeedPost';
  feedPostId: Scalars['Int']['output'];
  song?: Maybe<InvestorFeedSong>;
};

export type CardContextLatestRelease = {
  __typename?: 'CardContextLatestRelease';
  item: Item;
};

/** A person whose identity is withheld comes as an anonymous friend. */
export type FriendEntry = Friend | AnonymousFriend;

export type Friend = {
  __typename?: 'Friend';
  profileId: Scalars['Int']['output'];
  handle: Scalars['String']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  displayName: Scalars['String']['output'];
  chatChannels?: Maybe<Array<ChatRoom>>;
  friendshipStatus?: Maybe<FriendshipStatus>;
  /** The viewing profile's own friendship with this person. */
  watcherFriendshipStatus?: Maybe<FriendshipStatus>;
  friendshipCreatedAt?: Maybe<Scalars['DateTime']['output']>;
  isOnline: Scalars['Boolean']['output'];
  avatarColourMix: Scalars['Int']['output'];
  musicScore?: Maybe<Scalars['Float']['output']>;
};

export type AnonymousFriend = {
  __typename?: 'AnonymousFriend';
  picture?: Maybe<Scalars['String']['output']>;
  chatChannels?: Maybe<Array<ChatRoom>>;
  friendshipCreatedAt?: Maybe<Scalars['DateTime']['output']>;
  friendshipStatus?: Maybe<FriendshipStatus>;
  isOnline: Scalars['Boolean']['output'];
  musicScore?: Maybe<Scalars['Float']['output']>;
};

export type InviteFriendsPage = {
  __typename?: 'InviteFriendsPage';
  currentInvites?: Maybe<Scalars['Int']['output']>;
  gates: Array<InviteFriendsGate>;
};

export type InviteFriendsGate = {
  __typename?: 'InviteFriendsGate';
  context: InviteFriendsGateContext;
  requiredInvites: Scalars['Int']['output'];
  met: Scalars['Boolean']['output'];
};

export type AddFriendInput = {
  profileId: Scalars['Int']['input'];
  friendProfileId: Scalars['Int']['input'];
};

export type IgnoreFriendInput = {
  profileId: Scalars['Int']['input'];
  friendProfileId: Scalars['Int']['input'];
};

export type RemoveFriendInput = {
  profileId: Scalars['Int']['input'];
  friendProfileId: Scalars['Int']['input'];
};

export type SkipFriendInput = {
  profileId: Scalars['Int']['input'];
  friendProfileId: Scalars['Int']['input'];
};

export type AdType =
  | 'BANNER'
  | 'INTERSTITIAL'
  | 'MREC'
  | 'NATIVE'
  | 'REWARDED';

export type AdWatchedSource =
  | 'EARN'
  | 'FRIENDS'
  | 'HOME'
  | 'MESSAGE_REQUESTS'
  | 'QUIZ'
  | 'REWIND'
  | 'SECRET_ADMIRERS_REQUESTS'
  | 'SECRET_ADMIRERS_VIEWERS'
  | 'VIEWERS';

export type Apps =
  | 'Mobile'
  | 'Web';

export type BlockStatus =
  | 'BIDIRECTIONAL'
  | 'BLOCKED_BY'
  | 'BLOCKING';

export type ChallengeActionType =
  | 'ADD_PROFILE_BIO'
  | 'ADD_PROFILE_FRIEND'
  | 'ADD_PROFILE_PICTURE'
  | 'CONFIRM_SIGN_IN'
  | 'SEND_ARTIST_CHAT_CHANNEL_MESSAGE'
  | 'SEND_PRIVATE_CHAT_CHANNEL_MESSAGE'
  | 'SIGN_IN';

export type ChallengeCampaign =
  | 'DailyRewards'
  | 'OnboardingRewards';

export type ChatChannelJoinRequestDecision =
  | 'ACCEPTED'
  | 'REJECTED';

export type ChatChannelType =
  | 'ARTIST'
  | 'COMMUNITY'
  | 'GLOBAL'
  | 'ITEM'
  | 'PRIVATE';

export type ChatChannelsSortBy =
  | 'CREATED_AT'
  | 'MEMBER_COUNT';

export type ChatRoomRole =
  | 'ADMIN'
  | 'MODERATOR';

export type ChatRoomServerMessageTrigger =
  | 'BulkDM';

export type ChatRoomServerMessageType =
  | 'ChatRoomCreated'
  | 'CollectableCollected'
  | 'ItemCollected'
  | 'MemberMessageFailed'
  | 'PersonalStatusReplied'
  | 'PromptLiked'
  | 'SharedArtist'
  | 'SharedChatRoom'
  | 'SharedCollectableItem'
  | 'SharedFeedPost'
  | 'SharedItem'
  | 'SharedProfile'
  | 'StoryReplied'
  | 'Text';

export type ChatroomJoinConditionType =
  | 'COLLECT_ITEM'
  | 'FOLLOW_ARTIST'
  | 'LOCATION';

export type ChatroomMemberRequestStatus =
  | 'ACCEPTED'
  | 'PENDING'
  | 'REJECTED';

export type CheckCollectableStatus =
  | 'Available'
  | 'Collected'
  | 'FreeVinyl'
  | 'PreviewOnly'
  | 'SupportMore'
  | 'Unavailable';

export type DirectMessageResponseDecision =
  | 'Accept'
  | 'Block'
  | 'Decline';

export type DspConnectionProvider =
  | 'AppleMusic'
  | 'Spotify'
  | 'Unknown';

export type DspConnectionStatus =
  | 'CONNECTED'
  | 'DISCONNECTED'
  | 'NOT_CONNECTED';

export type FeedPostMainType =
  | 'POST'
  | 'PRODUCT_UPDATE'
  | 'REVIEW';

export type FeedScope =
  | 'ALL'
  | 'FRIENDS'
  | 'PROFILE';

export type FriendshipStatus =
  | 'IGNORED'
  | 'MUTUAL'
  | 'PENDING';

export type Gender =
  | 'FEMALE'
  | 'MALE'
  | 'NON_BINARY';

export type HomeCardTypeFilter =
  | 'CardArtistChatRoom'
  | 'CardMeetMusicMatch'
  | 'CardMeetProfileChannelsGallery'
  | 'CardMusicMeetProfile';

export type IdentifierProvider =
  | 'APPLE_MUSIC'
  | 'HEURISTIC'
  | 'MUSIC_STORY'
  | 'SEVEN_DIGITAL'
  | 'SPOTIFY'
  | 'UNKNOWN';

export type IdentityVerificationFailureReason =
  | 'AgeMismatch'
  | 'CelebrityDetected'
  | 'FingerNotDetected'
  | 'NotASelfie'
  | 'NotSamePerson';

export type InviteFriendsGateContext =
  | 'DailyRewards'
  | 'DspRecentlyPlayed'
  | 'LocationFiltering'
  | 'MusicQuizLives'
  | 'ProfileViewers'
  | 'Stories';

export type ItemMainType =
  | 'Album'
  | 'Track';

export type ItemSupporterSort =
  | 'CollectedAtAsc'
  | 'CollectedAtDesc'
  | 'CreditsDesc';

export type JoinedChatChannelSortBy =
  | 'COMMONALITY'
  | 'DEFAULT';

export type LogicalCombinator =
  | 'AND'
  | 'OR';

export type NotificationMessageAge =
  | 'New'
  | 'Old'
  | 'SevenDays'
  | 'ThirtyDays';

export type NotificationMessageType =
  | 'CHAT_CHANNEL_JOIN_REQUEST'
  | 'CHAT_CHANNEL_JOIN_REQUEST_RESPONDED'
  | 'COLLECTOR_ITEM_NEW_TOP_COLLECTOR'
  | 'COMMENT_LIKED'
  | 'COMMENT_REPLIED'
  | 'CREATOR_ITEM_FIRST_COLLECTOR'
  | 'CREATOR_ITEM_NEW_TOP_COLLECTOR'
  | 'EVENT_TICKET'
  | 'FEED_POST_COMMENTED'
  | 'FEED_POST_COMMENT_REPLIED'
  | 'FEED_POST_LIKED'
  | 'FEED_POST_MENTIONED'
  | 'FEED_POST_REPOSTED'
  | 'FOLLOWED_PROFILE_ITEM_ADDED_TO_GRID'
  | 'FOLLOWED_PROFILE_ITEM_BOUGHT'
  | 'ITEM_COMMENTED'
  | 'ITEM_LIKED'
  | 'ITEM_SOLD'
  | 'ITEM_SOLD_FROM_GRID'
  | 'ITEM_SUPPORT_MORE'
  | 'PROFILE_FOLLOW';

export type PollVoteStatus =
  | 'Closed'
  | 'Open'
  | 'Voted';

export type PriceOptionType =
  | 'Free'
  | 'Step'
  | 'Suggested';

export type ProductActivateAction =
  | 'Allowance'
  | 'Disabled'
  | 'Purchase';

export type ProfileFollowDirection =
  | 'Followers'
  | 'Following';

export type ProfileMediaFailureReason =
  | 'CELEBRITY'
  | 'NO_FACE'
  | 'NSFW';

export type ProfileMediaStatus =
  | 'APPROVED'
  | 'APPROVED_CLEAN'
  | 'PENDING'
  | 'REJECTED'
  | 'WARNING';

export type ProfileMediaWarningReason =
  | 'CELEBRITY'
  | 'LOW_LIGHTING'
  | 'LOW_QUALITY'
  | 'MULTIPLE_PEOPLE'
  | 'NO_FACE';

export type ProfileRewardState =
  | 'CLAIMED'
  | 'EXPIRED'
  | 'UNCLAIMED';

export type ProfileTaskState =
  | 'COMPLETED'
  | 'IN_PROGRESS';

export type ProfileTaskType =
  | 'ADS_WATCHED'
  | 'ARTIST_CHANNEL_MESSAGE'
  | 'DIRECT_MESSAGE'
  | 'PROFILE_BIO'
  | 'PROFILE_FOLLOW'
  | 'PROFILE_FRIENDS'
  | 'PROFILE_PICTURE';

export type ProfileType =
  | 'ARTIST'
  | 'COLLECTOR'
  | 'LABEL'
  | 'PLATFORM';

export type PublicPreSignedAsset =
  | 'SignUp';

export type PurchaseTier =
  | 'Black'
  | 'Blue'
  | 'White';

export type ResourceType =
  | 'Album'
  | 'Track';

export type RewardType =
  | 'BLAST'
  | 'CREDIT'
  | 'VUVIV'
  | 'VINYL';

export type RoleLevel =
  | 'ADMIN'
  | 'MODERATOR';

export type ServerNavigationScreen =
  | 'Album_Activity'
  | 'Album_Tracks'
  | 'Chat'
  | 'Chat_Initiate_Request'
  | 'Chat_Requests'
  | 'Earn'
  | 'Feed_Landing'
  | 'Feed_Post'
  | 'Feed_Post_Reply'
  | 'Friends'
  | 'Home'
  | 'Player_Track'
  | 'Player_Track_Collectors'
  | 'Player_Track_Comments'
  | 'Player_Track_FeaturedIn'
  | 'Player_Track_SeeMore'
  | 'PrivateProfile_Edit'
  | 'PrivateProfile_EditPhotos'
  | 'PrivateProfile_Grid_Share'
  | 'PrivateProfile_Landing'
  | 'Profile_Activity'
  | 'Profile_Collectors'
  | 'Profile_FeaturedIn'
  | 'Profile_Landing'
  | 'Profile_Messages'
  | 'Profile_Releases'
  | 'Profile_Viewers'
  | 'QuizHome'
  | 'QuizSubject'
  | 'QuizSubjectLeaderBoard'
  | 'Tickets';

export type SongPollVoteStatus =
  | 'NotVoted'
  | 'Voted';

export type StreamingProvider =
  | 'APPLE_MUSIC'
  | 'OBLUNE'
  | 'SEVEN_DIGITAL'
  | 'SPOTIFY';

export type TimePeriod =
  | 'Day'
  | 'Month'
  | 'Week'
  | 'Year';

export type TrackPostCategory =
  | 'HIDDEN_GEM'
  | 'HOT_TAKE'
  | 'ON_REPEAT'
  | 'REVIEW';

export type UserSignedAssetType =
  | 'Cover'
  | 'Item'
  | 'Profile';

export type InvestorFeedPost = {
  __typename?: 'InvestorFeedPost';
  /** Mentions stand in it as =[profileId:handle]. */
  text: Scalars['String']['output'];
  feedPostId: Scalars['Int']['output'];
  likeCount: Scalars['Int']['output'];
  isLiked: Scalars['Boolean']['output'];
  createdAt: Scalars['DateTime']['output'];
  replyCount: Scalars['Int']['output'];
  repostCount?: Maybe<Scalars['Int']['output']>;
  isReposted?: Maybe<Scalars['Boolean']['output']>;
  deletedAt?: Maybe<Scalars['DateTime']['output']>;
  /** Why the post was recommended: scores and weights by name, as texts. */
  explain?: Maybe<Scalars['JSON']['output']>;
  /** 0.5 to 5 stars, for reviews. */
  rating?: Maybe<Scalars['Float']['output']>;
  isBlurred?: Maybe<Scalars['Boolean']['output']>;
  release?: Maybe<ItemRelease>;
  /** The release that the post is about. */
  item?: Maybe<Item>;
  author: PublicProfile;
  song?: Maybe<InvestorFeedSong>;
  photos: Array<Scalars['String']['output']>;
  videos: Array<FeedPostVideo>;
  poll?: Maybe<InvestorFeedPostSongsPoll>;
  postType: FeedPostMainType;
  /** The tagged artists. */
  artists?: Maybe<Array<PublicProfile>>;
  /** Set for a repost, which quotes the original when it has a text of its own. */
  originalPost?: Maybe<InvestorFeedPost>;
};

export type PaginatedInvestorFeedPosts = {
  __typename?: 'PaginatedInvestorFeedPosts';
  data: Array<InvestorFeedPost>;
  total: Scalars['Int']['output'];
};

export type ItemRelease = {
  __typename?: 'ItemRelease';
  itemId: Scalars['Int']['output'];
  itemReleaseId: Scalars['Int']['output'];
};

export type FeedPostVideo = {
  __typename?: 'FeedPostVideo';
  url: Scalars['String']['output'];
  posterUrl?: Maybe<Scalars['String']['output']>;
};

export type InvestorFeedSong = {
  __typename?: 'InvestorFeedSong';
  artistName: Scalars['String']['output'];
  /** The preview audio. */
  multimediaUrl: Scalars['String']['output'];
  name: Scalars['String']['output'];
  pictureUrl: Scalars['String']['output'];
  feedSongId: Scalars['Int']['output'];
  provider: StreamingProvider;
};

export type InvestorFeedPostSongsPoll = {
  __typename?: 'InvestorFeedPostSongsPoll';
  status: PollVoteStatus;
  songs: Array<InvestorFeedPostSongPoll>;
};

export type InvestorFeedPostSongPoll = {
  __typename?: 'InvestorFeedPostSongPoll';
  feedSongId: Scalars['Int']['output'];
  artistName: Scalars['String']['output'];
  /** The preview audio. */
  multimediaUrl: Scalars['String']['output'];
  name: Scalars['String']['output'];
  pictureUrl: Scalars['String']['output'];
  provider: StreamingProvider;
  status: SongPollVoteStatus;
  votes: Scalars['Int']['output'];
};

export type InvestorFeedPostReply = {
  __typename?: 'InvestorFeedPostReply';
  author: PublicProfile;
  createdAt: Scalars['DateTime']['output'];
  deletedAt?: Maybe<Scalars['DateTime']['output']>;
  feedPostId: Scalars['Int']['output'];
  feedPostReplyId: Scalars['Int']['output'];
  /** Null for a reply to the post itself. */
  parentFeedPostReplyId?: Maybe<Scalars['Int']['output']>;
  text: Scalars['String']['output'];
  likeCount: Scalars['Int']['output'];
  replyCount: Scalars['Int']['output'];
  isLiked: Scalars['Boolean']['output'];
};

export type ProfileFeedPostReply = {
  __typename?: 'ProfileFeedPostReply';
  post: InvestorFeedPost;
  reply: InvestorFeedPostReply;
};

export type FeedPostAck = {
  __typename?: 'FeedPostAck';
  success: Scalars['Boolean']['output'];
  /** Null when the post was refused, or has been deleted since the same request made it. */
  post?: Maybe<InvestorFeedPost>;
};

export type ProfileStories = {
  __typename?: 'ProfileStories';
  profile: PublicProfile;
  stories: Array<Story>;
};

/** A track that a friend played. */
export type Story = {
  __typename?: 'Story';
  id: Scalars['Int']['output'];
  title: Scalars['String']['output'];
  artist: Scalars['String']['output'];
  imageUrl: Scalars['String']['output'];
  coverColour: Scalars['String']['output'];
  playedAt: Scalars['DateTime']['output'];
  itemId?: Maybe<Scalars['Int']['output']>;
  hasSeen: Scalars['Boolean']['output'];
  /** Locked, and shown blurred. */
  isBlurred: Scalars['Boolean']['output'];
  provider?: Maybe<StreamingProvider>;
  providerItemId?: Maybe<Scalars['String']['output']>;
};

export type InvestorFeedPostInput = {
  profileId: Scalars['Int']['input'];
  text: Scalars['String']['input'];
  postType: FeedPostMainType;
  /** 0.5 to 5 stars, for reviews. */
  rating?: InputMaybe<Scalars['Float']['input']>;
  artistProfileIds?: InputMaybe<Array<Scalars['Int']['input']>>;
  feedSongId?: InputMaybe<Scalars['Int']['input']>;
  photos?: InputMaybe<Array<Scalars['String']['input']>>;
  /** The feed song ids of a poll, in their order. */
  pollSongs?: InputMaybe<Array<Scalars['Int']['input']>>;
  videos?: InputMaybe<Array<Scalars['String']['input']>>;
};

export type CreateItemPostInput = {
  profileId: Scalars['Int']['input'];
  /** 0.5 to 5 stars. */
  rating: Scalars['Float']['input'];
  itemId: Scalars['Int']['input'];
  text: Scalars['String']['input'];
  postType: FeedPostMainType;
};

export type ReplyFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  /** The reply that is answered. */
  feedPostReplyId?: InputMaybe<Scalars['Int']['input']>;
  text: Scalars['String']['input'];
  profileId: Scalars['Int']['input'];
};

export type DeleteInvestorFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  /** The author, also when an administrator deletes the post. */
  profileId: Scalars['Int']['input'];
};

export type DeleteReplyFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  feedPostReplyId: Scalars['Int']['input'];
  /** The author, also when an administrator deletes the reply. */
  profileId: Scalars['Int']['input'];
};

export type LikeFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
};

export type UnlikeFeedPostInput = {
  profileId: Scalars['Int']['input'];
  feedPostId: Scalars['Int']['input'];
};

export type LikeFeedPostReplyInput = {
  profileId: Scalars['Int']['input'];
  feedPostId: Scalars['Int']['input'];
  feedPostReplyId: Scalars['Int']['input'];
};

export type UnlikeFeedPostReplyInput = {
  profileId: Scalars['Int']['input'];
  feedPostReplyId: Scalars['Int']['input'];
  feedPostId: Scalars['Int']['input'];
};

export type RepostFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
  /** Makes the repost a quote. */
  text?: InputMaybe<Scalars['String']['input']>;
};

export type UnrepostFeedPostInput = {
  feedPostId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
};

export type FeedPostActionInput = {
  profileId: Scalars['Int']['input'];
  feedPostId: Scalars['Int']['input'];
};

export type VoteFeedPostPollInput = {
  feedPostId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
  /** The feed song id of the choice. */
  votedOptionId: Scalars['Int']['input'];
};

export type MarkStoriesAsSeenInput = {
  storyIds: Array<Scalars['Int']['input']>;
};

export type SendStoryReplyMessageInput = {
  profileId: Scalars['Int']['input'];
  storyId: Scalars['Int']['input'];
  message: Scalars['String']['input'];
};

export type DspConnections = {
  __typename?: 'DspConnections';
  connections?: Maybe<Array<DspConnection>>;
};

export type DspConnection = {
  __typename?: 'DspConnection';
  provider: DspConnectionProvider;
  status: DspConnectionStatus;
  /** Details of the synchronisation. */
  explain?: Maybe<Scalars['JSON']['output']>;
};

export type DeveloperToken = {
  __typename?: 'DeveloperToken';
  token: Scalars['String']['output'];
};

export type AppleMusicDspConnectInput = {
  userToken: Scalars['String']['input'];
};

export type DisconnectDspInput = {
  provider: DspConnectionProvider;
};

export type ProfileMessages = {
  __typename?: 'ProfileMessages';
  count: Scalars['Int']['output'];
};


export type ProfileMessagesCountArgs = {
  period: NotificationMessageAge;
};

export type Message = {
  __typename?: 'Message';
  id: Scalars['Int']['output'];
  mainImage?: Maybe<Scalars['String']['output']>;
  secondaryImage?: Maybe<Scalars['String']['output']>;
  message: Scalars['String']['output'];
  sentAt: Scalars['DateTime']['output'];
  icon?: Maybe<Scalars['String']['output']>;
  navigationScreen?: Maybe<ServerNavigationScreen>;
  navigationData?: Maybe<Scalars['JSON']['output']>;
  messageType: NotificationMessageType;
};

export type OnboardingSteps = {
  __typename?: 'OnboardingSteps';
  appOnboarded: Scalars['Boolean']['output'];
  /** What is still to be shown, in order. */
  steps: Array<OnboardingStep>;
};

export type OnboardingStep = {
  __typename?: 'OnboardingStep';
  step: Scalars['String']['output'];
  data?: Maybe<Scalars['JSON']['output']>;
};

export type PublicProfilePage = {
  __typename?: 'PublicProfilePage';
  isArtist: Scalars['Boolean']['output'];
  profile: PublicProfile;
  prompts?: Maybe<Array<ProfilePrompt>>;
  socialMedia?: Maybe<SocialMedia>;
  quizResults?: Maybe<Array<QuizProfileBestResult>>;
  posts?: Maybe<PaginatedInvestorFeedPosts>;
  feedPosts?: Maybe<PaginatedInvestorFeedPosts>;
  grid?: Maybe<Grid>;
  streamed?: Maybe<PaginatedItemStreams>;
  ownedTracks?: Maybe<PaginatedItems>;
  ownedAlbums?: Maybe<PaginatedItems>;
  topSupportedArtists?: Maybe<Array<SupportedArtist>>;
  topSupportedItems?: Maybe<Array<SupportedItem>>;
  supporters?: Maybe<Array<ArtistSupporter>>;
  featuredIn?: Maybe<PaginatedGrids>;
  chatChannels?: Maybe<PaginatedChatChannels>;
};

export type Follower = {
  __typename?: 'Follower';
  profileId: Scalars['Int']['output'];
  displayName: Scalars['String']['output'];
  handle: Scalars['String']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  avatarColourMix: Scalars['Int']['output'];
  isFollowing?: Maybe<Scalars['Boolean']['output']>;
};

export type PaginatedFollowers = {
  __typename?: 'PaginatedFollowers';
  data: Array<Follower>;
  total: Scalars['Int']['output'];
};

export type ArtistSupporter = {
  __typename?: 'ArtistSupporter';
  /** Credits spent on the artist's releases. */
  amountSpent: Scalars['Int']['output'];
  supportingSince: Scalars['DateTime']['output'];
  tier?: Maybe<Scalars['Int']['output']>;
  supportId: Scalars['Int']['output'];
  /** 1 is the first supporter. */
  supporterNumber: Scalars['Int']['output'];
  profile: PublicProfile;
};

export type PaginatedArtistSupporters = {
  __typename?: 'PaginatedArtistSupporters';
  data: Array<ArtistSupporter>;
  total: Scalars['Int']['output'];
};

export type SupportedArtist = {
  __typename?: 'SupportedArtist';
  /** Credits spent on the artist's releases. */
  amountSpent: Scalars['Int']['output'];
  supportingSince: Scalars['DateTime']['output'];
  tier?: Maybe<Scalars['Int']['output']>;
  supportId: Scalars['Int']['output'];
  /** 1 is the first supporter. */
  supporterNumber: Scalars['Int']['output'];
  /** The artist. */
  profile: PublicProfile;
};

export type PaginatedSupportedArtists = {
  __typename?: 'PaginatedSupportedArtists';
  data: Array<SupportedArtist>;
  total: Scalars['Int']['output'];
};

export type Prompt = {
  __typename?: 'Prompt';
  id: Scalars['Int']['output'];
  prompt: Scalars['String']['output'];
  emoji: Scalars['String']['output'];
  priority?: Maybe<Scalars['Int']['output']>;
};

export type PromptTrack = {
  __typename?: 'PromptTrack';
  /** The track's id at the source it was chosen from. */
  externalId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  artist: Scalars['String']['output'];
  previewUrl: Scalars['String']['output'];
  imageUrl: Scalars['String']['output'];
};

/** A profile's answer to a prompt. */
export type ProfilePrompt = {
  __typename?: 'ProfilePrompt';
  id: Scalars['Int']['output'];
  prompt: Scalars['String']['output'];
  promptId: Scalars['Int']['output'];
  emoji: Scalars['String']['output'];
  track: PromptTrack;
};

export type FollowManyInput = {
  profileId: Scalars['Int']['input'];
  followeeIds: Array<Scalars['Int']['input']>;
};

export type FollowConnectionInput = {
  profileId: Scalars['Int']['input'];
  followeeId: Scalars['Int']['input'];
};

export type BlockProfileInput = {
  profileId: Scalars['Int']['input'];
  blockedProfileId: Scalars['Int']['input'];
};

export type BanProfileInput = {
  /** The profile to ban. */
  profileId: Scalars['Int']['input'];
  reason: Scalars['String']['input'];
};

/** Replaces all answers of the profile. */
export type UpdateProfilePromptsInput = {
  profileId: Scalars['Int']['input'];
  prompts: Array<ProfilePromptInput>;
};

export type ProfilePromptInput = {
  promptId: Scalars['Int']['input'];
  promptTrack: PromptTrackInput;
};

export type PromptTrackInput = {
  artist: Scalars['String']['input'];
  externalId: Scalars['Int']['input'];
  imageUrl: Scalars['String']['input'];
  name: Scalars['String']['input'];
  previewUrl: Scalars['String']['input'];
};

export type QuizGeneration = {
  __typename?: 'QuizGeneration';
  success: Scalars['Boolean']['output'];
  errorCode?: Maybe<Scalars['String']['output']>;
  message?: Maybe<Scalars['String']['output']>;
  quiz?: Maybe<Quiz>;
};

export type Quiz = {
  __typename?: 'Quiz';
  quizId: Scalars['Int']['output'];
  colour: Scalars['String']['output'];
  maximumScore: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  picture: Scalars['String']['output'];
  /** In playing order. */
  questions: Array<QuizQuestion>;
};

export type QuizQuestion = {
  __typename?: 'QuizQuestion';
  correctOptionId: Scalars['Int']['output'];
  /** The preview that plays while the question is open. */
  multimedia: Scalars['String']['output'];
  options: Array<QuizQuestionOption>;
};

export type QuizQuestionOption = {
  __typename?: 'QuizQuestionOption';
  name: Scalars['String']['output'];
  optionId: Scalars['Int']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  icon?: Maybe<Scalars['String']['output']>;
};

export type QuizSubject = {
  __typename?: 'QuizSubject';
  id: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  colour: Scalars['String']['output'];
  picture: Scalars['String']['output'];
  /** Names a subject with a role of its own. */
  quizSubjectKey?: Maybe<Scalars['String']['output']>;
};

export type QuizSubjects = {
  __typename?: 'QuizSubjects';
  data: Array<QuizSubject>;
};

export type QuizSubjectResult = {
  __typename?: 'QuizSubjectResult';
  id: Scalars['Int']['output'];
  maximumScore: Scalars['Int']['output'];
  profileId: Scalars['Int']['output'];
  score: Scalars['Int']['output'];
  timeSpentMilliseconds: Scalars['Int']['output'];
  ranking?: Maybe<QuizSubjectRanking>;
  location?: Maybe<IsoCode>;
  hidden?: Maybe<Scalars['Boolean']['output']>;
};

export type QuizSubjectRanking = {
  __typename?: 'QuizSubjectRanking';
  global?: Maybe<Scalars['Int']['output']>;
  jurisdiction?: Maybe<Scalars['Int']['output']>;
  topPercentile?: Maybe<Scalars['Float']['output']>;
};

export type QuizProfileBestResult = {
  __typename?: 'QuizProfileBestResult';
  quizSubject: QuizSubject;
  quizResult: QuizSubjectResult;
};

export type PaginatedQuizResults = {
  __typename?: 'PaginatedQuizResults';
  data: Array<QuizProfileBestResult>;
  total: Scalars['Int']['output'];
};

export type QuizLeaderboard = {
  __typename?: 'QuizLeaderboard';
  data: Array<QuizSubjectLeaderboardRankedEntry>;
  location?: Maybe<QuizSubjectLeaderboardLocation>;
};

export type QuizSubjectLeaderboardRankedEntry = {
  __typename?: 'QuizSubjectLeaderboardRankedEntry';
  id: Scalars['Int']['output'];
  score: Scalars['Int']['output'];
  maximumScore: Scalars['Int']['output'];
  timeSpentMilliseconds: Scalars['Int']['output'];
  rank: Scalars['Int']['output'];
  quizTaker: QuizTaker;
  location?: Maybe<IsoCode>;
};

export type QuizTaker = {
  __typename?: 'QuizTaker';
  displayName: Scalars['String']['output'];
  /** The player's profile id. */
  id: Scalars['Int']['output'];
  picture?: Maybe<Scalars['String']['output']>;
};

export type QuizSubjectLeaderboardLocation = {
  __typename?: 'QuizSubjectLeaderboardLocation';
  emoji: Scalars['String']['output'];
  isoCode: Scalars['String']['output'];
  isLocal: Scalars['Boolean']['output'];
};

export type GenerateQuizInput = {
  quizSubjectId: Scalars['Int']['input'];
};

export type QuizResultInput = {
  completedAt: Scalars['DateTime']['input'];
  profileId: Scalars['Int']['input'];
  timeSpentMilliseconds: Scalars['Int']['input'];
  quizId: Scalars['Int']['input'];
  score: Scalars['Int']['input'];
};

export type UpdateQuizResultVisibilityInput = {
  profileId: Scalars['Int']['input'];
  quizResultId: Scalars['Int']['input'];
  visible: Scalars['Boolean']['input'];
};

/** A profile as another profile sees it. */
export type PublicProfile = {
  __typename?: 'PublicProfile';
  id: Scalars['Int']['output'];
  isArtist: Scalars['Boolean']['output'];
  name: Scalars['String']['output'];
  /** Without the leading equals sign. */
  handle: Scalars['String']['output'];
  /** The hue of the letter avatar. */
  avatarColourMix: Scalars['Int']['output'];
  description: Scalars['String']['output'];
  pictures?: Maybe<Array<Scalars['String']['output']>>;
  picture?: Maybe<Scalars['String']['output']>;
  cover?: Maybe<Scalars['String']['output']>;
  coverColour?: Maybe<Scalars['String']['output']>;
  birthday?: Maybe<Scalars['DateTime']['output']>;
  isFollowing?: Maybe<Scalars['Boolean']['output']>;
  isOnline: Scalars['Boolean']['output'];
  blockStatus?: Maybe<BlockStatus>;
  isVerified: Scalars['Boolean']['output'];
  friendshipStatus?: Maybe<FriendshipStatus>;
  /** From 0 to 1; 0 and null mean that there is no score. */
  musicScore?: Maybe<Scalars['Float']['output']>;
  roleLevel?: Maybe<RoleLevel>;
  statistics?: Maybe<ProfileStatistics>;
  /** The artists' chat rooms that the profile has joined. */
  topChatChannels?: Maybe<Array<ChatRoom>>;
  city?: Maybe<City>;
  /** An artist's own chat room. */
  chatRoom?: Maybe<ChatRoom>;
  personalStatus?: Maybe<ProfilePersonalStatus>;
  friends: Array<Friend>;
  /** The cursor is the profile id of the last entry read; 0 starts the list. */
  follows: PaginatedFollowers;
  prompts: Array<ProfilePrompt>;
};


/** A profile as another profile sees it. */
export type PublicProfileFriendsArgs = {
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
};


/** A profile as another profile sees it. */
export type PublicProfileFollowsArgs = {
  cursor?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  direction: ProfileFollowDirection;
};

export type ProfileStatistics = {
  __typename?: 'ProfileStatistics';
  followers?: Maybe<Scalars['Int']['output']>;
  followees?: Maybe<Scalars['Int']['output']>;
  collectors?: Maybe<Scalars['Int']['output']>;
  releases?: Maybe<Scalars['Int']['output']>;
  collectedItems?: Maybe<Scalars['Int']['output']>;
  featuredIn?: Maybe<Scalars['Int']['output']>;
  viewers?: Maybe<Scalars['Int']['output']>;
  friends?: Maybe<Scalars['Int']['output']>;
};

export type City = {
  __typename?: 'City';
  key: Scalars['String']['output'];
  /** The full name, its parts separated by commas, the city itself first. */
  name: Scalars['String']['output'];
  longName?: Maybe<Scalars['String']['output']>;
  country: Country;
};

export type Country = {
  __typename?: 'Country';
  /** Two letters. */
  isoCode: Scalars['String']['output'];
  emoji?: Maybe<Scalars['String']['output']>;
  name: Scalars['String']['output'];
};

export type CityInput = {
  key: Scalars['String']['input'];
  name: Scalars['String']['input'];
};

export type ProfilePersonalStatus = {
  __typename?: 'ProfilePersonalStatus';
  setAt: Scalars['DateTime']['output'];
  displayText: Scalars['String']['output'];
};

export type ChatRoom = {
  __typename?: 'ChatRoom';
  /** The channel's id on the chat service. */
  externalChannelId: Scalars['String']['output'];
  chatChannelId?: Maybe<Scalars['Int']['output']>;
  name: Scalars['String']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  metadata?: Maybe<Scalars['JSON']['output']>;
  chatChannelType: ChatChannelType;
  joined: Scalars['Boolean']['output'];
  tagColour: Scalars['String']['output'];
  description?: Maybe<Scalars['String']['output']>;
  /** Whether profiles join at once, without a request. */
  isPubliclyVisible: Scalars['Boolean']['output'];
  /** The primary artist first. */
  artistProfiles?: Maybe<Array<ChatRoomArtistProfile>>;
  /** Null when the active profile has not asked to join. */
  joinRequestStatus?: Maybe<ChatroomMemberRequestStatus>;
  memberCount?: Maybe<Scalars['Int']['output']>;
  conditions?: Maybe<ChatRoomJoinConditions>;
};

/** A release: a track or an album. */
export type Item = {
  __typename?: 'Item';
  id: Scalars['Int']['output'];
  itemReleaseId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  description: Scalars['String']['output'];
  type: ResourceType;
  artistName: Scalars['String']['output'];
  artworkUrl: Scalars['String']['output'];
  explicit: Scalars['Boolean']['output'];
  releaseDate: Scalars['DateTime']['output'];
  /** In credits. */
  price?: Maybe<Scalars['Int']['output']>;
  content?: Maybe<ItemContent>;
  relations?: Maybe<ItemRelations>;
  relationships?: Maybe<Array<Item>>;
};

/** The playable audio of a track. */
export type ItemContent = {
  __typename?: 'ItemContent';
  url: Scalars['String']['output'];
  provider: StreamingProvider;
  providerItemId?: Maybe<Scalars['String']['output']>;
  /** In seconds. */
  duration: Scalars['Float']['output'];
};

/** Where a quiz result is ranked. */
export type IsoCode = {
  __typename?: 'IsoCode';
  isoCode: Scalars['String']['output'];
  emoji: Scalars['String']['output'];
};

export type ProfileViewer = {
  __typename?: 'ProfileViewer';
  profileId: Scalars['Int']['output'];
  picture?: Maybe<Scalars['String']['output']>;
  isFollowing?: Maybe<Scalars['Boolean']['output']>;
  handle: Scalars['String']['output'];
  avatarColourMix: Scalars['Int']['output'];
  displayName: Scalars['String']['output'];
  viewedAt: Scalars['DateTime']['output'];
  friendshipStatus?: Maybe<FriendshipStatus>;
  age?: Maybe<Scalars['Int']['output']>;
  city?: Maybe<City>;
  context?: Maybe<ProfileViewContext>;
  chatChannels?: Maybe<Array<ChatRoom>>;
  isOnline: Scalars['Boolean']['output'];
  /** From 0 to 1. */
  musicScore?: Maybe<Scalars['Float']['output']>;
};

export type ProfileAnonymousViewer = {
  __typename?: 'ProfileAnonymousViewer';
  profileId?: Maybe<Scalars['Int']['output']>;
  picture?: Maybe<Scalars['String']['output']>;
  viewedAt: Scalars['DateTime']['output'];
  age?: Maybe<Scalars['Int']['output']>;
  city?: Maybe<City>;
  context?: Maybe<ProfileViewContext>;
  chatChannels?: Maybe<Array<ChatRoom>>;
  isOnline: Scalars['Boolean']['output'];
  viewCount: Scalars['Int']['output'];
  displayName?: Maybe<Scalars['String']['output']>;
  handle?: Maybe<Scalars['String']['output']>;
  /** From 0 to 1. */
  musicScore?: Maybe<Scalars['Float']['output']>;
};

export type TopProfileViewer = {
  __typename?: 'TopProfileViewer';
  profileId?: Maybe<Scalars['Int']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  picture?: Maybe<Scalars['String']['output']>;
  viewCount: Scalars['Int']['output'];
  lastViewedAt: Scalars['DateTime']['output'];
  isOnline: Scalars['Boolean']['output'];
};

/** What the viewer did during the view. */
export type ProfileViewContext = ProfileViewPromptTrack;

/** The viewer played one of the profile's prompt tracks. */
export type ProfileViewPromptTrack = {
  __typename?: 'ProfileViewPromptTrack';
  promptTrackId: Scalars['Int']['output'];
  trackCover: Scalars['String']['output'];
};

export type SecretAdmirers = {
  __typename?: 'SecretAdmirers';
  count: Scalars['Int']['output'];
  data?: Maybe<SecretAdmirerList>;
};

export type SecretAdmirerList = SecretAdmirerMessageRequestList | SecretAdmirerViewerList;

export type SecretAdmirerViewerList = {
  __typename?: 'SecretAdmirerViewerList';
  items: Array<SecretAdmirerViewer>;
};

export type SecretAdmirerViewer = {
  __typename?: 'SecretAdmirerViewer';
  profileId?: Maybe<Scalars['Int']['output']>;
  picture?: Maybe<Scalars['String']['output']>;
  lastViewedAt: Scalars['DateTime']['output'];
  viewCount: Scalars['Int']['output'];
  isOnline: Scalars['Boolean']['output'];
};

export type SecretAdmirerMessageRequestList = {
  __typename?: 'SecretAdmirerMessageRequestList';
  items: Array<SecretAdmirerMessageRequest>;
};

export type SecretAdmirerMessageRequest = {
  __typename?: 'SecretAdmirerMessageRequest';
  /** As the list first shows it. */
  picture?: Maybe<Scalars['String']['output']>;
  tags?: Maybe<Array<Tag>>;
  chatChannel?: Maybe<ChatRoom>;
  requestedAt: Scalars['DateTime']['output'];
  profileId?: Maybe<Scalars['Int']['output']>;
  displayName?: Maybe<Scalars['String']['output']>;
  /** As shown beside the name. */
  unlockedPicture?: Maybe<Scalars['String']['output']>;
};

export type Tag = {
  __typename?: 'Tag';
  id: Scalars['Int']['output'];
  groupId: Scalars['Int']['output'];
  name: Scalars['String']['output'];
  emoji: Scalars['String']['output'];
};

export type ProfileViewInput = {
  /** The viewer. */
  profileId: Scalars['Int']['input'];
  viewedProfileId: Scalars['Int']['input'];
  /** "Profile" or "Home". */
  viewedFrom: Scalars['String']['input'];
  /** When the card that was viewed arrived. */
  dateTime?: InputMaybe<Scalars['DateTime']['input']>;
};

import type { Resolver } from './resolver';

export interface Resolvers {
  User?: {
    id?: Resolver<object, User['id']>;
    email?: Resolver<object, User['email']>;
    usedSocialLogin?: Resolver<object, User['usedSocialLogin']>;
    profiles?: Resolver<object, User['profiles']>;
    settings?: Resolver<object, User['settings']>;
  };
  UserSettings?: {
    notifications?: Resolver<object, UserSettings['notifications']>;
    whatsAppNumber?: Resolver<object, UserSettings['whatsAppNumber']>;
    supportEmail?: Resolver<object, UserSettings['supportEmail']>;
    termsAndConditionsURL?: Resolver<object, UserSettings['termsAndConditionsURL']>;
    privacyPolicyURL?: Resolver<object, UserSettings['privacyPolicyURL']>;
  };
  Profile?: {
    referralCode?: Resolver<object, Profile['referralCode']>;
    id?: Resolver<object, Profile['id']>;
    uuid?: Resolver<object, Profile['uuid']>;
    email?: Resolver<object, Profile['email']>;
    displayName?: Resolver<object, Profile['displayName']>;
    handle?: Resolver<object, Profile['handle']>;
    avatarColourMix?: Resolver<object, Profile['avatarColourMix']>;
    description?: Resolver<object, Profile['description']>;
    pictures?: Resolver<object, Profile['pictures']>;
    picture?: Resolver<object, Profile['picture']>;
    cover?: Resolver<object, Profile['cover']>;
    coverColour?: Resolver<object, Profile['coverColour']>;
    birthday?: Resolver<object, Profile['birthday']>;
    showAge?: Resolver<object, Profile['showAge']>;
    age?: Resolver<object, Profile['age']>;
    gender?: Resolver<object, Profile['gender']>;
    isFollowing?: Resolver<object, Profile['isFollowing']>;
    isVerified?: Resolver<object, Profile['isVerified']>;
    roleLevel?: Resolver<object, Profile['roleLevel']>;
    city?: Resolver<object, Profile['city']>;
    personalStatus?: Resolver<object, Profile['personalStatus']>;
    matchPreference?: Resolver<object, Profile['matchPreference']>;
    showFriendsCount?: Resolver<object, Profile['showFriendsCount']>;
    showLocation?: Resolver<object, Profile['showLocation']>;
    socialMedia?: Resolver<object, Profile['socialMedia']>;
    messagingToken?: Resolver<object, Profile['messagingToken']>;
    notificationPreferences?: Resolver<object, Profile['notificationPreferences']>;
    pictureAnalysis?: Resolver<object, Profile['pictureAnalysis']>;
    friendsCount?: Resolver<ProfileFriendsCountArgs, Profile['friendsCount']>;
    viewersCount?: Resolver<ProfileViewersCountArgs, Profile['viewersCount']>;
    statistics?: Resolver<object, Profile['statistics']>;
    topViewers?: Resolver<object, Profile['topViewers']>;
    viewers?: Resolver<ProfileViewersArgs, Profile['viewers']>;
    anonymousViewers?: Resolver<ProfileAnonymousViewersArgs, Profile['anonymousViewers']>;
  };
  SocialMedia?: {
    website?: Resolver<object, SocialMedia['website']>;
    instagram?: Resolver<object, SocialMedia['instagram']>;
    twitter?: Resolver<object, SocialMedia['twitter']>;
    tiktok?: Resolver<object, SocialMedia['tiktok']>;
    snapchat?: Resolver<object, SocialMedia['snapchat']>;
  };
  MessagingToken?: {
    accessToken?: Resolver<object, MessagingToken['accessToken']>;
    externalId?: Resolver<object, MessagingToken['externalId']>;
  };
  ProfileMatchPreference?: {
    minAge?: Resolver<object, ProfileMatchPreference['minAge']>;
    maxAge?: Resolver<object, ProfileMatchPreference['maxAge']>;
    gender?: Resolver<object, ProfileMatchPreference['gender']>;
    countries?: Resolver<object, ProfileMatchPreference['countries']>;
  };
  MatchPreferenceCountry?: {
    code?: Resolver<object, MatchPreferenceCountry['code']>;
    name?: Resolver<object, MatchPreferenceCountry['name']>;
    emoji?: Resolver<object, MatchPreferenceCountry['emoji']>;
  };
  ProfileNotificationPreferences?: {
    friendRequestNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['friendRequestNotificationsEnabled']>;
    friendAcceptanceNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['friendAcceptanceNotificationsEnabled']>;
    profileViewNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['profileViewNotificationsEnabled']>;
    newMessageNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['newMessageNotificationsEnabled']>;
    pendingMessageReplyNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['pendingMessageReplyNotificationsEnabled']>;
    privateMessageRequestNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['privateMessageRequestNotificationsEnabled']>;
    privateMessageNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['privateMessageNotificationsEnabled']>;
    artistReleaseNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['artistReleaseNotificationsEnabled']>;
    feedPostLikesNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['feedPostLikesNotificationsEnabled']>;
    feedPostCommentsNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['feedPostCommentsNotificationsEnabled']>;
    feedPostCommentRepliesNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['feedPostCommentRepliesNotificationsEnabled']>;
    feedPostRepostsNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['feedPostRepostsNotificationsEnabled']>;
    feedPostMentionsNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['feedPostMentionsNotificationsEnabled']>;
    chatChannelJoinRequestsNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['chatChannelJoinRequestsNotificationsEnabled']>;
    chatChannelJoinRequestResponsesNotificationsEnabled?: Resolver<object, ProfileNotificationPreferences['chatChannelJoinRequestResponsesNotificationsEnabled']>;
  };
  ProfileMediaAck?: {
    success?: Resolver<object, ProfileMediaAck['success']>;
    results?: Resolver<object, ProfileMediaAck['results']>;
  };
  ProfileMediaResult?: {
    url?: Resolver<object, ProfileMediaResult['url']>;
    failureReason?: Resolver<object, ProfileMediaResult['failureReason']>;
    status?: Resolver<object, ProfileMediaResult['status']>;
    warningReason?: Resolver<object, ProfileMediaResult['warningReason']>;
  };
  PreSignedAsset?: {
    expires?: Resolver<object, PreSignedAsset['expires']>;
    fields?: Resolver<object, PreSignedAsset['fields']>;
    url?: Resolver<object, PreSignedAsset['url']>;
    acceleratedUrl?: Resolver<object, PreSignedAsset['acceleratedUrl']>;
  };
  PersonalStatus?: {
    displayText?: Resolver<object, PersonalStatus['displayText']>;
  };
  AccountHandle?: {
    handle?: Resolver<object, AccountHandle['handle']>;
  };
  AccountHandleCheck?: {
    success?: Resolver<object, AccountHandleCheck['success']>;
    message?: Resolver<object, AccountHandleCheck['message']>;
  };
  IdentityVerification?: {
    isVerified?: Resolver<object, IdentityVerification['isVerified']>;
    failureReason?: Resolver<object, IdentityVerification['failureReason']>;
    hasReachedMaxAttempts?: Resolver<object, IdentityVerification['hasReachedMaxAttempts']>;
  };
  PaginatedPublicProfiles?: {
    data?: Resolver<object, PaginatedPublicProfiles['data']>;
    total?: Resolver<object, PaginatedPublicProfiles['total']>;
  };
  AttributionLink?: {
    url?: Resolver<object, AttributionLink['url']>;
    subs?: Resolver<object, AttributionLink['subs']>;
    path?: Resolver<object, AttributionLink['path']>;
    oneLinkId?: Resolver<object, AttributionLink['oneLinkId']>;
    forceDeeplink?: Resolver<object, AttributionLink['forceDeeplink']>;
  };
  Query?: {
    user?: Resolver<object, Query['user']>;
    profile?: Resolver<QueryProfileArgs, Query['profile']>;
    calculateAccountHandle?: Resolver<QueryCalculateAccountHandleArgs, Query['calculateAccountHandle']>;
    checkIsValidAccountHandle?: Resolver<QueryCheckIsValidAccountHandleArgs, Query['checkIsValidAccountHandle']>;
    personalStatusOptions?: Resolver<object, Query['personalStatusOptions']>;
    blockedProfiles?: Resolver<QueryBlockedProfilesArgs, Query['blockedProfiles']>;
    userAttributionLink?: Resolver<QueryUserAttributionLinkArgs, Query['userAttributionLink']>;
    getChatChannel?: Resolver<QueryGetChatChannelArgs, Query['getChatChannel']>;
    getChatChannels?: Resolver<QueryGetChatChannelsArgs, Query['getChatChannels']>;
    getChatChannelMembers?: Resolver<QueryGetChatChannelMembersArgs, Query['getChatChannelMembers']>;
    getChatChannelJoinRequests?: Resolver<QueryGetChatChannelJoinRequestsArgs, Query['getChatChannelJoinRequests']>;
    getJoinedChatChannels?: Resolver<QueryGetJoinedChatChannelsArgs, Query['getJoinedChatChannels']>;
    getMemoryChatroom?: Resolver<QueryGetMemoryChatroomArgs, Query['getMemoryChatroom']>;
    searchChatRooms?: Resolver<QuerySearchChatRoomsArgs, Query['searchChatRooms']>;
    getDirectMessageChannelId?: Resolver<QueryGetDirectMessageChannelIdArgs, Query['getDirectMessageChannelId']>;
    getUnreadChatCounts?: Resolver<object, Query['getUnreadChatCounts']>;
    item?: Resolver<QueryItemArgs, Query['item']>;
    items?: Resolver<QueryItemsArgs, Query['items']>;
    searchItems?: Resolver<QuerySearchItemsArgs, Query['searchItems']>;
    ownedPaginatedItems?: Resolver<QueryOwnedPaginatedItemsArgs, Query['ownedPaginatedItems']>;
    itemTrackPage?: Resolver<QueryItemTrackPageArgs, Query['itemTrackPage']>;
    itemSupporters?: Resolver<QueryItemSupportersArgs, Query['itemSupporters']>;
    itemGrids?: Resolver<QueryItemGridsArgs, Query['itemGrids']>;
    checkProfileItem?: Resolver<QueryCheckProfileItemArgs, Query['checkProfileItem']>;
    ownedProfileItemRelease?: Resolver<QueryOwnedProfileItemReleaseArgs, Query['ownedProfileItemRelease']>;
    grid?: Resolver<QueryGridArgs, Query['grid']>;
    publicProfileGrids?: Resolver<QueryPublicProfileGridsArgs, Query['publicProfileGrids']>;
    collectorProfile?: Resolver<QueryCollectorProfileArgs, Query['collectorProfile']>;
    publicProfileSupportedItems?: Resolver<QueryPublicProfileSupportedItemsArgs, Query['publicProfileSupportedItems']>;
    publicProfileItemStreams?: Resolver<QueryPublicProfileItemStreamsArgs, Query['publicProfileItemStreams']>;
    getProfileBalances?: Resolver<QueryGetProfileBalancesArgs, Query['getProfileBalances']>;
    earnPage?: Resolver<QueryEarnPageArgs, Query['earnPage']>;
    getChallenge?: Resolver<QueryGetChallengeArgs, Query['getChallenge']>;
    accountProductBlast?: Resolver<object, Query['accountProductBlast']>;
    accountProductVuviv?: Resolver<object, Query['accountProductVuviv']>;
    homePage?: Resolver<QueryHomePageArgs, Query['homePage']>;
    friendRequests?: Resolver<QueryFriendRequestsArgs, Query['friendRequests']>;
    friends?: Resolver<QueryFriendsArgs, Query['friends']>;
    unmessagedFriends?: Resolver<QueryUnmessagedFriendsArgs, Query['unmessagedFriends']>;
    inviteFriendsPage?: Resolver<object, Query['inviteFriendsPage']>;
    searchProfiles?: Resolver<QuerySearchProfilesArgs, Query['searchProfiles']>;
    feedPost?: Resolver<QueryFeedPostArgs, Query['feedPost']>;
    recommendedPosts?: Resolver<object, Query['recommendedPosts']>;
    feedPosts?: Resolver<QueryFeedPostsArgs, Query['feedPosts']>;
    publicProfileFeedPosts?: Resolver<QueryPublicProfileFeedPostsArgs, Query['publicProfileFeedPosts']>;
    itemPosts?: Resolver<QueryItemPostsArgs, Query['itemPosts']>;
    feedPostReplies?: Resolver<QueryFeedPostRepliesArgs, Query['feedPostReplies']>;
    feedPostReply?: Resolver<QueryFeedPostReplyArgs, Query['feedPostReply']>;
    feedPostLikes?: Resolver<QueryFeedPostLikesArgs, Query['feedPostLikes']>;
    feedPostReplyLikes?: Resolver<QueryFeedPostReplyLikesArgs, Query['feedPostReplyLikes']>;
    profileFeedPostReplies?: Resolver<QueryProfileFeedPostRepliesArgs, Query['profileFeedPostReplies']>;
    searchFeedSongs?: Resolver<QuerySearchFeedSongsArgs, Query['searchFeedSongs']>;
    getStories?: Resolver<object, Query['getStories']>;
    userDspConnections?: Resolver<object, Query['userDspConnections']>;
    getProfileMessages?: Resolver<QueryGetProfileMessagesArgs, Query['getProfileMessages']>;
    profileMessages?: Resolver<QueryProfileMessagesArgs, Query['profileMessages']>;
    onboardingSteps?: Resolver<object, Query['onboardingSteps']>;
    publicProfile?: Resolver<QueryPublicProfileArgs, Query['publicProfile']>;
    publicProfiles?: Resolver<QueryPublicProfilesArgs, Query['publicProfiles']>;
    publicProfilePage?: Resolver<QueryPublicProfilePageArgs, Query['publicProfilePage']>;
    isFollowingProfile?: Resolver<QueryIsFollowingProfileArgs, Query['isFollowingProfile']>;
    publicProfileArtistSupporters?: Resolver<QueryPublicProfileArtistSupportersArgs, Query['publicProfileArtistSupporters']>;
    publicProfileSupportedArtists?: Resolver<QueryPublicProfileSupportedArtistsArgs, Query['publicProfileSupportedArtists']>;
    prompts?: Resolver<QueryPromptsArgs, Query['prompts']>;
    trendingTracksForPrompt?: Resolver<QueryTrendingTracksForPromptArgs, Query['trendingTracksForPrompt']>;
    publicProfileQuizResults?: Resolver<QueryPublicProfileQuizResultsArgs, Query['publicProfileQuizResults']>;
    searchQuizSubjects?: Resolver<QuerySearchQuizSubjectsArgs, Query['searchQuizSubjects']>;
    getQuizSubject?: Resolver<QueryGetQuizSubjectArgs, Query['getQuizSubject']>;
    getQuizSubjectResult?: Resolver<QueryGetQuizSubjectResultArgs, Query['getQuizSubjectResult']>;
    getQuizSubjectLeaderBoard?: Resolver<QueryGetQuizSubjectLeaderBoardArgs, Query['getQuizSubjectLeaderBoard']>;
    secretAdmirers?: Resolver<QuerySecretAdmirersArgs, Query['secretAdmirers']>;
  };
  Mutation?: {
    updateProfile?: Resolver<MutationUpdateProfileArgs, Mutation['updateProfile']>;
    updateProfileMatchPreference?: Resolver<MutationUpdateProfileMatchPreferenceArgs, Mutation['updateProfileMatchPreference']>;
    updateProfilePictures?: Resolver<MutationUpdateProfilePicturesArgs, Mutation['updateProfilePictures']>;
    updateProfileStatus?: Resolver<MutationUpdateProfileStatusArgs, Mutation['updateProfileStatus']>;
    updateNotificationPreferences?: Resolver<MutationUpdateNotificationPreferencesArgs, Mutation['updateNotificationPreferences']>;
    userPreSignedAsset?: Resolver<MutationUserPreSignedAssetArgs, Mutation['userPreSignedAsset']>;
    verifyIdentity?: Resolver<MutationVerifyIdentityArgs, Mutation['verifyIdentity']>;
    upsertProfile?: Resolver<MutationUpsertProfileArgs, Mutation['upsertProfile']>;
    deleteUserProfile?: Resolver<MutationDeleteUserProfileArgs, Mutation['deleteUserProfile']>;
    requestEmailVerification?: Resolver<MutationRequestEmailVerificationArgs, Mutation['requestEmailVerification']>;
    verifyEmail?: Resolver<MutationVerifyEmailArgs, Mutation['verifyEmail']>;
    joinChatRoom?: Resolver<MutationJoinChatRoomArgs, Mutation['joinChatRoom']>;
    leaveChatRoom?: Resolver<MutationLeaveChatRoomArgs, Mutation['leaveChatRoom']>;
    requestToJoinChatChannel?: Resolver<MutationRequestToJoinChatChannelArgs, Mutation['requestToJoinChatChannel']>;
    respondChatChannelJoinRequest?: Resolver<MutationRespondChatChannelJoinRequestArgs, Mutation['respondChatChannelJoinRequest']>;
    joinAllChatChannelInvitations?: Resolver<MutationJoinAllChatChannelInvitationsArgs, Mutation['joinAllChatChannelInvitations']>;
    changeChatChannelsPosition?: Resolver<MutationChangeChatChannelsPositionArgs, Mutation['changeChatChannelsPosition']>;
    createCommunityChatChannel?: Resolver<MutationCreateCommunityChatChannelArgs, Mutation['createCommunityChatChannel']>;
    updateCommunityChatChannel?: Resolver<MutationUpdateCommunityChatChannelArgs, Mutation['updateCommunityChatChannel']>;
    kickChatChannelMember?: Resolver<MutationKickChatChannelMemberArgs, Mutation['kickChatChannelMember']>;
    muteChatChannelMember?: Resolver<MutationMuteChatChannelMemberArgs, Mutation['muteChatChannelMember']>;
    sendDirectMessageRequest?: Resolver<MutationSendDirectMessageRequestArgs, Mutation['sendDirectMessageRequest']>;
    sendDirectMessageRequestWithStatus?: Resolver<MutationSendDirectMessageRequestWithStatusArgs, Mutation['sendDirectMessageRequestWithStatus']>;
    sendDirectMessageRequestWithPrompt?: Resolver<MutationSendDirectMessageRequestWithPromptArgs, Mutation['sendDirectMessageRequestWithPrompt']>;
    respondDirectMessageRequest?: Resolver<MutationRespondDirectMessageRequestArgs, Mutation['respondDirectMessageRequest']>;
    chatRoomShareItem?: Resolver<MutationChatRoomShareItemArgs, Mutation['chatRoomShareItem']>;
    chatRoomShareProfile?: Resolver<MutationChatRoomShareProfileArgs, Mutation['chatRoomShareProfile']>;
    chatRoomShareChatRoom?: Resolver<MutationChatRoomShareChatRoomArgs, Mutation['chatRoomShareChatRoom']>;
    chatRoomShareFeedPost?: Resolver<MutationChatRoomShareFeedPostArgs, Mutation['chatRoomShareFeedPost']>;
    purchaseItemRelease?: Resolver<MutationPurchaseItemReleaseArgs, Mutation['purchaseItemRelease']>;
    claimItemRelease?: Resolver<MutationClaimItemReleaseArgs, Mutation['claimItemRelease']>;
    gridAddItemRelease?: Resolver<MutationGridAddItemReleaseArgs, Mutation['gridAddItemRelease']>;
    gridRemoveItemRelease?: Resolver<MutationGridRemoveItemReleaseArgs, Mutation['gridRemoveItemRelease']>;
    gridReplace?: Resolver<MutationGridReplaceArgs, Mutation['gridReplace']>;
    gridReplaceItemRelease?: Resolver<MutationGridReplaceItemReleaseArgs, Mutation['gridReplaceItemRelease']>;
    hideItemStreams?: Resolver<MutationHideItemStreamsArgs, Mutation['hideItemStreams']>;
    unhideItemStreams?: Resolver<MutationUnhideItemStreamsArgs, Mutation['unhideItemStreams']>;
    adWatched?: Resolver<MutationAdWatchedArgs, Mutation['adWatched']>;
    reportChallengeAction?: Resolver<MutationReportChallengeActionArgs, Mutation['reportChallengeAction']>;
    activateProductBlast?: Resolver<MutationActivateProductBlastArgs, Mutation['activateProductBlast']>;
    activateProfileProductVuviv?: Resolver<MutationActivateProfileProductVuvivArgs, Mutation['activateProfileProductVuviv']>;
    addFriend?: Resolver<MutationAddFriendArgs, Mutation['addFriend']>;
    ignoreFriend?: Resolver<MutationIgnoreFriendArgs, Mutation['ignoreFriend']>;
    removeFriend?: Resolver<MutationRemoveFriendArgs, Mutation['removeFriend']>;
    skipFriend?: Resolver<MutationSkipFriendArgs, Mutation['skipFriend']>;
    createFeedPost?: Resolver<MutationCreateFeedPostArgs, Mutation['createFeedPost']>;
    createItemPost?: Resolver<MutationCreateItemPostArgs, Mutation['createItemPost']>;
    createFeedPostReply?: Resolver<MutationCreateFeedPostReplyArgs, Mutation['createFeedPostReply']>;
    deleteFeedPost?: Resolver<MutationDeleteFeedPostArgs, Mutation['deleteFeedPost']>;
    deleteFeedPostReply?: Resolver<MutationDeleteFeedPostReplyArgs, Mutation['deleteFeedPostReply']>;
    likeFeedPost?: Resolver<MutationLikeFeedPostArgs, Mutation['likeFeedPost']>;
    likeFeedPostReply?: Resolver<MutationLikeFeedPostReplyArgs, Mutation['likeFeedPostReply']>;
    repostFeedPost?: Resolver<MutationRepostFeedPostArgs, Mutation['repostFeedPost']>;
    unlikeFeedPost?: Resolver<MutationUnlikeFeedPostArgs, Mutation['unlikeFeedPost']>;
    unlikeFeedPostReply?: Resolver<MutationUnlikeFeedPostReplyArgs, Mutation['unlikeFeedPostReply']>;
    unrepostFeedPost?: Resolver<MutationUnrepostFeedPostArgs, Mutation['unrepostFeedPost']>;
    viewFeedPost?: Resolver<MutationViewFeedPostArgs, Mutation['viewFeedPost']>;
    voteFeedPostPoll?: Resolver<MutationVoteFeedPostPollArgs, Mutation['voteFeedPostPoll']>;
    markStoriesAsSeen?: Resolver<MutationMarkStoriesAsSeenArgs, Mutation['markStoriesAsSeen']>;
    sendStoryReplyMessage?: Resolver<MutationSendStoryReplyMessageArgs, Mutation['sendStoryReplyMessage']>;
    generateAppleMusicDeveloperToken?: Resolver<object, Mutation['generateAppleMusicDeveloperToken']>;
    dspConnectAppleMusic?: Resolver<MutationDspConnectAppleMusicArgs, Mutation['dspConnectAppleMusic']>;
    dspDisconnect?: Resolver<MutationDspDisconnectArgs, Mutation['dspDisconnect']>;
    onboardingFriendInvited?: Resolver<object, Mutation['onboardingFriendInvited']>;
    onboardingPrivateInvites?: Resolver<MutationOnboardingPrivateInvitesArgs, Mutation['onboardingPrivateInvites']>;
    skipDspOnboardingStep?: Resolver<object, Mutation['skipDspOnboardingStep']>;
    onboardJoinCuratedArtistChats?: Resolver<MutationOnboardJoinCuratedArtistChatsArgs, Mutation['onboardJoinCuratedArtistChats']>;
    followProfile?: Resolver<MutationFollowProfileArgs, Mutation['followProfile']>;
    unfollowProfile?: Resolver<MutationUnfollowProfileArgs, Mutation['unfollowProfile']>;
    blockProfile?: Resolver<MutationBlockProfileArgs, Mutation['blockProfile']>;
    unblockProfile?: Resolver<MutationUnblockProfileArgs, Mutation['unblockProfile']>;
    banProfile?: Resolver<MutationBanProfileArgs, Mutation['banProfile']>;
    updateProfilePrompts?: Resolver<MutationUpdateProfilePromptsArgs, Mutation['updateProfilePrompts']>;
    generateQuiz?: Resolver<MutationGenerateQuizArgs, Mutation['generateQuiz']>;
    storeQuizResult?: Resolver<MutationStoreQuizResultArgs, Mutation['storeQuizResult']>;
    updateQuizResultVisibility?: Resolver<MutationUpdateQuizResultVisibilityArgs, Mutation['updateQuizResultVisibility']>;
    profileView?: Resolver<MutationProfileViewArgs, Mutation['profileView']>;
  };
  Ack?: {
    success?: Resolver<object, Ack['success']>;
  };
  PaginatedChatChannels?: {
    data?: Resolver<object, PaginatedChatChannels['data']>;
    total?: Resolver<object, PaginatedChatChannels['total']>;
  };
  ChatRoomArtistProfile?: {
    profileId?: Resolver<object, ChatRoomArtistProfile['profileId']>;
    displayName?: Resolver<object, ChatRoomArtistProfile['displayName']>;
    picture?: Resolver<object, ChatRoomArtistProfile['picture']>;
    avatarColourMix?: Resolver<object, ChatRoomArtistProfile['avatarColourMix']>;
  };
  ChatRoomJoinConditions?: {
    satisfied?: Resolver<object, ChatRoomJoinConditions['satisfied']>;
    groups?: Resolver<object, ChatRoomJoinConditions['groups']>;
  };
  ChatRoomJoinConditionGroup?: {
    id?: Resolver<object, ChatRoomJoinConditionGroup['id']>;
    order?: Resolver<object, ChatRoomJoinConditionGroup['order']>;
    type?: Resolver<object, ChatRoomJoinConditionGroup['type']>;
    combinator?: Resolver<object, ChatRoomJoinConditionGroup['combinator']>;
    items?: Resolver<object, ChatRoomJoinConditionGroup['items']>;
    satisfied?: Resolver<object, ChatRoomJoinConditionGroup['satisfied']>;
  };
  ChatRoomJoinConditionItem?: {
    value?: Resolver<object, ChatRoomJoinConditionItem['value']>;
    satisfied?: Resolver<object, ChatRoomJoinConditionItem['satisfied']>;
    picture?: Resolver<object, ChatRoomJoinConditionItem['picture']>;
    text?: Resolver<object, ChatRoomJoinConditionItem['text']>;
  };
  ChatRoomMember?: {
    channelRole?: Resolver<object, ChatRoomMember['channelRole']>;
    joinedAt?: Resolver<object, ChatRoomMember['joinedAt']>;
    profile?: Resolver<object, ChatRoomMember['profile']>;
  };
  PaginatedChatRoomMembers?: {
    data?: Resolver<object, PaginatedChatRoomMembers['data']>;
    total?: Resolver<object, PaginatedChatRoomMembers['total']>;
  };
  ChatRoomJoinRequest?: {
    chatChannelId?: Resolver<object, ChatRoomJoinRequest['chatChannelId']>;
    createdAt?: Resolver<object, ChatRoomJoinRequest['createdAt']>;
    profile?: Resolver<object, ChatRoomJoinRequest['profile']>;
    status?: Resolver<object, ChatRoomJoinRequest['status']>;
  };
  PaginatedChatRoomJoinRequests?: {
    data?: Resolver<object, PaginatedChatRoomJoinRequests['data']>;
    total?: Resolver<object, PaginatedChatRoomJoinRequests['total']>;
  };
  DirectMessageChannel?: {
    channelId?: Resolver<object, DirectMessageChannel['channelId']>;
  };
  UnreadChatCounts?: {
    pendingMessageRequestsCount?: Resolver<object, UnreadChatCounts['pendingMessageRequestsCount']>;
    unreadArtistChannelsCount?: Resolver<object, UnreadChatCounts['unreadArtistChannelsCount']>;
    unreadPrivateChannelsCount?: Resolver<object, UnreadChatCounts['unreadPrivateChannelsCount']>;
  };
  ItemRelations?: {
    albums?: Resolver<object, ItemRelations['albums']>;
    tracks?: Resolver<object, ItemRelations['tracks']>;
  };
  PaginatedItems?: {
    data?: Resolver<object, PaginatedItems['data']>;
    total?: Resolver<object, PaginatedItems['total']>;
  };
  Grid?: {
    gridId?: Resolver<object, Grid['gridId']>;
    profileId?: Resolver<object, Grid['profileId']>;
    profileHandle?: Resolver<object, Grid['profileHandle']>;
    statistics?: Resolver<object, Grid['statistics']>;
    vinyls?: Resolver<object, Grid['vinyls']>;
  };
  GridStatistics?: {
    duration?: Resolver<object, GridStatistics['duration']>;
  };
  GridItem?: {
    gridId?: Resolver<object, GridItem['gridId']>;
    itemId?: Resolver<object, GridItem['itemId']>;
    itemReleaseId?: Resolver<object, GridItem['itemReleaseId']>;
    position?: Resolver<object, GridItem['position']>;
    name?: Resolver<object, GridItem['name']>;
    description?: Resolver<object, GridItem['description']>;
    artistName?: Resolver<object, GridItem['artistName']>;
    artworkUrl?: Resolver<object, GridItem['artworkUrl']>;
    explicit?: Resolver<object, GridItem['explicit']>;
    releaseDate?: Resolver<object, GridItem['releaseDate']>;
    price?: Resolver<object, GridItem['price']>;
    content?: Resolver<object, GridItem['content']>;
  };
  PaginatedGrids?: {
    data?: Resolver<object, PaginatedGrids['data']>;
    total?: Resolver<object, PaginatedGrids['total']>;
  };
  ItemTrackPage?: {
    collaboration?: Resolver<object, ItemTrackPage['collaboration']>;
    supporters?: Resolver<object, ItemTrackPage['supporters']>;
    posts?: Resolver<object, ItemTrackPage['posts']>;
    ratings?: Resolver<object, ItemTrackPage['ratings']>;
    featuredIn?: Resolver<object, ItemTrackPage['featuredIn']>;
    statistics?: Resolver<object, ItemTrackPage['statistics']>;
  };
  Collaboration?: {
    credits?: Resolver<object, Collaboration['credits']>;
    collaborators?: Resolver<object, Collaboration['collaborators']>;
  };
  Collaborator?: {
    profileId?: Resolver<object, Collaborator['profileId']>;
    handle?: Resolver<object, Collaborator['handle']>;
    displayName?: Resolver<object, Collaborator['displayName']>;
    picture?: Resolver<object, Collaborator['picture']>;
    avatarColourMix?: Resolver<object, Collaborator['avatarColourMix']>;
  };
  ItemRatings?: {
    average?: Resolver<object, ItemRatings['average']>;
    scores?: Resolver<object, ItemRatings['scores']>;
  };
  ItemRatingScore?: {
    score?: Resolver<object, ItemRatingScore['score']>;
    value?: Resolver<object, ItemRatingScore['value']>;
  };
  ItemStatistics?: {
    amountSpent?: Resolver<object, ItemStatistics['amountSpent']>;
    collections?: Resolver<object, ItemStatistics['collections']>;
    collectors?: Resolver<object, ItemStatistics['collectors']>;
    comments?: Resolver<object, ItemStatistics['comments']>;
    listeners?: Resolver<object, ItemStatistics['listeners']>;
    shares?: Resolver<object, ItemStatistics['shares']>;
    streams?: Resolver<object, ItemStatistics['streams']>;
  };
  ItemSupporter?: {
    amountSpent?: Resolver<object, ItemSupporter['amountSpent']>;
    supportingSince?: Resolver<object, ItemSupporter['supportingSince']>;
    tier?: Resolver<object, ItemSupporter['tier']>;
    supportId?: Resolver<object, ItemSupporter['supportId']>;
    supporterNumber?: Resolver<object, ItemSupporter['supporterNumber']>;
    profile?: Resolver<object, ItemSupporter['profile']>;
  };
  PaginatedItemSupporters?: {
    data?: Resolver<object, PaginatedItemSupporters['data']>;
    first?: Resolver<object, PaginatedItemSupporters['first']>;
    top?: Resolver<object, PaginatedItemSupporters['top']>;
    total?: Resolver<object, PaginatedItemSupporters['total']>;
  };
  SupportedItem?: {
    amountSpent?: Resolver<object, SupportedItem['amountSpent']>;
    supportingSince?: Resolver<object, SupportedItem['supportingSince']>;
    tier?: Resolver<object, SupportedItem['tier']>;
    supportId?: Resolver<object, SupportedItem['supportId']>;
    supporterNumber?: Resolver<object, SupportedItem['supporterNumber']>;
    item?: Resolver<object, SupportedItem['item']>;
  };
  PaginatedSupportedItems?: {
    data?: Resolver<object, PaginatedSupportedItems['data']>;
    total?: Resolver<object, PaginatedSupportedItems['total']>;
  };
  ProfileItemCheck?: {
    amountSpent?: Resolver<object, ProfileItemCheck['amountSpent']>;
    status?: Resolver<object, ProfileItemCheck['status']>;
    options?: Resolver<object, ProfileItemCheck['options']>;
    topSupporter?: Resolver<object, ProfileItemCheck['topSupporter']>;
  };
  PurchaseItemOption?: {
    artworkUrl?: Resolver<object, PurchaseItemOption['artworkUrl']>;
    itemReleaseId?: Resolver<object, PurchaseItemOption['itemReleaseId']>;
    price?: Resolver<object, PurchaseItemOption['price']>;
    priceOptions?: Resolver<object, PurchaseItemOption['priceOptions']>;
    provider?: Resolver<object, PurchaseItemOption['provider']>;
    providerReleaseId?: Resolver<object, PurchaseItemOption['providerReleaseId']>;
    tierThresholds?: Resolver<object, PurchaseItemOption['tierThresholds']>;
  };
  PriceOption?: {
    amount?: Resolver<object, PriceOption['amount']>;
    type?: Resolver<object, PriceOption['type']>;
  };
  TierThreshold?: {
    startAmount?: Resolver<object, TierThreshold['startAmount']>;
    tier?: Resolver<object, TierThreshold['tier']>;
  };
  ItemReleasePurchase?: {
    amountPaid?: Resolver<object, ItemReleasePurchase['amountPaid']>;
    collectedItem?: Resolver<object, ItemReleasePurchase['collectedItem']>;
    id?: Resolver<object, ItemReleasePurchase['id']>;
    itemId?: Resolver<object, ItemReleasePurchase['itemId']>;
    itemReleaseId?: Resolver<object, ItemReleasePurchase['itemReleaseId']>;
    profileId?: Resolver<object, ItemReleasePurchase['profileId']>;
    purchaseDate?: Resolver<object, ItemReleasePurchase['purchaseDate']>;
    status?: Resolver<object, ItemReleasePurchase['status']>;
    supporterNumber?: Resolver<object, ItemReleasePurchase['supporterNumber']>;
    supporterSince?: Resolver<object, ItemReleasePurchase['supporterSince']>;
    tier?: Resolver<object, ItemReleasePurchase['tier']>;
  };
  CollectedItem?: {
    amountPaid?: Resolver<object, CollectedItem['amountPaid']>;
    collectedItemId?: Resolver<object, CollectedItem['collectedItemId']>;
    collectorId?: Resolver<object, CollectedItem['collectorId']>;
    supporterNumber?: Resolver<object, CollectedItem['supporterNumber']>;
    tier?: Resolver<object, CollectedItem['tier']>;
  };
  ItemStream?: {
    streamId?: Resolver<object, ItemStream['streamId']>;
    hidden?: Resolver<object, ItemStream['hidden']>;
    isBlurred?: Resolver<object, ItemStream['isBlurred']>;
    streamedAt?: Resolver<object, ItemStream['streamedAt']>;
    item?: Resolver<object, ItemStream['item']>;
  };
  PaginatedItemStreams?: {
    data?: Resolver<object, PaginatedItemStreams['data']>;
    total?: Resolver<object, PaginatedItemStreams['total']>;
  };
  CollectorProfile?: {
    statistics?: Resolver<object, CollectorProfile['statistics']>;
  };
  CollectorProfileStatistics?: {
    unplacedCollectablesInGrid?: Resolver<object, CollectorProfileStatistics['unplacedCollectablesInGrid']>;
    placedCollectablesInGrid?: Resolver<object, CollectorProfileStatistics['placedCollectablesInGrid']>;
  };
  ProfileBalances?: {
    credits?: Resolver<object, ProfileBalances['credits']>;
    tastemaker?: Resolver<object, ProfileBalances['tastemaker']>;
  };
  ObluneTokenBalance?: {
    balance?: Resolver<object, ObluneTokenBalance['balance']>;
    historicalTotal?: Resolver<object, ObluneTokenBalance['historicalTotal']>;
  };
  EarnPage?: {
    card?: Resolver<object, EarnPage['card']>;
    tasks?: Resolver<object, EarnPage['tasks']>;
    inviteFriends?: Resolver<object, EarnPage['inviteFriends']>;
    dailyRewards?: Resolver<object, EarnPage['dailyRewards']>;
    onboardingChecklist?: Resolver<object, EarnPage['onboardingChecklist']>;
  };
  InitialEarnCard?: {
    currentProgress?: Resolver<object, InitialEarnCard['currentProgress']>;
    targetProgress?: Resolver<object, InitialEarnCard['targetProgress']>;
  };
  CompletedEarnCard?: {
    currentProgress?: Resolver<object, CompletedEarnCard['currentProgress']>;
    targetProgress?: Resolver<object, CompletedEarnCard['targetProgress']>;
  };
  CollectedEarnCard?: {
    earningsBalance?: Resolver<object, CollectedEarnCard['earningsBalance']>;
  };
  EarnInviteFriends?: {
    inviteCount?: Resolver<object, EarnInviteFriends['inviteCount']>;
    inviteCreditAmount?: Resolver<object, EarnInviteFriends['inviteCreditAmount']>;
  };
  ProfileTask?: {
    type?: Resolver<object, ProfileTask['type']>;
    icon?: Resolver<object, ProfileTask['icon']>;
    title?: Resolver<object, ProfileTask['title']>;
    state?: Resolver<object, ProfileTask['state']>;
    progress?: Resolver<object, ProfileTask['progress']>;
    goal?: Resolver<object, ProfileTask['goal']>;
    creditAmount?: Resolver<object, ProfileTask['creditAmount']>;
  };
  Challenge?: {
    challengeCampaignId?: Resolver<object, Challenge['challengeCampaignId']>;
    name?: Resolver<object, Challenge['name']>;
    tasks?: Resolver<object, Challenge['tasks']>;
    reward?: Resolver<object, Challenge['reward']>;
  };
  ChallengeTask?: {
    challengeTaskId?: Resolver<object, ChallengeTask['challengeTaskId']>;
    actionType?: Resolver<object, ChallengeTask['actionType']>;
    goal?: Resolver<object, ChallengeTask['goal']>;
    position?: Resolver<object, ChallengeTask['position']>;
    progress?: Resolver<object, ChallengeTask['progress']>;
    reward?: Resolver<object, ChallengeTask['reward']>;
  };
  ChallengeReward?: {
    rewardId?: Resolver<object, ChallengeReward['rewardId']>;
    type?: Resolver<object, ChallengeReward['type']>;
    state?: Resolver<object, ChallengeReward['state']>;
    quantity?: Resolver<object, ChallengeReward['quantity']>;
    validUntil?: Resolver<object, ChallengeReward['validUntil']>;
    claimedAt?: Resolver<object, ChallengeReward['claimedAt']>;
  };
  AccountProductBlast?: {
    action?: Resolver<object, AccountProductBlast['action']>;
    remainingActivations?: Resolver<object, AccountProductBlast['remainingActivations']>;
    settings?: Resolver<object, AccountProductBlast['settings']>;
    prices?: Resolver<object, AccountProductBlast['prices']>;
  };
  BlastSettings?: {
    periodicity?: Resolver<object, BlastSettings['periodicity']>;
    nextRefresh?: Resolver<object, BlastSettings['nextRefresh']>;
    allowance?: Resolver<object, BlastSettings['allowance']>;
    recipients?: Resolver<object, BlastSettings['recipients']>;
  };
  BlastPrice?: {
    recipients?: Resolver<object, BlastPrice['recipients']>;
    price?: Resolver<object, BlastPrice['price']>;
  };
  AccountProductVuviv?: {
    action?: Resolver<object, AccountProductVuviv['action']>;
    remainingActivations?: Resolver<object, AccountProductVuviv['remainingActivations']>;
    endsAt?: Resolver<object, AccountProductVuviv['endsAt']>;
    startsAt?: Resolver<object, AccountProductVuviv['startsAt']>;
    refresh?: Resolver<object, AccountProductVuviv['refresh']>;
    prices?: Resolver<object, AccountProductVuviv['prices']>;
  };
  VuvivRefresh?: {
    durationInSeconds?: Resolver<object, VuvivRefresh['durationInSeconds']>;
    periodicity?: Resolver<object, VuvivRefresh['periodicity']>;
    nextRefresh?: Resolver<object, VuvivRefresh['nextRefresh']>;
    allowance?: Resolver<object, VuvivRefresh['allowance']>;
  };
  VuvivPrice?: {
    durationInSeconds?: Resolver<object, VuvivPrice['durationInSeconds']>;
    price?: Resolver<object, VuvivPrice['price']>;
  };
  BlastActivation?: {
    success?: Resolver<object, BlastActivation['success']>;
    errorCode?: Resolver<object, BlastActivation['errorCode']>;
    pictures?: Resolver<object, BlastActivation['pictures']>;
    processed?: Resolver<object, BlastActivation['processed']>;
  };
  VuvivActivation?: {
    success?: Resolver<object, VuvivActivation['success']>;
    errorCode?: Resolver<object, VuvivActivation['errorCode']>;
    activated?: Resolver<object, VuvivActivation['activated']>;
  };
  HomePage?: {
    cards?: Resolver<object, HomePage['cards']>;
  };
  CardSection?: {
    explain?: Resolver<object, CardSection['explain']>;
    data?: Resolver<object, CardSection['data']>;
  };
  CardArtistChatRoom?: {
    chatRoom?: Resolver<object, CardArtistChatRoom['chatRoom']>;
  };
  CardMeetProfileChannelsGallery?: {
    profileId?: Resolver<object, CardMeetProfileChannelsGallery['profileId']>;
    chatChannels?: Resolver<object, CardMeetProfileChannelsGallery['chatChannels']>;
  };
  CardMeetProfileMusicMatch?: {
    profileId?: Resolver<object, CardMeetProfileMusicMatch['profileId']>;
    name?: Resolver<object, CardMeetProfileMusicMatch['name']>;
    handle?: Resolver<object, CardMeetProfileMusicMatch['handle']>;
    age?: Resolver<object, CardMeetProfileMusicMatch['age']>;
    picture?: Resolver<object, CardMeetProfileMusicMatch['picture']>;
    isOnline?: Resolver<object, CardMeetProfileMusicMatch['isOnline']>;
    isVerified?: Resolver<object, CardMeetProfileMusicMatch['isVerified']>;
    score?: Resolver<object, CardMeetProfileMusicMatch['score']>;
    location?: Resolver<object, CardMeetProfileMusicMatch['location']>;
    context?: Resolver<object, CardMeetProfileMusicMatch['context']>;
    friendshipStatus?: Resolver<object, CardMeetProfileMusicMatch['friendshipStatus']>;
    description?: Resolver<object, CardMeetProfileMusicMatch['description']>;
  };
  CardMusicMeetProfile?: {
    profileId?: Resolver<object, CardMusicMeetProfile['profileId']>;
    name?: Resolver<object, CardMusicMeetProfile['name']>;
    description?: Resolver<object, CardMusicMeetProfile['description']>;
    age?: Resolver<object, CardMusicMeetProfile['age']>;
    location?: Resolver<object, CardMusicMeetProfile['location']>;
    picture?: Resolver<object, CardMusicMeetProfile['picture']>;
    pictures?: Resolver<object, CardMusicMeetProfile['pictures']>;
    handle?: Resolver<object, CardMusicMeetProfile['handle']>;
    isOnline?: Resolver<object, CardMusicMeetProfile['isOnline']>;
    isVerified?: Resolver<object, CardMusicMeetProfile['isVerified']>;
    context?: Resolver<object, CardMusicMeetProfile['context']>;
    personalStatus?: Resolver<object, CardMusicMeetProfile['personalStatus']>;
    backgroundColour?: Resolver<object, CardMusicMeetProfile['backgroundColour']>;
    friendshipStatus?: Resolver<object, CardMusicMeetProfile['friendshipStatus']>;
    chatChannels?: Resolver<object, CardMusicMeetProfile['chatChannels']>;
  };
  CardContextCommonChatroom?: {
    externalChannelId?: Resolver<object, CardContextCommonChatroom['externalChannelId']>;
    chatChannelId?: Resolver<object, CardContextCommonChatroom['chatChannelId']>;
    name?: Resolver<object, CardContextCommonChatroom['name']>;
    picture?: Resolver<object, CardContextCommonChatroom['picture']>;
    tagColour?: Resolver<object, CardContextCommonChatroom['tagColour']>;
  };
  CardContextPromptTrack?: {
    emoji?: Resolver<object, CardContextPromptTrack['emoji']>;
    profilePromptId?: Resolver<object, CardContextPromptTrack['profilePromptId']>;
    promptTrackId?: Resolver<object, CardContextPromptTrack['promptTrackId']>;
    promptText?: Resolver<object, CardContextPromptTrack['promptText']>;
    trackArtist?: Resolver<object, CardContextPromptTrack['trackArtist']>;
    trackCover?: Resolver<object, CardContextPromptTrack['trackCover']>;
    trackName?: Resolver<object, CardContextPromptTrack['trackName']>;
    trackUrl?: Resolver<object, CardContextPromptTrack['trackUrl']>;
  };
  CardContextQuizScoreResult?: {
    maximumScore?: Resolver<object, CardContextQuizScoreResult['maximumScore']>;
    name?: Resolver<object, CardContextQuizScoreResult['name']>;
    picture?: Resolver<object, CardContextQuizScoreResult['picture']>;
    quizSubjectId?: Resolver<object, CardContextQuizScoreResult['quizSubjectId']>;
    ranking?: Resolver<object, CardContextQuizScoreResult['ranking']>;
    percentile?: Resolver<object, CardContextQuizScoreResult['percentile']>;
    score?: Resolver<object, CardContextQuizScoreResult['score']>;
    timeSpentMilliseconds?: Resolver<object, CardContextQuizScoreResult['timeSpentMilliseconds']>;
    colour?: Resolver<object, CardContextQuizScoreResult['colour']>;
  };
  CardContextMusicScore?: {
    musicScore?: Resolver<object, CardContextMusicScore['musicScore']>;
    chatChannels?: Resolver<object, CardContextMusicScore['chatChannels']>;
    profileId?: Resolver<object, CardContextMusicScore['profileId']>;
  };
  CardContextTrackPost?: {
    artistName?: Resolver<object, CardContextTrackPost['artistName']>;
    multimediaUrl?: Resolver<object, CardContextTrackPost['multimediaUrl']>;
    name?: Resolver<object, CardContextTrackPost['name']>;
    pictureUrl?: Resolver<object, CardContextTrackPost['pictureUrl']>;
    rating?: Resolver<object, CardContextTrackPost['rating']>;
    text?: Resolver<object, CardContextTrackPost['text']>;
    postType?: Resolver<object, CardContextTrackPost['postType']>;
  };
  CardContextPhotoPost?: {
    photos?: Resolver<object, CardContextPhotoPost['photos']>;
    text?: Resolver<object, CardContextPhotoPost['text']>;
  };
  CardContextInvestorFeedPost?: {
    feedPostId?: Resolver<object, CardContextInvestorFeedPost['feedPostId']>;
    song?: Resolver<object, CardContextInvestorFeedPost['song']>;
  };
  CardContextLatestRelease?: {
    item?: Resolver<object, CardContextLatestRelease['item']>;
  };
  Friend?: {
    profileId?: Resolver<object, Friend['profileId']>;
    handle?: Resolver<object, Friend['handle']>;
    picture?: Resolver<object, Friend['picture']>;
    displayName?: Resolver<object, Friend['displayName']>;
    chatChannels?: Resolver<object, Friend['chatChannels']>;
    friendshipStatus?: Resolver<object, Friend['friendshipStatus']>;
    watcherFriendshipStatus?: Resolver<object, Friend['watcherFriendshipStatus']>;
    friendshipCreatedAt?: Resolver<object, Friend['friendshipCreatedAt']>;
    isOnline?: Resolver<object, Friend['isOnline']>;
    avatarColourMix?: Resolver<object, Friend['avatarColourMix']>;
    musicScore?: Resolver<object, Friend['musicScore']>;
  };
  AnonymousFriend?: {
    picture?: Resolver<object, AnonymousFriend['picture']>;
    chatChannels?: Resolver<object, AnonymousFriend['chatChannels']>;
    friendshipCreatedAt?: Resolver<object, AnonymousFriend['friendshipCreatedAt']>;
    friendshipStatus?: Resolver<object, AnonymousFriend['friendshipStatus']>;
    isOnline?: Resolver<object, AnonymousFriend['isOnline']>;
    musicScore?: Resolver<object, AnonymousFriend['musicScore']>;
  };
  InviteFriendsPage?: {
    currentInvites?: Resolver<object, InviteFriendsPage['currentInvites']>;
    gates?: Resolver<object, InviteFriendsPage['gates']>;
  };
  InviteFriendsGate?: {
    context?: Resolver<object, InviteFriendsGate['context']>;
    requiredInvites?: Resolver<object, InviteFriendsGate['requiredInvites']>;
    met?: Resolver<object, InviteFriendsGate['met']>;
  };
  InvestorFeedPost?: {
    text?: Resolver<object, InvestorFeedPost['text']>;
    feedPostId?: Resolver<object, InvestorFeedPost['feedPostId']>;
    likeCount?: Resolver<object, InvestorFeedPost['likeCount']>;
    isLiked?: Resolver<object, InvestorFeedPost['isLiked']>;
    createdAt?: Resolver<object, InvestorFeedPost['createdAt']>;
    replyCount?: Resolver<object, InvestorFeedPost['replyCount']>;
    repostCount?: Resolver<object, InvestorFeedPost['repostCount']>;
    isReposted?: Resolver<object, InvestorFeedPost['isReposted']>;
    deletedAt?: Resolver<object, InvestorFeedPost['deletedAt']>;
    explain?: Resolver<object, InvestorFeedPost['explain']>;
    rating?: Resolver<object, InvestorFeedPost['rating']>;
    isBlurred?: Resolver<object, InvestorFeedPost['isBlurred']>;
    release?: Resolver<object, InvestorFeedPost['release']>;
    item?: Resolver<object, InvestorFeedPost['item']>;
    author?: Resolver<object, InvestorFeedPost['author']>;
    song?: Resolver<object, InvestorFeedPost['song']>;
    photos?: Resolver<object, InvestorFeedPost['photos']>;
    videos?: Resolver<object, InvestorFeedPost['videos']>;
    poll?: Resolver<object, InvestorFeedPost['poll']>;
    postType?: Resolver<object, InvestorFeedPost['postType']>;
    artists?: Resolver<object, InvestorFeedPost['artists']>;
    originalPost?: Resolver<object, InvestorFeedPost['originalPost']>;
  };
  PaginatedInvestorFeedPosts?: {
    data?: Resolver<object, PaginatedInvestorFeedPosts['data']>;
    total?: Resolver<object, PaginatedInvestorFeedPosts['total']>;
  };
  ItemRelease?: {
    itemId?: Resolver<object, ItemRelease['itemId']>;
    itemReleaseId?: Resolver<object, ItemRelease['itemReleaseId']>;
  };
  FeedPostVideo?: {
    url?: Resolver<object, FeedPostVideo['url']>;
    posterUrl?: Resolver<object, FeedPostVideo['posterUrl']>;
  };
  InvestorFeedSong?: {
    artistName?: Resolver<object, InvestorFeedSong['artistName']>;
    multimediaUrl?: Resolver<object, InvestorFeedSong['multimediaUrl']>;
    name?: Resolver<object, InvestorFeedSong['name']>;
    pictureUrl?: Resolver<object, InvestorFeedSong['pictureUrl']>;
    feedSongId?: Resolver<object, InvestorFeedSong['feedSongId']>;
    provider?: Resolver<object, InvestorFeedSong['provider']>;
  };
  InvestorFeedPostSongsPoll?: {
    status?: Resolver<object, InvestorFeedPostSongsPoll['status']>;
    songs?: Resolver<object, InvestorFeedPostSongsPoll['songs']>;
  };
  InvestorFeedPostSongPoll?: {
    feedSongId?: Resolver<object, InvestorFeedPostSongPoll['feedSongId']>;
    artistName?: Resolver<object, InvestorFeedPostSongPoll['artistName']>;
    multimediaUrl?: Resolver<object, InvestorFeedPostSongPoll['multimediaUrl']>;
    name?: Resolver<object, InvestorFeedPostSongPoll['name']>;
    pictureUrl?: Resolver<object, InvestorFeedPostSongPoll['pictureUrl']>;
    provider?: Resolver<object, InvestorFeedPostSongPoll['provider']>;
    status?: Resolver<object, InvestorFeedPostSongPoll['status']>;
    votes?: Resolver<object, InvestorFeedPostSongPoll['votes']>;
  };
  InvestorFeedPostReply?: {
    author?: Resolver<object, InvestorFeedPostReply['author']>;
    createdAt?: Resolver<object, InvestorFeedPostReply['createdAt']>;
    deletedAt?: Resolver<object, InvestorFeedPostReply['deletedAt']>;
    feedPostId?: Resolver<object, InvestorFeedPostReply['feedPostId']>;
    feedPostReplyId?: Resolver<object, InvestorFeedPostReply['feedPostReplyId']>;
    parentFeedPostReplyId?: Resolver<object, InvestorFeedPostReply['parentFeedPostReplyId']>;
    text?: Resolver<object, InvestorFeedPostReply['text']>;
    likeCount?: Resolver<object, InvestorFeedPostReply['likeCount']>;
    replyCount?: Resolver<object, InvestorFeedPostReply['replyCount']>;
    isLiked?: Resolver<object, InvestorFeedPostReply['isLiked']>;
  };
  ProfileFeedPostReply?: {
    post?: Resolver<object, ProfileFeedPostReply['post']>;
    reply?: Resolver<object, ProfileFeedPostReply['reply']>;
  };
  FeedPostAck?: {
    success?: Resolver<object, FeedPostAck['success']>;
    post?: Resolver<object, FeedPostAck['post']>;
  };
  ProfileStories?: {
    profile?: Resolver<object, ProfileStories['profile']>;
    stories?: Resolver<object, ProfileStories['stories']>;
  };
  Story?: {
    id?: Resolver<object, Story['id']>;
    title?: Resolver<object, Story['title']>;
    artist?: Resolver<object, Story['artist']>;
    imageUrl?: Resolver<object, Story['imageUrl']>;
    coverColour?: Resolver<object, Story['coverColour']>;
    playedAt?: Resolver<object, Story['playedAt']>;
    itemId?: Resolver<object, Story['itemId']>;
    hasSeen?: Resolver<object, Story['hasSeen']>;
    isBlurred?: Resolver<object, Story['isBlurred']>;
    provider?: Resolver<object, Story['provider']>;
    providerItemId?: Resolver<object, Story['providerItemId']>;
  };
  DspConnections?: {
    connections?: Resolver<object, DspConnections['connections']>;
  };
  DspConnection?: {
    provider?: Resolver<object, DspConnection['provider']>;
    status?: Resolver<object, DspConnection['status']>;
    explain?: Resolver<object, DspConnection['explain']>;
  };
  DeveloperToken?: {
    token?: Resolver<object, DeveloperToken['token']>;
  };
  ProfileMessages?: {
    count?: Resolver<ProfileMessagesCountArgs, ProfileMessages['count']>;
  };
  Message?: {
    id?: Resolver<object, Message['id']>;
    mainImage?: Resolver<object, Message['mainImage']>;
    secondaryImage?: Resolver<object, Message['secondaryImage']>;
    message?: Resolver<object, Message['message']>;
    sentAt?: Resolver<object, Message['sentAt']>;
    icon?: Resolver<object, Message['icon']>;
    navigationScreen?: Resolver<object, Message['navigationScreen']>;
    navigationData?: Resolver<object, Message['navigationData']>;
    messageType?: Resolver<object, Message['messageType']>;
  };
  OnboardingSteps?: {
    appOnboarded?: Resolver<object, OnboardingSteps['appOnboarded']>;
    steps?: Resolver<object, OnboardingSteps['steps']>;
  };
  OnboardingStep?: {
    step?: Resolver<object, OnboardingStep['step']>;
    data?: Resolver<object, OnboardingStep['data']>;
  };
  PublicProfilePage?: {
    isArtist?: Resolver<object, PublicProfilePage['isArtist']>;
    profile?: Resolver<object, PublicProfilePage['profile']>;
    prompts?: Resolver<object, PublicProfilePage['prompts']>;
    socialMedia?: Resolver<object, PublicProfilePage['socialMedia']>;
    quizResults?: Resolver<object, PublicProfilePage['quizResults']>;
    posts?: Resolver<object, PublicProfilePage['posts']>;
    feedPosts?: Resolver<object, PublicProfilePage['feedPosts']>;
    grid?: Resolver<object, PublicProfilePage['grid']>;
    streamed?: Resolver<object, PublicProfilePage['streamed']>;
    ownedTracks?: Resolver<object, PublicProfilePage['ownedTracks']>;
    ownedAlbums?: Resolver<object, PublicProfilePage['ownedAlbums']>;
    topSupportedArtists?: Resolver<object, PublicProfilePage['topSupportedArtists']>;
    topSupportedItems?: Resolver<object, PublicProfilePage['topSupportedItems']>;
    supporters?: Resolver<object, PublicProfilePage['supporters']>;
    featuredIn?: Resolver<object, PublicProfilePage['featuredIn']>;
    chatChannels?: Resolver<object, PublicProfilePage['chatChannels']>;
  };
  Follower?: {
    profileId?: Resolver<object, Follower['profileId']>;
    displayName?: Resolver<object, Follower['displayName']>;
    handle?: Resolver<object, Follower['handle']>;
    picture?: Resolver<object, Follower['picture']>;
    avatarColourMix?: Resolver<object, Follower['avatarColourMix']>;
    isFollowing?: Resolver<object, Follower['isFollowing']>;
  };
  PaginatedFollowers?: {
    data?: Resolver<object, PaginatedFollowers['data']>;
    total?: Resolver<object, PaginatedFollowers['total']>;
  };
  ArtistSupporter?: {
    amountSpent?: Resolver<object, ArtistSupporter['amountSpent']>;
    supportingSince?: Resolver<object, ArtistSupporter['supportingSince']>;
    tier?: Resolver<object, ArtistSupporter['tier']>;
    supportId?: Resolver<object, ArtistSupporter['supportId']>;
    supporterNumber?: Resolver<object, ArtistSupporter['supporterNumber']>;
    profile?: Resolver<object, ArtistSupporter['profile']>;
  };
  PaginatedArtistSupporters?: {
    data?: Resolver<object, PaginatedArtistSupporters['data']>;
    total?: Resolver<object, PaginatedArtistSupporters['total']>;
  };
  SupportedArtist?: {
    amountSpent?: Resolver<object, SupportedArtist['amountSpent']>;
    supportingSince?: Resolver<object, SupportedArtist['supportingSince']>;
    tier?: Resolver<object, SupportedArtist['tier']>;
    supportId?: Resolver<object, SupportedArtist['supportId']>;
    supporterNumber?: Resolver<object, SupportedArtist['supporterNumber']>;
    profile?: Resolver<object, SupportedArtist['profile']>;
  };
  PaginatedSupportedArtists?: {
    data?: Resolver<object, PaginatedSupportedArtists['data']>;
    total?: Resolver<object, PaginatedSupportedArtists['total']>;
  };
  Prompt?: {
    id?: Resolver<object, Prompt['id']>;
    prompt?: Resolver<object, Prompt['prompt']>;
    emoji?: Resolver<object, Prompt['emoji']>;
    priority?: Resolver<object, Prompt['priority']>;
  };
  PromptTrack?: {
    externalId?: Resolver<object, PromptTrack['externalId']>;
    name?: Resolver<object, PromptTrack['name']>;
    artist?: Resolver<object, PromptTrack['artist']>;
    previewUrl?: Resolver<object, PromptTrack['previewUrl']>;
    imageUrl?: Resolver<object, PromptTrack['imageUrl']>;
  };
  ProfilePrompt?: {
    id?: Resolver<object, ProfilePrompt['id']>;
    prompt?: Resolver<object, ProfilePrompt['prompt']>;
    promptId?: Resolver<object, ProfilePrompt['promptId']>;
    emoji?: Resolver<object, ProfilePrompt['emoji']>;
    track?: Resolver<object, ProfilePrompt['track']>;
  };
  QuizGeneration?: {
    success?: Resolver<object, QuizGeneration['success']>;
    errorCode?: Resolver<object, QuizGeneration['errorCode']>;
    message?: Resolver<object, QuizGeneration['message']>;
    quiz?: Resolver<object, QuizGeneration['quiz']>;
  };
  Quiz?: {
    quizId?: Resolver<object, Quiz['quizId']>;
    colour?: Resolver<object, Quiz['colour']>;
    maximumScore?: Resolver<object, Quiz['maximumScore']>;
    name?: Resolver<object, Quiz['name']>;
    picture?: Resolver<object, Quiz['picture']>;
    questions?: Resolver<object, Quiz['questions']>;
  };
  QuizQuestion?: {
    correctOptionId?: Resolver<object, QuizQuestion['correctOptionId']>;
    multimedia?: Resolver<object, QuizQuestion['multimedia']>;
    options?: Resolver<object, QuizQuestion['options']>;
  };
  QuizQuestionOption?: {
    name?: Resolver<object, QuizQuestionOption['name']>;
    optionId?: Resolver<object, QuizQuestionOption['optionId']>;
    picture?: Resolver<object, QuizQuestionOption['picture']>;
    icon?: Resolver<object, QuizQuestionOption['icon']>;
  };
  QuizSubject?: {
    id?: Resolver<object, QuizSubject['id']>;
    name?: Resolver<object, QuizSubject['name']>;
    colour?: Resolver<object, QuizSubject['colour']>;
    picture?: Resolver<object, QuizSubject['picture']>;
    quizSubjectKey?: Resolver<object, QuizSubject['quizSubjectKey']>;
  };
  QuizSubjects?: {
    data?: Resolver<object, QuizSubjects['data']>;
  };
  QuizSubjectResult?: {
    id?: Resolver<object, QuizSubjectResult['id']>;
    maximumScore?: Resolver<object, QuizSubjectResult['maximumScore']>;
    profileId?: Resolver<object, QuizSubjectResult['profileId']>;
    score?: Resolver<object, QuizSubjectResult['score']>;
    timeSpentMilliseconds?: Resolver<object, QuizSubjectResult['timeSpentMilliseconds']>;
    ranking?: Resolver<object, QuizSubjectResult['ranking']>;
    location?: Resolver<object, QuizSubjectResult['location']>;
    hidden?: Resolver<object, QuizSubjectResult['hidden']>;
  };
  QuizSubjectRanking?: {
    global?: Resolver<object, QuizSubjectRanking['global']>;
    jurisdiction?: Resolver<object, QuizSubjectRanking['jurisdiction']>;
    topPercentile?: Resolver<object, QuizSubjectRanking['topPercentile']>;
  };
  QuizProfileBestResult?: {
    quizSubject?: Resolver<object, QuizProfileBestResult['quizSubject']>;
    quizResult?: Resolver<object, QuizProfileBestResult['quizResult']>;
  };
  PaginatedQuizResults?: {
    data?: Resolver<object, PaginatedQuizResults['data']>;
    total?: Resolver<object, PaginatedQuizResults['total']>;
  };
  QuizLeaderboard?: {
    data?: Resolver<object, QuizLeaderboard['data']>;
    location?: Resolver<object, QuizLeaderboard['location']>;
  };
  QuizSubjectLeaderboardRankedEntry?: {
    id?: Resolver<object, QuizSubjectLeaderboardRankedEntry['id']>;
    score?: Resolver<object, QuizSubjectLeaderboardRankedEntry['score']>;
    maximumScore?: Resolver<object, QuizSubjectLeaderboardRankedEntry['maximumScore']>;
    timeSpentMilliseconds?: Resolver<object, QuizSubjectLeaderboardRankedEntry['timeSpentMilliseconds']>;
    rank?: Resolver<object, QuizSubjectLeaderboardRankedEntry['rank']>;
    quizTaker?: Resolver<object, QuizSubjectLeaderboardRankedEntry['quizTaker']>;
    location?: Resolver<object, QuizSubjectLeaderboardRankedEntry['location']>;
  };
  QuizTaker?: {
    displayName?: Resolver<object, QuizTaker['displayName']>;
    id?: Resolver<object, QuizTaker['id']>;
    picture?: Resolver<object, QuizTaker['picture']>;
  };
  QuizSubjectLeaderboardLocation?: {
    emoji?: Resolver<object, QuizSubjectLeaderboardLocation['emoji']>;
    isoCode?: Resolver<object, QuizSubjectLeaderboardLocation['isoCode']>;
    isLocal?: Resolver<object, QuizSubjectLeaderboardLocation['isLocal']>;
  };
  PublicProfile?: {
    id?: Resolver<object, PublicProfile['id']>;
    isArtist?: Resolver<object, PublicProfile['isArtist']>;
    name?: Resolver<object, PublicProfile['name']>;
    handle?: Resolver<object, PublicProfile['handle']>;
    avatarColourMix?: Resolver<object, PublicProfile['avatarColourMix']>;
    description?: Resolver<object, PublicProfile['description']>;
    pictures?: Resolver<object, PublicProfile['pictures']>;
    picture?: Resolver<object, PublicProfile['picture']>;
    cover?: Resolver<object, PublicProfile['cover']>;
    coverColour?: Resolver<object, PublicProfile['coverColour']>;
    birthday?: Resolver<object, PublicProfile['birthday']>;
    isFollowing?: Resolver<object, PublicProfile['isFollowing']>;
    isOnline?: Resolver<object, PublicProfile['isOnline']>;
    blockStatus?: Resolver<object, PublicProfile['blockStatus']>;
    isVerified?: Resolver<object, PublicProfile['isVerified']>;
    friendshipStatus?: Resolver<object, PublicProfile['friendshipStatus']>;
    musicScore?: Resolver<object, PublicProfile['musicScore']>;
    roleLevel?: Resolver<object, PublicProfile['roleLevel']>;
    statistics?: Resolver<object, PublicProfile['statistics']>;
    topChatChannels?: Resolver<object, PublicProfile['topChatChannels']>;
    city?: Resolver<object, PublicProfile['city']>;
    chatRoom?: Resolver<object, PublicProfile['chatRoom']>;
    personalStatus?: Resolver<object, PublicProfile['personalStatus']>;
    friends?: Resolver<PublicProfileFriendsArgs, PublicProfile['friends']>;
    follows?: Resolver<PublicProfileFollowsArgs, PublicProfile['follows']>;
    prompts?: Resolver<object, PublicProfile['prompts']>;
  };
  ProfileStatistics?: {
    followers?: Resolver<object, ProfileStatistics['followers']>;
    followees?: Resolver<object, ProfileStatistics['followees']>;
    collectors?: Resolver<object, ProfileStatistics['collectors']>;
    releases?: Resolver<object, ProfileStatistics['releases']>;
    collectedItems?: Resolver<object, ProfileStatistics['collectedItems']>;
    featuredIn?: Resolver<object, ProfileStatistics['featuredIn']>;
    viewers?: Resolver<object, ProfileStatistics['viewers']>;
    friends?: Resolver<object, ProfileStatistics['friends']>;
  };
  City?: {
    key?: Resolver<object, City['key']>;
    name?: Resolver<object, City['name']>;
    longName?: Resolver<object, City['longName']>;
    country?: Resolver<object, City['country']>;
  };
  Country?: {
    isoCode?: Resolver<object, Country['isoCode']>;
    emoji?: Resolver<object, Country['emoji']>;
    name?: Resolver<object, Country['name']>;
  };
  ProfilePersonalStatus?: {
    setAt?: Resolver<object, ProfilePersonalStatus['setAt']>;
    displayText?: Resolver<object, ProfilePersonalStatus['displayText']>;
  };
  ChatRoom?: {
    externalChannelId?: Resolver<object, ChatRoom['externalChannelId']>;
    chatChannelId?: Resolver<object, ChatRoom['chatChannelId']>;
    name?: Resolver<object, ChatRoom['name']>;
    picture?: Resolver<object, ChatRoom['picture']>;
    metadata?: Resolver<object, ChatRoom['metadata']>;
    chatChannelType?: Resolver<object, ChatRoom['chatChannelType']>;
    joined?: Resolver<object, ChatRoom['joined']>;
    tagColour?: Resolver<object, ChatRoom['tagColour']>;
    description?: Resolver<object, ChatRoom['description']>;
    isPubliclyVisible?: Resolver<object, ChatRoom['isPubliclyVisible']>;
    artistProfiles?: Resolver<object, ChatRoom['artistProfiles']>;
    joinRequestStatus?: Resolver<object, ChatRoom['joinRequestStatus']>;
    memberCount?: Resolver<object, ChatRoom['memberCount']>;
    conditions?: Resolver<object, ChatRoom['conditions']>;
  };
  Item?: {
    id?: Resolver<object, Item['id']>;
    itemReleaseId?: Resolver<object, Item['itemReleaseId']>;
    name?: Resolver<object, Item['name']>;
    description?: Resolver<object, Item['description']>;
    type?: Resolver<object, Item['type']>;
    artistName?: Resolver<object, Item['artistName']>;
    artworkUrl?: Resolver<object, Item['artworkUrl']>;
    explicit?: Resolver<object, Item['explicit']>;
    releaseDate?: Resolver<object, Item['releaseDate']>;
    price?: Resolver<object, Item['price']>;
    content?: Resolver<object, Item['content']>;
    relations?: Resolver<object, Item['relations']>;
    relationships?: Resolver<object, Item['relationships']>;
  };
  ItemContent?: {
    url?: Resolver<object, ItemContent['url']>;
    provider?: Resolver<object, ItemContent['provider']>;
    providerItemId?: Resolver<object, ItemContent['providerItemId']>;
    duration?: Resolver<object, ItemContent['duration']>;
  };
  IsoCode?: {
    isoCode?: Resolver<object, IsoCode['isoCode']>;
    emoji?: Resolver<object, IsoCode['emoji']>;
  };
  ProfileViewer?: {
    profileId?: Resolver<object, ProfileViewer['profileId']>;
    picture?: Resolver<object, ProfileViewer['picture']>;
    isFollowing?: Resolver<object, ProfileViewer['isFollowing']>;
    handle?: Resolver<object, ProfileViewer['handle']>;
    avatarColourMix?: Resolver<object, ProfileViewer['avatarColourMix']>;
    displayName?: Resolver<object, ProfileViewer['displayName']>;
    viewedAt?: Resolver<object, ProfileViewer['viewedAt']>;
    friendshipStatus?: Resolver<object, ProfileViewer['friendshipStatus']>;
    age?: Resolver<object, ProfileViewer['age']>;
    city?: Resolver<object, ProfileViewer['city']>;
    context?: Resolver<object, ProfileViewer['context']>;
    chatChannels?: Resolver<object, ProfileViewer['chatChannels']>;
    isOnline?: Resolver<object, ProfileViewer['isOnline']>;
    musicScore?: Resolver<object, ProfileViewer['musicScore']>;
  };
  ProfileAnonymousViewer?: {
    profileId?: Resolver<object, ProfileAnonymousViewer['profileId']>;
    picture?: Resolver<object, ProfileAnonymousViewer['picture']>;
    viewedAt?: Resolver<object, ProfileAnonymousViewer['viewedAt']>;
    age?: Resolver<object, ProfileAnonymousViewer['age']>;
    city?: Resolver<object, ProfileAnonymousViewer['city']>;
    context?: Resolver<object, ProfileAnonymousViewer['context']>;
    chatChannels?: Resolver<object, ProfileAnonymousViewer['chatChannels']>;
    isOnline?: Resolver<object, ProfileAnonymousViewer['isOnline']>;
    viewCount?: Resolver<object, ProfileAnonymousViewer['viewCount']>;
    displayName?: Resolver<object, ProfileAnonymousViewer['displayName']>;
    handle?: Resolver<object, ProfileAnonymousViewer['handle']>;
    musicScore?: Resolver<object, ProfileAnonymousViewer['musicScore']>;
  };
  TopProfileViewer?: {
    profileId?: Resolver<object, TopProfileViewer['profileId']>;
    displayName?: Resolver<object, TopProfileViewer['displayName']>;
    picture?: Resolver<object, TopProfileViewer['picture']>;
    viewCount?: Resolver<object, TopProfileViewer['viewCount']>;
    lastViewedAt?: Resolver<object, TopProfileViewer['lastViewedAt']>;
    isOnline?: Resolver<object, TopProfileViewer['isOnline']>;
  };
  ProfileViewPromptTrack?: {
    promptTrackId?: Resolver<object, ProfileViewPromptTrack['promptTrackId']>;
    trackCover?: Resolver<object, ProfileViewPromptTrack['trackCover']>;
  };
  SecretAdmirers?: {
    count?: Resolver<object, SecretAdmirers['count']>;
    data?: Resolver<object, SecretAdmirers['data']>;
  };
  SecretAdmirerViewerList?: {
    items?: Resolver<object, SecretAdmirerViewerList['items']>;
  };
  SecretAdmirerViewer?: {
    profileId?: Resolver<object, SecretAdmirerViewer['profileId']>;
    picture?: Resolver<object, SecretAdmirerViewer['picture']>;
    lastViewedAt?: Resolver<object, SecretAdmirerViewer['lastViewedAt']>;
    viewCount?: Resolver<object, SecretAdmirerViewer['viewCount']>;
    isOnline?: Resolver<object, SecretAdmirerViewer['isOnline']>;
  };
  SecretAdmirerMessageRequestList?: {
    items?: Resolver<object, SecretAdmirerMessageRequestList['items']>;
  };
  SecretAdmirerMessageRequest?: {
    picture?: Resolver<object, SecretAdmirerMessageRequest['picture']>;
    tags?: Resolver<object, SecretAdmirerMessageRequest['tags']>;
    chatChannel?: Resolver<object, SecretAdmirerMessageRequest['chatChannel']>;
    requestedAt?: Resolver<object, SecretAdmirerMessageRequest['requestedAt']>;
    profileId?: Resolver<object, SecretAdmirerMessageRequest['profileId']>;
    displayName?: Resolver<object, SecretAdmirerMessageRequest['displayName']>;
    unlockedPicture?: Resolver<object, SecretAdmirerMessageRequest['unlockedPicture']>;
  };
  Tag?: {
    id?: Resolver<object, Tag['id']>;
    groupId?: Resolver<object, Tag['groupId']>;
    name?: Resolver<object, Tag['name']>;
    emoji?: Resolver<object, Tag['emoji']>;
  };
}
