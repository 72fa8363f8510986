'use no memo';
// Written by scripts/codegen.ts: change the .graphql files instead.
import { DocumentTypeDecoration } from '@graphql-typed-document-node/core';
import { useQuery, useMutation, UseQueryOptions, UseMutationOptions } from '@tanstack/react-query';
import { obluneFetch } from '../oblune-client/obluneFetch';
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

export const AdType = {
  BANNER: 'BANNER',
  INTERSTITIAL: 'INTERSTITIAL',
  MREC: 'MREC',
  NATIVE: 'NATIVE',
  REWARDED: 'REWARDED'
} as const;

export type AdType = typeof AdType[keyof typeof AdType];
export const AdWatchedSource = {
  EARN: 'EARN',
  FRIENDS: 'FRIENDS',
  HOME: 'HOME',
  MESSAGE_REQUESTS: 'MESSAGE_REQUESTS',
  QUIZ: 'QUIZ',
  REWIND: 'REWIND',
  SECRET_ADMIRERS_REQUESTS: 'SECRET_ADMIRERS_REQUESTS',
  SECRET_ADMIRERS_VIEWERS: 'SECRET_ADMIRERS_VIEWERS',
  VIEWERS: 'VIEWERS'
} as const;

export type AdWatchedSource = typeof AdWatchedSource[keyof typeof AdWatchedSource];
export const Apps = {
  Mobile: 'Mobile',
  Web: 'Web'
} as const;

export type Apps = typeof Apps[keyof typeof Apps];
export const BlockStatus = {
  BIDIRECTIONAL: 'BIDIRECTIONAL',
  BLOCKED_BY: 'BLOCKED_BY',
  BLOCKING: 'BLOCKING'
} as const;

export type BlockStatus = typeof BlockStatus[keyof typeof BlockStatus];
export const ChallengeActionType = {
  ADD_PROFILE_BIO: 'ADD_PROFILE_BIO',
  ADD_PROFILE_FRIEND: 'ADD_PROFILE_FRIEND',
  ADD_PROFILE_PICTURE: 'ADD_PROFILE_PICTURE',
  CONFIRM_SIGN_IN: 'CONFIRM_SIGN_IN',
  SEND_ARTIST_CHAT_CHANNEL_MESSAGE: 'SEND_ARTIST_CHAT_CHANNEL_MESSAGE',
  SEND_PRIVATE_CHAT_CHANNEL_MESSAGE: 'SEND_PRIVATE_CHAT_CHANNEL_MESSAGE',
  SIGN_IN: 'SIGN_IN'
} as const;

export type ChallengeActionType = typeof ChallengeActionType[keyof typeof ChallengeActionType];
export const ChallengeCampaign = {
  DailyRewards: 'DailyRewards',
  OnboardingRewards: 'OnboardingRewards'
} as const;

export type ChallengeCampaign = typeof ChallengeCampaign[keyof typeof ChallengeCampaign];
export const ChatChannelJoinRequestDecision = {
  ACCEPTED: 'ACCEPTED',
  REJECTED: 'REJECTED'
} as const;

export type ChatChannelJoinRequestDecision = typeof ChatChannelJoinRequestDecision[keyof typeof ChatChannelJoinRequestDecision];
export const ChatChannelType = {
  ARTIST: 'ARTIST',
  COMMUNITY: 'COMMUNITY',
  GLOBAL: 'GLOBAL',
  ITEM: 'ITEM',
  PRIVATE: 'PRIVATE'
} as const;

export type ChatChannelType = typeof ChatChannelType[keyof typeof ChatChannelType];
export const ChatChannelsSortBy = {
  CREATED_AT: 'CREATED_AT',
  MEMBER_COUNT: 'MEMBER_COUNT'
} as const;

export type ChatChannelsSortBy = typeof ChatChannelsSortBy[keyof typeof ChatChannelsSortBy];
export const ChatRoomRole = {
  ADMIN: 'ADMIN',
  MODERATOR: 'MODERATOR'
} as const;

export type ChatRoomRole = typeof ChatRoomRole[keyof typeof ChatRoomRole];
export const ChatRoomServerMessageTrigger = {
  BulkDM: 'BulkDM'
} as const;

export type ChatRoomServerMessageTrigger = typeof ChatRoomServerMessageTrigger[keyof typeof ChatRoomServerMessageTrigger];
export const ChatRoomServerMessageType = {
  ChatRoomCreated: 'ChatRoomCreated',
  CollectableCollected: 'CollectableCollected',
  ItemCollected: 'ItemCollected',
  MemberMessageFailed: 'MemberMessageFailed',
  PersonalStatusReplied: 'PersonalStatusReplied',
  PromptLiked: 'PromptLiked',
  SharedArtist: 'SharedArtist',
  SharedChatRoom: 'SharedChatRoom',
  SharedCollectableItem: 'SharedCollectableItem',
  SharedFeedPost: 'SharedFeedPost',
  SharedItem: 'SharedItem',
  SharedProfile: 'SharedProfile',
  StoryReplied: 'StoryReplied',
  Text: 'Text'
} as const;

export type ChatRoomServerMessageType = typeof ChatRoomServerMessageType[keyof typeof ChatRoomServerMessageType];
export const ChatroomJoinConditionType = {
  COLLECT_ITEM: 'COLLECT_ITEM',
  FOLLOW_ARTIST: 'FOLLOW_ARTIST',
  LOCATION: 'LOCATION'
} as const;

export type ChatroomJoinConditionType = typeof ChatroomJoinConditionType[keyof typeof ChatroomJoinConditionType];
export const ChatroomMemberRequestStatus = {
  ACCEPTED: 'ACCEPTED',
  PENDING: 'PENDING',
  REJECTED: 'REJECTED'
} as const;

export type ChatroomMemberRequestStatus = typeof ChatroomMemberRequestStatus[keyof typeof ChatroomMemberRequestStatus];
export const CheckCollectableStatus = {
  Available: 'Available',
  Collected: 'Collected',
  FreeVinyl: 'FreeVinyl',
  PreviewOnly: 'PreviewOnly',
  SupportMore: 'SupportMore',
  Unavailable: 'Unavailable'
} as const;

export type CheckCollectableStatus = typeof CheckCollectableStatus[keyof typeof CheckCollectableStatus];
export const DirectMessageResponseDecision = {
  Accept: 'Accept',
  Block: 'Block',
  Decline: 'Decline'
} as const;

export type DirectMessageResponseDecision = typeof DirectMessageResponseDecision[keyof typeof DirectMessageResponseDecision];
export const DspConnectionProvider = {
  AppleMusic: 'AppleMusic',
  Spotify: 'Spotify',
  Unknown: 'Unknown'
} as const;

export type DspConnectionProvider = typeof DspConnectionProvider[keyof typeof DspConnectionProvider];
export const DspConnectionStatus = {
  CONNECTED: 'CONNECTED',
  DISCONNECTED: 'DISCONNECTED',
  NOT_CONNECTED: 'NOT_CONNECTED'
} as const;

export type DspConnectionStatus = typeof DspConnectionStatus[keyof typeof DspConnectionStatus];
export const FeedPostMainType = {
  POST: 'POST',
  PRODUCT_UPDATE: 'PRODUCT_UPDATE',
  REVIEW: 'REVIEW'
} as const;

export type FeedPostMainType = typeof FeedPostMainType[keyof typeof FeedPostMainType];
export const FeedScope = {
  ALL: 'ALL',
  FRIENDS: 'FRIENDS',
  PROFILE: 'PROFILE'
} as const;

export type FeedScope = typeof FeedScope[keyof typeof FeedScope];
export const FriendshipStatus = {
  IGNORED: 'IGNORED',
  MUTUAL: 'MUTUAL',
  PENDING: 'PENDING'
} as const;

export type FriendshipStatus = typeof FriendshipStatus[keyof typeof FriendshipStatus];
export const Gender = {
  FEMALE: 'FEMALE',
  MALE: 'MALE',
  NON_BINARY: 'NON_BINARY'
} as const;

export type Gender = typeof Gender[keyof typeof Gender];
export const HomeCardTypeFilter = {
  CardArtistChatRoom: 'CardArtistChatRoom',
  CardMeetMusicMatch: 'CardMeetMusicMatch',
  CardMeetProfileChannelsGallery: 'CardMeetProfileChannelsGallery',
  CardMusicMeetProfile: 'CardMusicMeetProfile'
} as const;

export type HomeCardTypeFilter = typeof HomeCardTypeFilter[keyof typeof HomeCardTypeFilter];
export const IdentifierProvider = {
  APPLE_MUSIC: 'APPLE_MUSIC',
  HEURISTIC: 'HEURISTIC',
  MUSIC_STORY: 'MUSIC_STORY',
  SEVEN_DIGITAL: 'SEVEN_DIGITAL',
  SPOTIFY: 'SPOTIFY',
  UNKNOWN: 'UNKNOWN'
} as const;

export type IdentifierProvider = typeof IdentifierProvider[keyof typeof IdentifierProvider];
export const IdentityVerificationFailureReason = {
  AgeMismatch: 'AgeMismatch',
  CelebrityDetected: 'CelebrityDetected',
  FingerNotDetected: 'FingerNotDetected',
  NotASelfie: 'NotASelfie',
  NotSamePerson: 'NotSamePerson'
} as const;

export type IdentityVerificationFailureReason = typeof IdentityVerificationFailureReason[keyof typeof IdentityVerificationFailureReason];
export const InviteFriendsGateContext = {
  DailyRewards: 'DailyRewards',
  DspRecentlyPlayed: 'DspRecentlyPlayed',
  LocationFiltering: 'LocationFiltering',
  MusicQuizLives: 'MusicQuizLives',
  ProfileViewers: 'ProfileViewers',
  Stories: 'Stories'
} as const;

export type InviteFriendsGateContext = typeof InviteFriendsGateContext[keyof typeof InviteFriendsGateContext];
export const ItemMainType = {
  Album: 'Album',
  Track: 'Track'
} as const;

export type ItemMainType = typeof ItemMainType[keyof typeof ItemMainType];
export const ItemSupporterSort = {
  CollectedAtAsc: 'CollectedAtAsc',
  CollectedAtDesc: 'CollectedAtDesc',
  CreditsDesc: 'CreditsDesc'
} as const;

export type ItemSupporterSort = typeof ItemSupporterSort[keyof typeof ItemSupporterSort];
export const JoinedChatChannelSortBy = {
  COMMONALITY: 'COMMONALITY',
  DEFAULT: 'DEFAULT'
} as const;

export type JoinedChatChannelSortBy = typeof JoinedChatChannelSortBy[keyof typeof JoinedChatChannelSortBy];
export const LogicalCombinator = {
  AND: 'AND',
  OR: 'OR'
} as const;

export type LogicalCombinator = typeof LogicalCombinator[keyof typeof LogicalCombinator];
export const NotificationMessageAge = {
  New: 'New',
  Old: 'Old',
  SevenDays: 'SevenDays',
  ThirtyDays: 'ThirtyDays'
} as const;

export type NotificationMessageAge = typeof NotificationMessageAge[keyof typeof NotificationMessageAge];
export const NotificationMessageType = {
  CHAT_CHANNEL_JOIN_REQUEST: 'CHAT_CHANNEL_JOIN_REQUEST',
  CHAT_CHANNEL_JOIN_REQUEST_RESPONDED: 'CHAT_CHANNEL_JOIN_REQUEST_RESPONDED',
  COLLECTOR_ITEM_NEW_TOP_COLLECTOR: 'COLLECTOR_ITEM_NEW_TOP_COLLECTOR',
  COMMENT_LIKED: 'COMMENT_LIKED',
  COMMENT_REPLIED: 'COMMENT_REPLIED',
  CREATOR_ITEM_FIRST_COLLECTOR: 'CREATOR_ITEM_FIRST_COLLECTOR',
  CREATOR_ITEM_NEW_TOP_COLLECTOR: 'CREATOR_ITEM_NEW_TOP_COLLECTOR',
  EVENT_TICKET: 'EVENT_TICKET',
  FEED_POST_COMMENTED: 'FEED_POST_COMMENTED',
  FEED_POST_COMMENT_REPLIED: 'FEED_POST_COMMENT_REPLIED',
  FEED_POST_LIKED: 'FEED_POST_LIKED',
  FEED_POST_MENTIONED: 'FEED_POST_MENTIONED',
  FEED_POST_REPOSTED: 'FEED_POST_REPOSTED',
  FOLLOWED_PROFILE_ITEM_ADDED_TO_GRID: 'FOLLOWED_PROFILE_ITEM_ADDED_TO_GRID',
  FOLLOWED_PROFILE_ITEM_BOUGHT: 'FOLLOWED_PROFILE_ITEM_BOUGHT',
  ITEM_COMMENTED: 'ITEM_COMMENTED',
  ITEM_LIKED: 'ITEM_LIKED',
  ITEM_SOLD: 'ITEM_SOLD',
  ITEM_SOLD_FROM_GRID: 'ITEM_SOLD_FROM_GRID',
  ITEM_SUPPORT_MORE: 'ITEM_SUPPORT_MORE',
  PROFILE_FOLLOW: 'PROFILE_FOLLOW'
} as const;

export type NotificationMessageType = typeof NotificationMessageType[keyof typeof NotificationMessageType];
export const PollVoteStatus = {
  Closed: 'Closed',
  Open: 'Open',
  Voted: 'Voted'
} as const;

export type PollVoteStatus = typeof PollVoteStatus[keyof typeof PollVoteStatus];
export const PriceOptionType = {
  Free: 'Free',
  Step: 'Step',
  Suggested: 'Suggested'
} as const;

export type PriceOptionType = typeof PriceOptionType[keyof typeof PriceOptionType];
export const ProductActivateAction = {
  Allowance: 'Allowance',
  Disabled: 'Disabled',
  Purchase: 'Purchase'
} as const;

export type ProductActivateAction = typeof ProductActivateAction[keyof typeof ProductActivateAction];
export const ProfileFollowDirection = {
  Followers: 'Followers',
  Following: 'Following'
} as const;

export type ProfileFollowDirection = typeof ProfileFollowDirection[keyof typeof ProfileFollowDirection];
export const ProfileMediaFailureReason = {
  CELEBRITY: 'CELEBRITY',
  NO_FACE: 'NO_FACE',
  NSFW: 'NSFW'
} as const;

export type ProfileMediaFailureReason = typeof ProfileMediaFailureReason[keyof typeof ProfileMediaFailureReason];
export const ProfileMediaStatus = {
  APPROVED: 'APPROVED',
  APPROVED_CLEAN: 'APPROVED_CLEAN',
  PENDING: 'PENDING',
  REJECTED: 'REJECTED',
  WARNING: 'WARNING'
} as const;

export type ProfileMediaStatus = typeof ProfileMediaStatus[keyof typeof ProfileMediaStatus];
export const ProfileMediaWarningReason = {
  CELEBRITY: 'CELEBRITY',
  LOW_LIGHTING: 'LOW_LIGHTING',
  LOW_QUALITY: 'LOW_QUALITY',
  MULTIPLE_PEOPLE: 'MULTIPLE_PEOPLE',
  NO_FACE: 'NO_FACE'
} as const;

export type ProfileMediaWarningReason = typeof ProfileMediaWarningReason[keyof typeof ProfileMediaWarningReason];
export const ProfileRewardState = {
  CLAIMED: 'CLAIMED',
  EXPIRED: 'EXPIRED',
  UNCLAIMED: 'UNCLAIMED'
} as const;

export type ProfileRewardState = typeof ProfileRewardState[keyof typeof ProfileRewardState];
export const ProfileTaskState = {
  COMPLETED: 'COMPLETED',
  IN_PROGRESS: 'IN_PROGRESS'
} as const;

export type ProfileTaskState = typeof ProfileTaskState[keyof typeof ProfileTaskState];
export const ProfileTaskType = {
  ADS_WATCHED: 'ADS_WATCHED',
  ARTIST_CHANNEL_MESSAGE: 'ARTIST_CHANNEL_MESSAGE',
  DIRECT_MESSAGE: 'DIRECT_MESSAGE',
  PROFILE_BIO: 'PROFILE_BIO',
  PROFILE_FOLLOW: 'PROFILE_FOLLOW',
  PROFILE_FRIENDS: 'PROFILE_FRIENDS',
  PROFILE_PICTURE: 'PROFILE_PICTURE'
} as const;

export type ProfileTaskType = typeof ProfileTaskType[keyof typeof ProfileTaskType];
export const ProfileType = {
  ARTIST: 'ARTIST',
  COLLECTOR: 'COLLECTOR',
  LABEL: 'LABEL',
  PLATFORM: 'PLATFORM'
} as const;

export type ProfileType = typeof ProfileType[keyof typeof ProfileType];
export const PublicPreSignedAsset = {
  SignUp: 'SignUp'
} as const;

export type PublicPreSignedAsset = typeof PublicPreSignedAsset[keyof typeof PublicPreSignedAsset];
export const PurchaseTier = {
  Black: 'Black',
  Blue: 'Blue',
  White: 'White'
} as const;

export type PurchaseTier = typeof PurchaseTier[keyof typeof PurchaseTier];
export const ResourceType = {
  Album: 'Album',
  Track: 'Track'
} as const;

export type ResourceType = typeof ResourceType[keyof typeof ResourceType];
export const RewardType = {
  BLAST: 'BLAST',
  CREDIT: 'CREDIT',
  VUVIV: 'VUVIV',
  VINYL: 'VINYL'
} as const;

export type RewardType = typeof RewardType[keyof typeof RewardType];
export const RoleLevel = {
  ADMIN: 'ADMIN',
  MODERATOR: 'MODERATOR'
} as const;

export type RoleLevel = typeof RoleLevel[keyof typeof RoleLevel];
export const ServerNavigationScreen = {
  Album_Activity: 'Album_Activity',
  Album_Tracks: 'Album_Tracks',
  Chat: 'Chat',
  Chat_Initiate_Request: 'Chat_Initiate_Request',
  Chat_Requests: 'Chat_Requests',
  Earn: 'Earn',
  Feed_Landing: 'Feed_Landing',
  Feed_Post: 'Feed_Post',
  Feed_Post_Reply: 'Feed_Post_Reply',
  Friends: 'Friends',
  Home: 'Home',
  Player_Track: 'Player_Track',
  Player_Track_Collectors: 'Player_Track_Collectors',
  Player_Track_Comments: 'Player_Track_Comments',
  Player_Track_FeaturedIn: 'Player_Track_FeaturedIn',
  Player_Track_SeeMore: 'Player_Track_SeeMore',
  PrivateProfile_Edit: 'PrivateProfile_Edit',
  PrivateProfile_EditPhotos: 'PrivateProfile_EditPhotos',
  PrivateProfile_Grid_Share: 'PrivateProfile_Grid_Share',
  PrivateProfile_Landing: 'PrivateProfile_Landing',
  Profile_Activity: 'Profile_Activity',
  Profile_Collectors: 'Profile_Collectors',
  Profile_FeaturedIn: 'Profile_FeaturedIn',
  Profile_Landing: 'Profile_Landing',
  Profile_Messages: 'Profile_Messages',
  Profile_Releases: 'Profile_Releases',
  Profile_Viewers: 'Profile_Viewers',
  QuizHome: 'QuizHome',
  QuizSubject: 'QuizSubject',
  QuizSubjectLeaderBoard: 'QuizSubjectLeaderBoard',
  Tickets: 'Tickets'
} as const;

export type ServerNavigationScreen = typeof ServerNavigationScreen[keyof typeof ServerNavigationScreen];
export const SongPollVoteStatus = {
  NotVoted: 'NotVoted',
  Voted: 'Voted'
} as const;

export type SongPollVoteStatus = typeof SongPollVoteStatus[keyof typeof SongPollVoteStatus];
export const StreamingProvider = {
  APPLE_MUSIC: 'APPLE_MUSIC',
  OBLUNE: 'OBLUNE',
  SEVEN_DIGITAL: 'SEVEN_DIGITAL',
  SPOTIFY: 'SPOTIFY'
} as const;

export type StreamingProvider = typeof StreamingProvider[keyof typeof StreamingProvider];
export const TimePeriod = {
  Day: 'Day',
  Month: 'Month',
  Week: 'Week',
  Year: 'Year'
} as const;

export type TimePeriod = typeof TimePeriod[keyof typeof TimePeriod];
export const TrackPostCategory = {
  HIDDEN_GEM: 'HIDDEN_GEM',
  HOT_TAKE: 'HOT_TAKE',
  ON_REPEAT: 'ON_REPEAT',
  REVIEW: 'REVIEW'
} as const;

export type TrackPostCategory = typeof TrackPostCategory[keyof typeof TrackPostCategory];
export const UserSignedAssetType = {
  Cover: 'Cover',
  Item: 'Item',
  Profile: 'Profile'
} as const;

export type UserSignedAssetType = typeof UserSignedAssetType[keyof typeof UserSignedAssetType];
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

export type AttributionLinkFragment = { __typename?: 'AttributionLink', url: string, subs?: Record<string, any> | null, path: string, oneLinkId: string, forceDeeplink?: boolean | null };

export type ChallengeFragment = { __typename?: 'Challenge', challengeCampaignId: ChallengeCampaign, name: string, tasks: Array<ChallengeTaskFragment>, reward?: ChallengeRewardFragment | null };

export type ChallengeRewardFragment = { __typename?: 'ChallengeReward', rewardId?: number | null, type?: RewardType | null, state?: ProfileRewardState | null, quantity: number, validUntil?: string | null, claimedAt?: string | null };

export type ChallengeTaskFragment = { __typename?: 'ChallengeTask', challengeTaskId: number, actionType: ChallengeActionType, goal: number, position: number, progress?: number | null, reward?: ChallengeRewardFragment | null };

export type CommunityChatChannelDetailFragment = { __typename?: 'ChatRoom', chatChannelId?: number | null, externalChannelId: string, name: string, description?: string | null, picture?: string | null, chatChannelType: ChatChannelType, isPubliclyVisible: boolean, tagColour: string, joined: boolean, metadata?: Record<string, any> | null, joinRequestStatus?: ChatroomMemberRequestStatus | null, memberCount?: number | null, artistProfiles?: Array<{ __typename?: 'ChatRoomArtistProfile', profileId: number, displayName: string, picture?: string | null, avatarColourMix: number }> | null, conditions?: { __typename?: 'ChatRoomJoinConditions', satisfied: boolean, groups: Array<{ __typename?: 'ChatRoomJoinConditionGroup', id: string, order: number, type: ChatroomJoinConditionType, combinator?: LogicalCombinator | null, satisfied: boolean, items: Array<{ __typename?: 'ChatRoomJoinConditionItem', value: string, satisfied: boolean, picture?: string | null, text: string }> }> } | null };

export type ChatChannelFragment = { __typename?: 'ChatRoom', externalChannelId: string, chatChannelId?: number | null, name: string, picture?: string | null, metadata?: Record<string, any> | null, chatChannelType: ChatChannelType, joined: boolean, tagColour: string };

export type PaginatedChatChannelsFragment = { __typename?: 'PaginatedChatChannels', total: number, data: Array<ChatChannelFragment> };

export type CollaborationFragment = { __typename?: 'Collaboration', credits?: string | null, collaborators: Array<CollaboratorFragment> };

export type CollaboratorFragment = { __typename?: 'Collaborator', profileId: number, handle: string, displayName: string, picture?: string | null, avatarColourMix: number };

export type DspConnectionFragment = { __typename?: 'DspConnection', provider: DspConnectionProvider, status: DspConnectionStatus, explain?: Record<string, any> | null };

export type DspConnectionsFragment = { __typename?: 'DspConnections', connections?: Array<DspConnectionFragment> | null };

export type ObluneTokenBalanceFragment = { __typename?: 'ObluneTokenBalance', balance: number, historicalTotal?: number | null };

export type FollowerFragment = { __typename?: 'Follower', profileId: number, displayName: string, handle: string, picture?: string | null, avatarColourMix: number, isFollowing?: boolean | null };

export type AnonymousFriendFragment = { __typename?: 'AnonymousFriend', picture?: string | null, friendshipCreatedAt?: string | null, friendshipStatus?: FriendshipStatus | null, isOnline: boolean, musicScore?: number | null, chatChannels?: Array<ChatChannelFragment> | null };

export type FriendFragment = { __typename?: 'Friend', profileId: number, picture?: string | null, displayName: string, friendshipStatus?: FriendshipStatus | null, friendshipCreatedAt?: string | null, isOnline: boolean, avatarColourMix: number, musicScore?: number | null, chatChannels?: Array<ChatChannelFragment> | null };

export type GridFragment = { __typename: 'Grid', gridId: number, profileId: number, profileHandle: string, statistics: { __typename?: 'GridStatistics', duration: number }, vinyls: Array<GridItemFragment> };

export type GridItemFragment = { __typename: 'GridItem', gridId: number, itemId: number, itemReleaseId: number, position: number, name: string, description: string, artistName: string, artworkUrl: string, explicit: boolean, releaseDate: string, price?: number | null, content?: ItemContentFragment | null };

export type PaginatedGridsFragment = { __typename?: 'PaginatedGrids', total: number, data: Array<GridFragment> };

export type CardContextCommonChatroomFragment = { __typename: 'CardContextCommonChatroom', externalChannelId: string, chatChannelId?: number | null, name: string, tagColour: string, chatChannelPicture?: string | null };

export type CardContextPromptTrackFragment = { __typename: 'CardContextPromptTrack', emoji: string, profilePromptId: number, promptTrackId: number, promptText: string, trackArtist: string, trackCover: string, trackName: string, trackUrl: string };

export type CardContextQuizScoreResultFragment = { __typename: 'CardContextQuizScoreResult', maximumScore: number, name: string, quizSubjectId: number, ranking?: number | null, percentile?: number | null, score: number, timeSpentMilliseconds: number, colour: string, quizPicture: string };

export type CardContextInvestorFeedPostFragment = { __typename: 'CardContextInvestorFeedPost', feedPostId: number, song?: InvestorFeedSongFragment | null };

export type CardContextMusicScoreFragment = { __typename: 'CardContextMusicScore', musicScore: number, profileId: number, chatChannels: Array<ChatChannelFragment> };

export type CardContextPhotoPostFragment = { __typename: 'CardContextPhotoPost', photos: Array<string>, text: string };

export type CardContextTrackPostFragment = { __typename: 'CardContextTrackPost', artistName: string, multimediaUrl: string, name: string, pictureUrl: string, rating?: number | null, text: string, postType: FeedPostMainType };

export type CardMeetProfileMusicMatchFragment = { __typename?: 'CardMeetProfileMusicMatch', profileId: number, name: string, handle: string, age?: number | null, picture?: string | null, isOnline: boolean, isVerified: boolean, score: number, location?: string | null, friendshipStatus?: FriendshipStatus | null, description?: string | null, musicMatchContext: Array<
    | CardContextCommonChatroomFragment
    | { __typename?: 'CardContextPromptTrack' }
    | { __typename?: 'CardContextQuizScoreResult' }
    | { __typename?: 'CardContextMusicScore' }
    | { __typename?: 'CardContextTrackPost' }
    | { __typename?: 'CardContextPhotoPost' }
    | { __typename?: 'CardContextInvestorFeedPost' }
    | { __typename?: 'CardContextLatestRelease' }
  > };

export type CardMusicMeetProfileFragment = { __typename?: 'CardMusicMeetProfile', profileId: number, name: string, description?: string | null, age?: number | null, location?: string | null, picture?: string | null, pictures: Array<string>, handle: string, isOnline: boolean, isVerified: boolean, backgroundColour: string, friendshipStatus?: FriendshipStatus | null, musicContext: Array<
    | (
      { __typename: 'CardContextCommonChatroom' }
      & CardContextCommonChatroomFragment
    )
    | (
      { __typename: 'CardContextPromptTrack' }
      & CardContextPromptTrackFragment
    )
    | (
      { __typename: 'CardContextQuizScoreResult' }
      & CardContextQuizScoreResultFragment
    )
    | (
      { __typename: 'CardContextMusicScore' }
      & CardContextMusicScoreFragment
    )
    | (
      { __typename: 'CardContextTrackPost' }
      & CardContextTrackPostFragment
    )
    | (
      { __typename: 'CardContextPhotoPost' }
      & CardContextPhotoPostFragment
    )
    | (
      { __typename: 'CardContextInvestorFeedPost' }
      & CardContextInvestorFeedPostFragment
    )
    | { __typename: 'CardContextLatestRelease' }
  >, personalStatus?: ProfilePersonalStatusFragment | null, chatChannels: Array<ChatChannelFragment> };

export type HomeCardSectionFragment = { __typename?: 'CardSection', explain?: Record<string, any> | null, data:
    | (
      { __typename: 'CardMeetProfileMusicMatch' }
      & CardMeetProfileMusicMatchFragment
    )
    | (
      { __typename: 'CardMusicMeetProfile' }
      & CardMusicMeetProfileFragment
    )
    | { __typename: 'CardArtistChatRoom' }
    | { __typename: 'CardMeetProfileChannelsGallery' }
   };

export type InvestorFeedPostReleaseFragment = { __typename?: 'ItemRelease', itemId: number, itemReleaseId: number };

export type InvestorFeedPostSongsPollFragment = { __typename?: 'InvestorFeedPostSongsPoll', status: PollVoteStatus, songs: Array<{ __typename?: 'InvestorFeedPostSongPoll', feedSongId: number, artistName: string, multimediaUrl: string, name: string, pictureUrl: string, provider: StreamingProvider, status: SongPollVoteStatus, votes: number }> };

export type InvestorFeedSongFragment = { __typename?: 'InvestorFeedSong', artistName: string, multimediaUrl: string, name: string, pictureUrl: string, feedSongId: number, provider: StreamingProvider };

export type InvestorFeedPostBaseFragment = { __typename?: 'InvestorFeedPost', text: string, feedPostId: number, likeCount: number, isLiked: boolean, createdAt: string, replyCount: number, repostCount?: number | null, isReposted?: boolean | null, deletedAt?: string | null, explain?: Record<string, any> | null, rating?: number | null, isBlurred?: boolean | null, photos: Array<string>, postType: FeedPostMainType, release?: InvestorFeedPostReleaseFragment | null, item?: ItemFragment | null, author: PublicProfileFragment, song?: InvestorFeedSongFragment | null, videos: Array<{ __typename?: 'FeedPostVideo', url: string, posterUrl?: string | null }>, poll?: InvestorFeedPostSongsPollFragment | null, artists?: Array<{ __typename?: 'PublicProfile', name: string, id: number }> | null };

export type InvestorFeedPostFragment = (
  { __typename?: 'InvestorFeedPost', originalPost?: InvestorFeedPostBaseFragment | null }
  & InvestorFeedPostBaseFragment
);

export type PaginatedInvestorFeedPostsFragment = { __typename?: 'PaginatedInvestorFeedPosts', total: number, data: Array<InvestorFeedPostFragment> };

export type InvestorFeedPostReplyFragment = { __typename?: 'InvestorFeedPostReply', createdAt: string, deletedAt?: string | null, feedPostId: number, feedPostReplyId: number, parentFeedPostReplyId?: number | null, text: string, likeCount: number, replyCount: number, isLiked: boolean, author: PublicProfileFragment };

export type ProfileFeedPostReplyFragment = { __typename?: 'ProfileFeedPostReply', post: InvestorFeedPostFragment, reply: InvestorFeedPostReplyFragment };

export type ItemFragment = { __typename: 'Item', id: number, itemReleaseId: number, name: string, description: string, type: ResourceType, artistName: string, artworkUrl: string, explicit: boolean, releaseDate: string, price?: number | null, content?: ItemContentFragment | null };

export type ItemContentFragment = { __typename: 'ItemContent', url: string, provider: StreamingProvider, providerItemId?: string | null, duration: number };

export type ItemRelationsFragment = { __typename?: 'ItemRelations', albums: Array<ItemFragment>, tracks: Array<ItemFragment> };

export type ItemReleasePurchaseFragment = { __typename?: 'ItemReleasePurchase', amountPaid: number, id: number, itemId: number, itemReleaseId: number, profileId: number, purchaseDate: string, status: string, supporterNumber: number, supporterSince: string, tier?: number | null, collectedItem?: { __typename?: 'CollectedItem', amountPaid: number, collectedItemId: number, collectorId: number, supporterNumber: number, tier?: number | null } | null };

export type ItemStatisticsFragment = { __typename?: 'ItemStatistics', amountSpent: number, collections: number, collectors: number, comments: number, listeners: number, shares: number, streams: number };

export type ItemSupporterFragment = { __typename?: 'ItemSupporter', amountSpent: number, supportingSince: string, tier?: number | null, supportId: number, supporterNumber: number, profile: PublicProfileFragment };

export type PaginatedItemSupportersFragment = { __typename?: 'PaginatedItemSupporters', total: number, data: Array<ItemSupporterFragment>, first?: ItemSupporterFragment | null, top?: ItemSupporterFragment | null };

export type PaginatedItemsFragment = { __typename?: 'PaginatedItems', total: number, data: Array<ItemFragment> };

export type PurchaseItemOptionFragment = { __typename?: 'PurchaseItemOption', artworkUrl: string, itemReleaseId: number, price: number, provider: StreamingProvider, providerReleaseId?: string | null, priceOptions: Array<{ __typename?: 'PriceOption', amount: number, type: PriceOptionType }>, tierThresholds: Array<{ __typename?: 'TierThreshold', startAmount: number, tier: number }> };

export type CityFragment = { __typename?: 'City', key: string, name: string, longName?: string | null, country: CountryFragment };

export type CountryFragment = { __typename?: 'Country', isoCode: string, emoji?: string | null, name: string };

export type MessageFragment = { __typename?: 'Message', id: number, mainImage?: string | null, secondaryImage?: string | null, message: string, sentAt: string, icon?: string | null, navigationScreen?: ServerNavigationScreen | null, navigationData?: Record<string, any> | null, messageType: NotificationMessageType };

export type NotificationPreferencesFragment = { __typename?: 'ProfileNotificationPreferences', friendRequestNotificationsEnabled?: boolean | null, friendAcceptanceNotificationsEnabled?: boolean | null, profileViewNotificationsEnabled?: boolean | null, newMessageNotificationsEnabled?: boolean | null, pendingMessageReplyNotificationsEnabled?: boolean | null, privateMessageRequestNotificationsEnabled?: boolean | null, privateMessageNotificationsEnabled?: boolean | null, artistReleaseNotificationsEnabled?: boolean | null, feedPostLikesNotificationsEnabled?: boolean | null, feedPostCommentsNotificationsEnabled?: boolean | null, feedPostCommentRepliesNotificationsEnabled?: boolean | null, feedPostRepostsNotificationsEnabled?: boolean | null, feedPostMentionsNotificationsEnabled?: boolean | null, chatChannelJoinRequestsNotificationsEnabled?: boolean | null, chatChannelJoinRequestResponsesNotificationsEnabled?: boolean | null };

export type PreSignedAssetFragment = { __typename?: 'PreSignedAsset', expires?: string | null, fields: Record<string, any>, url: string, acceleratedUrl?: string | null };

export type PictureAnalysisResultFragment = { __typename?: 'ProfileMediaAck', success: boolean, results?: Array<{ __typename?: 'ProfileMediaResult', url: string, failureReason?: ProfileMediaFailureReason | null, status: ProfileMediaStatus, warningReason?: ProfileMediaWarningReason | null }> | null };

export type ProfileViewPromptTrackFragment = { __typename: 'ProfileViewPromptTrack', promptTrackId: number, trackCover: string };

export type ProfileAnonymousViewerFragment = { __typename?: 'ProfileAnonymousViewer', profileId?: number | null, picture?: string | null, viewedAt: string, age?: number | null, isOnline: boolean, viewCount: number, displayName?: string | null, handle?: string | null, musicScore?: number | null, city?: CityFragment | null, context?: (
    { __typename: 'ProfileViewPromptTrack' }
    & ProfileViewPromptTrackFragment
  ) | null, chatChannels?: Array<ChatChannelFragment> | null };

export type ProfileFriendFragment = { __typename?: 'Friend', profileId: number, handle: string, picture?: string | null, displayName: string, friendshipStatus?: FriendshipStatus | null, watcherFriendshipStatus?: FriendshipStatus | null, isOnline: boolean, avatarColourMix: number, musicScore?: number | null };

export type TopProfileViewerFragment = { __typename?: 'TopProfileViewer', profileId?: number | null, displayName?: string | null, picture?: string | null, viewCount: number, lastViewedAt: string, isOnline: boolean };

export type ProfileViewerFragment = { __typename?: 'ProfileViewer', profileId: number, picture?: string | null, isFollowing?: boolean | null, handle: string, avatarColourMix: number, displayName: string, viewedAt: string, friendshipStatus?: FriendshipStatus | null, age?: number | null, isOnline: boolean, musicScore?: number | null, city?: CityFragment | null, context?: (
    { __typename: 'ProfileViewPromptTrack' }
    & ProfileViewPromptTrackFragment
  ) | null, chatChannels?: Array<ChatChannelFragment> | null };

export type PromptFragment = { __typename?: 'Prompt', id: number, prompt: string, emoji: string, priority?: number | null };

export type QuizQuestionFragment = { __typename?: 'QuizQuestion', correctOptionId: number, multimedia: string, options: Array<QuizQuestionOptionFragment> };

export type QuizQuestionOptionFragment = { __typename?: 'QuizQuestionOption', name: string, optionId: number, picture?: string | null, icon?: string | null };

export type QuizFragment = { __typename?: 'Quiz', quizId: number, colour: string, maximumScore: number, name: string, picture: string, questions: Array<QuizQuestionFragment> };

export type IsoCodeFragment = { __typename?: 'IsoCode', isoCode: string, emoji: string };

export type ProfilePromptFragment = { __typename?: 'ProfilePrompt', id: number, prompt: string, promptId: number, emoji: string, track: PromptTrackFragment };

export type ProfileStatisticsFragment = { __typename?: 'ProfileStatistics', followers?: number | null, followees?: number | null, collectors?: number | null, releases?: number | null, collectedItems?: number | null, featuredIn?: number | null, viewers?: number | null, friends?: number | null };

export type PublicProfileFragment = { __typename: 'PublicProfile', id: number, isArtist: boolean, name: string, handle: string, avatarColourMix: number, description: string, pictures?: Array<string> | null, picture?: string | null, cover?: string | null, coverColour?: string | null, birthday?: string | null, isFollowing?: boolean | null, isOnline: boolean, blockStatus?: BlockStatus | null, isVerified: boolean, friendshipStatus?: FriendshipStatus | null, musicScore?: number | null, roleLevel?: RoleLevel | null, statistics?: ProfileStatisticsFragment | null, topChatChannels?: Array<ChatChannelFragment> | null, city?: CityFragment | null, chatRoom?: ChatChannelFragment | null, personalStatus?: ProfilePersonalStatusFragment | null };

export type PromptTrackFragment = { __typename?: 'PromptTrack', externalId: number, name: string, artist: string, previewUrl: string, imageUrl: string };

export type QuizLeaderboardEntryFragment = { __typename?: 'QuizSubjectLeaderboardRankedEntry', id: number, score: number, maximumScore: number, timeSpentMilliseconds: number, rank: number, quizTaker: QuizTakerFragment, location?: IsoCodeFragment | null };

export type QuizLeaderboardLocationFragment = { __typename?: 'QuizSubjectLeaderboardLocation', emoji: string, isoCode: string, isLocal: boolean };

export type QuizTakerFragment = { __typename?: 'QuizTaker', displayName: string, id: number, picture?: string | null };

export type QuizProfileBestResultFragment = { __typename?: 'QuizProfileBestResult', quizSubject: QuizSubjectFragment, quizResult: QuizSubjectResultFragment };

export type QuizSubjectFragment = { __typename?: 'QuizSubject', id: number, name: string, colour: string, picture: string, quizSubjectKey?: string | null };

export type QuizSubjectRankingFragment = { __typename?: 'QuizSubjectRanking', global?: number | null, jurisdiction?: number | null, topPercentile?: number | null };

export type QuizSubjectResultFragment = { __typename?: 'QuizSubjectResult', id: number, maximumScore: number, profileId: number, score: number, timeSpentMilliseconds: number, hidden?: boolean | null, ranking?: QuizSubjectRankingFragment | null, location?: IsoCodeFragment | null };

export type SecretAdmirerViewerListFragment = { __typename: 'SecretAdmirerViewerList', items: Array<{ __typename?: 'SecretAdmirerViewer', profileId?: number | null, picture?: string | null, lastViewedAt: string, viewCount: number, isOnline: boolean }> };

export type SecretAdmirerMessageRequestListFragment = { __typename: 'SecretAdmirerMessageRequestList', items: Array<{ __typename?: 'SecretAdmirerMessageRequest', picture?: string | null, requestedAt: string, profileId?: number | null, displayName?: string | null, unlockedPicture?: string | null, tags?: Array<TagFragment> | null, chatChannel?: { __typename?: 'ChatRoom', name: string, picture?: string | null, tagColour: string, metadata?: Record<string, any> | null } | null }> };

export type TagFragment = { __typename?: 'Tag', id: number, groupId: number, name: string, emoji: string };

export type PersonalStatusFragment = { __typename?: 'PersonalStatus', displayText: string };

export type AccountProductBlastFragment = { __typename: 'AccountProductBlast', action: ProductActivateAction, remainingActivations: number, settings: { __typename?: 'BlastSettings', periodicity: TimePeriod, nextRefresh?: string | null, allowance: number, recipients: number }, prices: Array<{ __typename?: 'BlastPrice', recipients: number, price: number }> };

export type AccountProductVuvivFragment = { __typename: 'AccountProductVuviv', action: ProductActivateAction, remainingActivations: number, endsAt?: string | null, startsAt?: string | null, refresh: { __typename?: 'VuvivRefresh', durationInSeconds: number, periodicity: TimePeriod, nextRefresh?: string | null, allowance: number }, prices: Array<{ __typename?: 'VuvivPrice', durationInSeconds: number, price: number }> };

export type ProfileFragment = { __typename: 'Profile', referralCode?: string | null, id: number, uuid: string, email: string, displayName: string, handle: string, avatarColourMix: number, description: string, pictures?: Array<string> | null, picture?: string | null, cover?: string | null, coverColour?: string | null, birthday?: string | null, showAge: boolean, age?: number | null, gender?: Gender | null, isFollowing?: boolean | null, isVerified?: boolean | null, roleLevel?: RoleLevel | null, showFriendsCount: boolean, showLocation: boolean, city?: CityFragment | null, personalStatus?: ProfilePersonalStatusFragment | null, matchPreference?: ProfileMatchPreferenceFragment | null };

export type ProfileMatchPreferenceFragment = { __typename?: 'ProfileMatchPreference', minAge?: number | null, maxAge?: number | null, gender?: Array<Gender> | null, countries?: Array<{ __typename?: 'MatchPreferenceCountry', code: string, name: string, emoji: string }> | null };

export type SocialMediaFragment = { __typename?: 'SocialMedia', website?: string | null, instagram?: string | null, twitter?: string | null, tiktok?: string | null, snapchat?: string | null };

export type ProfilePersonalStatusFragment = { __typename?: 'ProfilePersonalStatus', setAt: string, displayText: string };

export type StoryFragment = { __typename?: 'Story', id: number, title: string, artist: string, imageUrl: string, coverColour: string, playedAt: string, itemId?: number | null, hasSeen: boolean, isBlurred: boolean, provider?: StreamingProvider | null, providerItemId?: string | null };

export type ItemStreamFragment = { __typename?: 'ItemStream', streamId: number, hidden: boolean, isBlurred?: boolean | null, streamedAt?: string | null, item: ItemFragment };

export type ArtistSupporterFragment = { __typename?: 'ArtistSupporter', amountSpent: number, supportingSince: string, tier?: number | null, supportId: number, supporterNumber: number, profile: PublicProfileFragment };

export type SupportedArtistFragment = { __typename?: 'SupportedArtist', amountSpent: number, supportingSince: string, tier?: number | null, supportId: number, supporterNumber: number, profile: PublicProfileFragment };

export type SupportedItemFragment = { __typename?: 'SupportedItem', amountSpent: number, supportingSince: string, tier?: number | null, supportId: number, supporterNumber: number, item: ItemFragment };

export type AuthUserFragment = { __typename?: 'User', id: number, email: string, usedSocialLogin: boolean };

export type AuthUserProfileFragment = (
  { __typename?: 'Profile', socialMedia?: SocialMediaFragment | null, messagingToken?: { __typename?: 'MessagingToken', accessToken: string, externalId: string } | null }
  & ProfileFragment
);

export type AuthUserSettingsFragment = { __typename?: 'UserSettings', notifications?: boolean | null, whatsAppNumber?: string | null, supportEmail?: string | null, termsAndConditionsURL?: string | null, privacyPolicyURL?: string | null };

export type ProfileTaskFragment = { __typename?: 'ProfileTask', type: ProfileTaskType, icon: string, title: string, state: ProfileTaskState, progress: number, goal?: number | null, creditAmount: number };

export type GetAuthenticatedUserQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAuthenticatedUserQuery = { __typename?: 'Query', user: (
    { __typename?: 'User', profiles: Array<AuthUserProfileFragment>, settings?: AuthUserSettingsFragment | null }
    & AuthUserFragment
  ) };

export type GetPictureAnalysisResultsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetPictureAnalysisResultsQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', pictureAnalysis?: PictureAnalysisResultFragment | null } | null };

export type GenerateAccountHandleQueryVariables = Exact<{
  seed?: InputMaybe<Scalars['String']['input']>;
}>;


export type GenerateAccountHandleQuery = { __typename?: 'Query', generateAccountHandle: { __typename?: 'AccountHandle', handle: string } };

export type CheckIsValidAccountHandleQueryVariables = Exact<{
  handle: Scalars['String']['input'];
}>;


export type CheckIsValidAccountHandleQuery = { __typename?: 'Query', checkIsValidAccountHandle: { __typename?: 'AccountHandleCheck', success?: boolean | null, message?: string | null } };

export type GetNotificationPreferencesQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetNotificationPreferencesQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', notificationPreferences?: NotificationPreferencesFragment | null } | null };

export type GetPersonalStatusOptionsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetPersonalStatusOptionsQuery = { __typename?: 'Query', personalStatusOptions: Array<PersonalStatusFragment> };

export type GetBlockedProfilesQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetBlockedProfilesQuery = { __typename?: 'Query', blockedProfiles: { __typename?: 'PaginatedPublicProfiles', total: number, data: Array<{ __typename?: 'PublicProfile', id: number, handle: string, name: string, picture?: string | null, avatarColourMix: number, isOnline: boolean, blockStatus?: BlockStatus | null }> } };

export type UpdateProfileMutationVariables = Exact<{
  input: UpdateProfileInput;
}>;


export type UpdateProfileMutation = { __typename?: 'Mutation', updateProfile: { __typename?: 'Ack', success: boolean } };

export type UpdateProfileMatchPreferencesMutationVariables = Exact<{
  input: UpdateProfileMatchPreferenceInput;
}>;


export type UpdateProfileMatchPreferencesMutation = { __typename?: 'Mutation', updateProfileMatchPreference: { __typename?: 'Ack', success: boolean } };

export type UpdateProfilePicturesMutationVariables = Exact<{
  input: UpdateProfilePicturesInput;
}>;


export type UpdateProfilePicturesMutation = { __typename?: 'Mutation', updateProfilePictures: PictureAnalysisResultFragment };

export type UpdateProfileStatusMutationVariables = Exact<{
  input: UpdateProfileStatusInput;
}>;


export type UpdateProfileStatusMutation = { __typename?: 'Mutation', updateProfileStatus: { __typename?: 'Ack', success: boolean } };

export type UpdateNotificationPreferencesMutationVariables = Exact<{
  input: UpdateProfileNotificationPreferencesInput;
}>;


export type UpdateNotificationPreferencesMutation = { __typename?: 'Mutation', updateNotificationPreferences: NotificationPreferencesFragment };

export type GenerateUserPreSignedAssetMutationVariables = Exact<{
  input: GeneratePreSignedAssetInput;
}>;


export type GenerateUserPreSignedAssetMutation = { __typename?: 'Mutation', userPreSignedAsset: PreSignedAssetFragment };

export type VerifyIdentityMutationVariables = Exact<{
  input: VerifyIdentityInput;
}>;


export type VerifyIdentityMutation = { __typename?: 'Mutation', verifyIdentity: { __typename?: 'IdentityVerification', isVerified?: boolean | null, failureReason?: IdentityVerificationFailureReason | null, hasReachedMaxAttempts?: boolean | null } };

export type UserOnboardingProfileUpsertMutationVariables = Exact<{
  input: UpsertUserProfileInput;
}>;


export type UserOnboardingProfileUpsertMutation = { __typename?: 'Mutation', upsertProfile: { __typename?: 'Profile', id: number } };

export type DeleteUserProfileMutationVariables = Exact<{
  input: ProfileIdInput;
}>;


export type DeleteUserProfileMutation = { __typename?: 'Mutation', deleteUserProfile: { __typename?: 'Ack', success: boolean } };

export type GetAttributionLinkQueryVariables = Exact<{
  reason: Scalars['String']['input'];
  content?: InputMaybe<Scalars['JSON']['input']>;
}>;


export type GetAttributionLinkQuery = { __typename?: 'Query', userAttributionLink: AttributionLinkFragment };

export type GetChatChannelQueryVariables = Exact<{
  chatChannelExternalId?: InputMaybe<Scalars['String']['input']>;
  chatChannelId?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetChatChannelQuery = { __typename?: 'Query', getChatChannel: CommunityChatChannelDetailFragment };

export type GetChatChannelsQueryVariables = Exact<{
  type: ChatChannelType;
  artistProfileIds?: InputMaybe<Array<Scalars['Int']['input']> | Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  sortBy?: InputMaybe<ChatChannelsSortBy>;
}>;


export type GetChatChannelsQuery = { __typename?: 'Query', getChatChannels: { __typename?: 'PaginatedChatChannels', total: number, data: Array<CommunityChatChannelDetailFragment> } };

export type GetCommunityChatChannelMembersQueryVariables = Exact<{
  chatChannelExternalId?: InputMaybe<Scalars['String']['input']>;
  chatChannelId?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetCommunityChatChannelMembersQuery = { __typename?: 'Query', getCommunityChatChannelMembers: { __typename?: 'PaginatedChatRoomMembers', total: number, data: Array<{ __typename?: 'ChatRoomMember', channelRole?: ChatRoomRole | null, joinedAt: string, profile: PublicProfileFragment }> } };

export type GetChatChannelJoinRequestsQueryVariables = Exact<{
  chatChannelId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<Array<ChatroomMemberRequestStatus> | ChatroomMemberRequestStatus>;
}>;


export type GetChatChannelJoinRequestsQuery = { __typename?: 'Query', getChatChannelJoinRequests: { __typename?: 'PaginatedChatRoomJoinRequests', total: number, data: Array<{ __typename?: 'ChatRoomJoinRequest', chatChannelId: number, createdAt: string, status: ChatroomMemberRequestStatus, profile: PublicProfileFragment }> } };

export type GetJoinedChatChannelsQueryVariables = Exact<{
  chatChannelType: ChatChannelType;
  profileId?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  sortBy?: InputMaybe<JoinedChatChannelSortBy>;
}>;


export type GetJoinedChatChannelsQuery = { __typename?: 'Query', getJoinedChatChannels: { __typename?: 'PaginatedChatChannels', total: number, data: Array<ChatChannelFragment> } };

export type GetMemoryChatChannelQueryVariables = Exact<{
  chatChannelId: Scalars['String']['input'];
}>;


export type GetMemoryChatChannelQuery = { __typename?: 'Query', getMemoryChatChannel: ChatChannelFragment };

export type Cached_SearchChatRoomsQueryVariables = Exact<{
  query: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type Cached_SearchChatRoomsQuery = { __typename?: 'Query', searchChatRooms?: Array<ChatChannelFragment> | null };

export type GetPrivateChatChannelIdQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  recipientProfileId: Scalars['Int']['input'];
}>;


export type GetPrivateChatChannelIdQuery = { __typename?: 'Query', getPrivateChatChannelId: { __typename?: 'DirectMessageChannel', channelId: string } };

export type GetUnreadChatCountsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUnreadChatCountsQuery = { __typename?: 'Query', getUnreadChatCounts: { __typename?: 'UnreadChatCounts', pendingMessageRequestsCount: number, unreadArtistChannelsCount: number, unreadPrivateChannelsCount: number } };

export type JoinChatChannelMutationVariables = Exact<{
  input: JoinChatRoomInput;
}>;


export type JoinChatChannelMutation = { __typename?: 'Mutation', joinChatChannel: ChatChannelFragment };

export type LeaveChatChannelMutationVariables = Exact<{
  input: LeaveChatRoomInput;
}>;


export type LeaveChatChannelMutation = { __typename?: 'Mutation', leaveChatChannel: { __typename?: 'Ack', success: boolean } };

export type RequestToJoinChatChannelMutationVariables = Exact<{
  input: RequestToJoinChatChannelInput;
}>;


export type RequestToJoinChatChannelMutation = { __typename?: 'Mutation', requestToJoinChatChannel: { __typename?: 'ChatRoomJoinRequest', chatChannelId: number, createdAt: string, status: ChatroomMemberRequestStatus } };

export type RespondChatChannelJoinRequestMutationVariables = Exact<{
  input: RespondChatChannelJoinRequestInput;
}>;


export type RespondChatChannelJoinRequestMutation = { __typename?: 'Mutation', respondChatChannelJoinRequest: { __typename?: 'ChatRoomJoinRequest', chatChannelId: number, createdAt: string, status: ChatroomMemberRequestStatus, profile: PublicProfileFragment } };

export type JoinAllChatChannelInvitationsMutationVariables = Exact<{
  input: ProfileIdInput;
}>;


export type JoinAllChatChannelInvitationsMutation = { __typename?: 'Mutation', joinAllChatChannelInvitations: { __typename?: 'Ack', success: boolean } };

export type ChangeChatChannelsPositionMutationVariables = Exact<{
  input: ChangeChatChannelsPositionInput;
}>;


export type ChangeChatChannelsPositionMutation = { __typename?: 'Mutation', changeChatChannelsPosition: { __typename?: 'Ack', success: boolean } };

export type CreateCommunityChatChannelMutationVariables = Exact<{
  input: CreateCommunityChatChannelInput;
}>;


export type CreateCommunityChatChannelMutation = { __typename?: 'Mutation', createCommunityChatChannel: ChatChannelFragment };

export type UpdateCommunityChatChannelMutationVariables = Exact<{
  input: UpdateCommunityChatChannelInput;
}>;


export type UpdateCommunityChatChannelMutation = { __typename?: 'Mutation', updateCommunityChatChannel: CommunityChatChannelDetailFragment };

export type KickChatChannelMemberMutationVariables = Exact<{
  input: KickChatChannelMemberInput;
}>;


export type KickChatChannelMemberMutation = { __typename?: 'Mutation', kickChatChannelMember: { __typename?: 'Ack', success: boolean } };

export type MuteChatChannelMemberMutationVariables = Exact<{
  input: MuteChatChannelMemberInput;
}>;


export type MuteChatChannelMemberMutation = { __typename?: 'Mutation', muteChatChannelMember: { __typename?: 'Ack', success: boolean } };

export type SendDirectMessageRequestMutationVariables = Exact<{
  input: SendDirectMessageRequestInput;
}>;


export type SendDirectMessageRequestMutation = { __typename?: 'Mutation', sendDirectMessageRequest: { __typename?: 'DirectMessageChannel', channelId: string } };

export type SendStatusDmRequestMutationVariables = Exact<{
  input: SendDirectMessageRequestWithStatusInput;
}>;


export type SendStatusDmRequestMutation = { __typename?: 'Mutation', sendDirectMessageRequestWithStatus: { __typename?: 'DirectMessageChannel', channelId: string } };

export type SendPrivateChatChannelPromptMessageMutationVariables = Exact<{
  input: SendDirectMessageRequestWithPromptInput;
}>;


export type SendPrivateChatChannelPromptMessageMutation = { __typename?: 'Mutation', sendPrivateChatChannelPromptMessage: { __typename?: 'DirectMessageChannel', channelId: string } };

export type RespondDirectMessageRequestMutationVariables = Exact<{
  input: RespondDirectMessageRequestInput;
}>;


export type RespondDirectMessageRequestMutation = { __typename?: 'Mutation', respondDirectMessageRequest: { __typename?: 'Ack', success: boolean } };

export type ChatChannelShareItemMutationVariables = Exact<{
  input: ChatRoomShareItemInput;
}>;


export type ChatChannelShareItemMutation = { __typename?: 'Mutation', chatChannelShareItem: { __typename?: 'Ack', success: boolean } };

export type ChatChannelShareProfileMutationVariables = Exact<{
  input: ChatRoomShareProfileInput;
}>;


export type ChatChannelShareProfileMutation = { __typename?: 'Mutation', chatChannelShareProfile: { __typename?: 'Ack', success: boolean } };

export type ChatChannelShareChatChannelMutationVariables = Exact<{
  input: ChatRoomShareChatRoomInput;
}>;


export type ChatChannelShareChatChannelMutation = { __typename?: 'Mutation', chatChannelShareChatChannel: { __typename?: 'Ack', success: boolean } };

export type ChatChannelShareFeedPostMutationVariables = Exact<{
  input: ChatRoomShareFeedPostInput;
}>;


export type ChatChannelShareFeedPostMutation = { __typename?: 'Mutation', chatChannelShareFeedPost: { __typename?: 'Ack', success: boolean } };

export type GetItemQueryVariables = Exact<{
  id: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
  withRelations: Scalars['Boolean']['input'];
}>;


export type GetItemQuery = { __typename?: 'Query', item?: (
    { __typename?: 'Item', relations?: ItemRelationsFragment | null }
    & ItemFragment
  ) | null };

export type GetItemByItemIdQueryVariables = Exact<{
  id: Scalars['Int']['input'];
  withRelations: Scalars['Boolean']['input'];
}>;


export type GetItemByItemIdQuery = { __typename?: 'Query', item?: (
    { __typename?: 'Item', relations?: ItemRelationsFragment | null }
    & ItemFragment
  ) | null };

export type GetItemsQueryVariables = Exact<{
  itemId: Array<Scalars['Int']['input']> | Scalars['Int']['input'];
}>;


export type GetItemsQuery = { __typename?: 'Query', items: Array<ItemFragment> };

export type Cached_SearchItemsQueryVariables = Exact<{
  query: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type Cached_SearchItemsQuery = { __typename?: 'Query', searchItems: Array<ItemFragment> };

export type GetOwnedPaginatedItemsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  resource: ResourceType;
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetOwnedPaginatedItemsQuery = { __typename?: 'Query', ownedPaginatedItems: { __typename?: 'PaginatedItems', total: number, data: Array<(
      { __typename?: 'Item', relationships?: Array<ItemFragment> | null }
      & ItemFragment
    )> } };

export type GetItemTrackPageQueryVariables = Exact<{
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetItemTrackPageQuery = { __typename?: 'Query', itemTrackPage: { __typename?: 'ItemTrackPage', collaboration?: CollaborationFragment | null, supporters: PaginatedItemSupportersFragment, posts: PaginatedInvestorFeedPostsFragment, ratings?: { __typename?: 'ItemRatings', average?: number | null, scores: Array<{ __typename?: 'ItemRatingScore', score: number, value: number }> } | null, featuredIn: PaginatedGridsFragment, statistics?: ItemStatisticsFragment | null } };

export type GetItemSupportersQueryVariables = Exact<{
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
  sort?: InputMaybe<ItemSupporterSort>;
}>;


export type GetItemSupportersQuery = { __typename?: 'Query', itemSupporters: PaginatedItemSupportersFragment };

export type GetItemGridsQueryVariables = Exact<{
  itemId: Scalars['Int']['input'];
  itemReleaseId: Scalars['Int']['input'];
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
}>;


export type GetItemGridsQuery = { __typename?: 'Query', itemGrids: PaginatedGridsFragment };

export type CheckProfileItemQueryVariables = Exact<{
  itemId: Scalars['Int']['input'];
  itemReleaseId: Scalars['Int']['input'];
}>;


export type CheckProfileItemQuery = { __typename?: 'Query', checkProfileItem: { __typename?: 'ProfileItemCheck', amountSpent: number, status: CheckCollectableStatus, options: Array<PurchaseItemOptionFragment>, topSupporter?: ItemSupporterFragment | null } };

export type GetSharingItemInformationQueryVariables = Exact<{
  itemReleaseId: Scalars['Int']['input'];
}>;


export type GetSharingItemInformationQuery = { __typename?: 'Query', ownedProfileItemRelease?: SupportedItemFragment | null };

export type PurchaseItemReleaseMutationVariables = Exact<{
  input: PurchaseItemReleaseInput;
}>;


export type PurchaseItemReleaseMutation = { __typename?: 'Mutation', purchaseItemRelease: ItemReleasePurchaseFragment };

export type ClaimFreeItemMutationVariables = Exact<{
  input: ClaimItemReleaseInput;
}>;


export type ClaimFreeItemMutation = { __typename?: 'Mutation', claimItemRelease: ItemReleasePurchaseFragment };

export type GetGridQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetGridQuery = { __typename?: 'Query', grid: GridFragment };

export type GetPublicProfileGridsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPublicProfileGridsQuery = { __typename?: 'Query', publicProfileGrids: { __typename?: 'PaginatedGrids', total: number, data: Array<GridFragment> } };

export type GetCollectorProfileStatisticsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetCollectorProfileStatisticsQuery = { __typename?: 'Query', collectorProfile: { __typename?: 'CollectorProfile', statistics: { __typename?: 'CollectorProfileStatistics', unplacedCollectablesInGrid: number, placedCollectablesInGrid: number } } };

export type GridAddItemReleaseMutationVariables = Exact<{
  input: GridItemActionInput;
}>;


export type GridAddItemReleaseMutation = { __typename?: 'Mutation', gridAddItemRelease: { __typename?: 'Ack', success: boolean } };

export type GridRemoveItemReleaseMutationVariables = Exact<{
  input: GridItemActionInput;
}>;


export type GridRemoveItemReleaseMutation = { __typename?: 'Mutation', gridRemoveItemRelease: { __typename?: 'Ack', success: boolean } };

export type GridReplaceMutationVariables = Exact<{
  input: GridReplaceInput;
}>;


export type GridReplaceMutation = { __typename?: 'Mutation', gridReplace: { __typename?: 'Ack', success: boolean } };

export type GridReplaceItemReleaseMutationVariables = Exact<{
  input: GridItemActionInput;
}>;


export type GridReplaceItemReleaseMutation = { __typename?: 'Mutation', gridReplaceItemRelease: { __typename?: 'Ack', success: boolean } };

export type GetPublicProfileSupportedItemsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPublicProfileSupportedItemsQuery = { __typename?: 'Query', publicProfileSupportedItems: { __typename?: 'PaginatedSupportedItems', total: number, data: Array<SupportedItemFragment> } };

export type GetPublicProfileItemStreamsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPublicProfileItemStreamsQuery = { __typename?: 'Query', publicProfileItemStreams: { __typename?: 'PaginatedItemStreams', total: number, data: Array<ItemStreamFragment> } };

export type ToggleItemStreamsMutationVariables = Exact<{
  unhideInput: SetItemStreamsHiddenInput;
  hideInput: SetItemStreamsHiddenInput;
}>;


export type ToggleItemStreamsMutation = { __typename?: 'Mutation', unhideItemStreams: Array<{ __typename?: 'ItemStream', streamId: number, hidden: boolean }>, hideItemStreams: Array<{ __typename?: 'ItemStream', streamId: number, hidden: boolean }> };

export type GetSpendableProfileBalancesQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetSpendableProfileBalancesQuery = { __typename?: 'Query', getProfileBalances: { __typename?: 'ProfileBalances', credits?: ObluneTokenBalanceFragment | null, tastemaker?: ObluneTokenBalanceFragment | null } };

export type EarnPageQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type EarnPageQuery = { __typename?: 'Query', earnPage: { __typename?: 'EarnPage', card:
      | { __typename: 'InitialEarnCard', currentProgress: number, targetProgress: number }
      | { __typename: 'CompletedEarnCard', currentProgress: number, targetProgress: number }
      | { __typename: 'CollectedEarnCard', earningsBalance: number }
    , tasks?: Array<ProfileTaskFragment> | null, inviteFriends: { __typename?: 'EarnInviteFriends', inviteCount: number, inviteCreditAmount: number }, dailyRewards?: ChallengeFragment | null, onboardingChecklist?: ChallengeFragment | null } };

export type ChallengeQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  challengeCampaignId: ChallengeCampaign;
}>;


export type ChallengeQuery = { __typename?: 'Query', getChallenge?: ChallengeFragment | null };

export type GetAccountProductBlastQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAccountProductBlastQuery = { __typename?: 'Query', accountProductBlast?: AccountProductBlastFragment | null };

export type GetAccountProductVuvivQueryVariables = Exact<{ [key: string]: never; }>;


export type GetAccountProductVuvivQuery = { __typename?: 'Query', accountProductVuviv?: AccountProductVuvivFragment | null };

export type AdWatchedMutationVariables = Exact<{
  input: AdWatchedInput;
}>;


export type AdWatchedMutation = { __typename?: 'Mutation', adWatched: { __typename?: 'Ack', success: boolean } };

export type ReportChallengeActionMutationVariables = Exact<{
  input: ReportChallengeActionInput;
}>;


export type ReportChallengeActionMutation = { __typename?: 'Mutation', reportChallengeAction: { __typename?: 'Ack', success: boolean } };

export type ActivateProductBlastMutationVariables = Exact<{
  input: ActivateBlastInput;
}>;


export type ActivateProductBlastMutation = { __typename?: 'Mutation', activateProductBlast: { __typename?: 'BlastActivation', success: boolean, errorCode?: string | null, pictures?: Array<string> | null, processed?: AccountProductBlastFragment | null } };

export type ActivateProfileProductVuvivMutationVariables = Exact<{
  input?: InputMaybe<ActivateProductInput>;
}>;


export type ActivateProfileProductVuvivMutation = { __typename?: 'Mutation', activateProfileProductVuviv: { __typename?: 'VuvivActivation', success: boolean, errorCode?: string | null, activated?: AccountProductVuvivFragment | null } };

export type GetRecommendedMusicMatchingProfileQueryVariables = Exact<{
  countryCodes?: InputMaybe<Array<Scalars['String']['input']> | Scalars['String']['input']>;
}>;


export type GetRecommendedMusicMatchingProfileQuery = { __typename?: 'Query', homePage: { __typename?: 'HomePage', cards: Array<HomeCardSectionFragment> } };

export type GetTypedRecommendationQueryVariables = Exact<{
  cardType?: InputMaybe<HomeCardTypeFilter>;
  genders?: InputMaybe<Array<Gender> | Gender>;
  ageFrom?: InputMaybe<Scalars['Int']['input']>;
  ageTo?: InputMaybe<Scalars['Int']['input']>;
  countryCodes?: InputMaybe<Array<Scalars['String']['input']> | Scalars['String']['input']>;
}>;


export type GetTypedRecommendationQuery = { __typename?: 'Query', homePage: { __typename?: 'HomePage', cards: Array<HomeCardSectionFragment> } };

export type AddFriendMutationVariables = Exact<{
  input: AddFriendInput;
}>;


export type AddFriendMutation = { __typename?: 'Mutation', addFriend:
    | (
      { __typename: 'Friend' }
      & FriendFragment
    )
    | (
      { __typename: 'AnonymousFriend' }
      & AnonymousFriendFragment
    )
   };

export type IgnoreFriendMutationVariables = Exact<{
  input: IgnoreFriendInput;
}>;


export type IgnoreFriendMutation = { __typename?: 'Mutation', ignoreFriend: { __typename?: 'Ack', success: boolean } };

export type RemoveFriendMutationVariables = Exact<{
  input: RemoveFriendInput;
}>;


export type RemoveFriendMutation = { __typename?: 'Mutation', removeFriend: { __typename?: 'Ack', success: boolean } };

export type SkipFriendMutationVariables = Exact<{
  input: SkipFriendInput;
}>;


export type SkipFriendMutation = { __typename?: 'Mutation', skipFriend: { __typename?: 'Ack', success: boolean } };

export type GetFriendRequestsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetFriendRequestsQuery = { __typename?: 'Query', friendRequests: Array<
    | (
      { __typename: 'Friend' }
      & FriendFragment
    )
    | (
      { __typename: 'AnonymousFriend' }
      & AnonymousFriendFragment
    )
  > };

export type GetFriendsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  status?: InputMaybe<FriendshipStatus>;
}>;


export type GetFriendsQuery = { __typename?: 'Query', friends: Array<
    | (
      { __typename: 'Friend' }
      & FriendFragment
    )
    | (
      { __typename: 'AnonymousFriend' }
      & AnonymousFriendFragment
    )
  > };

export type GetUnmessagedFriendsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetUnmessagedFriendsQuery = { __typename?: 'Query', unmessagedFriends: Array<
    | (
      { __typename: 'Friend' }
      & FriendFragment
    )
    | (
      { __typename: 'AnonymousFriend' }
      & AnonymousFriendFragment
    )
  > };

export type GetProfileFriendsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetProfileFriendsQuery = { __typename?: 'Query', publicProfile?: { __typename?: 'PublicProfile', friends: Array<ProfileFriendFragment> } | null };

export type ActivityTabCountsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  dateFrom: Scalars['DateTime']['input'];
  dateTo: Scalars['DateTime']['input'];
  status?: InputMaybe<FriendshipStatus>;
}>;


export type ActivityTabCountsQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', friendsCount?: number | null, viewersCount?: number | null } | null };

export type InviteFriendsPageQueryVariables = Exact<{ [key: string]: never; }>;


export type InviteFriendsPageQuery = { __typename?: 'Query', inviteFriendsPage: { __typename?: 'InviteFriendsPage', currentInvites?: number | null, gates: Array<{ __typename?: 'InviteFriendsGate', context: InviteFriendsGateContext, requiredInvites: number, met: boolean }> } };

export type Cached_SearchProfilesQueryVariables = Exact<{
  query: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type Cached_SearchProfilesQuery = { __typename?: 'Query', searchProfiles: Array<PublicProfileFragment> };

export type SearchFriendsQueryVariables = Exact<{
  query: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type SearchFriendsQuery = { __typename?: 'Query', searchProfiles: Array<PublicProfileFragment> };

export type SearchProfilesQueryVariables = Exact<{
  query: Scalars['String']['input'];
  strategy: Scalars['String']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type SearchProfilesQuery = { __typename?: 'Query', searchProfiles: Array<PublicProfileFragment> };

export type GetMusicFeedPostQueryVariables = Exact<{
  feedPostId: Scalars['Int']['input'];
}>;


export type GetMusicFeedPostQuery = { __typename?: 'Query', feedPost: InvestorFeedPostFragment };

export type GetRecommendedFeedPostsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetRecommendedFeedPostsQuery = { __typename?: 'Query', recommendedPosts: Array<InvestorFeedPostFragment> };

export type GetFeedPostsByScopeQueryVariables = Exact<{
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
  scope?: InputMaybe<FeedScope>;
  artistProfileId?: InputMaybe<Scalars['Int']['input']>;
  mainType?: InputMaybe<Array<FeedPostMainType> | FeedPostMainType>;
}>;


export type GetFeedPostsByScopeQuery = { __typename?: 'Query', feedPosts: Array<InvestorFeedPostFragment> };

export type GetPublicProfileFeedPostsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  mainType?: InputMaybe<Array<FeedPostMainType> | FeedPostMainType>;
  scope?: InputMaybe<FeedScope>;
}>;


export type GetPublicProfileFeedPostsQuery = { __typename?: 'Query', publicProfileFeedPosts: { __typename?: 'PaginatedInvestorFeedPosts', total: number, data: Array<InvestorFeedPostFragment> } };

export type GetItemPostsQueryVariables = Exact<{
  itemId: Scalars['Int']['input'];
  itemReleaseId?: InputMaybe<Scalars['Int']['input']>;
  take: Scalars['Int']['input'];
  skip: Scalars['Int']['input'];
  mainType?: InputMaybe<Array<FeedPostMainType> | FeedPostMainType>;
}>;


export type GetItemPostsQuery = { __typename?: 'Query', itemPosts: PaginatedInvestorFeedPostsFragment };

export type GetMusicFeedPostRepliesQueryVariables = Exact<{
  take?: InputMaybe<Scalars['Int']['input']>;
  skip?: InputMaybe<Scalars['Int']['input']>;
  feedPostId: Scalars['Int']['input'];
  feedPostReplyId?: InputMaybe<Scalars['Int']['input']>;
  replyIds?: InputMaybe<Array<Scalars['Int']['input']> | Scalars['Int']['input']>;
}>;


export type GetMusicFeedPostRepliesQuery = { __typename?: 'Query', feedPostReplies: Array<InvestorFeedPostReplyFragment> };

export type GetMusicFeedPostReplyQueryVariables = Exact<{
  feedPostReplyId: Scalars['Int']['input'];
}>;


export type GetMusicFeedPostReplyQuery = { __typename?: 'Query', feedPostReply: InvestorFeedPostReplyFragment };

export type FeedPostLikesQueryVariables = Exact<{
  feedPostId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type FeedPostLikesQuery = { __typename?: 'Query', feedPostLikes: Array<PublicProfileFragment> };

export type FeedPostReplyLikesQueryVariables = Exact<{
  feedPostReplyId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type FeedPostReplyLikesQuery = { __typename?: 'Query', feedPostReplyLikes: Array<PublicProfileFragment> };

export type GetProfileFeedPostRepliesQueryVariables = Exact<{
  authorProfileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetProfileFeedPostRepliesQuery = { __typename?: 'Query', profileFeedPostReplies: Array<ProfileFeedPostReplyFragment> };

export type Cached_SearchMusicFeedSongsQueryVariables = Exact<{
  text: Scalars['String']['input'];
}>;


export type Cached_SearchMusicFeedSongsQuery = { __typename?: 'Query', searchFeedSongs: Array<InvestorFeedSongFragment> };

export type GetStoriesQueryVariables = Exact<{ [key: string]: never; }>;


export type GetStoriesQuery = { __typename?: 'Query', getStories: Array<{ __typename?: 'ProfileStories', profile: PublicProfileFragment, stories: Array<StoryFragment> }> };

export type CreateFeedPostMutationVariables = Exact<{
  input: InvestorFeedPostInput;
}>;


export type CreateFeedPostMutation = { __typename?: 'Mutation', createFeedPost: { __typename?: 'FeedPostAck', success: boolean, post?: InvestorFeedPostFragment | null } };

export type CreateItemPostMutationVariables = Exact<{
  input: CreateItemPostInput;
}>;


export type CreateItemPostMutation = { __typename?: 'Mutation', createItemPost: { __typename?: 'FeedPostAck', success: boolean, post?: InvestorFeedPostFragment | null } };

export type CreateFeedPostReplyMutationVariables = Exact<{
  input: ReplyFeedPostInput;
}>;


export type CreateFeedPostReplyMutation = { __typename?: 'Mutation', createFeedPostReply: { __typename?: 'Ack', success: boolean } };

export type DeleteFeedPostMutationVariables = Exact<{
  input: DeleteInvestorFeedPostInput;
}>;


export type DeleteFeedPostMutation = { __typename?: 'Mutation', deleteFeedPost: { __typename?: 'Ack', success: boolean } };

export type DeleteFeedPostReplyMutationVariables = Exact<{
  input: DeleteReplyFeedPostInput;
}>;


export type DeleteFeedPostReplyMutation = { __typename?: 'Mutation', deleteFeedPostReply: { __typename?: 'Ack', success: boolean } };

export type LikeFeedPostMutationVariables = Exact<{
  input: LikeFeedPostInput;
}>;


export type LikeFeedPostMutation = { __typename?: 'Mutation', likeFeedPost: { __typename?: 'Ack', success: boolean } };

export type LikeFeedPostReplyMutationVariables = Exact<{
  input: LikeFeedPostReplyInput;
}>;


export type LikeFeedPostReplyMutation = { __typename?: 'Mutation', likeFeedPostReply: { __typename?: 'Ack', success: boolean } };

export type RepostFeedPostMutationVariables = Exact<{
  input: RepostFeedPostInput;
}>;


export type RepostFeedPostMutation = { __typename?: 'Mutation', repostFeedPost: { __typename?: 'Ack', success: boolean } };

export type UnlikeFeedPostMutationVariables = Exact<{
  input: UnlikeFeedPostInput;
}>;


export type UnlikeFeedPostMutation = { __typename?: 'Mutation', unlikeFeedPost: { __typename?: 'Ack', success: boolean } };

export type UnlikeFeedPostReplyMutationVariables = Exact<{
  input: UnlikeFeedPostReplyInput;
}>;


export type UnlikeFeedPostReplyMutation = { __typename?: 'Mutation', unlikeFeedPostReply: { __typename?: 'Ack', success: boolean } };

export type UnrepostFeedPostMutationVariables = Exact<{
  input: UnrepostFeedPostInput;
}>;


export type UnrepostFeedPostMutation = { __typename?: 'Mutation', unrepostFeedPost: { __typename?: 'Ack', success: boolean } };

export type ViewFeedPostMutationVariables = Exact<{
  input: FeedPostActionInput;
}>;


export type ViewFeedPostMutation = { __typename?: 'Mutation', viewFeedPost: { __typename?: 'Ack', success: boolean } };

export type VoteFeedPostPollMutationVariables = Exact<{
  input: VoteFeedPostPollInput;
}>;


export type VoteFeedPostPollMutation = { __typename?: 'Mutation', voteFeedPostPoll: { __typename?: 'FeedPostAck', success: boolean, post?: InvestorFeedPostFragment | null } };

export type MarkStoriesAsSeenMutationVariables = Exact<{
  input: MarkStoriesAsSeenInput;
}>;


export type MarkStoriesAsSeenMutation = { __typename?: 'Mutation', markStoriesAsSeen: { __typename?: 'Ack', success: boolean } };

export type SendStoryReplyMessageMutationVariables = Exact<{
  input: SendStoryReplyMessageInput;
}>;


export type SendStoryReplyMessageMutation = { __typename?: 'Mutation', sendStoryReplyMessage: { __typename?: 'DirectMessageChannel', channelId: string } };

export type GetUserDspConnectionsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetUserDspConnectionsQuery = { __typename?: 'Query', userDspConnections: DspConnectionsFragment };

export type GenerateAppleMusicDeveloperTokenMutationVariables = Exact<{ [key: string]: never; }>;


export type GenerateAppleMusicDeveloperTokenMutation = { __typename?: 'Mutation', generateAppleMusicDeveloperToken: { __typename?: 'DeveloperToken', token: string } };

export type DspConnectAppleMusicMutationVariables = Exact<{
  input: AppleMusicDspConnectInput;
}>;


export type DspConnectAppleMusicMutation = { __typename?: 'Mutation', dspConnectAppleMusic: { __typename?: 'Ack', success: boolean } };

export type DspDisconnectMutationVariables = Exact<{
  input: DisconnectDspInput;
}>;


export type DspDisconnectMutation = { __typename?: 'Mutation', dspDisconnect: { __typename?: 'Ack', success: boolean } };

export type GetPaginatedProfileMessageQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  period: NotificationMessageAge;
  cursor?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPaginatedProfileMessageQuery = { __typename?: 'Query', messages: Array<MessageFragment> };

export type GetProfileMessagesTotalsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetProfileMessagesTotalsQuery = { __typename?: 'Query', totals: { __typename?: 'ProfileMessages', new: number, old: number, sevenDays: number, thirtyDays: number } };

export type GetOnboardingStepsQueryVariables = Exact<{ [key: string]: never; }>;


export type GetOnboardingStepsQuery = { __typename?: 'Query', onboardingSteps: { __typename?: 'OnboardingSteps', appOnboarded: boolean, steps: Array<{ __typename?: 'OnboardingStep', step: string, data?: Record<string, any> | null }> } };

export type OnboardingFriendInvitedMutationVariables = Exact<{ [key: string]: never; }>;


export type OnboardingFriendInvitedMutation = { __typename?: 'Mutation', onboardingFriendInvited: { __typename?: 'Ack', success: boolean } };

export type OnboardingSendInviteDMsMutationVariables = Exact<{
  profileIds: Array<Scalars['Int']['input']> | Scalars['Int']['input'];
  sayHiMessageId?: InputMaybe<Scalars['Int']['input']>;
}>;


export type OnboardingSendInviteDMsMutation = { __typename?: 'Mutation', onboardingPrivateInvites: { __typename?: 'Ack', success: boolean } };

export type SkipDspOnboardingStepMutationVariables = Exact<{ [key: string]: never; }>;


export type SkipDspOnboardingStepMutation = { __typename?: 'Mutation', skipDspOnboardingStep: { __typename?: 'Ack', success: boolean } };

export type JoinOnboardingChatsMutationVariables = Exact<{
  chatProfileIds: Array<Scalars['Int']['input']> | Scalars['Int']['input'];
}>;


export type JoinOnboardingChatsMutation = { __typename?: 'Mutation', onboardJoinCuratedArtistChats: { __typename?: 'Ack', success: boolean } };

export type GetPublicProfileQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetPublicProfileQuery = { __typename?: 'Query', publicProfile?: PublicProfileFragment | null };

export type GetPublicProfilesQueryVariables = Exact<{
  profileId?: InputMaybe<Array<Scalars['Int']['input']> | Scalars['Int']['input']>;
  handle?: InputMaybe<Array<Scalars['String']['input']> | Scalars['String']['input']>;
}>;


export type GetPublicProfilesQuery = { __typename?: 'Query', publicProfiles: Array<PublicProfileFragment> };

export type GetPublicProfilePageQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetPublicProfilePageQuery = { __typename?: 'Query', publicProfilePage?: { __typename?: 'PublicProfilePage', isArtist: boolean, profile: PublicProfileFragment, prompts?: Array<ProfilePromptFragment> | null, socialMedia?: SocialMediaFragment | null, quizResults?: Array<QuizProfileBestResultFragment> | null, posts?: PaginatedInvestorFeedPostsFragment | null, feedPosts?: PaginatedInvestorFeedPostsFragment | null, grid?: GridFragment | null, streamed?: { __typename?: 'PaginatedItemStreams', total: number, data: Array<ItemStreamFragment> } | null, ownedTracks?: PaginatedItemsFragment | null, ownedAlbums?: PaginatedItemsFragment | null, topSupportedArtists?: Array<SupportedArtistFragment> | null, topSupportedItems?: Array<SupportedItemFragment> | null, supporters?: Array<ArtistSupporterFragment> | null, featuredIn?: PaginatedGridsFragment | null, chatChannels?: PaginatedChatChannelsFragment | null } | null };

export type GetPublicProfileFollowsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  cursor?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
  direction: ProfileFollowDirection;
}>;


export type GetPublicProfileFollowsQuery = { __typename?: 'Query', publicProfile?: { __typename?: 'PublicProfile', follows: { __typename?: 'PaginatedFollowers', total: number, data: Array<FollowerFragment> } } | null };

export type IsFollowingProfileQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  followeeId: Scalars['Int']['input'];
}>;


export type IsFollowingProfileQuery = { __typename?: 'Query', isFollowingProfile: boolean };

export type GetPublicProfileArtistSupportersQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPublicProfileArtistSupportersQuery = { __typename?: 'Query', publicProfileArtistSupporters: { __typename?: 'PaginatedArtistSupporters', total: number, data: Array<ArtistSupporterFragment> } };

export type GetPublicProfileSupportedArtistsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPublicProfileSupportedArtistsQuery = { __typename?: 'Query', publicProfileSupportedArtists: { __typename?: 'PaginatedSupportedArtists', total: number, data: Array<SupportedArtistFragment> } };

export type PromptsQueryVariables = Exact<{
  cursor?: InputMaybe<Scalars['Int']['input']>;
}>;


export type PromptsQuery = { __typename?: 'Query', prompts: Array<PromptFragment> };

export type GetPromptsForPublicProfilePageQueryVariables = Exact<{
  profileId?: InputMaybe<Scalars['Int']['input']>;
  handle?: InputMaybe<Scalars['String']['input']>;
}>;


export type GetPromptsForPublicProfilePageQuery = { __typename?: 'Query', publicProfile?: { __typename?: 'PublicProfile', prompts: Array<ProfilePromptFragment> } | null };

export type GetTrendingTracksForPromptQueryVariables = Exact<{
  promptId: Scalars['Int']['input'];
}>;


export type GetTrendingTracksForPromptQuery = { __typename?: 'Query', trendingTracksForPrompt: Array<{ __typename?: 'PromptTrack', artist: string, externalId: number, imageUrl: string, name: string, previewUrl: string }> };

export type FollowProfileMutationVariables = Exact<{
  input: FollowManyInput;
}>;


export type FollowProfileMutation = { __typename?: 'Mutation', followProfile: { __typename?: 'Ack', success: boolean } };

export type UnfollowProfileMutationVariables = Exact<{
  input: FollowConnectionInput;
}>;


export type UnfollowProfileMutation = { __typename?: 'Mutation', unfollowProfile: { __typename?: 'Ack', success: boolean } };

export type BlockProfileMutationVariables = Exact<{
  input: BlockProfileInput;
}>;


export type BlockProfileMutation = { __typename?: 'Mutation', blockProfile: { __typename?: 'Ack', success: boolean } };

export type UnblockProfileMutationVariables = Exact<{
  input: BlockProfileInput;
}>;


export type UnblockProfileMutation = { __typename?: 'Mutation', unblockProfile: { __typename?: 'Ack', success: boolean } };

export type BanProfileMutationVariables = Exact<{
  input: BanProfileInput;
}>;


export type BanProfileMutation = { __typename?: 'Mutation', banProfile: { __typename?: 'Ack', success: boolean } };

export type AddPromptAnswerMutationVariables = Exact<{
  input: UpdateProfilePromptsInput;
}>;


export type AddPromptAnswerMutation = { __typename?: 'Mutation', updateProfilePrompts: Array<ProfilePromptFragment> };

export type GenerateMusicQuizMutationVariables = Exact<{
  input: GenerateQuizInput;
}>;


export type GenerateMusicQuizMutation = { __typename?: 'Mutation', generateQuiz: { __typename?: 'QuizGeneration', success: boolean, errorCode?: string | null, message?: string | null, quiz?: { __typename?: 'Quiz', colour: string, maximumScore: number, name: string, picture: string, quizId: number, questions: Array<QuizQuestionFragment> } | null } };

export type StoreQuizResultMutationVariables = Exact<{
  input: QuizResultInput;
}>;


export type StoreQuizResultMutation = { __typename?: 'Mutation', storeQuizResult: { __typename?: 'Ack', success: boolean } };

export type UpdateQuizResultVisibilityMutationVariables = Exact<{
  input: UpdateQuizResultVisibilityInput;
}>;


export type UpdateQuizResultVisibilityMutation = { __typename?: 'Mutation', updateQuizResultVisibility: { __typename?: 'Ack', success: boolean } };

export type GetPublicProfileQuizResultsQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetPublicProfileQuizResultsQuery = { __typename?: 'Query', publicProfileQuizResults: { __typename?: 'PaginatedQuizResults', total: number, data: Array<QuizProfileBestResultFragment> } };

export type Cached_SearchQuizzableArtistQueryVariables = Exact<{
  searchText: Scalars['String']['input'];
}>;


export type Cached_SearchQuizzableArtistQuery = { __typename?: 'Query', searchQuizSubjects: { __typename?: 'QuizSubjects', data: Array<QuizSubjectFragment> } };

export type GetQuizSubjectQueryVariables = Exact<{
  quizSubjectId: Scalars['Int']['input'];
}>;


export type GetQuizSubjectQuery = { __typename?: 'Query', getQuizSubject?: QuizSubjectFragment | null };

export type GetQuizSubjectByKeyQueryVariables = Exact<{
  quizSubjectKey: Scalars['String']['input'];
}>;


export type GetQuizSubjectByKeyQuery = { __typename?: 'Query', getQuizSubject?: QuizSubjectFragment | null };

export type GetQuizSubjectBestResultsQueryVariables = Exact<{
  quizSubjectId: Scalars['Int']['input'];
  profileId: Scalars['Int']['input'];
}>;


export type GetQuizSubjectBestResultsQuery = { __typename?: 'Query', globalBestResult?: QuizSubjectResultFragment | null, localBestResult?: QuizSubjectResultFragment | null };

export type GetQuizSubjectGlobalLeaderboardQueryVariables = Exact<{
  quizSubjectId: Scalars['Int']['input'];
}>;


export type GetQuizSubjectGlobalLeaderboardQuery = { __typename?: 'Query', getQuizSubjectLeaderBoard: { __typename?: 'QuizLeaderboard', data: Array<QuizLeaderboardEntryFragment>, location?: QuizLeaderboardLocationFragment | null } };

export type GetQuizSubjectLocalLeaderboardQueryVariables = Exact<{
  quizSubjectId: Scalars['Int']['input'];
}>;


export type GetQuizSubjectLocalLeaderboardQuery = { __typename?: 'Query', getQuizSubjectLeaderBoard: { __typename?: 'QuizLeaderboard', data: Array<QuizLeaderboardEntryFragment>, location?: QuizLeaderboardLocationFragment | null } };

export type GetTopProfileViewersQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetTopProfileViewersQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', topViewers: Array<TopProfileViewerFragment> } | null };

export type GetProfileViewersQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetProfileViewersQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', viewers: Array<ProfileViewerFragment> } | null };

export type GetProfileViewerAnonymousQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
  skip?: InputMaybe<Scalars['Int']['input']>;
  take?: InputMaybe<Scalars['Int']['input']>;
}>;


export type GetProfileViewerAnonymousQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', anonymousViewers: Array<ProfileAnonymousViewerFragment> } | null };

export type GetProfileViewersCountQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type GetProfileViewersCountQuery = { __typename?: 'Query', profile?: { __typename?: 'Profile', statistics?: ProfileStatisticsFragment | null } | null };

export type SecretAdmirersPaywallQueryVariables = Exact<{
  profileId: Scalars['Int']['input'];
}>;


export type SecretAdmirersPaywallQuery = { __typename?: 'Query', secretAdmirers?: { __typename?: 'SecretAdmirers', count: number, data?:
      | SecretAdmirerMessageRequestListFragment
      | SecretAdmirerViewerListFragment
     | null } | null };

export type ReportProfileViewedMutationVariables = Exact<{
  input: ProfileViewInput;
}>;


export type ReportProfileViewedMutation = { __typename?: 'Mutation', profileView: { __typename?: 'Ack', success: boolean } };


const AttributionLinkText = `fragment AttributionLink on AttributionLink {
  url
  subs
  path
  oneLinkId
  forceDeeplink
}`;
const ChallengeText = `fragment Challenge on Challenge {
  challengeCampaignId
  name
  tasks {
    ...ChallengeTask
  }
  reward {
    ...ChallengeReward
  }
}`;
const ChallengeRewardText = `fragment ChallengeReward on ChallengeReward {
  rewardId
  type
  state
  quantity
  validUntil
  claimedAt
}`;
const ChallengeTaskText = `fragment ChallengeTask on ChallengeTask {
  challengeTaskId
  actionType
  goal
  position
  progress
  reward {
    ...ChallengeReward
  }
}`;
const CommunityChatChannelDetailText = `fragment CommunityChatChannelDetail on ChatRoom {
  chatChannelId
  externalChannelId
  name
  description
  picture
  chatChannelType
  isPubliclyVisible
  tagColour
  joined
  metadata
  artistProfiles {
    profileId
    displayName
    picture
    avatarColourMix
  }
  joinRequestStatus
  memberCount
  conditions {
    satisfied
    groups {
      id
      order
      type
      combinator
      items {
        value
        satisfied
        picture
        text
      }
      satisfied
    }
  }
}`;
const ChatChannelText = `fragment ChatChannel on ChatRoom {
  externalChannelId
  chatChannelId
  name
  picture
  metadata
  chatChannelType
  joined
  tagColour
}`;
const PaginatedChatChannelsText = `fragment PaginatedChatChannels on PaginatedChatChannels {
  data {
    ...ChatChannel
  }
  total
}`;
const CollaborationText = `fragment Collaboration on Collaboration {
  credits
  collaborators {
    ...Collaborator
  }
}`;
const CollaboratorText = `fragment Collaborator on Collaborator {
  profileId
  handle
  displayName
  picture
  avatarColourMix
}`;
const DspConnectionText = `fragment DspConnection on DspConnection {
  provider
  status
  explain
}`;
const DspConnectionsText = `fragment DspConnections on DspConnections {
  connections {
    ...DspConnection
  }
}`;
const ObluneTokenBalanceText = `fragment ObluneTokenBalance on ObluneTokenBalance {
  balance
  historicalTotal
}`;
const FollowerText = `fragment Follower on Follower {
  profileId
  displayName
  handle
  picture
  avatarColourMix
  isFollowing
}`;
const AnonymousFriendText = `fragment AnonymousFriend on AnonymousFriend {
  picture
  chatChannels {
    ...ChatChannel
  }
  friendshipCreatedAt
  friendshipStatus
  isOnline
  musicScore
}`;
const FriendText = `fragment Friend on Friend {
  profileId
  picture
  displayName
  chatChannels {
    ...ChatChannel
  }
  friendshipStatus
  friendshipCreatedAt
  isOnline
  avatarColourMix
  musicScore
}`;
const GridText = `fragment Grid on Grid {
  __typename
  gridId
  profileId
  profileHandle
  statistics {
    duration
  }
  vinyls {
    ...GridItem
  }
}`;
const GridItemText = `fragment GridItem on GridItem {
  __typename
  gridId
  itemId
  itemReleaseId
  position
  name
  description
  artistName
  artworkUrl
  explicit
  releaseDate
  price
  content {
    ...ItemContent
  }
}`;
const PaginatedGridsText = `fragment PaginatedGrids on PaginatedGrids {
  data {
    ...Grid
  }
  total
}`;
const CardContextCommonChatroomText = `fragment CardContextCommonChatroom on CardContextCommonChatroom {
  __typename
  externalChannelId
  chatChannelId
  name
  chatChannelPicture: picture
  tagColour
}`;
const CardContextPromptTrackText = `fragment CardContextPromptTrack on CardContextPromptTrack {
  __typename
  emoji
  profilePromptId
  promptTrackId
  promptText
  trackArtist
  trackCover
  trackName
  trackUrl
}`;
const CardContextQuizScoreResultText = `fragment CardContextQuizScoreResult on CardContextQuizScoreResult {
  __typename
  maximumScore
  name
  quizPicture: picture
  quizSubjectId
  ranking
  percentile
  score
  timeSpentMilliseconds
  colour
}`;
const CardContextInvestorFeedPostText = `fragment CardContextInvestorFeedPost on CardContextInvestorFeedPost {
  __typename
  feedPostId
  song {
    ...InvestorFeedSong
  }
}`;
const CardContextMusicScoreText = `fragment CardContextMusicScore on CardContextMusicScore {
  __typename
  musicScore
  chatChannels {
    ...ChatChannel
  }
  profileId
}`;
const CardContextPhotoPostText = `fragment CardContextPhotoPost on CardContextPhotoPost {
  __typename
  photos
  text
}`;
const CardContextTrackPostText = `fragment CardContextTrackPost on CardContextTrackPost {
  __typename
  artistName
  multimediaUrl
  name
  pictureUrl
  rating
  text
  postType
}`;
const CardMeetProfileMusicMatchText = `fragment CardMeetProfileMusicMatch on CardMeetProfileMusicMatch {
  profileId
  name
  handle
  age
  picture
  isOnline
  isVerified
  score
  location
  musicMatchContext: context {
    ...CardContextCommonChatroom
  }
  friendshipStatus
  description
}`;
const CardMusicMeetProfileText = `fragment CardMusicMeetProfile on CardMusicMeetProfile {
  profileId
  name
  description
  age
  location
  picture
  pictures
  handle
  isOnline
  isVerified
  musicContext: context {
    __typename
    ...CardContextCommonChatroom
    ...CardContextPromptTrack
    ...CardContextQuizScoreResult
    ...CardContextMusicScore
    ...CardContextTrackPost
    ...CardContextPhotoPost
    ...CardContextInvestorFeedPost
  }
  personalStatus {
    ...ProfilePersonalStatus
  }
  backgroundColour
  friendshipStatus
  chatChannels {
    ...ChatChannel
  }
}`;
const HomeCardSectionText = `fragment HomeCardSection on CardSection {
  explain
  data {
    __typename
    ...CardMeetProfileMusicMatch
    ...CardMusicMeetProfile
  }
}`;
const InvestorFeedPostReleaseText = `fragment InvestorFeedPostRelease on ItemRelease {
  itemId
  itemReleaseId
}`;
const InvestorFeedPostSongsPollText = `fragment InvestorFeedPostSongsPoll on InvestorFeedPostSongsPoll {
  status
  songs {
    feedSongId
    artistName
    multimediaUrl
    name
    pictureUrl
    provider
    status
    votes
  }
}`;
const InvestorFeedSongText = `fragment InvestorFeedSong on InvestorFeedSong {
  artistName
  multimediaUrl
  name
  pictureUrl
  feedSongId
  provider
}`;
const InvestorFeedPostBaseText = `fragment InvestorFeedPostBase on InvestorFeedPost {
  text
  feedPostId
  likeCount
  isLiked
  createdAt
  replyCount
  repostCount
  isReposted
  deletedAt
  explain
  rating
  isBlurred
  release {
    ...InvestorFeedPostRelease
  }
  item {
    ...Item
  }
  author {
    ...PublicProfile
  }
  song {
    ...InvestorFeedSong
  }
  photos
  videos {
    url
    posterUrl
  }
  poll {
    ...InvestorFeedPostSongsPoll
  }
  postType
  artists {
    name
    id
  }
}`;
const InvestorFeedPostText = `fragment InvestorFeedPost on InvestorFeedPost {
  ...InvestorFeedPostBase
  originalPost {
    ...InvestorFeedPostBase
  }
}`;
const PaginatedInvestorFeedPostsText = `fragment PaginatedInvestorFeedPosts on PaginatedInvestorFeedPosts {
  data {
    ...InvestorFeedPost
  }
  total
}`;
const InvestorFeedPostReplyText = `fragment InvestorFeedPostReply on InvestorFeedPostReply {
  author {
    ...PublicProfile
  }
  createdAt
  deletedAt
  feedPostId
  feedPostReplyId
  parentFeedPostReplyId
  text
  likeCount
  replyCount
  isLiked
}`;
const ProfileFeedPostReplyText = `fragment ProfileFeedPostReply on ProfileFeedPostReply {
  post {
    ...InvestorFeedPost
  }
  reply {
    ...InvestorFeedPostReply
  }
}`;
const ItemText = `fragment Item on Item {
  __typename
  id
  itemReleaseId
  name
  description
  type
  artistName
  artworkUrl
  explicit
  releaseDate
  price
  content {
    ...ItemContent
  }
}`;
const ItemContentText = `fragment ItemContent on ItemContent {
  __typename
  url
  provider
  providerItemId
  duration
}`;
const ItemRelationsText = `fragment ItemRelations on ItemRelations {
  albums {
    ...Item
  }
  tracks {
    ...Item
  }
}`;
const ItemReleasePurchaseText = `fragment ItemReleasePurchase on ItemReleasePurchase {
  amountPaid
  collectedItem {
    amountPaid
    collectedItemId
    collectorId
    supporterNumber
    tier
  }
  id
  itemId
  itemReleaseId
  profileId
  purchaseDate
  status
  supporterNumber
  supporterSince
  tier
}`;
const ItemStatisticsText = `fragment ItemStatistics on ItemStatistics {
  amountSpent
  collections
  collectors
  comments
  listeners
  shares
  streams
}`;
const ItemSupporterText = `fragment ItemSupporter on ItemSupporter {
  amountSpent
  supportingSince
  tier
  supportId
  supporterNumber
  profile {
    ...PublicProfile
  }
}`;
const PaginatedItemSupportersText = `fragment PaginatedItemSupporters on PaginatedItemSupporters {
  data {
    ...ItemSupporter
  }
  first {
    ...ItemSupporter
  }
  top {
    ...ItemSupporter
  }
  total
}`;
const PaginatedItemsText = `fragment PaginatedItems on PaginatedItems {
  data {
    ...Item
  }
  total
}`;
const PurchaseItemOptionText = `fragment PurchaseItemOption on PurchaseItemOption {
  artworkUrl
  itemReleaseId
  price
  priceOptions {
    amount
    type
  }
  provider
  providerReleaseId
  tierThresholds {
    startAmount
    tier
  }
}`;
const CityText = `fragment City on City {
  key
  name
  longName
  country {
    ...Country
  }
}`;
const CountryText = `fragment Country on Country {
  isoCode
  emoji
  name
}`;
const MessageText = `fragment Message on Message {
  id
  mainImage
  secondaryImage
  message
  sentAt
  icon
  navigationScreen
  navigationData
  messageType
}`;
const NotificationPreferencesFragmentText = `fragment NotificationPreferencesFragment on ProfileNotificationPreferences {
  friendRequestNotificationsEnabled
  friendAcceptanceNotificationsEnabled
  profileViewNotificationsEnabled
  newMessageNotificationsEnabled
  pendingMessageReplyNotificationsEnabled
  privateMessageRequestNotificationsEnabled
  privateMessageNotificationsEnabled
  artistReleaseNotificationsEnabled
  feedPostLikesNotificationsEnabled
  feedPostCommentsNotificationsEnabled
  feedPostCommentRepliesNotificationsEnabled
  feedPostRepostsNotificationsEnabled
  feedPostMentionsNotificationsEnabled
  chatChannelJoinRequestsNotificationsEnabled
  chatChannelJoinRequestResponsesNotificationsEnabled
}`;
const PreSignedAssetText = `fragment PreSignedAsset on PreSignedAsset {
  expires
  fields
  url
  acceleratedUrl
}`;
const PictureAnalysisResultText = `fragment PictureAnalysisResult on ProfileMediaAck {
  success
  results {
    url
    failureReason
    status
    warningReason
  }
}`;
const ProfileViewPromptTrackText = `fragment ProfileViewPromptTrack on ProfileViewPromptTrack {
  __typename
  promptTrackId
  trackCover
}`;
const ProfileAnonymousViewerText = `fragment ProfileAnonymousViewer on ProfileAnonymousViewer {
  profileId
  picture
  viewedAt
  age
  city {
    ...City
  }
  context {
    __typename
    ...ProfileViewPromptTrack
  }
  chatChannels {
    ...ChatChannel
  }
  isOnline
  viewCount
  displayName
  handle
  musicScore
}`;
const ProfileFriendText = `fragment ProfileFriend on Friend {
  profileId
  handle
  picture
  displayName
  friendshipStatus
  watcherFriendshipStatus
  isOnline
  avatarColourMix
  musicScore
}`;
const TopProfileViewerText = `fragment TopProfileViewer on TopProfileViewer {
  profileId
  displayName
  picture
  viewCount
  lastViewedAt
  isOnline
}`;
const ProfileViewerText = `fragment ProfileViewer on ProfileViewer {
  profileId
  picture
  isFollowing
  handle
  avatarColourMix
  displayName
  viewedAt
  friendshipStatus
  age
  city {
    ...City
  }
  context {
    __typename
    ...ProfileViewPromptTrack
  }
  chatChannels {
    ...ChatChannel
  }
  isOnline
  musicScore
}`;
const PromptText = `fragment Prompt on Prompt {
  id
  prompt
  emoji
  priority
}`;
const QuizQuestionText = `fragment QuizQuestion on QuizQuestion {
  correctOptionId
  multimedia
  options {
    ...QuizQuestionOption
  }
}`;
const QuizQuestionOptionText = `fragment QuizQuestionOption on QuizQuestionOption {
  name
  optionId
  picture
  icon
}`;
const QuizText = `fragment Quiz on Quiz {
  quizId
  colour
  maximumScore
  name
  picture
  questions {
    ...QuizQuestion
  }
}`;
const IsoCodeText = `fragment IsoCode on IsoCode {
  isoCode
  emoji
}`;
const ProfilePromptText = `fragment ProfilePrompt on ProfilePrompt {
  id
  prompt
  promptId
  emoji
  track {
    ...PromptTrack
  }
}`;
const ProfileStatisticsText = `fragment ProfileStatistics on ProfileStatistics {
  followers
  followees
  collectors
  releases
  collectedItems
  featuredIn
  viewers
  friends
}`;
const PublicProfileText = `fragment PublicProfile on PublicProfile {
  __typename
  id
  isArtist
  name
  handle
  avatarColourMix
  description
  pictures
  picture
  cover
  coverColour
  birthday
  isFollowing
  isOnline
  blockStatus
  isVerified
  friendshipStatus
  musicScore
  roleLevel
  statistics {
    ...ProfileStatistics
  }
  topChatChannels {
    ...ChatChannel
  }
  city {
    ...City
  }
  chatRoom {
    ...ChatChannel
  }
  personalStatus {
    ...ProfilePersonalStatus
  }
}`;
const PromptTrackText = `fragment PromptTrack on PromptTrack {
  externalId
  name
  artist
  previewUrl
  imageUrl
}`;
const QuizLeaderboardEntryText = `fragment QuizLeaderboardEntry on QuizSubjectLeaderboardRankedEntry {
  id
  score
  maximumScore
  timeSpentMilliseconds
  rank
  quizTaker {
    ...QuizTaker
  }
  location {
    ...IsoCode
  }
}`;
const QuizLeaderboardLocationText = `fragment QuizLeaderboardLocation on QuizSubjectLeaderboardLocation {
  emoji
  isoCode
  isLocal
}`;
const QuizTakerText = `fragment QuizTaker on QuizTaker {
  displayName
  id
  picture
}`;
const QuizProfileBestResultText = `fragment QuizProfileBestResult on QuizProfileBestResult {
  quizSubject {
    ...QuizSubject
  }
  quizResult {
    ...QuizSubjectResult
  }
}`;
const QuizSubjectText = `fragment QuizSubject on QuizSubject {
  id
  name
  colour
  picture
  quizSubjectKey
}`;
const QuizSubjectRankingText = `fragment QuizSubjectRanking on QuizSubjectRanking {
  global
  jurisdiction
  topPercentile
}`;
const QuizSubjectResultText = `fragment QuizSubjectResult on QuizSubjectResult {
  id
  maximumScore
  profileId
  score
  timeSpentMilliseconds
  ranking {
    ...QuizSubjectRanking
  }
  location {
    ...IsoCode
  }
  hidden
}`;
const SecretAdmirerViewerListText = `fragment SecretAdmirerViewerList on SecretAdmirerViewerList {
  __typename
  items {
    profileId
    picture
    lastViewedAt
    viewCount
    isOnline
  }
}`;
const SecretAdmirerMessageRequestListText = `fragment SecretAdmirerMessageRequestList on SecretAdmirerMessageRequestList {
  __typename
  items {
    picture
    tags {
      ...Tag
    }
    chatChannel {
      name
      picture
      tagColour
      metadata
    }
    requestedAt
    profileId
    displayName
    unlockedPicture
  }
}`;
const TagText = `fragment Tag on Tag {
  id
  groupId
  name
  emoji
}`;
const PersonalStatusText = `fragment PersonalStatus on PersonalStatus {
  displayText
}`;
const AccountProductBlastText = `fragment AccountProductBlast on AccountProductBlast {
  __typename
  action
  remainingActivations
  settings {
    periodicity
    nextRefresh
    allowance
    recipients
  }
  prices {
    recipients
    price
  }
}`;
const AccountProductVuvivText = `fragment AccountProductVuviv on AccountProductVuviv {
  __typename
  action
  remainingActivations
  endsAt
  startsAt
  refresh {
    durationInSeconds
    periodicity
    nextRefresh
    allowance
  }
  prices {
    durationInSeconds
    price
  }
}`;
const ProfileText = `fragment Profile on Profile {
  __typename
  referralCode
  id
  uuid
  email
  displayName
  handle
  avatarColourMix
  description
  pictures
  picture
  cover
  coverColour
  birthday
  showAge
  age
  gender
  isFollowing
  isVerified
  roleLevel
  city {
    ...City
  }
  personalStatus {
    ...ProfilePersonalStatus
  }
  matchPreference {
    ...ProfileMatchPreference
  }
  showFriendsCount
  showLocation
}`;
const ProfileMatchPreferenceText = `fragment ProfileMatchPreference on ProfileMatchPreference {
  minAge
  maxAge
  gender
  countries {
    code
    name
    emoji
  }
}`;
const SocialMediaText = `fragment SocialMedia on SocialMedia {
  website
  instagram
  twitter
  tiktok
  snapchat
}`;
const ProfilePersonalStatusText = `fragment ProfilePersonalStatus on ProfilePersonalStatus {
  setAt
  displayText
}`;
const StoryText = `fragment Story on Story {
  id
  title
  artist
  imageUrl
  coverColour
  playedAt
  itemId
  hasSeen
  isBlurred
  provider
  providerItemId
}`;
const ItemStreamText = `fragment ItemStream on ItemStream {
  streamId
  hidden
  isBlurred
  streamedAt
  item {
    ...Item
  }
}`;
const ArtistSupporterText = `fragment ArtistSupporter on ArtistSupporter {
  amountSpent
  supportingSince
  tier
  supportId
  supporterNumber
  profile {
    ...PublicProfile
  }
}`;
const SupportedArtistText = `fragment SupportedArtist on SupportedArtist {
  amountSpent
  supportingSince
  tier
  supportId
  supporterNumber
  profile {
    ...PublicProfile
  }
}`;
const SupportedItemText = `fragment SupportedItem on SupportedItem {
  amountSpent
  supportingSince
  tier
  supportId
  supporterNumber
  item {
    ...Item
  }
}`;
const AuthUserText = `fragment AuthUser on User {
  id
  email
  usedSocialLogin
}`;
const AuthUserProfileText = `fragment AuthUserProfile on Profile {
  ...Profile
  socialMedia {
    ...SocialMedia
  }
  messagingToken {
    accessToken
    externalId
  }
}`;
const AuthUserSettingsText = `fragment AuthUserSettings on UserSettings {
  notifications
  whatsAppNumber
  supportEmail
  termsAndConditionsURL
  privacyPolicyURL
}`;
const ProfileTaskText = `fragment ProfileTask on ProfileTask {
  type
  icon
  title
  state
  progress
  goal
  creditAmount
}`;

export class TypedDocumentString<TResult, TVariables>
  extends String
  implements DocumentTypeDecoration<TResult, TVariables>
{
  __apiType?: NonNullable<DocumentTypeDecoration<TResult, TVariables>['__apiType']>;
  private value: string;
  public __meta__?: Record<string, any> | undefined;

  constructor(value: string, __meta__?: Record<string, any> | undefined) {
    super(value);
    this.value = value;
    this.__meta__ = __meta__;
  }

  override toString(): string & DocumentTypeDecoration<TResult, TVariables> {
    return this.value;
  }
}
export const AttributionLinkFragmentDoc = new TypedDocumentString(`
    ${AttributionLinkText}
    `, {"fragmentName":"AttributionLink"});
export const ChallengeRewardFragmentDoc = new TypedDocumentString(`
    ${ChallengeRewardText}
    `, {"fragmentName":"ChallengeReward"});
export const ChallengeTaskFragmentDoc = new TypedDocumentString(`
    ${ChallengeTaskText}
    ${ChallengeRewardText}`, {"fragmentName":"ChallengeTask"});
export const ChallengeFragmentDoc = new TypedDocumentString(`
    ${ChallengeText}
    ${ChallengeRewardText}
${ChallengeTaskText}`, {"fragmentName":"Challenge"});
export const CommunityChatChannelDetailFragmentDoc = new TypedDocumentString(`
    ${CommunityChatChannelDetailText}
    `, {"fragmentName":"CommunityChatChannelDetail"});
export const ChatChannelFragmentDoc = new TypedDocumentString(`
    ${ChatChannelText}
    `, {"fragmentName":"ChatChannel"});
export const PaginatedChatChannelsFragmentDoc = new TypedDocumentString(`
    ${PaginatedChatChannelsText}
    ${ChatChannelText}`, {"fragmentName":"PaginatedChatChannels"});
export const CollaboratorFragmentDoc = new TypedDocumentString(`
    ${CollaboratorText}
    `, {"fragmentName":"Collaborator"});
export const CollaborationFragmentDoc = new TypedDocumentString(`
    ${CollaborationText}
    ${CollaboratorText}`, {"fragmentName":"Collaboration"});
export const DspConnectionFragmentDoc = new TypedDocumentString(`
    ${DspConnectionText}
    `, {"fragmentName":"DspConnection"});
export const DspConnectionsFragmentDoc = new TypedDocumentString(`
    ${DspConnectionsText}
    ${DspConnectionText}`, {"fragmentName":"DspConnections"});
export const ObluneTokenBalanceFragmentDoc = new TypedDocumentString(`
    ${ObluneTokenBalanceText}
    `, {"fragmentName":"ObluneTokenBalance"});
export const FollowerFragmentDoc = new TypedDocumentString(`
    ${FollowerText}
    `, {"fragmentName":"Follower"});
export const AnonymousFriendFragmentDoc = new TypedDocumentString(`
    ${AnonymousFriendText}
    ${ChatChannelText}`, {"fragmentName":"AnonymousFriend"});
export const FriendFragmentDoc = new TypedDocumentString(`
    ${FriendText}
    ${ChatChannelText}`, {"fragmentName":"Friend"});
export const ItemContentFragmentDoc = new TypedDocumentString(`
    ${ItemContentText}
    `, {"fragmentName":"ItemContent"});
export const GridItemFragmentDoc = new TypedDocumentString(`
    ${GridItemText}
    ${ItemContentText}`, {"fragmentName":"GridItem"});
export const GridFragmentDoc = new TypedDocumentString(`
    ${GridText}
    ${GridItemText}
${ItemContentText}`, {"fragmentName":"Grid"});
export const PaginatedGridsFragmentDoc = new TypedDocumentString(`
    ${PaginatedGridsText}
    ${GridText}
${GridItemText}
${ItemContentText}`, {"fragmentName":"PaginatedGrids"});
export const CardContextCommonChatroomFragmentDoc = new TypedDocumentString(`
    ${CardContextCommonChatroomText}
    `, {"fragmentName":"CardContextCommonChatroom"});
export const CardMeetProfileMusicMatchFragmentDoc = new TypedDocumentString(`
    ${CardMeetProfileMusicMatchText}
    ${CardContextCommonChatroomText}`, {"fragmentName":"CardMeetProfileMusicMatch"});
export const CardContextPromptTrackFragmentDoc = new TypedDocumentString(`
    ${CardContextPromptTrackText}
    `, {"fragmentName":"CardContextPromptTrack"});
export const CardContextQuizScoreResultFragmentDoc = new TypedDocumentString(`
    ${CardContextQuizScoreResultText}
    `, {"fragmentName":"CardContextQuizScoreResult"});
export const CardContextMusicScoreFragmentDoc = new TypedDocumentString(`
    ${CardContextMusicScoreText}
    ${ChatChannelText}`, {"fragmentName":"CardContextMusicScore"});
export const CardContextTrackPostFragmentDoc = new TypedDocumentString(`
    ${CardContextTrackPostText}
    `, {"fragmentName":"CardContextTrackPost"});
export const CardContextPhotoPostFragmentDoc = new TypedDocumentString(`
    ${CardContextPhotoPostText}
    `, {"fragmentName":"CardContextPhotoPost"});
export const InvestorFeedSongFragmentDoc = new TypedDocumentString(`
    ${InvestorFeedSongText}
    `, {"fragmentName":"InvestorFeedSong"});
export const CardContextInvestorFeedPostFragmentDoc = new TypedDocumentString(`
    ${CardContextInvestorFeedPostText}
    ${InvestorFeedSongText}`, {"fragmentName":"CardContextInvestorFeedPost"});
export const ProfilePersonalStatusFragmentDoc = new TypedDocumentString(`
    ${ProfilePersonalStatusText}
    `, {"fragmentName":"ProfilePersonalStatus"});
export const CardMusicMeetProfileFragmentDoc = new TypedDocumentString(`
    ${CardMusicMeetProfileText}
    ${ChatChannelText}
${CardContextCommonChatroomText}
${CardContextPromptTrackText}
${CardContextQuizScoreResultText}
${CardContextInvestorFeedPostText}
${CardContextMusicScoreText}
${CardContextPhotoPostText}
${CardContextTrackPostText}
${InvestorFeedSongText}
${ProfilePersonalStatusText}`, {"fragmentName":"CardMusicMeetProfile"});
export const HomeCardSectionFragmentDoc = new TypedDocumentString(`
    ${HomeCardSectionText}
    ${ChatChannelText}
${CardContextCommonChatroomText}
${CardContextPromptTrackText}
${CardContextQuizScoreResultText}
${CardContextInvestorFeedPostText}
${CardContextMusicScoreText}
${CardContextPhotoPostText}
${CardContextTrackPostText}
${CardMeetProfileMusicMatchText}
${CardMusicMeetProfileText}
${InvestorFeedSongText}
${ProfilePersonalStatusText}`, {"fragmentName":"HomeCardSection"});
export const InvestorFeedPostReleaseFragmentDoc = new TypedDocumentString(`
    ${InvestorFeedPostReleaseText}
    `, {"fragmentName":"InvestorFeedPostRelease"});
export const ItemFragmentDoc = new TypedDocumentString(`
    ${ItemText}
    ${ItemContentText}`, {"fragmentName":"Item"});
export const ProfileStatisticsFragmentDoc = new TypedDocumentString(`
    ${ProfileStatisticsText}
    `, {"fragmentName":"ProfileStatistics"});
export const CountryFragmentDoc = new TypedDocumentString(`
    ${CountryText}
    `, {"fragmentName":"Country"});
export const CityFragmentDoc = new TypedDocumentString(`
    ${CityText}
    ${CountryText}`, {"fragmentName":"City"});
export const PublicProfileFragmentDoc = new TypedDocumentString(`
    ${PublicProfileText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${ProfilePersonalStatusText}`, {"fragmentName":"PublicProfile"});
export const InvestorFeedPostSongsPollFragmentDoc = new TypedDocumentString(`
    ${InvestorFeedPostSongsPollText}
    `, {"fragmentName":"InvestorFeedPostSongsPoll"});
export const InvestorFeedPostBaseFragmentDoc = new TypedDocumentString(`
    ${InvestorFeedPostBaseText}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"InvestorFeedPostBase"});
export const InvestorFeedPostFragmentDoc = new TypedDocumentString(`
    ${InvestorFeedPostText}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"InvestorFeedPost"});
export const PaginatedInvestorFeedPostsFragmentDoc = new TypedDocumentString(`
    ${PaginatedInvestorFeedPostsText}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"PaginatedInvestorFeedPosts"});
export const InvestorFeedPostReplyFragmentDoc = new TypedDocumentString(`
    ${InvestorFeedPostReplyText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"InvestorFeedPostReply"});
export const ProfileFeedPostReplyFragmentDoc = new TypedDocumentString(`
    ${ProfileFeedPostReplyText}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${InvestorFeedPostReplyText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"ProfileFeedPostReply"});
export const ItemRelationsFragmentDoc = new TypedDocumentString(`
    ${ItemRelationsText}
    ${ItemText}
${ItemContentText}`, {"fragmentName":"ItemRelations"});
export const ItemReleasePurchaseFragmentDoc = new TypedDocumentString(`
    ${ItemReleasePurchaseText}
    `, {"fragmentName":"ItemReleasePurchase"});
export const ItemStatisticsFragmentDoc = new TypedDocumentString(`
    ${ItemStatisticsText}
    `, {"fragmentName":"ItemStatistics"});
export const ItemSupporterFragmentDoc = new TypedDocumentString(`
    ${ItemSupporterText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"ItemSupporter"});
export const PaginatedItemSupportersFragmentDoc = new TypedDocumentString(`
    ${PaginatedItemSupportersText}
    ${ChatChannelText}
${ItemSupporterText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"PaginatedItemSupporters"});
export const PaginatedItemsFragmentDoc = new TypedDocumentString(`
    ${PaginatedItemsText}
    ${ItemText}
${ItemContentText}`, {"fragmentName":"PaginatedItems"});
export const PurchaseItemOptionFragmentDoc = new TypedDocumentString(`
    ${PurchaseItemOptionText}
    `, {"fragmentName":"PurchaseItemOption"});
export const MessageFragmentDoc = new TypedDocumentString(`
    ${MessageText}
    `, {"fragmentName":"Message"});
export const NotificationPreferencesFragmentDoc = new TypedDocumentString(`
    ${NotificationPreferencesFragmentText}
    `, {"fragmentName":"NotificationPreferencesFragment"});
export const PreSignedAssetFragmentDoc = new TypedDocumentString(`
    ${PreSignedAssetText}
    `, {"fragmentName":"PreSignedAsset"});
export const PictureAnalysisResultFragmentDoc = new TypedDocumentString(`
    ${PictureAnalysisResultText}
    `, {"fragmentName":"PictureAnalysisResult"});
export const ProfileViewPromptTrackFragmentDoc = new TypedDocumentString(`
    ${ProfileViewPromptTrackText}
    `, {"fragmentName":"ProfileViewPromptTrack"});
export const ProfileAnonymousViewerFragmentDoc = new TypedDocumentString(`
    ${ProfileAnonymousViewerText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileViewPromptTrackText}`, {"fragmentName":"ProfileAnonymousViewer"});
export const ProfileFriendFragmentDoc = new TypedDocumentString(`
    ${ProfileFriendText}
    `, {"fragmentName":"ProfileFriend"});
export const TopProfileViewerFragmentDoc = new TypedDocumentString(`
    ${TopProfileViewerText}
    `, {"fragmentName":"TopProfileViewer"});
export const ProfileViewerFragmentDoc = new TypedDocumentString(`
    ${ProfileViewerText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileViewPromptTrackText}`, {"fragmentName":"ProfileViewer"});
export const PromptFragmentDoc = new TypedDocumentString(`
    ${PromptText}
    `, {"fragmentName":"Prompt"});
export const QuizQuestionOptionFragmentDoc = new TypedDocumentString(`
    ${QuizQuestionOptionText}
    `, {"fragmentName":"QuizQuestionOption"});
export const QuizQuestionFragmentDoc = new TypedDocumentString(`
    ${QuizQuestionText}
    ${QuizQuestionOptionText}`, {"fragmentName":"QuizQuestion"});
export const QuizFragmentDoc = new TypedDocumentString(`
    ${QuizText}
    ${QuizQuestionText}
${QuizQuestionOptionText}`, {"fragmentName":"Quiz"});
export const PromptTrackFragmentDoc = new TypedDocumentString(`
    ${PromptTrackText}
    `, {"fragmentName":"PromptTrack"});
export const ProfilePromptFragmentDoc = new TypedDocumentString(`
    ${ProfilePromptText}
    ${PromptTrackText}`, {"fragmentName":"ProfilePrompt"});
export const QuizTakerFragmentDoc = new TypedDocumentString(`
    ${QuizTakerText}
    `, {"fragmentName":"QuizTaker"});
export const IsoCodeFragmentDoc = new TypedDocumentString(`
    ${IsoCodeText}
    `, {"fragmentName":"IsoCode"});
export const QuizLeaderboardEntryFragmentDoc = new TypedDocumentString(`
    ${QuizLeaderboardEntryText}
    ${IsoCodeText}
${QuizTakerText}`, {"fragmentName":"QuizLeaderboardEntry"});
export const QuizLeaderboardLocationFragmentDoc = new TypedDocumentString(`
    ${QuizLeaderboardLocationText}
    `, {"fragmentName":"QuizLeaderboardLocation"});
export const QuizSubjectFragmentDoc = new TypedDocumentString(`
    ${QuizSubjectText}
    `, {"fragmentName":"QuizSubject"});
export const QuizSubjectRankingFragmentDoc = new TypedDocumentString(`
    ${QuizSubjectRankingText}
    `, {"fragmentName":"QuizSubjectRanking"});
export const QuizSubjectResultFragmentDoc = new TypedDocumentString(`
    ${QuizSubjectResultText}
    ${IsoCodeText}
${QuizSubjectRankingText}`, {"fragmentName":"QuizSubjectResult"});
export const QuizProfileBestResultFragmentDoc = new TypedDocumentString(`
    ${QuizProfileBestResultText}
    ${IsoCodeText}
${QuizSubjectText}
${QuizSubjectRankingText}
${QuizSubjectResultText}`, {"fragmentName":"QuizProfileBestResult"});
export const SecretAdmirerViewerListFragmentDoc = new TypedDocumentString(`
    ${SecretAdmirerViewerListText}
    `, {"fragmentName":"SecretAdmirerViewerList"});
export const TagFragmentDoc = new TypedDocumentString(`
    ${TagText}
    `, {"fragmentName":"Tag"});
export const SecretAdmirerMessageRequestListFragmentDoc = new TypedDocumentString(`
    ${SecretAdmirerMessageRequestListText}
    ${TagText}`, {"fragmentName":"SecretAdmirerMessageRequestList"});
export const PersonalStatusFragmentDoc = new TypedDocumentString(`
    ${PersonalStatusText}
    `, {"fragmentName":"PersonalStatus"});
export const AccountProductBlastFragmentDoc = new TypedDocumentString(`
    ${AccountProductBlastText}
    `, {"fragmentName":"AccountProductBlast"});
export const AccountProductVuvivFragmentDoc = new TypedDocumentString(`
    ${AccountProductVuvivText}
    `, {"fragmentName":"AccountProductVuviv"});
export const StoryFragmentDoc = new TypedDocumentString(`
    ${StoryText}
    `, {"fragmentName":"Story"});
export const ItemStreamFragmentDoc = new TypedDocumentString(`
    ${ItemStreamText}
    ${ItemText}
${ItemContentText}`, {"fragmentName":"ItemStream"});
export const ArtistSupporterFragmentDoc = new TypedDocumentString(`
    ${ArtistSupporterText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"ArtistSupporter"});
export const SupportedArtistFragmentDoc = new TypedDocumentString(`
    ${SupportedArtistText}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`, {"fragmentName":"SupportedArtist"});
export const SupportedItemFragmentDoc = new TypedDocumentString(`
    ${SupportedItemText}
    ${ItemText}
${ItemContentText}`, {"fragmentName":"SupportedItem"});
export const AuthUserFragmentDoc = new TypedDocumentString(`
    ${AuthUserText}
    `, {"fragmentName":"AuthUser"});
export const ProfileMatchPreferenceFragmentDoc = new TypedDocumentString(`
    ${ProfileMatchPreferenceText}
    `, {"fragmentName":"ProfileMatchPreference"});
export const ProfileFragmentDoc = new TypedDocumentString(`
    ${ProfileText}
    ${CityText}
${CountryText}
${ProfileMatchPreferenceText}
${ProfilePersonalStatusText}`, {"fragmentName":"Profile"});
export const SocialMediaFragmentDoc = new TypedDocumentString(`
    ${SocialMediaText}
    `, {"fragmentName":"SocialMedia"});
export const AuthUserProfileFragmentDoc = new TypedDocumentString(`
    ${AuthUserProfileText}
    ${CityText}
${CountryText}
${ProfileText}
${ProfileMatchPreferenceText}
${SocialMediaText}
${ProfilePersonalStatusText}`, {"fragmentName":"AuthUserProfile"});
export const AuthUserSettingsFragmentDoc = new TypedDocumentString(`
    ${AuthUserSettingsText}
    `, {"fragmentName":"AuthUserSettings"});
export const ProfileTaskFragmentDoc = new TypedDocumentString(`
    ${ProfileTaskText}
    `, {"fragmentName":"ProfileTask"});
export const GetAuthenticatedUserDocument = new TypedDocumentString<GetAuthenticatedUserQuery, GetAuthenticatedUserQueryVariables>(`
    query GetAuthenticatedUser {
  user {
    ...AuthUser
    profiles {
      ...AuthUserProfile
    }
    settings {
      ...AuthUserSettings
    }
  }
}
    ${CityText}
${CountryText}
${ProfileText}
${ProfileMatchPreferenceText}
${SocialMediaText}
${ProfilePersonalStatusText}
${AuthUserText}
${AuthUserProfileText}
${AuthUserSettingsText}`);

export const useGetAuthenticatedUserQuery = <
      TData = GetAuthenticatedUserQuery,
      TError = Error
    >(
      variables?: GetAuthenticatedUserQueryVariables,
      options?: Omit<UseQueryOptions<GetAuthenticatedUserQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetAuthenticatedUserQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetAuthenticatedUserQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetAuthenticatedUser'] : ['GetAuthenticatedUser', variables],
    queryFn: obluneFetch<GetAuthenticatedUserQuery, GetAuthenticatedUserQueryVariables>(GetAuthenticatedUserDocument, variables),
    ...options
  }
    )};

useGetAuthenticatedUserQuery.document = GetAuthenticatedUserDocument;

useGetAuthenticatedUserQuery.getKey = (variables?: GetAuthenticatedUserQueryVariables) => variables === undefined ? ['GetAuthenticatedUser'] : ['GetAuthenticatedUser', variables];

export const GetPictureAnalysisResultsDocument = new TypedDocumentString<GetPictureAnalysisResultsQuery, GetPictureAnalysisResultsQueryVariables>(`
    query GetPictureAnalysisResults($profileId: Int!) {
  profile(profileId: $profileId) {
    pictureAnalysis {
      ...PictureAnalysisResult
    }
  }
}
    ${PictureAnalysisResultText}`);

export const useGetPictureAnalysisResultsQuery = <
      TData = GetPictureAnalysisResultsQuery,
      TError = Error
    >(
      variables: GetPictureAnalysisResultsQueryVariables,
      options?: Omit<UseQueryOptions<GetPictureAnalysisResultsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPictureAnalysisResultsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPictureAnalysisResultsQuery, TError, TData>(
      {
    queryKey: ['GetPictureAnalysisResults', variables],
    queryFn: obluneFetch<GetPictureAnalysisResultsQuery, GetPictureAnalysisResultsQueryVariables>(GetPictureAnalysisResultsDocument, variables),
    ...options
  }
    )};

useGetPictureAnalysisResultsQuery.document = GetPictureAnalysisResultsDocument;

useGetPictureAnalysisResultsQuery.getKey = (variables: GetPictureAnalysisResultsQueryVariables) => ['GetPictureAnalysisResults', variables];

export const GenerateAccountHandleDocument = new TypedDocumentString<GenerateAccountHandleQuery, GenerateAccountHandleQueryVariables>(`
    query GenerateAccountHandle($seed: String) {
  generateAccountHandle: calculateAccountHandle(seed: $seed) {
    handle
  }
}
    `);

export const useGenerateAccountHandleQuery = <
      TData = GenerateAccountHandleQuery,
      TError = Error
    >(
      variables?: GenerateAccountHandleQueryVariables,
      options?: Omit<UseQueryOptions<GenerateAccountHandleQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GenerateAccountHandleQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GenerateAccountHandleQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GenerateAccountHandle'] : ['GenerateAccountHandle', variables],
    queryFn: obluneFetch<GenerateAccountHandleQuery, GenerateAccountHandleQueryVariables>(GenerateAccountHandleDocument, variables),
    ...options
  }
    )};

useGenerateAccountHandleQuery.document = GenerateAccountHandleDocument;

useGenerateAccountHandleQuery.getKey = (variables?: GenerateAccountHandleQueryVariables) => variables === undefined ? ['GenerateAccountHandle'] : ['GenerateAccountHandle', variables];

export const CheckIsValidAccountHandleDocument = new TypedDocumentString<CheckIsValidAccountHandleQuery, CheckIsValidAccountHandleQueryVariables>(`
    query CheckIsValidAccountHandle($handle: String!) {
  checkIsValidAccountHandle(handle: $handle) {
    success
    message
  }
}
    `);

export const useCheckIsValidAccountHandleQuery = <
      TData = CheckIsValidAccountHandleQuery,
      TError = Error
    >(
      variables: CheckIsValidAccountHandleQueryVariables,
      options?: Omit<UseQueryOptions<CheckIsValidAccountHandleQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CheckIsValidAccountHandleQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CheckIsValidAccountHandleQuery, TError, TData>(
      {
    queryKey: ['CheckIsValidAccountHandle', variables],
    queryFn: obluneFetch<CheckIsValidAccountHandleQuery, CheckIsValidAccountHandleQueryVariables>(CheckIsValidAccountHandleDocument, variables),
    ...options
  }
    )};

useCheckIsValidAccountHandleQuery.document = CheckIsValidAccountHandleDocument;

useCheckIsValidAccountHandleQuery.getKey = (variables: CheckIsValidAccountHandleQueryVariables) => ['CheckIsValidAccountHandle', variables];

export const GetNotificationPreferencesDocument = new TypedDocumentString<GetNotificationPreferencesQuery, GetNotificationPreferencesQueryVariables>(`
    query GetNotificationPreferences($profileId: Int!) {
  profile(profileId: $profileId) {
    notificationPreferences {
      ...NotificationPreferencesFragment
    }
  }
}
    ${NotificationPreferencesFragmentText}`);

export const useGetNotificationPreferencesQuery = <
      TData = GetNotificationPreferencesQuery,
      TError = Error
    >(
      variables: GetNotificationPreferencesQueryVariables,
      options?: Omit<UseQueryOptions<GetNotificationPreferencesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetNotificationPreferencesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetNotificationPreferencesQuery, TError, TData>(
      {
    queryKey: ['GetNotificationPreferences', variables],
    queryFn: obluneFetch<GetNotificationPreferencesQuery, GetNotificationPreferencesQueryVariables>(GetNotificationPreferencesDocument, variables),
    ...options
  }
    )};

useGetNotificationPreferencesQuery.document = GetNotificationPreferencesDocument;

useGetNotificationPreferencesQuery.getKey = (variables: GetNotificationPreferencesQueryVariables) => ['GetNotificationPreferences', variables];

export const GetPersonalStatusOptionsDocument = new TypedDocumentString<GetPersonalStatusOptionsQuery, GetPersonalStatusOptionsQueryVariables>(`
    query GetPersonalStatusOptions {
  personalStatusOptions {
    ...PersonalStatus
  }
}
    ${PersonalStatusText}`);

export const useGetPersonalStatusOptionsQuery = <
      TData = GetPersonalStatusOptionsQuery,
      TError = Error
    >(
      variables?: GetPersonalStatusOptionsQueryVariables,
      options?: Omit<UseQueryOptions<GetPersonalStatusOptionsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPersonalStatusOptionsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPersonalStatusOptionsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetPersonalStatusOptions'] : ['GetPersonalStatusOptions', variables],
    queryFn: obluneFetch<GetPersonalStatusOptionsQuery, GetPersonalStatusOptionsQueryVariables>(GetPersonalStatusOptionsDocument, variables),
    ...options
  }
    )};

useGetPersonalStatusOptionsQuery.document = GetPersonalStatusOptionsDocument;

useGetPersonalStatusOptionsQuery.getKey = (variables?: GetPersonalStatusOptionsQueryVariables) => variables === undefined ? ['GetPersonalStatusOptions'] : ['GetPersonalStatusOptions', variables];

export const GetBlockedProfilesDocument = new TypedDocumentString<GetBlockedProfilesQuery, GetBlockedProfilesQueryVariables>(`
    query GetBlockedProfiles($profileId: Int!, $skip: Int, $take: Int) {
  blockedProfiles(profileId: $profileId, skip: $skip, take: $take) {
    data {
      id
      handle
      name
      picture
      avatarColourMix
      isOnline
      blockStatus
    }
    total
  }
}
    `);

export const useGetBlockedProfilesQuery = <
      TData = GetBlockedProfilesQuery,
      TError = Error
    >(
      variables: GetBlockedProfilesQueryVariables,
      options?: Omit<UseQueryOptions<GetBlockedProfilesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetBlockedProfilesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetBlockedProfilesQuery, TError, TData>(
      {
    queryKey: ['GetBlockedProfiles', variables],
    queryFn: obluneFetch<GetBlockedProfilesQuery, GetBlockedProfilesQueryVariables>(GetBlockedProfilesDocument, variables),
    ...options
  }
    )};

useGetBlockedProfilesQuery.document = GetBlockedProfilesDocument;

useGetBlockedProfilesQuery.getKey = (variables: GetBlockedProfilesQueryVariables) => ['GetBlockedProfiles', variables];

export const UpdateProfileDocument = new TypedDocumentString<UpdateProfileMutation, UpdateProfileMutationVariables>(`
    mutation UpdateProfile($input: UpdateProfileInput!) {
  updateProfile(input: $input) {
    success
  }
}
    `);

export const useUpdateProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateProfileMutation, TError, UpdateProfileMutationVariables, TContext>) => {
    
    return useMutation<UpdateProfileMutation, TError, UpdateProfileMutationVariables, TContext>(
      {
    mutationKey: ['UpdateProfile'],
    mutationFn: (variables?: UpdateProfileMutationVariables) => obluneFetch<UpdateProfileMutation, UpdateProfileMutationVariables>(UpdateProfileDocument, variables)(),
    ...options
  }
    )};

useUpdateProfileMutation.getKey = () => ['UpdateProfile'];

export const UpdateProfileMatchPreferencesDocument = new TypedDocumentString<UpdateProfileMatchPreferencesMutation, UpdateProfileMatchPreferencesMutationVariables>(`
    mutation UpdateProfileMatchPreferences($input: UpdateProfileMatchPreferenceInput!) {
  updateProfileMatchPreference(input: $input) {
    success
  }
}
    `);

export const useUpdateProfileMatchPreferencesMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateProfileMatchPreferencesMutation, TError, UpdateProfileMatchPreferencesMutationVariables, TContext>) => {
    
    return useMutation<UpdateProfileMatchPreferencesMutation, TError, UpdateProfileMatchPreferencesMutationVariables, TContext>(
      {
    mutationKey: ['UpdateProfileMatchPreferences'],
    mutationFn: (variables?: UpdateProfileMatchPreferencesMutationVariables) => obluneFetch<UpdateProfileMatchPreferencesMutation, UpdateProfileMatchPreferencesMutationVariables>(UpdateProfileMatchPreferencesDocument, variables)(),
    ...options
  }
    )};

useUpdateProfileMatchPreferencesMutation.getKey = () => ['UpdateProfileMatchPreferences'];

export const UpdateProfilePicturesDocument = new TypedDocumentString<UpdateProfilePicturesMutation, UpdateProfilePicturesMutationVariables>(`
    mutation UpdateProfilePictures($input: UpdateProfilePicturesInput!) {
  updateProfilePictures(input: $input) {
    ...PictureAnalysisResult
  }
}
    ${PictureAnalysisResultText}`);

export const useUpdateProfilePicturesMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateProfilePicturesMutation, TError, UpdateProfilePicturesMutationVariables, TContext>) => {
    
    return useMutation<UpdateProfilePicturesMutation, TError, UpdateProfilePicturesMutationVariables, TContext>(
      {
    mutationKey: ['UpdateProfilePictures'],
    mutationFn: (variables?: UpdateProfilePicturesMutationVariables) => obluneFetch<UpdateProfilePicturesMutation, UpdateProfilePicturesMutationVariables>(UpdateProfilePicturesDocument, variables)(),
    ...options
  }
    )};

useUpdateProfilePicturesMutation.getKey = () => ['UpdateProfilePictures'];

export const UpdateProfileStatusDocument = new TypedDocumentString<UpdateProfileStatusMutation, UpdateProfileStatusMutationVariables>(`
    mutation UpdateProfileStatus($input: UpdateProfileStatusInput!) {
  updateProfileStatus(input: $input) {
    success
  }
}
    `);

export const useUpdateProfileStatusMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateProfileStatusMutation, TError, UpdateProfileStatusMutationVariables, TContext>) => {
    
    return useMutation<UpdateProfileStatusMutation, TError, UpdateProfileStatusMutationVariables, TContext>(
      {
    mutationKey: ['UpdateProfileStatus'],
    mutationFn: (variables?: UpdateProfileStatusMutationVariables) => obluneFetch<UpdateProfileStatusMutation, UpdateProfileStatusMutationVariables>(UpdateProfileStatusDocument, variables)(),
    ...options
  }
    )};

useUpdateProfileStatusMutation.getKey = () => ['UpdateProfileStatus'];

export const UpdateNotificationPreferencesDocument = new TypedDocumentString<UpdateNotificationPreferencesMutation, UpdateNotificationPreferencesMutationVariables>(`
    mutation UpdateNotificationPreferences($input: UpdateProfileNotificationPreferencesInput!) {
  updateNotificationPreferences(input: $input) {
    ...NotificationPreferencesFragment
  }
}
    ${NotificationPreferencesFragmentText}`);

export const useUpdateNotificationPreferencesMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateNotificationPreferencesMutation, TError, UpdateNotificationPreferencesMutationVariables, TContext>) => {
    
    return useMutation<UpdateNotificationPreferencesMutation, TError, UpdateNotificationPreferencesMutationVariables, TContext>(
      {
    mutationKey: ['UpdateNotificationPreferences'],
    mutationFn: (variables?: UpdateNotificationPreferencesMutationVariables) => obluneFetch<UpdateNotificationPreferencesMutation, UpdateNotificationPreferencesMutationVariables>(UpdateNotificationPreferencesDocument, variables)(),
    ...options
  }
    )};

useUpdateNotificationPreferencesMutation.getKey = () => ['UpdateNotificationPreferences'];

export const GenerateUserPreSignedAssetDocument = new TypedDocumentString<GenerateUserPreSignedAssetMutation, GenerateUserPreSignedAssetMutationVariables>(`
    mutation GenerateUserPreSignedAsset($input: GeneratePreSignedAssetInput!) {
  userPreSignedAsset(input: $input) {
    ...PreSignedAsset
  }
}
    ${PreSignedAssetText}`);

export const useGenerateUserPreSignedAssetMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GenerateUserPreSignedAssetMutation, TError, GenerateUserPreSignedAssetMutationVariables, TContext>) => {
    
    return useMutation<GenerateUserPreSignedAssetMutation, TError, GenerateUserPreSignedAssetMutationVariables, TContext>(
      {
    mutationKey: ['GenerateUserPreSignedAsset'],
    mutationFn: (variables?: GenerateUserPreSignedAssetMutationVariables) => obluneFetch<GenerateUserPreSignedAssetMutation, GenerateUserPreSignedAssetMutationVariables>(GenerateUserPreSignedAssetDocument, variables)(),
    ...options
  }
    )};

useGenerateUserPreSignedAssetMutation.getKey = () => ['GenerateUserPreSignedAsset'];

export const VerifyIdentityDocument = new TypedDocumentString<VerifyIdentityMutation, VerifyIdentityMutationVariables>(`
    mutation VerifyIdentity($input: VerifyIdentityInput!) {
  verifyIdentity(input: $input) {
    isVerified
    failureReason
    hasReachedMaxAttempts
  }
}
    `);

export const useVerifyIdentityMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<VerifyIdentityMutation, TError, VerifyIdentityMutationVariables, TContext>) => {
    
    return useMutation<VerifyIdentityMutation, TError, VerifyIdentityMutationVariables, TContext>(
      {
    mutationKey: ['VerifyIdentity'],
    mutationFn: (variables?: VerifyIdentityMutationVariables) => obluneFetch<VerifyIdentityMutation, VerifyIdentityMutationVariables>(VerifyIdentityDocument, variables)(),
    ...options
  }
    )};

useVerifyIdentityMutation.getKey = () => ['VerifyIdentity'];

export const UserOnboardingProfileUpsertDocument = new TypedDocumentString<UserOnboardingProfileUpsertMutation, UserOnboardingProfileUpsertMutationVariables>(`
    mutation UserOnboardingProfileUpsert($input: UpsertUserProfileInput!) {
  upsertProfile(input: $input) {
    id
  }
}
    `);

export const useUserOnboardingProfileUpsertMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UserOnboardingProfileUpsertMutation, TError, UserOnboardingProfileUpsertMutationVariables, TContext>) => {
    
    return useMutation<UserOnboardingProfileUpsertMutation, TError, UserOnboardingProfileUpsertMutationVariables, TContext>(
      {
    mutationKey: ['UserOnboardingProfileUpsert'],
    mutationFn: (variables?: UserOnboardingProfileUpsertMutationVariables) => obluneFetch<UserOnboardingProfileUpsertMutation, UserOnboardingProfileUpsertMutationVariables>(UserOnboardingProfileUpsertDocument, variables)(),
    ...options
  }
    )};

useUserOnboardingProfileUpsertMutation.getKey = () => ['UserOnboardingProfileUpsert'];

export const DeleteUserProfileDocument = new TypedDocumentString<DeleteUserProfileMutation, DeleteUserProfileMutationVariables>(`
    mutation DeleteUserProfile($input: ProfileIdInput!) {
  deleteUserProfile(input: $input) {
    success
  }
}
    `);

export const useDeleteUserProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<DeleteUserProfileMutation, TError, DeleteUserProfileMutationVariables, TContext>) => {
    
    return useMutation<DeleteUserProfileMutation, TError, DeleteUserProfileMutationVariables, TContext>(
      {
    mutationKey: ['DeleteUserProfile'],
    mutationFn: (variables?: DeleteUserProfileMutationVariables) => obluneFetch<DeleteUserProfileMutation, DeleteUserProfileMutationVariables>(DeleteUserProfileDocument, variables)(),
    ...options
  }
    )};

useDeleteUserProfileMutation.getKey = () => ['DeleteUserProfile'];

export const GetAttributionLinkDocument = new TypedDocumentString<GetAttributionLinkQuery, GetAttributionLinkQueryVariables>(`
    query GetAttributionLink($reason: String!, $content: JSON) {
  userAttributionLink(reason: $reason, content: $content) {
    ...AttributionLink
  }
}
    ${AttributionLinkText}`);

export const useGetAttributionLinkQuery = <
      TData = GetAttributionLinkQuery,
      TError = Error
    >(
      variables: GetAttributionLinkQueryVariables,
      options?: Omit<UseQueryOptions<GetAttributionLinkQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetAttributionLinkQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetAttributionLinkQuery, TError, TData>(
      {
    queryKey: ['GetAttributionLink', variables],
    queryFn: obluneFetch<GetAttributionLinkQuery, GetAttributionLinkQueryVariables>(GetAttributionLinkDocument, variables),
    ...options
  }
    )};

useGetAttributionLinkQuery.document = GetAttributionLinkDocument;

useGetAttributionLinkQuery.getKey = (variables: GetAttributionLinkQueryVariables) => ['GetAttributionLink', variables];

export const GetChatChannelDocument = new TypedDocumentString<GetChatChannelQuery, GetChatChannelQueryVariables>(`
    query GetChatChannel($chatChannelExternalId: String, $chatChannelId: Int) {
  getChatChannel(
    chatChannelExternalId: $chatChannelExternalId
    chatChannelId: $chatChannelId
  ) {
    ...CommunityChatChannelDetail
  }
}
    ${CommunityChatChannelDetailText}`);

export const useGetChatChannelQuery = <
      TData = GetChatChannelQuery,
      TError = Error
    >(
      variables?: GetChatChannelQueryVariables,
      options?: Omit<UseQueryOptions<GetChatChannelQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetChatChannelQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetChatChannelQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetChatChannel'] : ['GetChatChannel', variables],
    queryFn: obluneFetch<GetChatChannelQuery, GetChatChannelQueryVariables>(GetChatChannelDocument, variables),
    ...options
  }
    )};

useGetChatChannelQuery.document = GetChatChannelDocument;

useGetChatChannelQuery.getKey = (variables?: GetChatChannelQueryVariables) => variables === undefined ? ['GetChatChannel'] : ['GetChatChannel', variables];

export const GetChatChannelsDocument = new TypedDocumentString<GetChatChannelsQuery, GetChatChannelsQueryVariables>(`
    query GetChatChannels($type: ChatChannelType!, $artistProfileIds: [Int!], $take: Int, $skip: Int, $sortBy: ChatChannelsSortBy) {
  getChatChannels(
    type: $type
    artistProfileIds: $artistProfileIds
    take: $take
    skip: $skip
    sortBy: $sortBy
  ) {
    data {
      ...CommunityChatChannelDetail
    }
    total
  }
}
    ${CommunityChatChannelDetailText}`);

export const useGetChatChannelsQuery = <
      TData = GetChatChannelsQuery,
      TError = Error
    >(
      variables: GetChatChannelsQueryVariables,
      options?: Omit<UseQueryOptions<GetChatChannelsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetChatChannelsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetChatChannelsQuery, TError, TData>(
      {
    queryKey: ['GetChatChannels', variables],
    queryFn: obluneFetch<GetChatChannelsQuery, GetChatChannelsQueryVariables>(GetChatChannelsDocument, variables),
    ...options
  }
    )};

useGetChatChannelsQuery.document = GetChatChannelsDocument;

useGetChatChannelsQuery.getKey = (variables: GetChatChannelsQueryVariables) => ['GetChatChannels', variables];

export const GetCommunityChatChannelMembersDocument = new TypedDocumentString<GetCommunityChatChannelMembersQuery, GetCommunityChatChannelMembersQueryVariables>(`
    query GetCommunityChatChannelMembers($chatChannelExternalId: String, $chatChannelId: Int, $skip: Int, $take: Int) {
  getCommunityChatChannelMembers: getChatChannelMembers(
    chatChannelExternalId: $chatChannelExternalId
    chatChannelId: $chatChannelId
    skip: $skip
    take: $take
  ) {
    data {
      channelRole
      joinedAt
      profile {
        ...PublicProfile
      }
    }
    total
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetCommunityChatChannelMembersQuery = <
      TData = GetCommunityChatChannelMembersQuery,
      TError = Error
    >(
      variables?: GetCommunityChatChannelMembersQueryVariables,
      options?: Omit<UseQueryOptions<GetCommunityChatChannelMembersQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetCommunityChatChannelMembersQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetCommunityChatChannelMembersQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetCommunityChatChannelMembers'] : ['GetCommunityChatChannelMembers', variables],
    queryFn: obluneFetch<GetCommunityChatChannelMembersQuery, GetCommunityChatChannelMembersQueryVariables>(GetCommunityChatChannelMembersDocument, variables),
    ...options
  }
    )};

useGetCommunityChatChannelMembersQuery.document = GetCommunityChatChannelMembersDocument;

useGetCommunityChatChannelMembersQuery.getKey = (variables?: GetCommunityChatChannelMembersQueryVariables) => variables === undefined ? ['GetCommunityChatChannelMembers'] : ['GetCommunityChatChannelMembers', variables];

export const GetChatChannelJoinRequestsDocument = new TypedDocumentString<GetChatChannelJoinRequestsQuery, GetChatChannelJoinRequestsQueryVariables>(`
    query GetChatChannelJoinRequests($chatChannelId: Int!, $skip: Int, $take: Int, $status: [ChatroomMemberRequestStatus!]) {
  getChatChannelJoinRequests(
    chatChannelId: $chatChannelId
    skip: $skip
    take: $take
    status: $status
  ) {
    data {
      chatChannelId
      createdAt
      profile {
        ...PublicProfile
      }
      status
    }
    total
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetChatChannelJoinRequestsQuery = <
      TData = GetChatChannelJoinRequestsQuery,
      TError = Error
    >(
      variables: GetChatChannelJoinRequestsQueryVariables,
      options?: Omit<UseQueryOptions<GetChatChannelJoinRequestsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetChatChannelJoinRequestsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetChatChannelJoinRequestsQuery, TError, TData>(
      {
    queryKey: ['GetChatChannelJoinRequests', variables],
    queryFn: obluneFetch<GetChatChannelJoinRequestsQuery, GetChatChannelJoinRequestsQueryVariables>(GetChatChannelJoinRequestsDocument, variables),
    ...options
  }
    )};

useGetChatChannelJoinRequestsQuery.document = GetChatChannelJoinRequestsDocument;

useGetChatChannelJoinRequestsQuery.getKey = (variables: GetChatChannelJoinRequestsQueryVariables) => ['GetChatChannelJoinRequests', variables];

export const GetJoinedChatChannelsDocument = new TypedDocumentString<GetJoinedChatChannelsQuery, GetJoinedChatChannelsQueryVariables>(`
    query GetJoinedChatChannels($chatChannelType: ChatChannelType!, $profileId: Int, $take: Int, $skip: Int, $sortBy: JoinedChatChannelSortBy) {
  getJoinedChatChannels(
    profileId: $profileId
    take: $take
    skip: $skip
    type: $chatChannelType
    sortBy: $sortBy
  ) {
    data {
      ...ChatChannel
    }
    total
  }
}
    ${ChatChannelText}`);

export const useGetJoinedChatChannelsQuery = <
      TData = GetJoinedChatChannelsQuery,
      TError = Error
    >(
      variables: GetJoinedChatChannelsQueryVariables,
      options?: Omit<UseQueryOptions<GetJoinedChatChannelsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetJoinedChatChannelsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetJoinedChatChannelsQuery, TError, TData>(
      {
    queryKey: ['GetJoinedChatChannels', variables],
    queryFn: obluneFetch<GetJoinedChatChannelsQuery, GetJoinedChatChannelsQueryVariables>(GetJoinedChatChannelsDocument, variables),
    ...options
  }
    )};

useGetJoinedChatChannelsQuery.document = GetJoinedChatChannelsDocument;

useGetJoinedChatChannelsQuery.getKey = (variables: GetJoinedChatChannelsQueryVariables) => ['GetJoinedChatChannels', variables];

export const GetMemoryChatChannelDocument = new TypedDocumentString<GetMemoryChatChannelQuery, GetMemoryChatChannelQueryVariables>(`
    query GetMemoryChatChannel($chatChannelId: String!) {
  getMemoryChatChannel: getMemoryChatroom(chatRoomId: $chatChannelId) {
    ...ChatChannel
  }
}
    ${ChatChannelText}`);

export const useGetMemoryChatChannelQuery = <
      TData = GetMemoryChatChannelQuery,
      TError = Error
    >(
      variables: GetMemoryChatChannelQueryVariables,
      options?: Omit<UseQueryOptions<GetMemoryChatChannelQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetMemoryChatChannelQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetMemoryChatChannelQuery, TError, TData>(
      {
    queryKey: ['GetMemoryChatChannel', variables],
    queryFn: obluneFetch<GetMemoryChatChannelQuery, GetMemoryChatChannelQueryVariables>(GetMemoryChatChannelDocument, variables),
    ...options
  }
    )};

useGetMemoryChatChannelQuery.document = GetMemoryChatChannelDocument;

useGetMemoryChatChannelQuery.getKey = (variables: GetMemoryChatChannelQueryVariables) => ['GetMemoryChatChannel', variables];

export const Cached_SearchChatRoomsDocument = new TypedDocumentString<Cached_SearchChatRoomsQuery, Cached_SearchChatRoomsQueryVariables>(`
    query Cached_SearchChatRooms($query: String!, $skip: Int, $take: Int) {
  searchChatRooms(query: $query, skip: $skip, take: $take) {
    ...ChatChannel
  }
}
    ${ChatChannelText}`);

export const useCached_SearchChatRoomsQuery = <
      TData = Cached_SearchChatRoomsQuery,
      TError = Error
    >(
      variables: Cached_SearchChatRoomsQueryVariables,
      options?: Omit<UseQueryOptions<Cached_SearchChatRoomsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<Cached_SearchChatRoomsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<Cached_SearchChatRoomsQuery, TError, TData>(
      {
    queryKey: ['Cached_SearchChatRooms', variables],
    queryFn: obluneFetch<Cached_SearchChatRoomsQuery, Cached_SearchChatRoomsQueryVariables>(Cached_SearchChatRoomsDocument, variables),
    ...options
  }
    )};

useCached_SearchChatRoomsQuery.document = Cached_SearchChatRoomsDocument;

useCached_SearchChatRoomsQuery.getKey = (variables: Cached_SearchChatRoomsQueryVariables) => ['Cached_SearchChatRooms', variables];

export const GetPrivateChatChannelIdDocument = new TypedDocumentString<GetPrivateChatChannelIdQuery, GetPrivateChatChannelIdQueryVariables>(`
    query GetPrivateChatChannelId($profileId: Int!, $recipientProfileId: Int!) {
  getPrivateChatChannelId: getDirectMessageChannelId(
    profileId: $profileId
    recipientProfileId: $recipientProfileId
  ) {
    channelId
  }
}
    `);

export const useGetPrivateChatChannelIdQuery = <
      TData = GetPrivateChatChannelIdQuery,
      TError = Error
    >(
      variables: GetPrivateChatChannelIdQueryVariables,
      options?: Omit<UseQueryOptions<GetPrivateChatChannelIdQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPrivateChatChannelIdQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPrivateChatChannelIdQuery, TError, TData>(
      {
    queryKey: ['GetPrivateChatChannelId', variables],
    queryFn: obluneFetch<GetPrivateChatChannelIdQuery, GetPrivateChatChannelIdQueryVariables>(GetPrivateChatChannelIdDocument, variables),
    ...options
  }
    )};

useGetPrivateChatChannelIdQuery.document = GetPrivateChatChannelIdDocument;

useGetPrivateChatChannelIdQuery.getKey = (variables: GetPrivateChatChannelIdQueryVariables) => ['GetPrivateChatChannelId', variables];

export const GetUnreadChatCountsDocument = new TypedDocumentString<GetUnreadChatCountsQuery, GetUnreadChatCountsQueryVariables>(`
    query GetUnreadChatCounts {
  getUnreadChatCounts {
    pendingMessageRequestsCount
    unreadArtistChannelsCount
    unreadPrivateChannelsCount
  }
}
    `);

export const useGetUnreadChatCountsQuery = <
      TData = GetUnreadChatCountsQuery,
      TError = Error
    >(
      variables?: GetUnreadChatCountsQueryVariables,
      options?: Omit<UseQueryOptions<GetUnreadChatCountsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetUnreadChatCountsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetUnreadChatCountsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetUnreadChatCounts'] : ['GetUnreadChatCounts', variables],
    queryFn: obluneFetch<GetUnreadChatCountsQuery, GetUnreadChatCountsQueryVariables>(GetUnreadChatCountsDocument, variables),
    ...options
  }
    )};

useGetUnreadChatCountsQuery.document = GetUnreadChatCountsDocument;

useGetUnreadChatCountsQuery.getKey = (variables?: GetUnreadChatCountsQueryVariables) => variables === undefined ? ['GetUnreadChatCounts'] : ['GetUnreadChatCounts', variables];

export const JoinChatChannelDocument = new TypedDocumentString<JoinChatChannelMutation, JoinChatChannelMutationVariables>(`
    mutation JoinChatChannel($input: JoinChatRoomInput!) {
  joinChatChannel: joinChatRoom(input: $input) {
    ...ChatChannel
  }
}
    ${ChatChannelText}`);

export const useJoinChatChannelMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<JoinChatChannelMutation, TError, JoinChatChannelMutationVariables, TContext>) => {
    
    return useMutation<JoinChatChannelMutation, TError, JoinChatChannelMutationVariables, TContext>(
      {
    mutationKey: ['JoinChatChannel'],
    mutationFn: (variables?: JoinChatChannelMutationVariables) => obluneFetch<JoinChatChannelMutation, JoinChatChannelMutationVariables>(JoinChatChannelDocument, variables)(),
    ...options
  }
    )};

useJoinChatChannelMutation.getKey = () => ['JoinChatChannel'];

export const LeaveChatChannelDocument = new TypedDocumentString<LeaveChatChannelMutation, LeaveChatChannelMutationVariables>(`
    mutation LeaveChatChannel($input: LeaveChatRoomInput!) {
  leaveChatChannel: leaveChatRoom(input: $input) {
    success
  }
}
    `);

export const useLeaveChatChannelMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<LeaveChatChannelMutation, TError, LeaveChatChannelMutationVariables, TContext>) => {
    
    return useMutation<LeaveChatChannelMutation, TError, LeaveChatChannelMutationVariables, TContext>(
      {
    mutationKey: ['LeaveChatChannel'],
    mutationFn: (variables?: LeaveChatChannelMutationVariables) => obluneFetch<LeaveChatChannelMutation, LeaveChatChannelMutationVariables>(LeaveChatChannelDocument, variables)(),
    ...options
  }
    )};

useLeaveChatChannelMutation.getKey = () => ['LeaveChatChannel'];

export const RequestToJoinChatChannelDocument = new TypedDocumentString<RequestToJoinChatChannelMutation, RequestToJoinChatChannelMutationVariables>(`
    mutation RequestToJoinChatChannel($input: RequestToJoinChatChannelInput!) {
  requestToJoinChatChannel(input: $input) {
    chatChannelId
    createdAt
    status
  }
}
    `);

export const useRequestToJoinChatChannelMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<RequestToJoinChatChannelMutation, TError, RequestToJoinChatChannelMutationVariables, TContext>) => {
    
    return useMutation<RequestToJoinChatChannelMutation, TError, RequestToJoinChatChannelMutationVariables, TContext>(
      {
    mutationKey: ['RequestToJoinChatChannel'],
    mutationFn: (variables?: RequestToJoinChatChannelMutationVariables) => obluneFetch<RequestToJoinChatChannelMutation, RequestToJoinChatChannelMutationVariables>(RequestToJoinChatChannelDocument, variables)(),
    ...options
  }
    )};

useRequestToJoinChatChannelMutation.getKey = () => ['RequestToJoinChatChannel'];

export const RespondChatChannelJoinRequestDocument = new TypedDocumentString<RespondChatChannelJoinRequestMutation, RespondChatChannelJoinRequestMutationVariables>(`
    mutation RespondChatChannelJoinRequest($input: RespondChatChannelJoinRequestInput!) {
  respondChatChannelJoinRequest(input: $input) {
    chatChannelId
    createdAt
    status
    profile {
      ...PublicProfile
    }
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useRespondChatChannelJoinRequestMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<RespondChatChannelJoinRequestMutation, TError, RespondChatChannelJoinRequestMutationVariables, TContext>) => {
    
    return useMutation<RespondChatChannelJoinRequestMutation, TError, RespondChatChannelJoinRequestMutationVariables, TContext>(
      {
    mutationKey: ['RespondChatChannelJoinRequest'],
    mutationFn: (variables?: RespondChatChannelJoinRequestMutationVariables) => obluneFetch<RespondChatChannelJoinRequestMutation, RespondChatChannelJoinRequestMutationVariables>(RespondChatChannelJoinRequestDocument, variables)(),
    ...options
  }
    )};

useRespondChatChannelJoinRequestMutation.getKey = () => ['RespondChatChannelJoinRequest'];

export const JoinAllChatChannelInvitationsDocument = new TypedDocumentString<JoinAllChatChannelInvitationsMutation, JoinAllChatChannelInvitationsMutationVariables>(`
    mutation JoinAllChatChannelInvitations($input: ProfileIdInput!) {
  joinAllChatChannelInvitations(input: $input) {
    success
  }
}
    `);

export const useJoinAllChatChannelInvitationsMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<JoinAllChatChannelInvitationsMutation, TError, JoinAllChatChannelInvitationsMutationVariables, TContext>) => {
    
    return useMutation<JoinAllChatChannelInvitationsMutation, TError, JoinAllChatChannelInvitationsMutationVariables, TContext>(
      {
    mutationKey: ['JoinAllChatChannelInvitations'],
    mutationFn: (variables?: JoinAllChatChannelInvitationsMutationVariables) => obluneFetch<JoinAllChatChannelInvitationsMutation, JoinAllChatChannelInvitationsMutationVariables>(JoinAllChatChannelInvitationsDocument, variables)(),
    ...options
  }
    )};

useJoinAllChatChannelInvitationsMutation.getKey = () => ['JoinAllChatChannelInvitations'];

export const ChangeChatChannelsPositionDocument = new TypedDocumentString<ChangeChatChannelsPositionMutation, ChangeChatChannelsPositionMutationVariables>(`
    mutation ChangeChatChannelsPosition($input: ChangeChatChannelsPositionInput!) {
  changeChatChannelsPosition(input: $input) {
    success
  }
}
    `);

export const useChangeChatChannelsPositionMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ChangeChatChannelsPositionMutation, TError, ChangeChatChannelsPositionMutationVariables, TContext>) => {
    
    return useMutation<ChangeChatChannelsPositionMutation, TError, ChangeChatChannelsPositionMutationVariables, TContext>(
      {
    mutationKey: ['ChangeChatChannelsPosition'],
    mutationFn: (variables?: ChangeChatChannelsPositionMutationVariables) => obluneFetch<ChangeChatChannelsPositionMutation, ChangeChatChannelsPositionMutationVariables>(ChangeChatChannelsPositionDocument, variables)(),
    ...options
  }
    )};

useChangeChatChannelsPositionMutation.getKey = () => ['ChangeChatChannelsPosition'];

export const CreateCommunityChatChannelDocument = new TypedDocumentString<CreateCommunityChatChannelMutation, CreateCommunityChatChannelMutationVariables>(`
    mutation CreateCommunityChatChannel($input: CreateCommunityChatChannelInput!) {
  createCommunityChatChannel: createCommunityChatChannel(input: $input) {
    ...ChatChannel
  }
}
    ${ChatChannelText}`);

export const useCreateCommunityChatChannelMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<CreateCommunityChatChannelMutation, TError, CreateCommunityChatChannelMutationVariables, TContext>) => {
    
    return useMutation<CreateCommunityChatChannelMutation, TError, CreateCommunityChatChannelMutationVariables, TContext>(
      {
    mutationKey: ['CreateCommunityChatChannel'],
    mutationFn: (variables?: CreateCommunityChatChannelMutationVariables) => obluneFetch<CreateCommunityChatChannelMutation, CreateCommunityChatChannelMutationVariables>(CreateCommunityChatChannelDocument, variables)(),
    ...options
  }
    )};

useCreateCommunityChatChannelMutation.getKey = () => ['CreateCommunityChatChannel'];

export const UpdateCommunityChatChannelDocument = new TypedDocumentString<UpdateCommunityChatChannelMutation, UpdateCommunityChatChannelMutationVariables>(`
    mutation UpdateCommunityChatChannel($input: UpdateCommunityChatChannelInput!) {
  updateCommunityChatChannel(input: $input) {
    ...CommunityChatChannelDetail
  }
}
    ${CommunityChatChannelDetailText}`);

export const useUpdateCommunityChatChannelMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateCommunityChatChannelMutation, TError, UpdateCommunityChatChannelMutationVariables, TContext>) => {
    
    return useMutation<UpdateCommunityChatChannelMutation, TError, UpdateCommunityChatChannelMutationVariables, TContext>(
      {
    mutationKey: ['UpdateCommunityChatChannel'],
    mutationFn: (variables?: UpdateCommunityChatChannelMutationVariables) => obluneFetch<UpdateCommunityChatChannelMutation, UpdateCommunityChatChannelMutationVariables>(UpdateCommunityChatChannelDocument, variables)(),
    ...options
  }
    )};

useUpdateCommunityChatChannelMutation.getKey = () => ['UpdateCommunityChatChannel'];

export const KickChatChannelMemberDocument = new TypedDocumentString<KickChatChannelMemberMutation, KickChatChannelMemberMutationVariables>(`
    mutation KickChatChannelMember($input: KickChatChannelMemberInput!) {
  kickChatChannelMember(input: $input) {
    success
  }
}
    `);

export const useKickChatChannelMemberMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<KickChatChannelMemberMutation, TError, KickChatChannelMemberMutationVariables, TContext>) => {
    
    return useMutation<KickChatChannelMemberMutation, TError, KickChatChannelMemberMutationVariables, TContext>(
      {
    mutationKey: ['KickChatChannelMember'],
    mutationFn: (variables?: KickChatChannelMemberMutationVariables) => obluneFetch<KickChatChannelMemberMutation, KickChatChannelMemberMutationVariables>(KickChatChannelMemberDocument, variables)(),
    ...options
  }
    )};

useKickChatChannelMemberMutation.getKey = () => ['KickChatChannelMember'];

export const MuteChatChannelMemberDocument = new TypedDocumentString<MuteChatChannelMemberMutation, MuteChatChannelMemberMutationVariables>(`
    mutation MuteChatChannelMember($input: MuteChatChannelMemberInput!) {
  muteChatChannelMember(input: $input) {
    success
  }
}
    `);

export const useMuteChatChannelMemberMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<MuteChatChannelMemberMutation, TError, MuteChatChannelMemberMutationVariables, TContext>) => {
    
    return useMutation<MuteChatChannelMemberMutation, TError, MuteChatChannelMemberMutationVariables, TContext>(
      {
    mutationKey: ['MuteChatChannelMember'],
    mutationFn: (variables?: MuteChatChannelMemberMutationVariables) => obluneFetch<MuteChatChannelMemberMutation, MuteChatChannelMemberMutationVariables>(MuteChatChannelMemberDocument, variables)(),
    ...options
  }
    )};

useMuteChatChannelMemberMutation.getKey = () => ['MuteChatChannelMember'];

export const SendDirectMessageRequestDocument = new TypedDocumentString<SendDirectMessageRequestMutation, SendDirectMessageRequestMutationVariables>(`
    mutation SendDirectMessageRequest($input: SendDirectMessageRequestInput!) {
  sendDirectMessageRequest(input: $input) {
    channelId
  }
}
    `);

export const useSendDirectMessageRequestMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<SendDirectMessageRequestMutation, TError, SendDirectMessageRequestMutationVariables, TContext>) => {
    
    return useMutation<SendDirectMessageRequestMutation, TError, SendDirectMessageRequestMutationVariables, TContext>(
      {
    mutationKey: ['SendDirectMessageRequest'],
    mutationFn: (variables?: SendDirectMessageRequestMutationVariables) => obluneFetch<SendDirectMessageRequestMutation, SendDirectMessageRequestMutationVariables>(SendDirectMessageRequestDocument, variables)(),
    ...options
  }
    )};

useSendDirectMessageRequestMutation.getKey = () => ['SendDirectMessageRequest'];

export const SendStatusDmRequestDocument = new TypedDocumentString<SendStatusDmRequestMutation, SendStatusDmRequestMutationVariables>(`
    mutation SendStatusDMRequest($input: SendDirectMessageRequestWithStatusInput!) {
  sendDirectMessageRequestWithStatus(input: $input) {
    channelId
  }
}
    `);

export const useSendStatusDmRequestMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<SendStatusDmRequestMutation, TError, SendStatusDmRequestMutationVariables, TContext>) => {
    
    return useMutation<SendStatusDmRequestMutation, TError, SendStatusDmRequestMutationVariables, TContext>(
      {
    mutationKey: ['SendStatusDMRequest'],
    mutationFn: (variables?: SendStatusDmRequestMutationVariables) => obluneFetch<SendStatusDmRequestMutation, SendStatusDmRequestMutationVariables>(SendStatusDmRequestDocument, variables)(),
    ...options
  }
    )};

useSendStatusDmRequestMutation.getKey = () => ['SendStatusDMRequest'];

export const SendPrivateChatChannelPromptMessageDocument = new TypedDocumentString<SendPrivateChatChannelPromptMessageMutation, SendPrivateChatChannelPromptMessageMutationVariables>(`
    mutation SendPrivateChatChannelPromptMessage($input: SendDirectMessageRequestWithPromptInput!) {
  sendPrivateChatChannelPromptMessage: sendDirectMessageRequestWithPrompt(
    input: $input
  ) {
    channelId
  }
}
    `);

export const useSendPrivateChatChannelPromptMessageMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<SendPrivateChatChannelPromptMessageMutation, TError, SendPrivateChatChannelPromptMessageMutationVariables, TContext>) => {
    
    return useMutation<SendPrivateChatChannelPromptMessageMutation, TError, SendPrivateChatChannelPromptMessageMutationVariables, TContext>(
      {
    mutationKey: ['SendPrivateChatChannelPromptMessage'],
    mutationFn: (variables?: SendPrivateChatChannelPromptMessageMutationVariables) => obluneFetch<SendPrivateChatChannelPromptMessageMutation, SendPrivateChatChannelPromptMessageMutationVariables>(SendPrivateChatChannelPromptMessageDocument, variables)(),
    ...options
  }
    )};

useSendPrivateChatChannelPromptMessageMutation.getKey = () => ['SendPrivateChatChannelPromptMessage'];

export const RespondDirectMessageRequestDocument = new TypedDocumentString<RespondDirectMessageRequestMutation, RespondDirectMessageRequestMutationVariables>(`
    mutation RespondDirectMessageRequest($input: RespondDirectMessageRequestInput!) {
  respondDirectMessageRequest(input: $input) {
    success
  }
}
    `);

export const useRespondDirectMessageRequestMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<RespondDirectMessageRequestMutation, TError, RespondDirectMessageRequestMutationVariables, TContext>) => {
    
    return useMutation<RespondDirectMessageRequestMutation, TError, RespondDirectMessageRequestMutationVariables, TContext>(
      {
    mutationKey: ['RespondDirectMessageRequest'],
    mutationFn: (variables?: RespondDirectMessageRequestMutationVariables) => obluneFetch<RespondDirectMessageRequestMutation, RespondDirectMessageRequestMutationVariables>(RespondDirectMessageRequestDocument, variables)(),
    ...options
  }
    )};

useRespondDirectMessageRequestMutation.getKey = () => ['RespondDirectMessageRequest'];

export const ChatChannelShareItemDocument = new TypedDocumentString<ChatChannelShareItemMutation, ChatChannelShareItemMutationVariables>(`
    mutation ChatChannelShareItem($input: ChatRoomShareItemInput!) {
  chatChannelShareItem: chatRoomShareItem(input: $input) {
    success
  }
}
    `);

export const useChatChannelShareItemMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ChatChannelShareItemMutation, TError, ChatChannelShareItemMutationVariables, TContext>) => {
    
    return useMutation<ChatChannelShareItemMutation, TError, ChatChannelShareItemMutationVariables, TContext>(
      {
    mutationKey: ['ChatChannelShareItem'],
    mutationFn: (variables?: ChatChannelShareItemMutationVariables) => obluneFetch<ChatChannelShareItemMutation, ChatChannelShareItemMutationVariables>(ChatChannelShareItemDocument, variables)(),
    ...options
  }
    )};

useChatChannelShareItemMutation.getKey = () => ['ChatChannelShareItem'];

export const ChatChannelShareProfileDocument = new TypedDocumentString<ChatChannelShareProfileMutation, ChatChannelShareProfileMutationVariables>(`
    mutation ChatChannelShareProfile($input: ChatRoomShareProfileInput!) {
  chatChannelShareProfile: chatRoomShareProfile(input: $input) {
    success
  }
}
    `);

export const useChatChannelShareProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ChatChannelShareProfileMutation, TError, ChatChannelShareProfileMutationVariables, TContext>) => {
    
    return useMutation<ChatChannelShareProfileMutation, TError, ChatChannelShareProfileMutationVariables, TContext>(
      {
    mutationKey: ['ChatChannelShareProfile'],
    mutationFn: (variables?: ChatChannelShareProfileMutationVariables) => obluneFetch<ChatChannelShareProfileMutation, ChatChannelShareProfileMutationVariables>(ChatChannelShareProfileDocument, variables)(),
    ...options
  }
    )};

useChatChannelShareProfileMutation.getKey = () => ['ChatChannelShareProfile'];

export const ChatChannelShareChatChannelDocument = new TypedDocumentString<ChatChannelShareChatChannelMutation, ChatChannelShareChatChannelMutationVariables>(`
    mutation ChatChannelShareChatChannel($input: ChatRoomShareChatRoomInput!) {
  chatChannelShareChatChannel: chatRoomShareChatRoom(input: $input) {
    success
  }
}
    `);

export const useChatChannelShareChatChannelMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ChatChannelShareChatChannelMutation, TError, ChatChannelShareChatChannelMutationVariables, TContext>) => {
    
    return useMutation<ChatChannelShareChatChannelMutation, TError, ChatChannelShareChatChannelMutationVariables, TContext>(
      {
    mutationKey: ['ChatChannelShareChatChannel'],
    mutationFn: (variables?: ChatChannelShareChatChannelMutationVariables) => obluneFetch<ChatChannelShareChatChannelMutation, ChatChannelShareChatChannelMutationVariables>(ChatChannelShareChatChannelDocument, variables)(),
    ...options
  }
    )};

useChatChannelShareChatChannelMutation.getKey = () => ['ChatChannelShareChatChannel'];

export const ChatChannelShareFeedPostDocument = new TypedDocumentString<ChatChannelShareFeedPostMutation, ChatChannelShareFeedPostMutationVariables>(`
    mutation ChatChannelShareFeedPost($input: ChatRoomShareFeedPostInput!) {
  chatChannelShareFeedPost: chatRoomShareFeedPost(input: $input) {
    success
  }
}
    `);

export const useChatChannelShareFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ChatChannelShareFeedPostMutation, TError, ChatChannelShareFeedPostMutationVariables, TContext>) => {
    
    return useMutation<ChatChannelShareFeedPostMutation, TError, ChatChannelShareFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['ChatChannelShareFeedPost'],
    mutationFn: (variables?: ChatChannelShareFeedPostMutationVariables) => obluneFetch<ChatChannelShareFeedPostMutation, ChatChannelShareFeedPostMutationVariables>(ChatChannelShareFeedPostDocument, variables)(),
    ...options
  }
    )};

useChatChannelShareFeedPostMutation.getKey = () => ['ChatChannelShareFeedPost'];

export const GetItemDocument = new TypedDocumentString<GetItemQuery, GetItemQueryVariables>(`
    query GetItem($id: Int!, $itemReleaseId: Int, $withRelations: Boolean!) {
  item(itemId: $id, itemReleaseId: $itemReleaseId) {
    ...Item
    relations @include(if: $withRelations) {
      ...ItemRelations
    }
  }
}
    ${ItemText}
${ItemContentText}
${ItemRelationsText}`);

export const useGetItemQuery = <
      TData = GetItemQuery,
      TError = Error
    >(
      variables: GetItemQueryVariables,
      options?: Omit<UseQueryOptions<GetItemQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemQuery, TError, TData>(
      {
    queryKey: ['GetItem', variables],
    queryFn: obluneFetch<GetItemQuery, GetItemQueryVariables>(GetItemDocument, variables),
    ...options
  }
    )};

useGetItemQuery.document = GetItemDocument;

useGetItemQuery.getKey = (variables: GetItemQueryVariables) => ['GetItem', variables];

export const GetItemByItemIdDocument = new TypedDocumentString<GetItemByItemIdQuery, GetItemByItemIdQueryVariables>(`
    query GetItemByItemId($id: Int!, $withRelations: Boolean!) {
  item(itemId: $id) {
    ...Item
    relations @include(if: $withRelations) {
      ...ItemRelations
    }
  }
}
    ${ItemText}
${ItemContentText}
${ItemRelationsText}`);

export const useGetItemByItemIdQuery = <
      TData = GetItemByItemIdQuery,
      TError = Error
    >(
      variables: GetItemByItemIdQueryVariables,
      options?: Omit<UseQueryOptions<GetItemByItemIdQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemByItemIdQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemByItemIdQuery, TError, TData>(
      {
    queryKey: ['GetItemByItemId', variables],
    queryFn: obluneFetch<GetItemByItemIdQuery, GetItemByItemIdQueryVariables>(GetItemByItemIdDocument, variables),
    ...options
  }
    )};

useGetItemByItemIdQuery.document = GetItemByItemIdDocument;

useGetItemByItemIdQuery.getKey = (variables: GetItemByItemIdQueryVariables) => ['GetItemByItemId', variables];

export const GetItemsDocument = new TypedDocumentString<GetItemsQuery, GetItemsQueryVariables>(`
    query GetItems($itemId: [Int!]!) {
  items(itemId: $itemId) {
    ...Item
  }
}
    ${ItemText}
${ItemContentText}`);

export const useGetItemsQuery = <
      TData = GetItemsQuery,
      TError = Error
    >(
      variables: GetItemsQueryVariables,
      options?: Omit<UseQueryOptions<GetItemsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemsQuery, TError, TData>(
      {
    queryKey: ['GetItems', variables],
    queryFn: obluneFetch<GetItemsQuery, GetItemsQueryVariables>(GetItemsDocument, variables),
    ...options
  }
    )};

useGetItemsQuery.document = GetItemsDocument;

useGetItemsQuery.getKey = (variables: GetItemsQueryVariables) => ['GetItems', variables];

export const Cached_SearchItemsDocument = new TypedDocumentString<Cached_SearchItemsQuery, Cached_SearchItemsQueryVariables>(`
    query Cached_SearchItems($query: String!, $skip: Int, $take: Int) {
  searchItems(query: $query, skip: $skip, take: $take) {
    ...Item
  }
}
    ${ItemText}
${ItemContentText}`);

export const useCached_SearchItemsQuery = <
      TData = Cached_SearchItemsQuery,
      TError = Error
    >(
      variables: Cached_SearchItemsQueryVariables,
      options?: Omit<UseQueryOptions<Cached_SearchItemsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<Cached_SearchItemsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<Cached_SearchItemsQuery, TError, TData>(
      {
    queryKey: ['Cached_SearchItems', variables],
    queryFn: obluneFetch<Cached_SearchItemsQuery, Cached_SearchItemsQueryVariables>(Cached_SearchItemsDocument, variables),
    ...options
  }
    )};

useCached_SearchItemsQuery.document = Cached_SearchItemsDocument;

useCached_SearchItemsQuery.getKey = (variables: Cached_SearchItemsQueryVariables) => ['Cached_SearchItems', variables];

export const GetOwnedPaginatedItemsDocument = new TypedDocumentString<GetOwnedPaginatedItemsQuery, GetOwnedPaginatedItemsQueryVariables>(`
    query GetOwnedPaginatedItems($profileId: Int!, $resource: ResourceType!, $skip: Int, $take: Int) {
  ownedPaginatedItems(
    profileId: $profileId
    resource: $resource
    skip: $skip
    take: $take
  ) {
    data {
      ...Item
      relationships {
        ...Item
      }
    }
    total
  }
}
    ${ItemText}
${ItemContentText}`);

export const useGetOwnedPaginatedItemsQuery = <
      TData = GetOwnedPaginatedItemsQuery,
      TError = Error
    >(
      variables: GetOwnedPaginatedItemsQueryVariables,
      options?: Omit<UseQueryOptions<GetOwnedPaginatedItemsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetOwnedPaginatedItemsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetOwnedPaginatedItemsQuery, TError, TData>(
      {
    queryKey: ['GetOwnedPaginatedItems', variables],
    queryFn: obluneFetch<GetOwnedPaginatedItemsQuery, GetOwnedPaginatedItemsQueryVariables>(GetOwnedPaginatedItemsDocument, variables),
    ...options
  }
    )};

useGetOwnedPaginatedItemsQuery.document = GetOwnedPaginatedItemsDocument;

useGetOwnedPaginatedItemsQuery.getKey = (variables: GetOwnedPaginatedItemsQueryVariables) => ['GetOwnedPaginatedItems', variables];

export const GetItemTrackPageDocument = new TypedDocumentString<GetItemTrackPageQuery, GetItemTrackPageQueryVariables>(`
    query GetItemTrackPage($itemId: Int!, $itemReleaseId: Int) {
  itemTrackPage(itemId: $itemId, itemReleaseId: $itemReleaseId) {
    collaboration {
      ...Collaboration
    }
    supporters {
      ...PaginatedItemSupporters
    }
    posts {
      ...PaginatedInvestorFeedPosts
    }
    ratings {
      average
      scores {
        score
        value
      }
    }
    featuredIn {
      ...PaginatedGrids
    }
    statistics {
      ...ItemStatistics
    }
  }
}
    ${ChatChannelText}
${CollaborationText}
${CollaboratorText}
${GridText}
${GridItemText}
${PaginatedGridsText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${PaginatedInvestorFeedPostsText}
${ItemText}
${ItemContentText}
${ItemStatisticsText}
${ItemSupporterText}
${PaginatedItemSupportersText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetItemTrackPageQuery = <
      TData = GetItemTrackPageQuery,
      TError = Error
    >(
      variables: GetItemTrackPageQueryVariables,
      options?: Omit<UseQueryOptions<GetItemTrackPageQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemTrackPageQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemTrackPageQuery, TError, TData>(
      {
    queryKey: ['GetItemTrackPage', variables],
    queryFn: obluneFetch<GetItemTrackPageQuery, GetItemTrackPageQueryVariables>(GetItemTrackPageDocument, variables),
    ...options
  }
    )};

useGetItemTrackPageQuery.document = GetItemTrackPageDocument;

useGetItemTrackPageQuery.getKey = (variables: GetItemTrackPageQueryVariables) => ['GetItemTrackPage', variables];

export const GetItemSupportersDocument = new TypedDocumentString<GetItemSupportersQuery, GetItemSupportersQueryVariables>(`
    query GetItemSupporters($itemId: Int!, $itemReleaseId: Int, $take: Int!, $skip: Int!, $sort: ItemSupporterSort) {
  itemSupporters(
    itemId: $itemId
    itemReleaseId: $itemReleaseId
    take: $take
    skip: $skip
    sort: $sort
  ) {
    ...PaginatedItemSupporters
  }
}
    ${ChatChannelText}
${ItemSupporterText}
${PaginatedItemSupportersText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetItemSupportersQuery = <
      TData = GetItemSupportersQuery,
      TError = Error
    >(
      variables: GetItemSupportersQueryVariables,
      options?: Omit<UseQueryOptions<GetItemSupportersQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemSupportersQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemSupportersQuery, TError, TData>(
      {
    queryKey: ['GetItemSupporters', variables],
    queryFn: obluneFetch<GetItemSupportersQuery, GetItemSupportersQueryVariables>(GetItemSupportersDocument, variables),
    ...options
  }
    )};

useGetItemSupportersQuery.document = GetItemSupportersDocument;

useGetItemSupportersQuery.getKey = (variables: GetItemSupportersQueryVariables) => ['GetItemSupporters', variables];

export const GetItemGridsDocument = new TypedDocumentString<GetItemGridsQuery, GetItemGridsQueryVariables>(`
    query GetItemGrids($itemId: Int!, $itemReleaseId: Int!, $take: Int!, $skip: Int!) {
  itemGrids(
    itemId: $itemId
    itemReleaseId: $itemReleaseId
    take: $take
    skip: $skip
  ) {
    ...PaginatedGrids
  }
}
    ${GridText}
${GridItemText}
${PaginatedGridsText}
${ItemContentText}`);

export const useGetItemGridsQuery = <
      TData = GetItemGridsQuery,
      TError = Error
    >(
      variables: GetItemGridsQueryVariables,
      options?: Omit<UseQueryOptions<GetItemGridsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemGridsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemGridsQuery, TError, TData>(
      {
    queryKey: ['GetItemGrids', variables],
    queryFn: obluneFetch<GetItemGridsQuery, GetItemGridsQueryVariables>(GetItemGridsDocument, variables),
    ...options
  }
    )};

useGetItemGridsQuery.document = GetItemGridsDocument;

useGetItemGridsQuery.getKey = (variables: GetItemGridsQueryVariables) => ['GetItemGrids', variables];

export const CheckProfileItemDocument = new TypedDocumentString<CheckProfileItemQuery, CheckProfileItemQueryVariables>(`
    query CheckProfileItem($itemId: Int!, $itemReleaseId: Int!) {
  checkProfileItem(itemId: $itemId, itemReleaseId: $itemReleaseId) {
    amountSpent
    status
    options {
      ...PurchaseItemOption
    }
    topSupporter {
      ...ItemSupporter
    }
  }
}
    ${ChatChannelText}
${ItemSupporterText}
${PurchaseItemOptionText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useCheckProfileItemQuery = <
      TData = CheckProfileItemQuery,
      TError = Error
    >(
      variables: CheckProfileItemQueryVariables,
      options?: Omit<UseQueryOptions<CheckProfileItemQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<CheckProfileItemQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<CheckProfileItemQuery, TError, TData>(
      {
    queryKey: ['CheckProfileItem', variables],
    queryFn: obluneFetch<CheckProfileItemQuery, CheckProfileItemQueryVariables>(CheckProfileItemDocument, variables),
    ...options
  }
    )};

useCheckProfileItemQuery.document = CheckProfileItemDocument;

useCheckProfileItemQuery.getKey = (variables: CheckProfileItemQueryVariables) => ['CheckProfileItem', variables];

export const GetSharingItemInformationDocument = new TypedDocumentString<GetSharingItemInformationQuery, GetSharingItemInformationQueryVariables>(`
    query GetSharingItemInformation($itemReleaseId: Int!) {
  ownedProfileItemRelease(itemReleaseId: $itemReleaseId) {
    ...SupportedItem
  }
}
    ${ItemText}
${ItemContentText}
${SupportedItemText}`);

export const useGetSharingItemInformationQuery = <
      TData = GetSharingItemInformationQuery,
      TError = Error
    >(
      variables: GetSharingItemInformationQueryVariables,
      options?: Omit<UseQueryOptions<GetSharingItemInformationQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetSharingItemInformationQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetSharingItemInformationQuery, TError, TData>(
      {
    queryKey: ['GetSharingItemInformation', variables],
    queryFn: obluneFetch<GetSharingItemInformationQuery, GetSharingItemInformationQueryVariables>(GetSharingItemInformationDocument, variables),
    ...options
  }
    )};

useGetSharingItemInformationQuery.document = GetSharingItemInformationDocument;

useGetSharingItemInformationQuery.getKey = (variables: GetSharingItemInformationQueryVariables) => ['GetSharingItemInformation', variables];

export const PurchaseItemReleaseDocument = new TypedDocumentString<PurchaseItemReleaseMutation, PurchaseItemReleaseMutationVariables>(`
    mutation PurchaseItemRelease($input: PurchaseItemReleaseInput!) {
  purchaseItemRelease(input: $input) {
    ...ItemReleasePurchase
  }
}
    ${ItemReleasePurchaseText}`);

export const usePurchaseItemReleaseMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<PurchaseItemReleaseMutation, TError, PurchaseItemReleaseMutationVariables, TContext>) => {
    
    return useMutation<PurchaseItemReleaseMutation, TError, PurchaseItemReleaseMutationVariables, TContext>(
      {
    mutationKey: ['PurchaseItemRelease'],
    mutationFn: (variables?: PurchaseItemReleaseMutationVariables) => obluneFetch<PurchaseItemReleaseMutation, PurchaseItemReleaseMutationVariables>(PurchaseItemReleaseDocument, variables)(),
    ...options
  }
    )};

usePurchaseItemReleaseMutation.getKey = () => ['PurchaseItemRelease'];

export const ClaimFreeItemDocument = new TypedDocumentString<ClaimFreeItemMutation, ClaimFreeItemMutationVariables>(`
    mutation ClaimFreeItem($input: ClaimItemReleaseInput!) {
  claimItemRelease(input: $input) {
    ...ItemReleasePurchase
  }
}
    ${ItemReleasePurchaseText}`);

export const useClaimFreeItemMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ClaimFreeItemMutation, TError, ClaimFreeItemMutationVariables, TContext>) => {
    
    return useMutation<ClaimFreeItemMutation, TError, ClaimFreeItemMutationVariables, TContext>(
      {
    mutationKey: ['ClaimFreeItem'],
    mutationFn: (variables?: ClaimFreeItemMutationVariables) => obluneFetch<ClaimFreeItemMutation, ClaimFreeItemMutationVariables>(ClaimFreeItemDocument, variables)(),
    ...options
  }
    )};

useClaimFreeItemMutation.getKey = () => ['ClaimFreeItem'];

export const GetGridDocument = new TypedDocumentString<GetGridQuery, GetGridQueryVariables>(`
    query GetGrid($profileId: Int!) {
  grid(profileId: $profileId) {
    ...Grid
  }
}
    ${GridText}
${GridItemText}
${ItemContentText}`);

export const useGetGridQuery = <
      TData = GetGridQuery,
      TError = Error
    >(
      variables: GetGridQueryVariables,
      options?: Omit<UseQueryOptions<GetGridQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetGridQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetGridQuery, TError, TData>(
      {
    queryKey: ['GetGrid', variables],
    queryFn: obluneFetch<GetGridQuery, GetGridQueryVariables>(GetGridDocument, variables),
    ...options
  }
    )};

useGetGridQuery.document = GetGridDocument;

useGetGridQuery.getKey = (variables: GetGridQueryVariables) => ['GetGrid', variables];

export const GetPublicProfileGridsDocument = new TypedDocumentString<GetPublicProfileGridsQuery, GetPublicProfileGridsQueryVariables>(`
    query GetPublicProfileGrids($profileId: Int!, $skip: Int, $take: Int) {
  publicProfileGrids(profileId: $profileId, skip: $skip, take: $take) {
    data {
      ...Grid
    }
    total
  }
}
    ${GridText}
${GridItemText}
${ItemContentText}`);

export const useGetPublicProfileGridsQuery = <
      TData = GetPublicProfileGridsQuery,
      TError = Error
    >(
      variables: GetPublicProfileGridsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileGridsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileGridsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileGridsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileGrids', variables],
    queryFn: obluneFetch<GetPublicProfileGridsQuery, GetPublicProfileGridsQueryVariables>(GetPublicProfileGridsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileGridsQuery.document = GetPublicProfileGridsDocument;

useGetPublicProfileGridsQuery.getKey = (variables: GetPublicProfileGridsQueryVariables) => ['GetPublicProfileGrids', variables];

export const GetCollectorProfileStatisticsDocument = new TypedDocumentString<GetCollectorProfileStatisticsQuery, GetCollectorProfileStatisticsQueryVariables>(`
    query GetCollectorProfileStatistics($profileId: Int!) {
  collectorProfile(profileId: $profileId) {
    statistics {
      unplacedCollectablesInGrid
      placedCollectablesInGrid
    }
  }
}
    `);

export const useGetCollectorProfileStatisticsQuery = <
      TData = GetCollectorProfileStatisticsQuery,
      TError = Error
    >(
      variables: GetCollectorProfileStatisticsQueryVariables,
      options?: Omit<UseQueryOptions<GetCollectorProfileStatisticsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetCollectorProfileStatisticsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetCollectorProfileStatisticsQuery, TError, TData>(
      {
    queryKey: ['GetCollectorProfileStatistics', variables],
    queryFn: obluneFetch<GetCollectorProfileStatisticsQuery, GetCollectorProfileStatisticsQueryVariables>(GetCollectorProfileStatisticsDocument, variables),
    ...options
  }
    )};

useGetCollectorProfileStatisticsQuery.document = GetCollectorProfileStatisticsDocument;

useGetCollectorProfileStatisticsQuery.getKey = (variables: GetCollectorProfileStatisticsQueryVariables) => ['GetCollectorProfileStatistics', variables];

export const GridAddItemReleaseDocument = new TypedDocumentString<GridAddItemReleaseMutation, GridAddItemReleaseMutationVariables>(`
    mutation GridAddItemRelease($input: GridItemActionInput!) {
  gridAddItemRelease(input: $input) {
    success
  }
}
    `);

export const useGridAddItemReleaseMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GridAddItemReleaseMutation, TError, GridAddItemReleaseMutationVariables, TContext>) => {
    
    return useMutation<GridAddItemReleaseMutation, TError, GridAddItemReleaseMutationVariables, TContext>(
      {
    mutationKey: ['GridAddItemRelease'],
    mutationFn: (variables?: GridAddItemReleaseMutationVariables) => obluneFetch<GridAddItemReleaseMutation, GridAddItemReleaseMutationVariables>(GridAddItemReleaseDocument, variables)(),
    ...options
  }
    )};

useGridAddItemReleaseMutation.getKey = () => ['GridAddItemRelease'];

export const GridRemoveItemReleaseDocument = new TypedDocumentString<GridRemoveItemReleaseMutation, GridRemoveItemReleaseMutationVariables>(`
    mutation GridRemoveItemRelease($input: GridItemActionInput!) {
  gridRemoveItemRelease(input: $input) {
    success
  }
}
    `);

export const useGridRemoveItemReleaseMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GridRemoveItemReleaseMutation, TError, GridRemoveItemReleaseMutationVariables, TContext>) => {
    
    return useMutation<GridRemoveItemReleaseMutation, TError, GridRemoveItemReleaseMutationVariables, TContext>(
      {
    mutationKey: ['GridRemoveItemRelease'],
    mutationFn: (variables?: GridRemoveItemReleaseMutationVariables) => obluneFetch<GridRemoveItemReleaseMutation, GridRemoveItemReleaseMutationVariables>(GridRemoveItemReleaseDocument, variables)(),
    ...options
  }
    )};

useGridRemoveItemReleaseMutation.getKey = () => ['GridRemoveItemRelease'];

export const GridReplaceDocument = new TypedDocumentString<GridReplaceMutation, GridReplaceMutationVariables>(`
    mutation GridReplace($input: GridReplaceInput!) {
  gridReplace(input: $input) {
    success
  }
}
    `);

export const useGridReplaceMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GridReplaceMutation, TError, GridReplaceMutationVariables, TContext>) => {
    
    return useMutation<GridReplaceMutation, TError, GridReplaceMutationVariables, TContext>(
      {
    mutationKey: ['GridReplace'],
    mutationFn: (variables?: GridReplaceMutationVariables) => obluneFetch<GridReplaceMutation, GridReplaceMutationVariables>(GridReplaceDocument, variables)(),
    ...options
  }
    )};

useGridReplaceMutation.getKey = () => ['GridReplace'];

export const GridReplaceItemReleaseDocument = new TypedDocumentString<GridReplaceItemReleaseMutation, GridReplaceItemReleaseMutationVariables>(`
    mutation GridReplaceItemRelease($input: GridItemActionInput!) {
  gridReplaceItemRelease(input: $input) {
    success
  }
}
    `);

export const useGridReplaceItemReleaseMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GridReplaceItemReleaseMutation, TError, GridReplaceItemReleaseMutationVariables, TContext>) => {
    
    return useMutation<GridReplaceItemReleaseMutation, TError, GridReplaceItemReleaseMutationVariables, TContext>(
      {
    mutationKey: ['GridReplaceItemRelease'],
    mutationFn: (variables?: GridReplaceItemReleaseMutationVariables) => obluneFetch<GridReplaceItemReleaseMutation, GridReplaceItemReleaseMutationVariables>(GridReplaceItemReleaseDocument, variables)(),
    ...options
  }
    )};

useGridReplaceItemReleaseMutation.getKey = () => ['GridReplaceItemRelease'];

export const GetPublicProfileSupportedItemsDocument = new TypedDocumentString<GetPublicProfileSupportedItemsQuery, GetPublicProfileSupportedItemsQueryVariables>(`
    query GetPublicProfileSupportedItems($profileId: Int!, $skip: Int, $take: Int) {
  publicProfileSupportedItems(profileId: $profileId, skip: $skip, take: $take) {
    data {
      ...SupportedItem
    }
    total
  }
}
    ${ItemText}
${ItemContentText}
${SupportedItemText}`);

export const useGetPublicProfileSupportedItemsQuery = <
      TData = GetPublicProfileSupportedItemsQuery,
      TError = Error
    >(
      variables: GetPublicProfileSupportedItemsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileSupportedItemsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileSupportedItemsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileSupportedItemsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileSupportedItems', variables],
    queryFn: obluneFetch<GetPublicProfileSupportedItemsQuery, GetPublicProfileSupportedItemsQueryVariables>(GetPublicProfileSupportedItemsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileSupportedItemsQuery.document = GetPublicProfileSupportedItemsDocument;

useGetPublicProfileSupportedItemsQuery.getKey = (variables: GetPublicProfileSupportedItemsQueryVariables) => ['GetPublicProfileSupportedItems', variables];

export const GetPublicProfileItemStreamsDocument = new TypedDocumentString<GetPublicProfileItemStreamsQuery, GetPublicProfileItemStreamsQueryVariables>(`
    query GetPublicProfileItemStreams($profileId: Int!, $skip: Int, $take: Int) {
  publicProfileItemStreams(profileId: $profileId, skip: $skip, take: $take) {
    data {
      ...ItemStream
    }
    total
  }
}
    ${ItemText}
${ItemContentText}
${ItemStreamText}`);

export const useGetPublicProfileItemStreamsQuery = <
      TData = GetPublicProfileItemStreamsQuery,
      TError = Error
    >(
      variables: GetPublicProfileItemStreamsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileItemStreamsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileItemStreamsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileItemStreamsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileItemStreams', variables],
    queryFn: obluneFetch<GetPublicProfileItemStreamsQuery, GetPublicProfileItemStreamsQueryVariables>(GetPublicProfileItemStreamsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileItemStreamsQuery.document = GetPublicProfileItemStreamsDocument;

useGetPublicProfileItemStreamsQuery.getKey = (variables: GetPublicProfileItemStreamsQueryVariables) => ['GetPublicProfileItemStreams', variables];

export const ToggleItemStreamsDocument = new TypedDocumentString<ToggleItemStreamsMutation, ToggleItemStreamsMutationVariables>(`
    mutation ToggleItemStreams($unhideInput: SetItemStreamsHiddenInput!, $hideInput: SetItemStreamsHiddenInput!) {
  unhideItemStreams(input: $unhideInput) {
    streamId
    hidden
  }
  hideItemStreams(input: $hideInput) {
    streamId
    hidden
  }
}
    `);

export const useToggleItemStreamsMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ToggleItemStreamsMutation, TError, ToggleItemStreamsMutationVariables, TContext>) => {
    
    return useMutation<ToggleItemStreamsMutation, TError, ToggleItemStreamsMutationVariables, TContext>(
      {
    mutationKey: ['ToggleItemStreams'],
    mutationFn: (variables?: ToggleItemStreamsMutationVariables) => obluneFetch<ToggleItemStreamsMutation, ToggleItemStreamsMutationVariables>(ToggleItemStreamsDocument, variables)(),
    ...options
  }
    )};

useToggleItemStreamsMutation.getKey = () => ['ToggleItemStreams'];

export const GetSpendableProfileBalancesDocument = new TypedDocumentString<GetSpendableProfileBalancesQuery, GetSpendableProfileBalancesQueryVariables>(`
    query GetSpendableProfileBalances($profileId: Int!) {
  getProfileBalances(profileId: $profileId) {
    credits {
      ...ObluneTokenBalance
    }
    tastemaker {
      ...ObluneTokenBalance
    }
  }
}
    ${ObluneTokenBalanceText}`);

export const useGetSpendableProfileBalancesQuery = <
      TData = GetSpendableProfileBalancesQuery,
      TError = Error
    >(
      variables: GetSpendableProfileBalancesQueryVariables,
      options?: Omit<UseQueryOptions<GetSpendableProfileBalancesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetSpendableProfileBalancesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetSpendableProfileBalancesQuery, TError, TData>(
      {
    queryKey: ['GetSpendableProfileBalances', variables],
    queryFn: obluneFetch<GetSpendableProfileBalancesQuery, GetSpendableProfileBalancesQueryVariables>(GetSpendableProfileBalancesDocument, variables),
    ...options
  }
    )};

useGetSpendableProfileBalancesQuery.document = GetSpendableProfileBalancesDocument;

useGetSpendableProfileBalancesQuery.getKey = (variables: GetSpendableProfileBalancesQueryVariables) => ['GetSpendableProfileBalances', variables];

export const EarnPageDocument = new TypedDocumentString<EarnPageQuery, EarnPageQueryVariables>(`
    query EarnPage($profileId: Int!) {
  earnPage(profileId: $profileId) {
    card {
      __typename
      ... on InitialEarnCard {
        currentProgress
        targetProgress
      }
      ... on CompletedEarnCard {
        currentProgress
        targetProgress
      }
      ... on CollectedEarnCard {
        earningsBalance
      }
    }
    tasks {
      ...ProfileTask
    }
    inviteFriends {
      inviteCount
      inviteCreditAmount
    }
    dailyRewards {
      ...Challenge
    }
    onboardingChecklist {
      ...Challenge
    }
  }
}
    ${ChallengeText}
${ChallengeRewardText}
${ChallengeTaskText}
${ProfileTaskText}`);

export const useEarnPageQuery = <
      TData = EarnPageQuery,
      TError = Error
    >(
      variables: EarnPageQueryVariables,
      options?: Omit<UseQueryOptions<EarnPageQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<EarnPageQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<EarnPageQuery, TError, TData>(
      {
    queryKey: ['EarnPage', variables],
    queryFn: obluneFetch<EarnPageQuery, EarnPageQueryVariables>(EarnPageDocument, variables),
    ...options
  }
    )};

useEarnPageQuery.document = EarnPageDocument;

useEarnPageQuery.getKey = (variables: EarnPageQueryVariables) => ['EarnPage', variables];

export const ChallengeDocument = new TypedDocumentString<ChallengeQuery, ChallengeQueryVariables>(`
    query Challenge($profileId: Int!, $challengeCampaignId: ChallengeCampaign!) {
  getChallenge(profileId: $profileId, challengeCampaignId: $challengeCampaignId) {
    ...Challenge
  }
}
    ${ChallengeText}
${ChallengeRewardText}
${ChallengeTaskText}`);

export const useChallengeQuery = <
      TData = ChallengeQuery,
      TError = Error
    >(
      variables: ChallengeQueryVariables,
      options?: Omit<UseQueryOptions<ChallengeQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<ChallengeQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<ChallengeQuery, TError, TData>(
      {
    queryKey: ['Challenge', variables],
    queryFn: obluneFetch<ChallengeQuery, ChallengeQueryVariables>(ChallengeDocument, variables),
    ...options
  }
    )};

useChallengeQuery.document = ChallengeDocument;

useChallengeQuery.getKey = (variables: ChallengeQueryVariables) => ['Challenge', variables];

export const GetAccountProductBlastDocument = new TypedDocumentString<GetAccountProductBlastQuery, GetAccountProductBlastQueryVariables>(`
    query GetAccountProductBlast {
  accountProductBlast {
    ...AccountProductBlast
  }
}
    ${AccountProductBlastText}`);

export const useGetAccountProductBlastQuery = <
      TData = GetAccountProductBlastQuery,
      TError = Error
    >(
      variables?: GetAccountProductBlastQueryVariables,
      options?: Omit<UseQueryOptions<GetAccountProductBlastQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetAccountProductBlastQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetAccountProductBlastQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetAccountProductBlast'] : ['GetAccountProductBlast', variables],
    queryFn: obluneFetch<GetAccountProductBlastQuery, GetAccountProductBlastQueryVariables>(GetAccountProductBlastDocument, variables),
    ...options
  }
    )};

useGetAccountProductBlastQuery.document = GetAccountProductBlastDocument;

useGetAccountProductBlastQuery.getKey = (variables?: GetAccountProductBlastQueryVariables) => variables === undefined ? ['GetAccountProductBlast'] : ['GetAccountProductBlast', variables];

export const GetAccountProductVuvivDocument = new TypedDocumentString<GetAccountProductVuvivQuery, GetAccountProductVuvivQueryVariables>(`
    query GetAccountProductVuviv {
  accountProductVuviv {
    ...AccountProductVuviv
  }
}
    ${AccountProductVuvivText}`);

export const useGetAccountProductVuvivQuery = <
      TData = GetAccountProductVuvivQuery,
      TError = Error
    >(
      variables?: GetAccountProductVuvivQueryVariables,
      options?: Omit<UseQueryOptions<GetAccountProductVuvivQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetAccountProductVuvivQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetAccountProductVuvivQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetAccountProductVuviv'] : ['GetAccountProductVuviv', variables],
    queryFn: obluneFetch<GetAccountProductVuvivQuery, GetAccountProductVuvivQueryVariables>(GetAccountProductVuvivDocument, variables),
    ...options
  }
    )};

useGetAccountProductVuvivQuery.document = GetAccountProductVuvivDocument;

useGetAccountProductVuvivQuery.getKey = (variables?: GetAccountProductVuvivQueryVariables) => variables === undefined ? ['GetAccountProductVuviv'] : ['GetAccountProductVuviv', variables];

export const AdWatchedDocument = new TypedDocumentString<AdWatchedMutation, AdWatchedMutationVariables>(`
    mutation AdWatched($input: AdWatchedInput!) {
  adWatched(input: $input) {
    success
  }
}
    `);

export const useAdWatchedMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<AdWatchedMutation, TError, AdWatchedMutationVariables, TContext>) => {
    
    return useMutation<AdWatchedMutation, TError, AdWatchedMutationVariables, TContext>(
      {
    mutationKey: ['AdWatched'],
    mutationFn: (variables?: AdWatchedMutationVariables) => obluneFetch<AdWatchedMutation, AdWatchedMutationVariables>(AdWatchedDocument, variables)(),
    ...options
  }
    )};

useAdWatchedMutation.getKey = () => ['AdWatched'];

export const ReportChallengeActionDocument = new TypedDocumentString<ReportChallengeActionMutation, ReportChallengeActionMutationVariables>(`
    mutation ReportChallengeAction($input: ReportChallengeActionInput!) {
  reportChallengeAction(input: $input) {
    success
  }
}
    `);

export const useReportChallengeActionMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ReportChallengeActionMutation, TError, ReportChallengeActionMutationVariables, TContext>) => {
    
    return useMutation<ReportChallengeActionMutation, TError, ReportChallengeActionMutationVariables, TContext>(
      {
    mutationKey: ['ReportChallengeAction'],
    mutationFn: (variables?: ReportChallengeActionMutationVariables) => obluneFetch<ReportChallengeActionMutation, ReportChallengeActionMutationVariables>(ReportChallengeActionDocument, variables)(),
    ...options
  }
    )};

useReportChallengeActionMutation.getKey = () => ['ReportChallengeAction'];

export const ActivateProductBlastDocument = new TypedDocumentString<ActivateProductBlastMutation, ActivateProductBlastMutationVariables>(`
    mutation ActivateProductBlast($input: ActivateBlastInput!) {
  activateProductBlast(input: $input) {
    success
    errorCode
    pictures
    processed {
      ...AccountProductBlast
    }
  }
}
    ${AccountProductBlastText}`);

export const useActivateProductBlastMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ActivateProductBlastMutation, TError, ActivateProductBlastMutationVariables, TContext>) => {
    
    return useMutation<ActivateProductBlastMutation, TError, ActivateProductBlastMutationVariables, TContext>(
      {
    mutationKey: ['ActivateProductBlast'],
    mutationFn: (variables?: ActivateProductBlastMutationVariables) => obluneFetch<ActivateProductBlastMutation, ActivateProductBlastMutationVariables>(ActivateProductBlastDocument, variables)(),
    ...options
  }
    )};

useActivateProductBlastMutation.getKey = () => ['ActivateProductBlast'];

export const ActivateProfileProductVuvivDocument = new TypedDocumentString<ActivateProfileProductVuvivMutation, ActivateProfileProductVuvivMutationVariables>(`
    mutation ActivateProfileProductVuviv($input: ActivateProductInput) {
  activateProfileProductVuviv(input: $input) {
    success
    errorCode
    activated {
      ...AccountProductVuviv
    }
  }
}
    ${AccountProductVuvivText}`);

export const useActivateProfileProductVuvivMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ActivateProfileProductVuvivMutation, TError, ActivateProfileProductVuvivMutationVariables, TContext>) => {
    
    return useMutation<ActivateProfileProductVuvivMutation, TError, ActivateProfileProductVuvivMutationVariables, TContext>(
      {
    mutationKey: ['ActivateProfileProductVuviv'],
    mutationFn: (variables?: ActivateProfileProductVuvivMutationVariables) => obluneFetch<ActivateProfileProductVuvivMutation, ActivateProfileProductVuvivMutationVariables>(ActivateProfileProductVuvivDocument, variables)(),
    ...options
  }
    )};

useActivateProfileProductVuvivMutation.getKey = () => ['ActivateProfileProductVuviv'];

export const GetRecommendedMusicMatchingProfileDocument = new TypedDocumentString<GetRecommendedMusicMatchingProfileQuery, GetRecommendedMusicMatchingProfileQueryVariables>(`
    query GetRecommendedMusicMatchingProfile($countryCodes: [String!]) {
  homePage(cardType: CardMeetMusicMatch, countryCodes: $countryCodes) {
    cards {
      ...HomeCardSection
    }
  }
}
    ${ChatChannelText}
${CardContextCommonChatroomText}
${CardContextPromptTrackText}
${CardContextQuizScoreResultText}
${CardContextInvestorFeedPostText}
${CardContextMusicScoreText}
${CardContextPhotoPostText}
${CardContextTrackPostText}
${CardMeetProfileMusicMatchText}
${CardMusicMeetProfileText}
${HomeCardSectionText}
${InvestorFeedSongText}
${ProfilePersonalStatusText}`);

export const useGetRecommendedMusicMatchingProfileQuery = <
      TData = GetRecommendedMusicMatchingProfileQuery,
      TError = Error
    >(
      variables?: GetRecommendedMusicMatchingProfileQueryVariables,
      options?: Omit<UseQueryOptions<GetRecommendedMusicMatchingProfileQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetRecommendedMusicMatchingProfileQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetRecommendedMusicMatchingProfileQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetRecommendedMusicMatchingProfile'] : ['GetRecommendedMusicMatchingProfile', variables],
    queryFn: obluneFetch<GetRecommendedMusicMatchingProfileQuery, GetRecommendedMusicMatchingProfileQueryVariables>(GetRecommendedMusicMatchingProfileDocument, variables),
    ...options
  }
    )};

useGetRecommendedMusicMatchingProfileQuery.document = GetRecommendedMusicMatchingProfileDocument;

useGetRecommendedMusicMatchingProfileQuery.getKey = (variables?: GetRecommendedMusicMatchingProfileQueryVariables) => variables === undefined ? ['GetRecommendedMusicMatchingProfile'] : ['GetRecommendedMusicMatchingProfile', variables];

export const GetTypedRecommendationDocument = new TypedDocumentString<GetTypedRecommendationQuery, GetTypedRecommendationQueryVariables>(`
    query GetTypedRecommendation($cardType: HomeCardTypeFilter, $genders: [Gender!], $ageFrom: Int, $ageTo: Int, $countryCodes: [String!]) {
  homePage(
    cardType: $cardType
    genders: $genders
    ageFrom: $ageFrom
    ageTo: $ageTo
    countryCodes: $countryCodes
  ) {
    cards {
      ...HomeCardSection
    }
  }
}
    ${ChatChannelText}
${CardContextCommonChatroomText}
${CardContextPromptTrackText}
${CardContextQuizScoreResultText}
${CardContextInvestorFeedPostText}
${CardContextMusicScoreText}
${CardContextPhotoPostText}
${CardContextTrackPostText}
${CardMeetProfileMusicMatchText}
${CardMusicMeetProfileText}
${HomeCardSectionText}
${InvestorFeedSongText}
${ProfilePersonalStatusText}`);

export const useGetTypedRecommendationQuery = <
      TData = GetTypedRecommendationQuery,
      TError = Error
    >(
      variables?: GetTypedRecommendationQueryVariables,
      options?: Omit<UseQueryOptions<GetTypedRecommendationQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetTypedRecommendationQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetTypedRecommendationQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetTypedRecommendation'] : ['GetTypedRecommendation', variables],
    queryFn: obluneFetch<GetTypedRecommendationQuery, GetTypedRecommendationQueryVariables>(GetTypedRecommendationDocument, variables),
    ...options
  }
    )};

useGetTypedRecommendationQuery.document = GetTypedRecommendationDocument;

useGetTypedRecommendationQuery.getKey = (variables?: GetTypedRecommendationQueryVariables) => variables === undefined ? ['GetTypedRecommendation'] : ['GetTypedRecommendation', variables];

export const AddFriendDocument = new TypedDocumentString<AddFriendMutation, AddFriendMutationVariables>(`
    mutation AddFriend($input: AddFriendInput!) {
  addFriend(input: $input) {
    __typename
    ...Friend
    ...AnonymousFriend
  }
}
    ${ChatChannelText}
${AnonymousFriendText}
${FriendText}`);

export const useAddFriendMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<AddFriendMutation, TError, AddFriendMutationVariables, TContext>) => {
    
    return useMutation<AddFriendMutation, TError, AddFriendMutationVariables, TContext>(
      {
    mutationKey: ['AddFriend'],
    mutationFn: (variables?: AddFriendMutationVariables) => obluneFetch<AddFriendMutation, AddFriendMutationVariables>(AddFriendDocument, variables)(),
    ...options
  }
    )};

useAddFriendMutation.getKey = () => ['AddFriend'];

export const IgnoreFriendDocument = new TypedDocumentString<IgnoreFriendMutation, IgnoreFriendMutationVariables>(`
    mutation IgnoreFriend($input: IgnoreFriendInput!) {
  ignoreFriend(input: $input) {
    success
  }
}
    `);

export const useIgnoreFriendMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<IgnoreFriendMutation, TError, IgnoreFriendMutationVariables, TContext>) => {
    
    return useMutation<IgnoreFriendMutation, TError, IgnoreFriendMutationVariables, TContext>(
      {
    mutationKey: ['IgnoreFriend'],
    mutationFn: (variables?: IgnoreFriendMutationVariables) => obluneFetch<IgnoreFriendMutation, IgnoreFriendMutationVariables>(IgnoreFriendDocument, variables)(),
    ...options
  }
    )};

useIgnoreFriendMutation.getKey = () => ['IgnoreFriend'];

export const RemoveFriendDocument = new TypedDocumentString<RemoveFriendMutation, RemoveFriendMutationVariables>(`
    mutation RemoveFriend($input: RemoveFriendInput!) {
  removeFriend(input: $input) {
    success
  }
}
    `);

export const useRemoveFriendMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<RemoveFriendMutation, TError, RemoveFriendMutationVariables, TContext>) => {
    
    return useMutation<RemoveFriendMutation, TError, RemoveFriendMutationVariables, TContext>(
      {
    mutationKey: ['RemoveFriend'],
    mutationFn: (variables?: RemoveFriendMutationVariables) => obluneFetch<RemoveFriendMutation, RemoveFriendMutationVariables>(RemoveFriendDocument, variables)(),
    ...options
  }
    )};

useRemoveFriendMutation.getKey = () => ['RemoveFriend'];

export const SkipFriendDocument = new TypedDocumentString<SkipFriendMutation, SkipFriendMutationVariables>(`
    mutation SkipFriend($input: SkipFriendInput!) {
  skipFriend(input: $input) {
    success
  }
}
    `);

export const useSkipFriendMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<SkipFriendMutation, TError, SkipFriendMutationVariables, TContext>) => {
    
    return useMutation<SkipFriendMutation, TError, SkipFriendMutationVariables, TContext>(
      {
    mutationKey: ['SkipFriend'],
    mutationFn: (variables?: SkipFriendMutationVariables) => obluneFetch<SkipFriendMutation, SkipFriendMutationVariables>(SkipFriendDocument, variables)(),
    ...options
  }
    )};

useSkipFriendMutation.getKey = () => ['SkipFriend'];

export const GetFriendRequestsDocument = new TypedDocumentString<GetFriendRequestsQuery, GetFriendRequestsQueryVariables>(`
    query GetFriendRequests($profileId: Int!, $skip: Int, $take: Int) {
  friendRequests(profileId: $profileId, skip: $skip, take: $take) {
    __typename
    ...Friend
    ...AnonymousFriend
  }
}
    ${ChatChannelText}
${AnonymousFriendText}
${FriendText}`);

export const useGetFriendRequestsQuery = <
      TData = GetFriendRequestsQuery,
      TError = Error
    >(
      variables: GetFriendRequestsQueryVariables,
      options?: Omit<UseQueryOptions<GetFriendRequestsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetFriendRequestsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetFriendRequestsQuery, TError, TData>(
      {
    queryKey: ['GetFriendRequests', variables],
    queryFn: obluneFetch<GetFriendRequestsQuery, GetFriendRequestsQueryVariables>(GetFriendRequestsDocument, variables),
    ...options
  }
    )};

useGetFriendRequestsQuery.document = GetFriendRequestsDocument;

useGetFriendRequestsQuery.getKey = (variables: GetFriendRequestsQueryVariables) => ['GetFriendRequests', variables];

export const GetFriendsDocument = new TypedDocumentString<GetFriendsQuery, GetFriendsQueryVariables>(`
    query GetFriends($profileId: Int!, $skip: Int, $take: Int, $status: FriendshipStatus) {
  friends(profileId: $profileId, skip: $skip, take: $take, status: $status) {
    __typename
    ...Friend
    ...AnonymousFriend
  }
}
    ${ChatChannelText}
${AnonymousFriendText}
${FriendText}`);

export const useGetFriendsQuery = <
      TData = GetFriendsQuery,
      TError = Error
    >(
      variables: GetFriendsQueryVariables,
      options?: Omit<UseQueryOptions<GetFriendsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetFriendsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetFriendsQuery, TError, TData>(
      {
    queryKey: ['GetFriends', variables],
    queryFn: obluneFetch<GetFriendsQuery, GetFriendsQueryVariables>(GetFriendsDocument, variables),
    ...options
  }
    )};

useGetFriendsQuery.document = GetFriendsDocument;

useGetFriendsQuery.getKey = (variables: GetFriendsQueryVariables) => ['GetFriends', variables];

export const GetUnmessagedFriendsDocument = new TypedDocumentString<GetUnmessagedFriendsQuery, GetUnmessagedFriendsQueryVariables>(`
    query GetUnmessagedFriends($profileId: Int!, $skip: Int, $take: Int) {
  unmessagedFriends(profileId: $profileId, skip: $skip, take: $take) {
    __typename
    ...Friend
    ...AnonymousFriend
  }
}
    ${ChatChannelText}
${AnonymousFriendText}
${FriendText}`);

export const useGetUnmessagedFriendsQuery = <
      TData = GetUnmessagedFriendsQuery,
      TError = Error
    >(
      variables: GetUnmessagedFriendsQueryVariables,
      options?: Omit<UseQueryOptions<GetUnmessagedFriendsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetUnmessagedFriendsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetUnmessagedFriendsQuery, TError, TData>(
      {
    queryKey: ['GetUnmessagedFriends', variables],
    queryFn: obluneFetch<GetUnmessagedFriendsQuery, GetUnmessagedFriendsQueryVariables>(GetUnmessagedFriendsDocument, variables),
    ...options
  }
    )};

useGetUnmessagedFriendsQuery.document = GetUnmessagedFriendsDocument;

useGetUnmessagedFriendsQuery.getKey = (variables: GetUnmessagedFriendsQueryVariables) => ['GetUnmessagedFriends', variables];

export const GetProfileFriendsDocument = new TypedDocumentString<GetProfileFriendsQuery, GetProfileFriendsQueryVariables>(`
    query GetProfileFriends($profileId: Int!, $skip: Int, $take: Int) {
  publicProfile(profileId: $profileId) {
    friends(skip: $skip, take: $take) {
      ...ProfileFriend
    }
  }
}
    ${ProfileFriendText}`);

export const useGetProfileFriendsQuery = <
      TData = GetProfileFriendsQuery,
      TError = Error
    >(
      variables: GetProfileFriendsQueryVariables,
      options?: Omit<UseQueryOptions<GetProfileFriendsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetProfileFriendsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetProfileFriendsQuery, TError, TData>(
      {
    queryKey: ['GetProfileFriends', variables],
    queryFn: obluneFetch<GetProfileFriendsQuery, GetProfileFriendsQueryVariables>(GetProfileFriendsDocument, variables),
    ...options
  }
    )};

useGetProfileFriendsQuery.document = GetProfileFriendsDocument;

useGetProfileFriendsQuery.getKey = (variables: GetProfileFriendsQueryVariables) => ['GetProfileFriends', variables];

export const ActivityTabCountsDocument = new TypedDocumentString<ActivityTabCountsQuery, ActivityTabCountsQueryVariables>(`
    query ActivityTabCounts($profileId: Int!, $dateFrom: DateTime!, $dateTo: DateTime!, $status: FriendshipStatus) {
  profile(profileId: $profileId) {
    friendsCount(dateFrom: $dateFrom, dateTo: $dateTo, status: $status)
    viewersCount(dateFrom: $dateFrom, dateTo: $dateTo)
  }
}
    `);

export const useActivityTabCountsQuery = <
      TData = ActivityTabCountsQuery,
      TError = Error
    >(
      variables: ActivityTabCountsQueryVariables,
      options?: Omit<UseQueryOptions<ActivityTabCountsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<ActivityTabCountsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<ActivityTabCountsQuery, TError, TData>(
      {
    queryKey: ['ActivityTabCounts', variables],
    queryFn: obluneFetch<ActivityTabCountsQuery, ActivityTabCountsQueryVariables>(ActivityTabCountsDocument, variables),
    ...options
  }
    )};

useActivityTabCountsQuery.document = ActivityTabCountsDocument;

useActivityTabCountsQuery.getKey = (variables: ActivityTabCountsQueryVariables) => ['ActivityTabCounts', variables];

export const InviteFriendsPageDocument = new TypedDocumentString<InviteFriendsPageQuery, InviteFriendsPageQueryVariables>(`
    query InviteFriendsPage {
  inviteFriendsPage {
    currentInvites
    gates {
      context
      requiredInvites
      met
    }
  }
}
    `);

export const useInviteFriendsPageQuery = <
      TData = InviteFriendsPageQuery,
      TError = Error
    >(
      variables?: InviteFriendsPageQueryVariables,
      options?: Omit<UseQueryOptions<InviteFriendsPageQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<InviteFriendsPageQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<InviteFriendsPageQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['InviteFriendsPage'] : ['InviteFriendsPage', variables],
    queryFn: obluneFetch<InviteFriendsPageQuery, InviteFriendsPageQueryVariables>(InviteFriendsPageDocument, variables),
    ...options
  }
    )};

useInviteFriendsPageQuery.document = InviteFriendsPageDocument;

useInviteFriendsPageQuery.getKey = (variables?: InviteFriendsPageQueryVariables) => variables === undefined ? ['InviteFriendsPage'] : ['InviteFriendsPage', variables];

export const Cached_SearchProfilesDocument = new TypedDocumentString<Cached_SearchProfilesQuery, Cached_SearchProfilesQueryVariables>(`
    query Cached_SearchProfiles($query: String!, $skip: Int, $take: Int) {
  searchProfiles(query: $query, strategy: "artists", skip: $skip, take: $take) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useCached_SearchProfilesQuery = <
      TData = Cached_SearchProfilesQuery,
      TError = Error
    >(
      variables: Cached_SearchProfilesQueryVariables,
      options?: Omit<UseQueryOptions<Cached_SearchProfilesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<Cached_SearchProfilesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<Cached_SearchProfilesQuery, TError, TData>(
      {
    queryKey: ['Cached_SearchProfiles', variables],
    queryFn: obluneFetch<Cached_SearchProfilesQuery, Cached_SearchProfilesQueryVariables>(Cached_SearchProfilesDocument, variables),
    ...options
  }
    )};

useCached_SearchProfilesQuery.document = Cached_SearchProfilesDocument;

useCached_SearchProfilesQuery.getKey = (variables: Cached_SearchProfilesQueryVariables) => ['Cached_SearchProfiles', variables];

export const SearchFriendsDocument = new TypedDocumentString<SearchFriendsQuery, SearchFriendsQueryVariables>(`
    query SearchFriends($query: String!, $skip: Int, $take: Int) {
  searchProfiles(query: $query, strategy: "friends", skip: $skip, take: $take) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useSearchFriendsQuery = <
      TData = SearchFriendsQuery,
      TError = Error
    >(
      variables: SearchFriendsQueryVariables,
      options?: Omit<UseQueryOptions<SearchFriendsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<SearchFriendsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<SearchFriendsQuery, TError, TData>(
      {
    queryKey: ['SearchFriends', variables],
    queryFn: obluneFetch<SearchFriendsQuery, SearchFriendsQueryVariables>(SearchFriendsDocument, variables),
    ...options
  }
    )};

useSearchFriendsQuery.document = SearchFriendsDocument;

useSearchFriendsQuery.getKey = (variables: SearchFriendsQueryVariables) => ['SearchFriends', variables];

export const SearchProfilesDocument = new TypedDocumentString<SearchProfilesQuery, SearchProfilesQueryVariables>(`
    query SearchProfiles($query: String!, $strategy: String!, $skip: Int, $take: Int) {
  searchProfiles(query: $query, strategy: $strategy, skip: $skip, take: $take) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useSearchProfilesQuery = <
      TData = SearchProfilesQuery,
      TError = Error
    >(
      variables: SearchProfilesQueryVariables,
      options?: Omit<UseQueryOptions<SearchProfilesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<SearchProfilesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<SearchProfilesQuery, TError, TData>(
      {
    queryKey: ['SearchProfiles', variables],
    queryFn: obluneFetch<SearchProfilesQuery, SearchProfilesQueryVariables>(SearchProfilesDocument, variables),
    ...options
  }
    )};

useSearchProfilesQuery.document = SearchProfilesDocument;

useSearchProfilesQuery.getKey = (variables: SearchProfilesQueryVariables) => ['SearchProfiles', variables];

export const GetMusicFeedPostDocument = new TypedDocumentString<GetMusicFeedPostQuery, GetMusicFeedPostQueryVariables>(`
    query GetMusicFeedPost($feedPostId: Int!) {
  feedPost(feedPostId: $feedPostId) {
    ...InvestorFeedPost
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetMusicFeedPostQuery = <
      TData = GetMusicFeedPostQuery,
      TError = Error
    >(
      variables: GetMusicFeedPostQueryVariables,
      options?: Omit<UseQueryOptions<GetMusicFeedPostQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetMusicFeedPostQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetMusicFeedPostQuery, TError, TData>(
      {
    queryKey: ['GetMusicFeedPost', variables],
    queryFn: obluneFetch<GetMusicFeedPostQuery, GetMusicFeedPostQueryVariables>(GetMusicFeedPostDocument, variables),
    ...options
  }
    )};

useGetMusicFeedPostQuery.document = GetMusicFeedPostDocument;

useGetMusicFeedPostQuery.getKey = (variables: GetMusicFeedPostQueryVariables) => ['GetMusicFeedPost', variables];

export const GetRecommendedFeedPostsDocument = new TypedDocumentString<GetRecommendedFeedPostsQuery, GetRecommendedFeedPostsQueryVariables>(`
    query GetRecommendedFeedPosts {
  recommendedPosts {
    ...InvestorFeedPost
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetRecommendedFeedPostsQuery = <
      TData = GetRecommendedFeedPostsQuery,
      TError = Error
    >(
      variables?: GetRecommendedFeedPostsQueryVariables,
      options?: Omit<UseQueryOptions<GetRecommendedFeedPostsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetRecommendedFeedPostsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetRecommendedFeedPostsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetRecommendedFeedPosts'] : ['GetRecommendedFeedPosts', variables],
    queryFn: obluneFetch<GetRecommendedFeedPostsQuery, GetRecommendedFeedPostsQueryVariables>(GetRecommendedFeedPostsDocument, variables),
    ...options
  }
    )};

useGetRecommendedFeedPostsQuery.document = GetRecommendedFeedPostsDocument;

useGetRecommendedFeedPostsQuery.getKey = (variables?: GetRecommendedFeedPostsQueryVariables) => variables === undefined ? ['GetRecommendedFeedPosts'] : ['GetRecommendedFeedPosts', variables];

export const GetFeedPostsByScopeDocument = new TypedDocumentString<GetFeedPostsByScopeQuery, GetFeedPostsByScopeQueryVariables>(`
    query GetFeedPostsByScope($take: Int!, $skip: Int!, $scope: FeedScope, $artistProfileId: Int, $mainType: [FeedPostMainType!]) {
  feedPosts(
    take: $take
    skip: $skip
    scope: $scope
    artistProfileId: $artistProfileId
    mainType: $mainType
  ) {
    ...InvestorFeedPost
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetFeedPostsByScopeQuery = <
      TData = GetFeedPostsByScopeQuery,
      TError = Error
    >(
      variables: GetFeedPostsByScopeQueryVariables,
      options?: Omit<UseQueryOptions<GetFeedPostsByScopeQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetFeedPostsByScopeQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetFeedPostsByScopeQuery, TError, TData>(
      {
    queryKey: ['GetFeedPostsByScope', variables],
    queryFn: obluneFetch<GetFeedPostsByScopeQuery, GetFeedPostsByScopeQueryVariables>(GetFeedPostsByScopeDocument, variables),
    ...options
  }
    )};

useGetFeedPostsByScopeQuery.document = GetFeedPostsByScopeDocument;

useGetFeedPostsByScopeQuery.getKey = (variables: GetFeedPostsByScopeQueryVariables) => ['GetFeedPostsByScope', variables];

export const GetPublicProfileFeedPostsDocument = new TypedDocumentString<GetPublicProfileFeedPostsQuery, GetPublicProfileFeedPostsQueryVariables>(`
    query GetPublicProfileFeedPosts($profileId: Int!, $skip: Int, $take: Int, $mainType: [FeedPostMainType!], $scope: FeedScope) {
  publicProfileFeedPosts(
    profileId: $profileId
    skip: $skip
    take: $take
    mainType: $mainType
    scope: $scope
  ) {
    data {
      ...InvestorFeedPost
    }
    total
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetPublicProfileFeedPostsQuery = <
      TData = GetPublicProfileFeedPostsQuery,
      TError = Error
    >(
      variables: GetPublicProfileFeedPostsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileFeedPostsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileFeedPostsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileFeedPostsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileFeedPosts', variables],
    queryFn: obluneFetch<GetPublicProfileFeedPostsQuery, GetPublicProfileFeedPostsQueryVariables>(GetPublicProfileFeedPostsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileFeedPostsQuery.document = GetPublicProfileFeedPostsDocument;

useGetPublicProfileFeedPostsQuery.getKey = (variables: GetPublicProfileFeedPostsQueryVariables) => ['GetPublicProfileFeedPosts', variables];

export const GetItemPostsDocument = new TypedDocumentString<GetItemPostsQuery, GetItemPostsQueryVariables>(`
    query GetItemPosts($itemId: Int!, $itemReleaseId: Int, $take: Int!, $skip: Int!, $mainType: [FeedPostMainType!]) {
  itemPosts(
    itemId: $itemId
    itemReleaseId: $itemReleaseId
    take: $take
    skip: $skip
    mainType: $mainType
  ) {
    ...PaginatedInvestorFeedPosts
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${PaginatedInvestorFeedPostsText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetItemPostsQuery = <
      TData = GetItemPostsQuery,
      TError = Error
    >(
      variables: GetItemPostsQueryVariables,
      options?: Omit<UseQueryOptions<GetItemPostsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetItemPostsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetItemPostsQuery, TError, TData>(
      {
    queryKey: ['GetItemPosts', variables],
    queryFn: obluneFetch<GetItemPostsQuery, GetItemPostsQueryVariables>(GetItemPostsDocument, variables),
    ...options
  }
    )};

useGetItemPostsQuery.document = GetItemPostsDocument;

useGetItemPostsQuery.getKey = (variables: GetItemPostsQueryVariables) => ['GetItemPosts', variables];

export const GetMusicFeedPostRepliesDocument = new TypedDocumentString<GetMusicFeedPostRepliesQuery, GetMusicFeedPostRepliesQueryVariables>(`
    query GetMusicFeedPostReplies($take: Int, $skip: Int, $feedPostId: Int!, $feedPostReplyId: Int, $replyIds: [Int!]) {
  feedPostReplies(
    take: $take
    skip: $skip
    feedPostId: $feedPostId
    feedPostReplyId: $feedPostReplyId
    replyIds: $replyIds
  ) {
    ...InvestorFeedPostReply
  }
}
    ${ChatChannelText}
${InvestorFeedPostReplyText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetMusicFeedPostRepliesQuery = <
      TData = GetMusicFeedPostRepliesQuery,
      TError = Error
    >(
      variables: GetMusicFeedPostRepliesQueryVariables,
      options?: Omit<UseQueryOptions<GetMusicFeedPostRepliesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetMusicFeedPostRepliesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetMusicFeedPostRepliesQuery, TError, TData>(
      {
    queryKey: ['GetMusicFeedPostReplies', variables],
    queryFn: obluneFetch<GetMusicFeedPostRepliesQuery, GetMusicFeedPostRepliesQueryVariables>(GetMusicFeedPostRepliesDocument, variables),
    ...options
  }
    )};

useGetMusicFeedPostRepliesQuery.document = GetMusicFeedPostRepliesDocument;

useGetMusicFeedPostRepliesQuery.getKey = (variables: GetMusicFeedPostRepliesQueryVariables) => ['GetMusicFeedPostReplies', variables];

export const GetMusicFeedPostReplyDocument = new TypedDocumentString<GetMusicFeedPostReplyQuery, GetMusicFeedPostReplyQueryVariables>(`
    query GetMusicFeedPostReply($feedPostReplyId: Int!) {
  feedPostReply(feedPostReplyId: $feedPostReplyId) {
    ...InvestorFeedPostReply
  }
}
    ${ChatChannelText}
${InvestorFeedPostReplyText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetMusicFeedPostReplyQuery = <
      TData = GetMusicFeedPostReplyQuery,
      TError = Error
    >(
      variables: GetMusicFeedPostReplyQueryVariables,
      options?: Omit<UseQueryOptions<GetMusicFeedPostReplyQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetMusicFeedPostReplyQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetMusicFeedPostReplyQuery, TError, TData>(
      {
    queryKey: ['GetMusicFeedPostReply', variables],
    queryFn: obluneFetch<GetMusicFeedPostReplyQuery, GetMusicFeedPostReplyQueryVariables>(GetMusicFeedPostReplyDocument, variables),
    ...options
  }
    )};

useGetMusicFeedPostReplyQuery.document = GetMusicFeedPostReplyDocument;

useGetMusicFeedPostReplyQuery.getKey = (variables: GetMusicFeedPostReplyQueryVariables) => ['GetMusicFeedPostReply', variables];

export const FeedPostLikesDocument = new TypedDocumentString<FeedPostLikesQuery, FeedPostLikesQueryVariables>(`
    query FeedPostLikes($feedPostId: Int!, $skip: Int, $take: Int) {
  feedPostLikes(feedPostId: $feedPostId, skip: $skip, take: $take) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useFeedPostLikesQuery = <
      TData = FeedPostLikesQuery,
      TError = Error
    >(
      variables: FeedPostLikesQueryVariables,
      options?: Omit<UseQueryOptions<FeedPostLikesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<FeedPostLikesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<FeedPostLikesQuery, TError, TData>(
      {
    queryKey: ['FeedPostLikes', variables],
    queryFn: obluneFetch<FeedPostLikesQuery, FeedPostLikesQueryVariables>(FeedPostLikesDocument, variables),
    ...options
  }
    )};

useFeedPostLikesQuery.document = FeedPostLikesDocument;

useFeedPostLikesQuery.getKey = (variables: FeedPostLikesQueryVariables) => ['FeedPostLikes', variables];

export const FeedPostReplyLikesDocument = new TypedDocumentString<FeedPostReplyLikesQuery, FeedPostReplyLikesQueryVariables>(`
    query FeedPostReplyLikes($feedPostReplyId: Int!, $skip: Int, $take: Int) {
  feedPostReplyLikes(feedPostReplyId: $feedPostReplyId, skip: $skip, take: $take) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useFeedPostReplyLikesQuery = <
      TData = FeedPostReplyLikesQuery,
      TError = Error
    >(
      variables: FeedPostReplyLikesQueryVariables,
      options?: Omit<UseQueryOptions<FeedPostReplyLikesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<FeedPostReplyLikesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<FeedPostReplyLikesQuery, TError, TData>(
      {
    queryKey: ['FeedPostReplyLikes', variables],
    queryFn: obluneFetch<FeedPostReplyLikesQuery, FeedPostReplyLikesQueryVariables>(FeedPostReplyLikesDocument, variables),
    ...options
  }
    )};

useFeedPostReplyLikesQuery.document = FeedPostReplyLikesDocument;

useFeedPostReplyLikesQuery.getKey = (variables: FeedPostReplyLikesQueryVariables) => ['FeedPostReplyLikes', variables];

export const GetProfileFeedPostRepliesDocument = new TypedDocumentString<GetProfileFeedPostRepliesQuery, GetProfileFeedPostRepliesQueryVariables>(`
    query GetProfileFeedPostReplies($authorProfileId: Int!, $skip: Int, $take: Int) {
  profileFeedPostReplies(
    authorProfileId: $authorProfileId
    skip: $skip
    take: $take
  ) {
    ...ProfileFeedPostReply
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${InvestorFeedPostReplyText}
${ProfileFeedPostReplyText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetProfileFeedPostRepliesQuery = <
      TData = GetProfileFeedPostRepliesQuery,
      TError = Error
    >(
      variables: GetProfileFeedPostRepliesQueryVariables,
      options?: Omit<UseQueryOptions<GetProfileFeedPostRepliesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetProfileFeedPostRepliesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetProfileFeedPostRepliesQuery, TError, TData>(
      {
    queryKey: ['GetProfileFeedPostReplies', variables],
    queryFn: obluneFetch<GetProfileFeedPostRepliesQuery, GetProfileFeedPostRepliesQueryVariables>(GetProfileFeedPostRepliesDocument, variables),
    ...options
  }
    )};

useGetProfileFeedPostRepliesQuery.document = GetProfileFeedPostRepliesDocument;

useGetProfileFeedPostRepliesQuery.getKey = (variables: GetProfileFeedPostRepliesQueryVariables) => ['GetProfileFeedPostReplies', variables];

export const Cached_SearchMusicFeedSongsDocument = new TypedDocumentString<Cached_SearchMusicFeedSongsQuery, Cached_SearchMusicFeedSongsQueryVariables>(`
    query Cached_SearchMusicFeedSongs($text: String!) {
  searchFeedSongs(text: $text) {
    ...InvestorFeedSong
  }
}
    ${InvestorFeedSongText}`);

export const useCached_SearchMusicFeedSongsQuery = <
      TData = Cached_SearchMusicFeedSongsQuery,
      TError = Error
    >(
      variables: Cached_SearchMusicFeedSongsQueryVariables,
      options?: Omit<UseQueryOptions<Cached_SearchMusicFeedSongsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<Cached_SearchMusicFeedSongsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<Cached_SearchMusicFeedSongsQuery, TError, TData>(
      {
    queryKey: ['Cached_SearchMusicFeedSongs', variables],
    queryFn: obluneFetch<Cached_SearchMusicFeedSongsQuery, Cached_SearchMusicFeedSongsQueryVariables>(Cached_SearchMusicFeedSongsDocument, variables),
    ...options
  }
    )};

useCached_SearchMusicFeedSongsQuery.document = Cached_SearchMusicFeedSongsDocument;

useCached_SearchMusicFeedSongsQuery.getKey = (variables: Cached_SearchMusicFeedSongsQueryVariables) => ['Cached_SearchMusicFeedSongs', variables];

export const GetStoriesDocument = new TypedDocumentString<GetStoriesQuery, GetStoriesQueryVariables>(`
    query GetStories {
  getStories {
    profile {
      ...PublicProfile
    }
    stories {
      ...Story
    }
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}
${StoryText}`);

export const useGetStoriesQuery = <
      TData = GetStoriesQuery,
      TError = Error
    >(
      variables?: GetStoriesQueryVariables,
      options?: Omit<UseQueryOptions<GetStoriesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetStoriesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetStoriesQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetStories'] : ['GetStories', variables],
    queryFn: obluneFetch<GetStoriesQuery, GetStoriesQueryVariables>(GetStoriesDocument, variables),
    ...options
  }
    )};

useGetStoriesQuery.document = GetStoriesDocument;

useGetStoriesQuery.getKey = (variables?: GetStoriesQueryVariables) => variables === undefined ? ['GetStories'] : ['GetStories', variables];

export const CreateFeedPostDocument = new TypedDocumentString<CreateFeedPostMutation, CreateFeedPostMutationVariables>(`
    mutation CreateFeedPost($input: InvestorFeedPostInput!) {
  createFeedPost(input: $input) {
    success
    post {
      ...InvestorFeedPost
    }
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useCreateFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<CreateFeedPostMutation, TError, CreateFeedPostMutationVariables, TContext>) => {
    
    return useMutation<CreateFeedPostMutation, TError, CreateFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['CreateFeedPost'],
    mutationFn: (variables?: CreateFeedPostMutationVariables) => obluneFetch<CreateFeedPostMutation, CreateFeedPostMutationVariables>(CreateFeedPostDocument, variables)(),
    ...options
  }
    )};

useCreateFeedPostMutation.getKey = () => ['CreateFeedPost'];

export const CreateItemPostDocument = new TypedDocumentString<CreateItemPostMutation, CreateItemPostMutationVariables>(`
    mutation CreateItemPost($input: CreateItemPostInput!) {
  createItemPost(input: $input) {
    success
    post {
      ...InvestorFeedPost
    }
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useCreateItemPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<CreateItemPostMutation, TError, CreateItemPostMutationVariables, TContext>) => {
    
    return useMutation<CreateItemPostMutation, TError, CreateItemPostMutationVariables, TContext>(
      {
    mutationKey: ['CreateItemPost'],
    mutationFn: (variables?: CreateItemPostMutationVariables) => obluneFetch<CreateItemPostMutation, CreateItemPostMutationVariables>(CreateItemPostDocument, variables)(),
    ...options
  }
    )};

useCreateItemPostMutation.getKey = () => ['CreateItemPost'];

export const CreateFeedPostReplyDocument = new TypedDocumentString<CreateFeedPostReplyMutation, CreateFeedPostReplyMutationVariables>(`
    mutation CreateFeedPostReply($input: ReplyFeedPostInput!) {
  createFeedPostReply(input: $input) {
    success
  }
}
    `);

export const useCreateFeedPostReplyMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<CreateFeedPostReplyMutation, TError, CreateFeedPostReplyMutationVariables, TContext>) => {
    
    return useMutation<CreateFeedPostReplyMutation, TError, CreateFeedPostReplyMutationVariables, TContext>(
      {
    mutationKey: ['CreateFeedPostReply'],
    mutationFn: (variables?: CreateFeedPostReplyMutationVariables) => obluneFetch<CreateFeedPostReplyMutation, CreateFeedPostReplyMutationVariables>(CreateFeedPostReplyDocument, variables)(),
    ...options
  }
    )};

useCreateFeedPostReplyMutation.getKey = () => ['CreateFeedPostReply'];

export const DeleteFeedPostDocument = new TypedDocumentString<DeleteFeedPostMutation, DeleteFeedPostMutationVariables>(`
    mutation DeleteFeedPost($input: DeleteInvestorFeedPostInput!) {
  deleteFeedPost(input: $input) {
    success
  }
}
    `);

export const useDeleteFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<DeleteFeedPostMutation, TError, DeleteFeedPostMutationVariables, TContext>) => {
    
    return useMutation<DeleteFeedPostMutation, TError, DeleteFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['DeleteFeedPost'],
    mutationFn: (variables?: DeleteFeedPostMutationVariables) => obluneFetch<DeleteFeedPostMutation, DeleteFeedPostMutationVariables>(DeleteFeedPostDocument, variables)(),
    ...options
  }
    )};

useDeleteFeedPostMutation.getKey = () => ['DeleteFeedPost'];

export const DeleteFeedPostReplyDocument = new TypedDocumentString<DeleteFeedPostReplyMutation, DeleteFeedPostReplyMutationVariables>(`
    mutation DeleteFeedPostReply($input: DeleteReplyFeedPostInput!) {
  deleteFeedPostReply(input: $input) {
    success
  }
}
    `);

export const useDeleteFeedPostReplyMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<DeleteFeedPostReplyMutation, TError, DeleteFeedPostReplyMutationVariables, TContext>) => {
    
    return useMutation<DeleteFeedPostReplyMutation, TError, DeleteFeedPostReplyMutationVariables, TContext>(
      {
    mutationKey: ['DeleteFeedPostReply'],
    mutationFn: (variables?: DeleteFeedPostReplyMutationVariables) => obluneFetch<DeleteFeedPostReplyMutation, DeleteFeedPostReplyMutationVariables>(DeleteFeedPostReplyDocument, variables)(),
    ...options
  }
    )};

useDeleteFeedPostReplyMutation.getKey = () => ['DeleteFeedPostReply'];

export const LikeFeedPostDocument = new TypedDocumentString<LikeFeedPostMutation, LikeFeedPostMutationVariables>(`
    mutation LikeFeedPost($input: LikeFeedPostInput!) {
  likeFeedPost(input: $input) {
    success
  }
}
    `);

export const useLikeFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<LikeFeedPostMutation, TError, LikeFeedPostMutationVariables, TContext>) => {
    
    return useMutation<LikeFeedPostMutation, TError, LikeFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['LikeFeedPost'],
    mutationFn: (variables?: LikeFeedPostMutationVariables) => obluneFetch<LikeFeedPostMutation, LikeFeedPostMutationVariables>(LikeFeedPostDocument, variables)(),
    ...options
  }
    )};

useLikeFeedPostMutation.getKey = () => ['LikeFeedPost'];

export const LikeFeedPostReplyDocument = new TypedDocumentString<LikeFeedPostReplyMutation, LikeFeedPostReplyMutationVariables>(`
    mutation LikeFeedPostReply($input: LikeFeedPostReplyInput!) {
  likeFeedPostReply(input: $input) {
    success
  }
}
    `);

export const useLikeFeedPostReplyMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<LikeFeedPostReplyMutation, TError, LikeFeedPostReplyMutationVariables, TContext>) => {
    
    return useMutation<LikeFeedPostReplyMutation, TError, LikeFeedPostReplyMutationVariables, TContext>(
      {
    mutationKey: ['LikeFeedPostReply'],
    mutationFn: (variables?: LikeFeedPostReplyMutationVariables) => obluneFetch<LikeFeedPostReplyMutation, LikeFeedPostReplyMutationVariables>(LikeFeedPostReplyDocument, variables)(),
    ...options
  }
    )};

useLikeFeedPostReplyMutation.getKey = () => ['LikeFeedPostReply'];

export const RepostFeedPostDocument = new TypedDocumentString<RepostFeedPostMutation, RepostFeedPostMutationVariables>(`
    mutation RepostFeedPost($input: RepostFeedPostInput!) {
  repostFeedPost(input: $input) {
    success
  }
}
    `);

export const useRepostFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<RepostFeedPostMutation, TError, RepostFeedPostMutationVariables, TContext>) => {
    
    return useMutation<RepostFeedPostMutation, TError, RepostFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['RepostFeedPost'],
    mutationFn: (variables?: RepostFeedPostMutationVariables) => obluneFetch<RepostFeedPostMutation, RepostFeedPostMutationVariables>(RepostFeedPostDocument, variables)(),
    ...options
  }
    )};

useRepostFeedPostMutation.getKey = () => ['RepostFeedPost'];

export const UnlikeFeedPostDocument = new TypedDocumentString<UnlikeFeedPostMutation, UnlikeFeedPostMutationVariables>(`
    mutation UnlikeFeedPost($input: UnlikeFeedPostInput!) {
  unlikeFeedPost(input: $input) {
    success
  }
}
    `);

export const useUnlikeFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UnlikeFeedPostMutation, TError, UnlikeFeedPostMutationVariables, TContext>) => {
    
    return useMutation<UnlikeFeedPostMutation, TError, UnlikeFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['UnlikeFeedPost'],
    mutationFn: (variables?: UnlikeFeedPostMutationVariables) => obluneFetch<UnlikeFeedPostMutation, UnlikeFeedPostMutationVariables>(UnlikeFeedPostDocument, variables)(),
    ...options
  }
    )};

useUnlikeFeedPostMutation.getKey = () => ['UnlikeFeedPost'];

export const UnlikeFeedPostReplyDocument = new TypedDocumentString<UnlikeFeedPostReplyMutation, UnlikeFeedPostReplyMutationVariables>(`
    mutation UnlikeFeedPostReply($input: UnlikeFeedPostReplyInput!) {
  unlikeFeedPostReply(input: $input) {
    success
  }
}
    `);

export const useUnlikeFeedPostReplyMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UnlikeFeedPostReplyMutation, TError, UnlikeFeedPostReplyMutationVariables, TContext>) => {
    
    return useMutation<UnlikeFeedPostReplyMutation, TError, UnlikeFeedPostReplyMutationVariables, TContext>(
      {
    mutationKey: ['UnlikeFeedPostReply'],
    mutationFn: (variables?: UnlikeFeedPostReplyMutationVariables) => obluneFetch<UnlikeFeedPostReplyMutation, UnlikeFeedPostReplyMutationVariables>(UnlikeFeedPostReplyDocument, variables)(),
    ...options
  }
    )};

useUnlikeFeedPostReplyMutation.getKey = () => ['UnlikeFeedPostReply'];

export const UnrepostFeedPostDocument = new TypedDocumentString<UnrepostFeedPostMutation, UnrepostFeedPostMutationVariables>(`
    mutation UnrepostFeedPost($input: UnrepostFeedPostInput!) {
  unrepostFeedPost(input: $input) {
    success
  }
}
    `);

export const useUnrepostFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UnrepostFeedPostMutation, TError, UnrepostFeedPostMutationVariables, TContext>) => {
    
    return useMutation<UnrepostFeedPostMutation, TError, UnrepostFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['UnrepostFeedPost'],
    mutationFn: (variables?: UnrepostFeedPostMutationVariables) => obluneFetch<UnrepostFeedPostMutation, UnrepostFeedPostMutationVariables>(UnrepostFeedPostDocument, variables)(),
    ...options
  }
    )};

useUnrepostFeedPostMutation.getKey = () => ['UnrepostFeedPost'];

export const ViewFeedPostDocument = new TypedDocumentString<ViewFeedPostMutation, ViewFeedPostMutationVariables>(`
    mutation ViewFeedPost($input: FeedPostActionInput!) {
  viewFeedPost(input: $input) {
    success
  }
}
    `);

export const useViewFeedPostMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ViewFeedPostMutation, TError, ViewFeedPostMutationVariables, TContext>) => {
    
    return useMutation<ViewFeedPostMutation, TError, ViewFeedPostMutationVariables, TContext>(
      {
    mutationKey: ['ViewFeedPost'],
    mutationFn: (variables?: ViewFeedPostMutationVariables) => obluneFetch<ViewFeedPostMutation, ViewFeedPostMutationVariables>(ViewFeedPostDocument, variables)(),
    ...options
  }
    )};

useViewFeedPostMutation.getKey = () => ['ViewFeedPost'];

export const VoteFeedPostPollDocument = new TypedDocumentString<VoteFeedPostPollMutation, VoteFeedPostPollMutationVariables>(`
    mutation VoteFeedPostPoll($input: VoteFeedPostPollInput!) {
  voteFeedPostPoll(input: $input) {
    success
    post {
      ...InvestorFeedPost
    }
  }
}
    ${ChatChannelText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${ItemText}
${ItemContentText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useVoteFeedPostPollMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<VoteFeedPostPollMutation, TError, VoteFeedPostPollMutationVariables, TContext>) => {
    
    return useMutation<VoteFeedPostPollMutation, TError, VoteFeedPostPollMutationVariables, TContext>(
      {
    mutationKey: ['VoteFeedPostPoll'],
    mutationFn: (variables?: VoteFeedPostPollMutationVariables) => obluneFetch<VoteFeedPostPollMutation, VoteFeedPostPollMutationVariables>(VoteFeedPostPollDocument, variables)(),
    ...options
  }
    )};

useVoteFeedPostPollMutation.getKey = () => ['VoteFeedPostPoll'];

export const MarkStoriesAsSeenDocument = new TypedDocumentString<MarkStoriesAsSeenMutation, MarkStoriesAsSeenMutationVariables>(`
    mutation MarkStoriesAsSeen($input: MarkStoriesAsSeenInput!) {
  markStoriesAsSeen(input: $input) {
    success
  }
}
    `);

export const useMarkStoriesAsSeenMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<MarkStoriesAsSeenMutation, TError, MarkStoriesAsSeenMutationVariables, TContext>) => {
    
    return useMutation<MarkStoriesAsSeenMutation, TError, MarkStoriesAsSeenMutationVariables, TContext>(
      {
    mutationKey: ['MarkStoriesAsSeen'],
    mutationFn: (variables?: MarkStoriesAsSeenMutationVariables) => obluneFetch<MarkStoriesAsSeenMutation, MarkStoriesAsSeenMutationVariables>(MarkStoriesAsSeenDocument, variables)(),
    ...options
  }
    )};

useMarkStoriesAsSeenMutation.getKey = () => ['MarkStoriesAsSeen'];

export const SendStoryReplyMessageDocument = new TypedDocumentString<SendStoryReplyMessageMutation, SendStoryReplyMessageMutationVariables>(`
    mutation SendStoryReplyMessage($input: SendStoryReplyMessageInput!) {
  sendStoryReplyMessage(input: $input) {
    channelId
  }
}
    `);

export const useSendStoryReplyMessageMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<SendStoryReplyMessageMutation, TError, SendStoryReplyMessageMutationVariables, TContext>) => {
    
    return useMutation<SendStoryReplyMessageMutation, TError, SendStoryReplyMessageMutationVariables, TContext>(
      {
    mutationKey: ['SendStoryReplyMessage'],
    mutationFn: (variables?: SendStoryReplyMessageMutationVariables) => obluneFetch<SendStoryReplyMessageMutation, SendStoryReplyMessageMutationVariables>(SendStoryReplyMessageDocument, variables)(),
    ...options
  }
    )};

useSendStoryReplyMessageMutation.getKey = () => ['SendStoryReplyMessage'];

export const GetUserDspConnectionsDocument = new TypedDocumentString<GetUserDspConnectionsQuery, GetUserDspConnectionsQueryVariables>(`
    query GetUserDspConnections {
  userDspConnections {
    ...DspConnections
  }
}
    ${DspConnectionText}
${DspConnectionsText}`);

export const useGetUserDspConnectionsQuery = <
      TData = GetUserDspConnectionsQuery,
      TError = Error
    >(
      variables?: GetUserDspConnectionsQueryVariables,
      options?: Omit<UseQueryOptions<GetUserDspConnectionsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetUserDspConnectionsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetUserDspConnectionsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetUserDspConnections'] : ['GetUserDspConnections', variables],
    queryFn: obluneFetch<GetUserDspConnectionsQuery, GetUserDspConnectionsQueryVariables>(GetUserDspConnectionsDocument, variables),
    ...options
  }
    )};

useGetUserDspConnectionsQuery.document = GetUserDspConnectionsDocument;

useGetUserDspConnectionsQuery.getKey = (variables?: GetUserDspConnectionsQueryVariables) => variables === undefined ? ['GetUserDspConnections'] : ['GetUserDspConnections', variables];

export const GenerateAppleMusicDeveloperTokenDocument = new TypedDocumentString<GenerateAppleMusicDeveloperTokenMutation, GenerateAppleMusicDeveloperTokenMutationVariables>(`
    mutation GenerateAppleMusicDeveloperToken {
  generateAppleMusicDeveloperToken {
    token
  }
}
    `);

export const useGenerateAppleMusicDeveloperTokenMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GenerateAppleMusicDeveloperTokenMutation, TError, GenerateAppleMusicDeveloperTokenMutationVariables, TContext>) => {
    
    return useMutation<GenerateAppleMusicDeveloperTokenMutation, TError, GenerateAppleMusicDeveloperTokenMutationVariables, TContext>(
      {
    mutationKey: ['GenerateAppleMusicDeveloperToken'],
    mutationFn: (variables?: GenerateAppleMusicDeveloperTokenMutationVariables) => obluneFetch<GenerateAppleMusicDeveloperTokenMutation, GenerateAppleMusicDeveloperTokenMutationVariables>(GenerateAppleMusicDeveloperTokenDocument, variables)(),
    ...options
  }
    )};

useGenerateAppleMusicDeveloperTokenMutation.getKey = () => ['GenerateAppleMusicDeveloperToken'];

export const DspConnectAppleMusicDocument = new TypedDocumentString<DspConnectAppleMusicMutation, DspConnectAppleMusicMutationVariables>(`
    mutation DspConnectAppleMusic($input: AppleMusicDspConnectInput!) {
  dspConnectAppleMusic(input: $input) {
    success
  }
}
    `);

export const useDspConnectAppleMusicMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<DspConnectAppleMusicMutation, TError, DspConnectAppleMusicMutationVariables, TContext>) => {
    
    return useMutation<DspConnectAppleMusicMutation, TError, DspConnectAppleMusicMutationVariables, TContext>(
      {
    mutationKey: ['DspConnectAppleMusic'],
    mutationFn: (variables?: DspConnectAppleMusicMutationVariables) => obluneFetch<DspConnectAppleMusicMutation, DspConnectAppleMusicMutationVariables>(DspConnectAppleMusicDocument, variables)(),
    ...options
  }
    )};

useDspConnectAppleMusicMutation.getKey = () => ['DspConnectAppleMusic'];

export const DspDisconnectDocument = new TypedDocumentString<DspDisconnectMutation, DspDisconnectMutationVariables>(`
    mutation DspDisconnect($input: DisconnectDspInput!) {
  dspDisconnect(input: $input) {
    success
  }
}
    `);

export const useDspDisconnectMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<DspDisconnectMutation, TError, DspDisconnectMutationVariables, TContext>) => {
    
    return useMutation<DspDisconnectMutation, TError, DspDisconnectMutationVariables, TContext>(
      {
    mutationKey: ['DspDisconnect'],
    mutationFn: (variables?: DspDisconnectMutationVariables) => obluneFetch<DspDisconnectMutation, DspDisconnectMutationVariables>(DspDisconnectDocument, variables)(),
    ...options
  }
    )};

useDspDisconnectMutation.getKey = () => ['DspDisconnect'];

export const GetPaginatedProfileMessageDocument = new TypedDocumentString<GetPaginatedProfileMessageQuery, GetPaginatedProfileMessageQueryVariables>(`
    query GetPaginatedProfileMessage($profileId: Int!, $period: NotificationMessageAge!, $cursor: Int, $take: Int) {
  messages: getProfileMessages(
    profileId: $profileId
    cursor: $cursor
    period: $period
    take: $take
  ) {
    ...Message
  }
}
    ${MessageText}`);

export const useGetPaginatedProfileMessageQuery = <
      TData = GetPaginatedProfileMessageQuery,
      TError = Error
    >(
      variables: GetPaginatedProfileMessageQueryVariables,
      options?: Omit<UseQueryOptions<GetPaginatedProfileMessageQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPaginatedProfileMessageQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPaginatedProfileMessageQuery, TError, TData>(
      {
    queryKey: ['GetPaginatedProfileMessage', variables],
    queryFn: obluneFetch<GetPaginatedProfileMessageQuery, GetPaginatedProfileMessageQueryVariables>(GetPaginatedProfileMessageDocument, variables),
    ...options
  }
    )};

useGetPaginatedProfileMessageQuery.document = GetPaginatedProfileMessageDocument;

useGetPaginatedProfileMessageQuery.getKey = (variables: GetPaginatedProfileMessageQueryVariables) => ['GetPaginatedProfileMessage', variables];

export const GetProfileMessagesTotalsDocument = new TypedDocumentString<GetProfileMessagesTotalsQuery, GetProfileMessagesTotalsQueryVariables>(`
    query GetProfileMessagesTotals($profileId: Int!) {
  totals: profileMessages(profileId: $profileId) {
    new: count(period: New)
    old: count(period: Old)
    sevenDays: count(period: SevenDays)
    thirtyDays: count(period: ThirtyDays)
  }
}
    `);

export const useGetProfileMessagesTotalsQuery = <
      TData = GetProfileMessagesTotalsQuery,
      TError = Error
    >(
      variables: GetProfileMessagesTotalsQueryVariables,
      options?: Omit<UseQueryOptions<GetProfileMessagesTotalsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetProfileMessagesTotalsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetProfileMessagesTotalsQuery, TError, TData>(
      {
    queryKey: ['GetProfileMessagesTotals', variables],
    queryFn: obluneFetch<GetProfileMessagesTotalsQuery, GetProfileMessagesTotalsQueryVariables>(GetProfileMessagesTotalsDocument, variables),
    ...options
  }
    )};

useGetProfileMessagesTotalsQuery.document = GetProfileMessagesTotalsDocument;

useGetProfileMessagesTotalsQuery.getKey = (variables: GetProfileMessagesTotalsQueryVariables) => ['GetProfileMessagesTotals', variables];

export const GetOnboardingStepsDocument = new TypedDocumentString<GetOnboardingStepsQuery, GetOnboardingStepsQueryVariables>(`
    query GetOnboardingSteps {
  onboardingSteps {
    appOnboarded
    steps {
      step
      data
    }
  }
}
    `);

export const useGetOnboardingStepsQuery = <
      TData = GetOnboardingStepsQuery,
      TError = Error
    >(
      variables?: GetOnboardingStepsQueryVariables,
      options?: Omit<UseQueryOptions<GetOnboardingStepsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetOnboardingStepsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetOnboardingStepsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetOnboardingSteps'] : ['GetOnboardingSteps', variables],
    queryFn: obluneFetch<GetOnboardingStepsQuery, GetOnboardingStepsQueryVariables>(GetOnboardingStepsDocument, variables),
    ...options
  }
    )};

useGetOnboardingStepsQuery.document = GetOnboardingStepsDocument;

useGetOnboardingStepsQuery.getKey = (variables?: GetOnboardingStepsQueryVariables) => variables === undefined ? ['GetOnboardingSteps'] : ['GetOnboardingSteps', variables];

export const OnboardingFriendInvitedDocument = new TypedDocumentString<OnboardingFriendInvitedMutation, OnboardingFriendInvitedMutationVariables>(`
    mutation OnboardingFriendInvited {
  onboardingFriendInvited {
    success
  }
}
    `);

export const useOnboardingFriendInvitedMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<OnboardingFriendInvitedMutation, TError, OnboardingFriendInvitedMutationVariables, TContext>) => {
    
    return useMutation<OnboardingFriendInvitedMutation, TError, OnboardingFriendInvitedMutationVariables, TContext>(
      {
    mutationKey: ['OnboardingFriendInvited'],
    mutationFn: (variables?: OnboardingFriendInvitedMutationVariables) => obluneFetch<OnboardingFriendInvitedMutation, OnboardingFriendInvitedMutationVariables>(OnboardingFriendInvitedDocument, variables)(),
    ...options
  }
    )};

useOnboardingFriendInvitedMutation.getKey = () => ['OnboardingFriendInvited'];

export const OnboardingSendInviteDMsDocument = new TypedDocumentString<OnboardingSendInviteDMsMutation, OnboardingSendInviteDMsMutationVariables>(`
    mutation OnboardingSendInviteDMs($profileIds: [Int!]!, $sayHiMessageId: Int) {
  onboardingPrivateInvites(
    profileIds: $profileIds
    sayHiMessageId: $sayHiMessageId
  ) {
    success
  }
}
    `);

export const useOnboardingSendInviteDMsMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<OnboardingSendInviteDMsMutation, TError, OnboardingSendInviteDMsMutationVariables, TContext>) => {
    
    return useMutation<OnboardingSendInviteDMsMutation, TError, OnboardingSendInviteDMsMutationVariables, TContext>(
      {
    mutationKey: ['OnboardingSendInviteDMs'],
    mutationFn: (variables?: OnboardingSendInviteDMsMutationVariables) => obluneFetch<OnboardingSendInviteDMsMutation, OnboardingSendInviteDMsMutationVariables>(OnboardingSendInviteDMsDocument, variables)(),
    ...options
  }
    )};

useOnboardingSendInviteDMsMutation.getKey = () => ['OnboardingSendInviteDMs'];

export const SkipDspOnboardingStepDocument = new TypedDocumentString<SkipDspOnboardingStepMutation, SkipDspOnboardingStepMutationVariables>(`
    mutation SkipDspOnboardingStep {
  skipDspOnboardingStep {
    success
  }
}
    `);

export const useSkipDspOnboardingStepMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<SkipDspOnboardingStepMutation, TError, SkipDspOnboardingStepMutationVariables, TContext>) => {
    
    return useMutation<SkipDspOnboardingStepMutation, TError, SkipDspOnboardingStepMutationVariables, TContext>(
      {
    mutationKey: ['SkipDspOnboardingStep'],
    mutationFn: (variables?: SkipDspOnboardingStepMutationVariables) => obluneFetch<SkipDspOnboardingStepMutation, SkipDspOnboardingStepMutationVariables>(SkipDspOnboardingStepDocument, variables)(),
    ...options
  }
    )};

useSkipDspOnboardingStepMutation.getKey = () => ['SkipDspOnboardingStep'];

export const JoinOnboardingChatsDocument = new TypedDocumentString<JoinOnboardingChatsMutation, JoinOnboardingChatsMutationVariables>(`
    mutation JoinOnboardingChats($chatProfileIds: [Int!]!) {
  onboardJoinCuratedArtistChats(chatProfileIds: $chatProfileIds) {
    success
  }
}
    `);

export const useJoinOnboardingChatsMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<JoinOnboardingChatsMutation, TError, JoinOnboardingChatsMutationVariables, TContext>) => {
    
    return useMutation<JoinOnboardingChatsMutation, TError, JoinOnboardingChatsMutationVariables, TContext>(
      {
    mutationKey: ['JoinOnboardingChats'],
    mutationFn: (variables?: JoinOnboardingChatsMutationVariables) => obluneFetch<JoinOnboardingChatsMutation, JoinOnboardingChatsMutationVariables>(JoinOnboardingChatsDocument, variables)(),
    ...options
  }
    )};

useJoinOnboardingChatsMutation.getKey = () => ['JoinOnboardingChats'];

export const GetPublicProfileDocument = new TypedDocumentString<GetPublicProfileQuery, GetPublicProfileQueryVariables>(`
    query GetPublicProfile($profileId: Int!) {
  publicProfile(profileId: $profileId) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetPublicProfileQuery = <
      TData = GetPublicProfileQuery,
      TError = Error
    >(
      variables: GetPublicProfileQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfile', variables],
    queryFn: obluneFetch<GetPublicProfileQuery, GetPublicProfileQueryVariables>(GetPublicProfileDocument, variables),
    ...options
  }
    )};

useGetPublicProfileQuery.document = GetPublicProfileDocument;

useGetPublicProfileQuery.getKey = (variables: GetPublicProfileQueryVariables) => ['GetPublicProfile', variables];

export const GetPublicProfilesDocument = new TypedDocumentString<GetPublicProfilesQuery, GetPublicProfilesQueryVariables>(`
    query GetPublicProfiles($profileId: [Int!], $handle: [String!]) {
  publicProfiles(profileId: $profileId, handle: $handle) {
    ...PublicProfile
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}`);

export const useGetPublicProfilesQuery = <
      TData = GetPublicProfilesQuery,
      TError = Error
    >(
      variables?: GetPublicProfilesQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfilesQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfilesQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfilesQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetPublicProfiles'] : ['GetPublicProfiles', variables],
    queryFn: obluneFetch<GetPublicProfilesQuery, GetPublicProfilesQueryVariables>(GetPublicProfilesDocument, variables),
    ...options
  }
    )};

useGetPublicProfilesQuery.document = GetPublicProfilesDocument;

useGetPublicProfilesQuery.getKey = (variables?: GetPublicProfilesQueryVariables) => variables === undefined ? ['GetPublicProfiles'] : ['GetPublicProfiles', variables];

export const GetPublicProfilePageDocument = new TypedDocumentString<GetPublicProfilePageQuery, GetPublicProfilePageQueryVariables>(`
    query GetPublicProfilePage($profileId: Int!) {
  publicProfilePage(profileId: $profileId) {
    isArtist
    profile {
      ...PublicProfile
    }
    prompts {
      ...ProfilePrompt
    }
    socialMedia {
      ...SocialMedia
    }
    quizResults {
      ...QuizProfileBestResult
    }
    posts {
      ...PaginatedInvestorFeedPosts
    }
    feedPosts {
      ...PaginatedInvestorFeedPosts
    }
    grid {
      ...Grid
    }
    streamed {
      data {
        ...ItemStream
      }
      total
    }
    ownedTracks {
      ...PaginatedItems
    }
    ownedAlbums {
      ...PaginatedItems
    }
    topSupportedArtists {
      ...SupportedArtist
    }
    topSupportedItems {
      ...SupportedItem
    }
    supporters {
      ...ArtistSupporter
    }
    featuredIn {
      ...PaginatedGrids
    }
    chatChannels {
      ...PaginatedChatChannels
    }
  }
}
    ${ChatChannelText}
${PaginatedChatChannelsText}
${GridText}
${GridItemText}
${PaginatedGridsText}
${InvestorFeedPostReleaseText}
${InvestorFeedPostSongsPollText}
${InvestorFeedSongText}
${InvestorFeedPostBaseText}
${InvestorFeedPostText}
${PaginatedInvestorFeedPostsText}
${ItemText}
${ItemContentText}
${PaginatedItemsText}
${CityText}
${CountryText}
${IsoCodeText}
${ProfilePromptText}
${ProfileStatisticsText}
${PublicProfileText}
${PromptTrackText}
${QuizProfileBestResultText}
${QuizSubjectText}
${QuizSubjectRankingText}
${QuizSubjectResultText}
${SocialMediaText}
${ProfilePersonalStatusText}
${ItemStreamText}
${ArtistSupporterText}
${SupportedArtistText}
${SupportedItemText}`);

export const useGetPublicProfilePageQuery = <
      TData = GetPublicProfilePageQuery,
      TError = Error
    >(
      variables: GetPublicProfilePageQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfilePageQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfilePageQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfilePageQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfilePage', variables],
    queryFn: obluneFetch<GetPublicProfilePageQuery, GetPublicProfilePageQueryVariables>(GetPublicProfilePageDocument, variables),
    ...options
  }
    )};

useGetPublicProfilePageQuery.document = GetPublicProfilePageDocument;

useGetPublicProfilePageQuery.getKey = (variables: GetPublicProfilePageQueryVariables) => ['GetPublicProfilePage', variables];

export const GetPublicProfileFollowsDocument = new TypedDocumentString<GetPublicProfileFollowsQuery, GetPublicProfileFollowsQueryVariables>(`
    query GetPublicProfileFollows($profileId: Int!, $cursor: Int, $take: Int, $direction: ProfileFollowDirection!) {
  publicProfile(profileId: $profileId) {
    follows(cursor: $cursor, take: $take, direction: $direction) {
      data {
        ...Follower
      }
      total
    }
  }
}
    ${FollowerText}`);

export const useGetPublicProfileFollowsQuery = <
      TData = GetPublicProfileFollowsQuery,
      TError = Error
    >(
      variables: GetPublicProfileFollowsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileFollowsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileFollowsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileFollowsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileFollows', variables],
    queryFn: obluneFetch<GetPublicProfileFollowsQuery, GetPublicProfileFollowsQueryVariables>(GetPublicProfileFollowsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileFollowsQuery.document = GetPublicProfileFollowsDocument;

useGetPublicProfileFollowsQuery.getKey = (variables: GetPublicProfileFollowsQueryVariables) => ['GetPublicProfileFollows', variables];

export const IsFollowingProfileDocument = new TypedDocumentString<IsFollowingProfileQuery, IsFollowingProfileQueryVariables>(`
    query isFollowingProfile($profileId: Int!, $followeeId: Int!) {
  isFollowingProfile(profileId: $profileId, followeeId: $followeeId)
}
    `);

export const useIsFollowingProfileQuery = <
      TData = IsFollowingProfileQuery,
      TError = Error
    >(
      variables: IsFollowingProfileQueryVariables,
      options?: Omit<UseQueryOptions<IsFollowingProfileQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<IsFollowingProfileQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<IsFollowingProfileQuery, TError, TData>(
      {
    queryKey: ['isFollowingProfile', variables],
    queryFn: obluneFetch<IsFollowingProfileQuery, IsFollowingProfileQueryVariables>(IsFollowingProfileDocument, variables),
    ...options
  }
    )};

useIsFollowingProfileQuery.document = IsFollowingProfileDocument;

useIsFollowingProfileQuery.getKey = (variables: IsFollowingProfileQueryVariables) => ['isFollowingProfile', variables];

export const GetPublicProfileArtistSupportersDocument = new TypedDocumentString<GetPublicProfileArtistSupportersQuery, GetPublicProfileArtistSupportersQueryVariables>(`
    query GetPublicProfileArtistSupporters($profileId: Int!, $skip: Int, $take: Int) {
  publicProfileArtistSupporters(profileId: $profileId, skip: $skip, take: $take) {
    data {
      ...ArtistSupporter
    }
    total
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}
${ArtistSupporterText}`);

export const useGetPublicProfileArtistSupportersQuery = <
      TData = GetPublicProfileArtistSupportersQuery,
      TError = Error
    >(
      variables: GetPublicProfileArtistSupportersQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileArtistSupportersQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileArtistSupportersQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileArtistSupportersQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileArtistSupporters', variables],
    queryFn: obluneFetch<GetPublicProfileArtistSupportersQuery, GetPublicProfileArtistSupportersQueryVariables>(GetPublicProfileArtistSupportersDocument, variables),
    ...options
  }
    )};

useGetPublicProfileArtistSupportersQuery.document = GetPublicProfileArtistSupportersDocument;

useGetPublicProfileArtistSupportersQuery.getKey = (variables: GetPublicProfileArtistSupportersQueryVariables) => ['GetPublicProfileArtistSupporters', variables];

export const GetPublicProfileSupportedArtistsDocument = new TypedDocumentString<GetPublicProfileSupportedArtistsQuery, GetPublicProfileSupportedArtistsQueryVariables>(`
    query GetPublicProfileSupportedArtists($profileId: Int!, $skip: Int, $take: Int) {
  publicProfileSupportedArtists(profileId: $profileId, skip: $skip, take: $take) {
    data {
      ...SupportedArtist
    }
    total
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileStatisticsText}
${PublicProfileText}
${ProfilePersonalStatusText}
${SupportedArtistText}`);

export const useGetPublicProfileSupportedArtistsQuery = <
      TData = GetPublicProfileSupportedArtistsQuery,
      TError = Error
    >(
      variables: GetPublicProfileSupportedArtistsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileSupportedArtistsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileSupportedArtistsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileSupportedArtistsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileSupportedArtists', variables],
    queryFn: obluneFetch<GetPublicProfileSupportedArtistsQuery, GetPublicProfileSupportedArtistsQueryVariables>(GetPublicProfileSupportedArtistsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileSupportedArtistsQuery.document = GetPublicProfileSupportedArtistsDocument;

useGetPublicProfileSupportedArtistsQuery.getKey = (variables: GetPublicProfileSupportedArtistsQueryVariables) => ['GetPublicProfileSupportedArtists', variables];

export const PromptsDocument = new TypedDocumentString<PromptsQuery, PromptsQueryVariables>(`
    query Prompts($cursor: Int) {
  prompts(cursor: $cursor) {
    ...Prompt
  }
}
    ${PromptText}`);

export const usePromptsQuery = <
      TData = PromptsQuery,
      TError = Error
    >(
      variables?: PromptsQueryVariables,
      options?: Omit<UseQueryOptions<PromptsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<PromptsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<PromptsQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['Prompts'] : ['Prompts', variables],
    queryFn: obluneFetch<PromptsQuery, PromptsQueryVariables>(PromptsDocument, variables),
    ...options
  }
    )};

usePromptsQuery.document = PromptsDocument;

usePromptsQuery.getKey = (variables?: PromptsQueryVariables) => variables === undefined ? ['Prompts'] : ['Prompts', variables];

export const GetPromptsForPublicProfilePageDocument = new TypedDocumentString<GetPromptsForPublicProfilePageQuery, GetPromptsForPublicProfilePageQueryVariables>(`
    query GetPromptsForPublicProfilePage($profileId: Int, $handle: String) {
  publicProfile(profileId: $profileId, handle: $handle) {
    prompts {
      ...ProfilePrompt
    }
  }
}
    ${ProfilePromptText}
${PromptTrackText}`);

export const useGetPromptsForPublicProfilePageQuery = <
      TData = GetPromptsForPublicProfilePageQuery,
      TError = Error
    >(
      variables?: GetPromptsForPublicProfilePageQueryVariables,
      options?: Omit<UseQueryOptions<GetPromptsForPublicProfilePageQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPromptsForPublicProfilePageQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPromptsForPublicProfilePageQuery, TError, TData>(
      {
    queryKey: variables === undefined ? ['GetPromptsForPublicProfilePage'] : ['GetPromptsForPublicProfilePage', variables],
    queryFn: obluneFetch<GetPromptsForPublicProfilePageQuery, GetPromptsForPublicProfilePageQueryVariables>(GetPromptsForPublicProfilePageDocument, variables),
    ...options
  }
    )};

useGetPromptsForPublicProfilePageQuery.document = GetPromptsForPublicProfilePageDocument;

useGetPromptsForPublicProfilePageQuery.getKey = (variables?: GetPromptsForPublicProfilePageQueryVariables) => variables === undefined ? ['GetPromptsForPublicProfilePage'] : ['GetPromptsForPublicProfilePage', variables];

export const GetTrendingTracksForPromptDocument = new TypedDocumentString<GetTrendingTracksForPromptQuery, GetTrendingTracksForPromptQueryVariables>(`
    query GetTrendingTracksForPrompt($promptId: Int!) {
  trendingTracksForPrompt(promptId: $promptId) {
    artist
    externalId
    imageUrl
    name
    previewUrl
  }
}
    `);

export const useGetTrendingTracksForPromptQuery = <
      TData = GetTrendingTracksForPromptQuery,
      TError = Error
    >(
      variables: GetTrendingTracksForPromptQueryVariables,
      options?: Omit<UseQueryOptions<GetTrendingTracksForPromptQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetTrendingTracksForPromptQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetTrendingTracksForPromptQuery, TError, TData>(
      {
    queryKey: ['GetTrendingTracksForPrompt', variables],
    queryFn: obluneFetch<GetTrendingTracksForPromptQuery, GetTrendingTracksForPromptQueryVariables>(GetTrendingTracksForPromptDocument, variables),
    ...options
  }
    )};

useGetTrendingTracksForPromptQuery.document = GetTrendingTracksForPromptDocument;

useGetTrendingTracksForPromptQuery.getKey = (variables: GetTrendingTracksForPromptQueryVariables) => ['GetTrendingTracksForPrompt', variables];

export const FollowProfileDocument = new TypedDocumentString<FollowProfileMutation, FollowProfileMutationVariables>(`
    mutation FollowProfile($input: FollowManyInput!) {
  followProfile(input: $input) {
    success
  }
}
    `);

export const useFollowProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<FollowProfileMutation, TError, FollowProfileMutationVariables, TContext>) => {
    
    return useMutation<FollowProfileMutation, TError, FollowProfileMutationVariables, TContext>(
      {
    mutationKey: ['FollowProfile'],
    mutationFn: (variables?: FollowProfileMutationVariables) => obluneFetch<FollowProfileMutation, FollowProfileMutationVariables>(FollowProfileDocument, variables)(),
    ...options
  }
    )};

useFollowProfileMutation.getKey = () => ['FollowProfile'];

export const UnfollowProfileDocument = new TypedDocumentString<UnfollowProfileMutation, UnfollowProfileMutationVariables>(`
    mutation UnfollowProfile($input: FollowConnectionInput!) {
  unfollowProfile(input: $input) {
    success
  }
}
    `);

export const useUnfollowProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UnfollowProfileMutation, TError, UnfollowProfileMutationVariables, TContext>) => {
    
    return useMutation<UnfollowProfileMutation, TError, UnfollowProfileMutationVariables, TContext>(
      {
    mutationKey: ['UnfollowProfile'],
    mutationFn: (variables?: UnfollowProfileMutationVariables) => obluneFetch<UnfollowProfileMutation, UnfollowProfileMutationVariables>(UnfollowProfileDocument, variables)(),
    ...options
  }
    )};

useUnfollowProfileMutation.getKey = () => ['UnfollowProfile'];

export const BlockProfileDocument = new TypedDocumentString<BlockProfileMutation, BlockProfileMutationVariables>(`
    mutation BlockProfile($input: BlockProfileInput!) {
  blockProfile(input: $input) {
    success
  }
}
    `);

export const useBlockProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<BlockProfileMutation, TError, BlockProfileMutationVariables, TContext>) => {
    
    return useMutation<BlockProfileMutation, TError, BlockProfileMutationVariables, TContext>(
      {
    mutationKey: ['BlockProfile'],
    mutationFn: (variables?: BlockProfileMutationVariables) => obluneFetch<BlockProfileMutation, BlockProfileMutationVariables>(BlockProfileDocument, variables)(),
    ...options
  }
    )};

useBlockProfileMutation.getKey = () => ['BlockProfile'];

export const UnblockProfileDocument = new TypedDocumentString<UnblockProfileMutation, UnblockProfileMutationVariables>(`
    mutation UnblockProfile($input: BlockProfileInput!) {
  unblockProfile(input: $input) {
    success
  }
}
    `);

export const useUnblockProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UnblockProfileMutation, TError, UnblockProfileMutationVariables, TContext>) => {
    
    return useMutation<UnblockProfileMutation, TError, UnblockProfileMutationVariables, TContext>(
      {
    mutationKey: ['UnblockProfile'],
    mutationFn: (variables?: UnblockProfileMutationVariables) => obluneFetch<UnblockProfileMutation, UnblockProfileMutationVariables>(UnblockProfileDocument, variables)(),
    ...options
  }
    )};

useUnblockProfileMutation.getKey = () => ['UnblockProfile'];

export const BanProfileDocument = new TypedDocumentString<BanProfileMutation, BanProfileMutationVariables>(`
    mutation BanProfile($input: BanProfileInput!) {
  banProfile(input: $input) {
    success
  }
}
    `);

export const useBanProfileMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<BanProfileMutation, TError, BanProfileMutationVariables, TContext>) => {
    
    return useMutation<BanProfileMutation, TError, BanProfileMutationVariables, TContext>(
      {
    mutationKey: ['BanProfile'],
    mutationFn: (variables?: BanProfileMutationVariables) => obluneFetch<BanProfileMutation, BanProfileMutationVariables>(BanProfileDocument, variables)(),
    ...options
  }
    )};

useBanProfileMutation.getKey = () => ['BanProfile'];

export const AddPromptAnswerDocument = new TypedDocumentString<AddPromptAnswerMutation, AddPromptAnswerMutationVariables>(`
    mutation AddPromptAnswer($input: UpdateProfilePromptsInput!) {
  updateProfilePrompts(input: $input) {
    ...ProfilePrompt
  }
}
    ${ProfilePromptText}
${PromptTrackText}`);

export const useAddPromptAnswerMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<AddPromptAnswerMutation, TError, AddPromptAnswerMutationVariables, TContext>) => {
    
    return useMutation<AddPromptAnswerMutation, TError, AddPromptAnswerMutationVariables, TContext>(
      {
    mutationKey: ['AddPromptAnswer'],
    mutationFn: (variables?: AddPromptAnswerMutationVariables) => obluneFetch<AddPromptAnswerMutation, AddPromptAnswerMutationVariables>(AddPromptAnswerDocument, variables)(),
    ...options
  }
    )};

useAddPromptAnswerMutation.getKey = () => ['AddPromptAnswer'];

export const GenerateMusicQuizDocument = new TypedDocumentString<GenerateMusicQuizMutation, GenerateMusicQuizMutationVariables>(`
    mutation GenerateMusicQuiz($input: GenerateQuizInput!) {
  generateQuiz(input: $input) {
    success
    errorCode
    message
    quiz {
      colour
      maximumScore
      name
      picture
      questions {
        ...QuizQuestion
      }
      quizId
    }
  }
}
    ${QuizQuestionText}
${QuizQuestionOptionText}`);

export const useGenerateMusicQuizMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<GenerateMusicQuizMutation, TError, GenerateMusicQuizMutationVariables, TContext>) => {
    
    return useMutation<GenerateMusicQuizMutation, TError, GenerateMusicQuizMutationVariables, TContext>(
      {
    mutationKey: ['GenerateMusicQuiz'],
    mutationFn: (variables?: GenerateMusicQuizMutationVariables) => obluneFetch<GenerateMusicQuizMutation, GenerateMusicQuizMutationVariables>(GenerateMusicQuizDocument, variables)(),
    ...options
  }
    )};

useGenerateMusicQuizMutation.getKey = () => ['GenerateMusicQuiz'];

export const StoreQuizResultDocument = new TypedDocumentString<StoreQuizResultMutation, StoreQuizResultMutationVariables>(`
    mutation StoreQuizResult($input: QuizResultInput!) {
  storeQuizResult(input: $input) {
    success
  }
}
    `);

export const useStoreQuizResultMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<StoreQuizResultMutation, TError, StoreQuizResultMutationVariables, TContext>) => {
    
    return useMutation<StoreQuizResultMutation, TError, StoreQuizResultMutationVariables, TContext>(
      {
    mutationKey: ['StoreQuizResult'],
    mutationFn: (variables?: StoreQuizResultMutationVariables) => obluneFetch<StoreQuizResultMutation, StoreQuizResultMutationVariables>(StoreQuizResultDocument, variables)(),
    ...options
  }
    )};

useStoreQuizResultMutation.getKey = () => ['StoreQuizResult'];

export const UpdateQuizResultVisibilityDocument = new TypedDocumentString<UpdateQuizResultVisibilityMutation, UpdateQuizResultVisibilityMutationVariables>(`
    mutation UpdateQuizResultVisibility($input: UpdateQuizResultVisibilityInput!) {
  updateQuizResultVisibility(input: $input) {
    success
  }
}
    `);

export const useUpdateQuizResultVisibilityMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<UpdateQuizResultVisibilityMutation, TError, UpdateQuizResultVisibilityMutationVariables, TContext>) => {
    
    return useMutation<UpdateQuizResultVisibilityMutation, TError, UpdateQuizResultVisibilityMutationVariables, TContext>(
      {
    mutationKey: ['UpdateQuizResultVisibility'],
    mutationFn: (variables?: UpdateQuizResultVisibilityMutationVariables) => obluneFetch<UpdateQuizResultVisibilityMutation, UpdateQuizResultVisibilityMutationVariables>(UpdateQuizResultVisibilityDocument, variables)(),
    ...options
  }
    )};

useUpdateQuizResultVisibilityMutation.getKey = () => ['UpdateQuizResultVisibility'];

export const GetPublicProfileQuizResultsDocument = new TypedDocumentString<GetPublicProfileQuizResultsQuery, GetPublicProfileQuizResultsQueryVariables>(`
    query GetPublicProfileQuizResults($profileId: Int!, $skip: Int, $take: Int) {
  publicProfileQuizResults(profileId: $profileId, skip: $skip, take: $take) {
    data {
      ...QuizProfileBestResult
    }
    total
  }
}
    ${IsoCodeText}
${QuizProfileBestResultText}
${QuizSubjectText}
${QuizSubjectRankingText}
${QuizSubjectResultText}`);

export const useGetPublicProfileQuizResultsQuery = <
      TData = GetPublicProfileQuizResultsQuery,
      TError = Error
    >(
      variables: GetPublicProfileQuizResultsQueryVariables,
      options?: Omit<UseQueryOptions<GetPublicProfileQuizResultsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetPublicProfileQuizResultsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetPublicProfileQuizResultsQuery, TError, TData>(
      {
    queryKey: ['GetPublicProfileQuizResults', variables],
    queryFn: obluneFetch<GetPublicProfileQuizResultsQuery, GetPublicProfileQuizResultsQueryVariables>(GetPublicProfileQuizResultsDocument, variables),
    ...options
  }
    )};

useGetPublicProfileQuizResultsQuery.document = GetPublicProfileQuizResultsDocument;

useGetPublicProfileQuizResultsQuery.getKey = (variables: GetPublicProfileQuizResultsQueryVariables) => ['GetPublicProfileQuizResults', variables];

export const Cached_SearchQuizzableArtistDocument = new TypedDocumentString<Cached_SearchQuizzableArtistQuery, Cached_SearchQuizzableArtistQueryVariables>(`
    query Cached_SearchQuizzableArtist($searchText: String!) {
  searchQuizSubjects(text: $searchText, subject: "artists") {
    data {
      ...QuizSubject
    }
  }
}
    ${QuizSubjectText}`);

export const useCached_SearchQuizzableArtistQuery = <
      TData = Cached_SearchQuizzableArtistQuery,
      TError = Error
    >(
      variables: Cached_SearchQuizzableArtistQueryVariables,
      options?: Omit<UseQueryOptions<Cached_SearchQuizzableArtistQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<Cached_SearchQuizzableArtistQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<Cached_SearchQuizzableArtistQuery, TError, TData>(
      {
    queryKey: ['Cached_SearchQuizzableArtist', variables],
    queryFn: obluneFetch<Cached_SearchQuizzableArtistQuery, Cached_SearchQuizzableArtistQueryVariables>(Cached_SearchQuizzableArtistDocument, variables),
    ...options
  }
    )};

useCached_SearchQuizzableArtistQuery.document = Cached_SearchQuizzableArtistDocument;

useCached_SearchQuizzableArtistQuery.getKey = (variables: Cached_SearchQuizzableArtistQueryVariables) => ['Cached_SearchQuizzableArtist', variables];

export const GetQuizSubjectDocument = new TypedDocumentString<GetQuizSubjectQuery, GetQuizSubjectQueryVariables>(`
    query GetQuizSubject($quizSubjectId: Int!) {
  getQuizSubject(quizSubjectId: $quizSubjectId) {
    ...QuizSubject
  }
}
    ${QuizSubjectText}`);

export const useGetQuizSubjectQuery = <
      TData = GetQuizSubjectQuery,
      TError = Error
    >(
      variables: GetQuizSubjectQueryVariables,
      options?: Omit<UseQueryOptions<GetQuizSubjectQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetQuizSubjectQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetQuizSubjectQuery, TError, TData>(
      {
    queryKey: ['GetQuizSubject', variables],
    queryFn: obluneFetch<GetQuizSubjectQuery, GetQuizSubjectQueryVariables>(GetQuizSubjectDocument, variables),
    ...options
  }
    )};

useGetQuizSubjectQuery.document = GetQuizSubjectDocument;

useGetQuizSubjectQuery.getKey = (variables: GetQuizSubjectQueryVariables) => ['GetQuizSubject', variables];

export const GetQuizSubjectByKeyDocument = new TypedDocumentString<GetQuizSubjectByKeyQuery, GetQuizSubjectByKeyQueryVariables>(`
    query GetQuizSubjectByKey($quizSubjectKey: String!) {
  getQuizSubject(quizSubjectKey: $quizSubjectKey) {
    ...QuizSubject
  }
}
    ${QuizSubjectText}`);

export const useGetQuizSubjectByKeyQuery = <
      TData = GetQuizSubjectByKeyQuery,
      TError = Error
    >(
      variables: GetQuizSubjectByKeyQueryVariables,
      options?: Omit<UseQueryOptions<GetQuizSubjectByKeyQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetQuizSubjectByKeyQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetQuizSubjectByKeyQuery, TError, TData>(
      {
    queryKey: ['GetQuizSubjectByKey', variables],
    queryFn: obluneFetch<GetQuizSubjectByKeyQuery, GetQuizSubjectByKeyQueryVariables>(GetQuizSubjectByKeyDocument, variables),
    ...options
  }
    )};

useGetQuizSubjectByKeyQuery.document = GetQuizSubjectByKeyDocument;

useGetQuizSubjectByKeyQuery.getKey = (variables: GetQuizSubjectByKeyQueryVariables) => ['GetQuizSubjectByKey', variables];

export const GetQuizSubjectBestResultsDocument = new TypedDocumentString<GetQuizSubjectBestResultsQuery, GetQuizSubjectBestResultsQueryVariables>(`
    query GetQuizSubjectBestResults($quizSubjectId: Int!, $profileId: Int!) {
  globalBestResult: getQuizSubjectResult(
    quizSubjectId: $quizSubjectId
    profileId: $profileId
    condition: "best"
  ) {
    ...QuizSubjectResult
  }
  localBestResult: getQuizSubjectResult(
    quizSubjectId: $quizSubjectId
    profileId: $profileId
    condition: "local-best"
  ) {
    ...QuizSubjectResult
  }
}
    ${IsoCodeText}
${QuizSubjectRankingText}
${QuizSubjectResultText}`);

export const useGetQuizSubjectBestResultsQuery = <
      TData = GetQuizSubjectBestResultsQuery,
      TError = Error
    >(
      variables: GetQuizSubjectBestResultsQueryVariables,
      options?: Omit<UseQueryOptions<GetQuizSubjectBestResultsQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetQuizSubjectBestResultsQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetQuizSubjectBestResultsQuery, TError, TData>(
      {
    queryKey: ['GetQuizSubjectBestResults', variables],
    queryFn: obluneFetch<GetQuizSubjectBestResultsQuery, GetQuizSubjectBestResultsQueryVariables>(GetQuizSubjectBestResultsDocument, variables),
    ...options
  }
    )};

useGetQuizSubjectBestResultsQuery.document = GetQuizSubjectBestResultsDocument;

useGetQuizSubjectBestResultsQuery.getKey = (variables: GetQuizSubjectBestResultsQueryVariables) => ['GetQuizSubjectBestResults', variables];

export const GetQuizSubjectGlobalLeaderboardDocument = new TypedDocumentString<GetQuizSubjectGlobalLeaderboardQuery, GetQuizSubjectGlobalLeaderboardQueryVariables>(`
    query GetQuizSubjectGlobalLeaderboard($quizSubjectId: Int!) {
  getQuizSubjectLeaderBoard(quizSubjectId: $quizSubjectId, local: false) {
    data {
      ...QuizLeaderboardEntry
    }
    location {
      ...QuizLeaderboardLocation
    }
  }
}
    ${IsoCodeText}
${QuizLeaderboardEntryText}
${QuizLeaderboardLocationText}
${QuizTakerText}`);

export const useGetQuizSubjectGlobalLeaderboardQuery = <
      TData = GetQuizSubjectGlobalLeaderboardQuery,
      TError = Error
    >(
      variables: GetQuizSubjectGlobalLeaderboardQueryVariables,
      options?: Omit<UseQueryOptions<GetQuizSubjectGlobalLeaderboardQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetQuizSubjectGlobalLeaderboardQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetQuizSubjectGlobalLeaderboardQuery, TError, TData>(
      {
    queryKey: ['GetQuizSubjectGlobalLeaderboard', variables],
    queryFn: obluneFetch<GetQuizSubjectGlobalLeaderboardQuery, GetQuizSubjectGlobalLeaderboardQueryVariables>(GetQuizSubjectGlobalLeaderboardDocument, variables),
    ...options
  }
    )};

useGetQuizSubjectGlobalLeaderboardQuery.document = GetQuizSubjectGlobalLeaderboardDocument;

useGetQuizSubjectGlobalLeaderboardQuery.getKey = (variables: GetQuizSubjectGlobalLeaderboardQueryVariables) => ['GetQuizSubjectGlobalLeaderboard', variables];

export const GetQuizSubjectLocalLeaderboardDocument = new TypedDocumentString<GetQuizSubjectLocalLeaderboardQuery, GetQuizSubjectLocalLeaderboardQueryVariables>(`
    query GetQuizSubjectLocalLeaderboard($quizSubjectId: Int!) {
  getQuizSubjectLeaderBoard(quizSubjectId: $quizSubjectId, local: true) {
    data {
      ...QuizLeaderboardEntry
    }
    location {
      ...QuizLeaderboardLocation
    }
  }
}
    ${IsoCodeText}
${QuizLeaderboardEntryText}
${QuizLeaderboardLocationText}
${QuizTakerText}`);

export const useGetQuizSubjectLocalLeaderboardQuery = <
      TData = GetQuizSubjectLocalLeaderboardQuery,
      TError = Error
    >(
      variables: GetQuizSubjectLocalLeaderboardQueryVariables,
      options?: Omit<UseQueryOptions<GetQuizSubjectLocalLeaderboardQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetQuizSubjectLocalLeaderboardQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetQuizSubjectLocalLeaderboardQuery, TError, TData>(
      {
    queryKey: ['GetQuizSubjectLocalLeaderboard', variables],
    queryFn: obluneFetch<GetQuizSubjectLocalLeaderboardQuery, GetQuizSubjectLocalLeaderboardQueryVariables>(GetQuizSubjectLocalLeaderboardDocument, variables),
    ...options
  }
    )};

useGetQuizSubjectLocalLeaderboardQuery.document = GetQuizSubjectLocalLeaderboardDocument;

useGetQuizSubjectLocalLeaderboardQuery.getKey = (variables: GetQuizSubjectLocalLeaderboardQueryVariables) => ['GetQuizSubjectLocalLeaderboard', variables];

export const GetTopProfileViewersDocument = new TypedDocumentString<GetTopProfileViewersQuery, GetTopProfileViewersQueryVariables>(`
    query GetTopProfileViewers($profileId: Int!) {
  profile(profileId: $profileId) {
    topViewers {
      ...TopProfileViewer
    }
  }
}
    ${TopProfileViewerText}`);

export const useGetTopProfileViewersQuery = <
      TData = GetTopProfileViewersQuery,
      TError = Error
    >(
      variables: GetTopProfileViewersQueryVariables,
      options?: Omit<UseQueryOptions<GetTopProfileViewersQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetTopProfileViewersQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetTopProfileViewersQuery, TError, TData>(
      {
    queryKey: ['GetTopProfileViewers', variables],
    queryFn: obluneFetch<GetTopProfileViewersQuery, GetTopProfileViewersQueryVariables>(GetTopProfileViewersDocument, variables),
    ...options
  }
    )};

useGetTopProfileViewersQuery.document = GetTopProfileViewersDocument;

useGetTopProfileViewersQuery.getKey = (variables: GetTopProfileViewersQueryVariables) => ['GetTopProfileViewers', variables];

export const GetProfileViewersDocument = new TypedDocumentString<GetProfileViewersQuery, GetProfileViewersQueryVariables>(`
    query GetProfileViewers($profileId: Int!, $skip: Int, $take: Int) {
  profile(profileId: $profileId) {
    viewers(skip: $skip, take: $take) {
      ...ProfileViewer
    }
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileViewPromptTrackText}
${ProfileViewerText}`);

export const useGetProfileViewersQuery = <
      TData = GetProfileViewersQuery,
      TError = Error
    >(
      variables: GetProfileViewersQueryVariables,
      options?: Omit<UseQueryOptions<GetProfileViewersQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetProfileViewersQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetProfileViewersQuery, TError, TData>(
      {
    queryKey: ['GetProfileViewers', variables],
    queryFn: obluneFetch<GetProfileViewersQuery, GetProfileViewersQueryVariables>(GetProfileViewersDocument, variables),
    ...options
  }
    )};

useGetProfileViewersQuery.document = GetProfileViewersDocument;

useGetProfileViewersQuery.getKey = (variables: GetProfileViewersQueryVariables) => ['GetProfileViewers', variables];

export const GetProfileViewerAnonymousDocument = new TypedDocumentString<GetProfileViewerAnonymousQuery, GetProfileViewerAnonymousQueryVariables>(`
    query GetProfileViewerAnonymous($profileId: Int!, $skip: Int, $take: Int) {
  profile(profileId: $profileId) {
    anonymousViewers(skip: $skip, take: $take) {
      ...ProfileAnonymousViewer
    }
  }
}
    ${ChatChannelText}
${CityText}
${CountryText}
${ProfileViewPromptTrackText}
${ProfileAnonymousViewerText}`);

export const useGetProfileViewerAnonymousQuery = <
      TData = GetProfileViewerAnonymousQuery,
      TError = Error
    >(
      variables: GetProfileViewerAnonymousQueryVariables,
      options?: Omit<UseQueryOptions<GetProfileViewerAnonymousQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetProfileViewerAnonymousQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetProfileViewerAnonymousQuery, TError, TData>(
      {
    queryKey: ['GetProfileViewerAnonymous', variables],
    queryFn: obluneFetch<GetProfileViewerAnonymousQuery, GetProfileViewerAnonymousQueryVariables>(GetProfileViewerAnonymousDocument, variables),
    ...options
  }
    )};

useGetProfileViewerAnonymousQuery.document = GetProfileViewerAnonymousDocument;

useGetProfileViewerAnonymousQuery.getKey = (variables: GetProfileViewerAnonymousQueryVariables) => ['GetProfileViewerAnonymous', variables];

export const GetProfileViewersCountDocument = new TypedDocumentString<GetProfileViewersCountQuery, GetProfileViewersCountQueryVariables>(`
    query GetProfileViewersCount($profileId: Int!) {
  profile(profileId: $profileId) {
    statistics {
      ...ProfileStatistics
    }
  }
}
    ${ProfileStatisticsText}`);

export const useGetProfileViewersCountQuery = <
      TData = GetProfileViewersCountQuery,
      TError = Error
    >(
      variables: GetProfileViewersCountQueryVariables,
      options?: Omit<UseQueryOptions<GetProfileViewersCountQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<GetProfileViewersCountQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<GetProfileViewersCountQuery, TError, TData>(
      {
    queryKey: ['GetProfileViewersCount', variables],
    queryFn: obluneFetch<GetProfileViewersCountQuery, GetProfileViewersCountQueryVariables>(GetProfileViewersCountDocument, variables),
    ...options
  }
    )};

useGetProfileViewersCountQuery.document = GetProfileViewersCountDocument;

useGetProfileViewersCountQuery.getKey = (variables: GetProfileViewersCountQueryVariables) => ['GetProfileViewersCount', variables];

export const SecretAdmirersPaywallDocument = new TypedDocumentString<SecretAdmirersPaywallQuery, SecretAdmirersPaywallQueryVariables>(`
    query SecretAdmirersPaywall($profileId: Int!) {
  secretAdmirers(profileId: $profileId) {
    count
    data {
      ...SecretAdmirerMessageRequestList
      ...SecretAdmirerViewerList
    }
  }
}
    ${SecretAdmirerViewerListText}
${SecretAdmirerMessageRequestListText}
${TagText}`);

export const useSecretAdmirersPaywallQuery = <
      TData = SecretAdmirersPaywallQuery,
      TError = Error
    >(
      variables: SecretAdmirersPaywallQueryVariables,
      options?: Omit<UseQueryOptions<SecretAdmirersPaywallQuery, TError, TData>, 'queryKey'> & { queryKey?: UseQueryOptions<SecretAdmirersPaywallQuery, TError, TData>['queryKey'] }
    ) => {
    
    return useQuery<SecretAdmirersPaywallQuery, TError, TData>(
      {
    queryKey: ['SecretAdmirersPaywall', variables],
    queryFn: obluneFetch<SecretAdmirersPaywallQuery, SecretAdmirersPaywallQueryVariables>(SecretAdmirersPaywallDocument, variables),
    ...options
  }
    )};

useSecretAdmirersPaywallQuery.document = SecretAdmirersPaywallDocument;

useSecretAdmirersPaywallQuery.getKey = (variables: SecretAdmirersPaywallQueryVariables) => ['SecretAdmirersPaywall', variables];

export const ReportProfileViewedDocument = new TypedDocumentString<ReportProfileViewedMutation, ReportProfileViewedMutationVariables>(`
    mutation ReportProfileViewed($input: ProfileViewInput!) {
  profileView(input: $input) {
    success
  }
}
    `);

export const useReportProfileViewedMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<ReportProfileViewedMutation, TError, ReportProfileViewedMutationVariables, TContext>) => {
    
    return useMutation<ReportProfileViewedMutation, TError, ReportProfileViewedMutationVariables, TContext>(
      {
    mutationKey: ['ReportProfileViewed'],
    mutationFn: (variables?: ReportProfileViewedMutationVariables) => obluneFetch<ReportProfileViewedMutation, ReportProfileViewedMutationVariables>(ReportProfileViewedDocument, variables)(),
    ...options
  }
    )};

useReportProfileViewedMutation.getKey = () => ['ReportProfileViewed'];
