'use no memo';
// Written by scripts/codegen.ts: change the .graphql files instead.
import type * as Types from './generated';
import { DocumentTypeDecoration } from '@graphql-typed-document-node/core';
import { useMutation, UseMutationOptions } from '@tanstack/react-query';
import { publicFetch } from '../oblune-client/publicFetch';
/**
 * The key `input` has to match the `$input` variable declared in RequestEmailVerificationDocument,
 * so callers pass `{ input: { ... } }` rather than the bare input object.
 */
export type RequestEmailVerificationMutationVariables = Types.Exact<{
  input: Types.RequestEmailVerificationInput;
}>;


/**
 * Mirrors the selection set of RequestEmailVerificationDocument, which asks for `success` alone.
 * `__typename` is optional because the query text does not select it.
 */
export type RequestEmailVerificationMutation = { __typename?: 'Mutation', requestEmailVerification: { __typename?: 'Ack', success: boolean } };

export type VerifyEmailMutationVariables = Types.Exact<{
  input: Types.VerifyEmailInput;
}>;


/**
 * `success` is a plain boolean, so a mutation that resolves may still carry `false`. React Query
 * runs `onSuccess` for any resolved promise, which means callers have to look at
 * `data.verifyEmail.success` to know the outcome.
 */
export type VerifyEmailMutation = { __typename?: 'Mutation', verifyEmail: { __typename?: 'Ack', success: boolean } };


/**
 * Carries GraphQL source text together with the result and variable types that belong to it.
 * Extending `String` makes instances wrapper objects: `typeof` gives 'object', and two instances
 * with the same text are not `===`. Code that needs a primitive has to call `toString()`.
 */
export class TypedDocumentString<TResult, TVariables>
  extends String
  implements DocumentTypeDecoration<TResult, TVariables>
{
  /**
   * Never assigned in this class. It gives the type checker a place to hold TResult and
   * TVariables, so that they can be inferred from a document value.
   */
  __apiType?: NonNullable<DocumentTypeDecoration<TResult, TVariables>['__apiType']>;
  private value: string;
  public __meta__?: Record<string, any> | undefined;

  constructor(value: string, __meta__?: Record<string, any> | undefined) {
    super(value);
    // `super(value)` fills the built-in string data, while this second reference is what
    // `toString()` returns. Both come from the same argument and should stay equal.
    this.value = value;
    this.__meta__ = __meta__;
  }

  /**
   * Returns the primitive text, with a return type that keeps the result and variable types
   * attached, so converting a document to a string does not lose its typing.
   */
  override toString(): string & DocumentTypeDecoration<TResult, TVariables> {
    return this.value;
  }
}

/**
 * Built once when the module loads and shared by every call of the hook below. The variable is
 * `$input`, but the field's argument is `requestEmailVerificationInput`; the two names are
 * independent, and only the first appears in the variables object.
 */
export const RequestEmailVerificationDocument = new TypedDocumentString<RequestEmailVerificationMutation, RequestEmailVerificationMutationVariables>(`
    mutation RequestEmailVerification($input: RequestEmailVerificationInput!) {
  requestEmailVerification(requestEmailVerificationInput: $input) {
    success
  }
}
    `);

/**
 * TError defaults to Error for typing only; nothing here checks or converts what is thrown. Like
 * any hook it must be called during render, beneath a QueryClientProvider unless a client is
 * supplied another way.
 */
export const useRequestEmailVerificationMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<RequestEmailVerificationMutation, TError, RequestEmailVerificationMutationVariables, TContext>) => {
    
    return useMutation<RequestEmailVerificationMutation, TError, RequestEmailVerificationMutationVariables, TContext>(
      {
    mutationKey: ['RequestEmailVerification'],
    // `publicFetch` takes the document and variables and returns a function, which the trailing
    // `()` runs at once to give React Query its result. Because `options` is spread afterwards, a
    // caller's own `mutationFn` or `mutationKey` replaces the ones set here.
    mutationFn: (variables?: RequestEmailVerificationMutationVariables) => publicFetch<RequestEmailVerificationMutation, RequestEmailVerificationMutationVariables>(RequestEmailVerificationDocument, variables)(),
    ...options
  }
    )};

// Gives code outside the hook the same default key, for example to filter the mutation cache. It
// is written separately from the `mutationKey` above, so both must change together, and it does
// not reflect a key overridden through `options`.
useRequestEmailVerificationMutation.getKey = () => ['RequestEmailVerification'];

export const VerifyEmailDocument = new TypedDocumentString<VerifyEmailMutation, VerifyEmailMutationVariables>(`
    mutation VerifyEmail($input: VerifyEmailInput!) {
  verifyEmail(verifyEmailInput: $input) {
    success
  }
}
    `);

export const useVerifyEmailMutation = <
      TError = Error,
      TContext = unknown
    >(options?: UseMutationOptions<VerifyEmailMutation, TError, VerifyEmailMutationVariables, TContext>) => {
    
    return useMutation<VerifyEmailMutation, TError, VerifyEmailMutationVariables, TContext>(
      {
    mutationKey: ['VerifyEmail'],
    // `variables` is optional in this signature, yet the document declares `$input` as non-null,
    // so a call without it type-checks here but fails GraphQL validation of the variables.
    mutationFn: (variables?: VerifyEmailMutationVariables) => publicFetch<VerifyEmailMutation, VerifyEmailMutationVariables>(VerifyEmailDocument, variables)(),
    ...options
  }
    )};

// Each call returns a new array. React Query matches keys by content, so `['VerifyEmail']` still
// finds the mutation, whereas a `===` comparison would not.
useVerifyEmailMutation.getKey = () => ['VerifyEmail'];

export {
  AdType,
  AdWatchedSource,
  Apps,
  BlockStatus,
  ChallengeActionType,
  ChallengeCampaign,
  ChatChannelJoinRequestDecision,
  ChatChannelType,
  ChatChannelsSortBy,
  ChatRoomRole,
  ChatRoomServerMessageTrigger,
  ChatRoomServerMessageType,
  ChatroomJoinConditionType,
  ChatroomMemberRequestStatus,
  CheckCollectableStatus,
  DirectMessageResponseDecision,
  DspConnectionProvider,
  DspConnectionStatus,
  FeedPostMainType,
  FeedScope,
  FriendshipStatus,
  Gender,
  HomeCardTypeFilter,
  IdentifierProvider,
  IdentityVerificationFailureReason,
  InviteFriendsGateContext,
  ItemMainType,
  ItemSupporterSort,
  JoinedChatChannelSortBy,
  LogicalCombinator,
  NotificationMessageAge,
  NotificationMessageType,
  PollVoteStatus,
  PriceOptionType,
  ProductActivateAction,
  ProfileFollowDirection,
  ProfileMediaFailureReason,
  ProfileMediaStatus,
  ProfileMediaWarningReason,
  ProfileRewardState,
  ProfileTaskState,
  ProfileTaskType,
  ProfileType,
  PublicPreSignedAsset,
  PurchaseTier,
  ResourceType,
  RewardType,
  RoleLevel,
  ServerNavigationScreen,
  SongPollVoteStatus,
  StreamingProvider,
  TimePeriod,
  TrackPostCategory,
  UserSignedAssetType,
  AttributionLinkFragmentDoc,
  ChallengeFragmentDoc,
  ChallengeRewardFragmentDoc,
  ChallengeTaskFragmentDoc,
  CommunityChatChannelDetailFragmentDoc,
  ChatChannelFragmentDoc,
  PaginatedChatChannelsFragmentDoc,
  CollaborationFragmentDoc,
  CollaboratorFragmentDoc,
  DspConnectionFragmentDoc,
  DspConnectionsFragmentDoc,
  ObluneTokenBalanceFragmentDoc,
  FollowerFragmentDoc,
  AnonymousFriendFragmentDoc,
  FriendFragmentDoc,
  GridFragmentDoc,
  GridItemFragmentDoc,
  PaginatedGridsFragmentDoc,
  CardContextCommonChatroomFragmentDoc,
  CardContextPromptTrackFragmentDoc,
  CardContextQuizScoreResultFragmentDoc,
  CardContextInvestorFeedPostFragmentDoc,
  CardContextMusicScoreFragmentDoc,
  CardContextPhotoPostFragmentDoc,
  CardContextTrackPostFragmentDoc,
  CardMeetProfileMusicMatchFragmentDoc,
  CardMusicMeetProfileFragmentDoc,
  HomeCardSectionFragmentDoc,
  InvestorFeedPostReleaseFragmentDoc,
  InvestorFeedPostSongsPollFragmentDoc,
  InvestorFeedSongFragmentDoc,
  InvestorFeedPostBaseFragmentDoc,
  InvestorFeedPostFragmentDoc,
  PaginatedInvestorFeedPostsFragmentDoc,
  InvestorFeedPostReplyFragmentDoc,
  ProfileFeedPostReplyFragmentDoc,
  ItemFragmentDoc,
  ItemContentFragmentDoc,
  ItemRelationsFragmentDoc,
  ItemReleasePurchaseFragmentDoc,
  ItemStatisticsFragmentDoc,
  ItemSupporterFragmentDoc,
  PaginatedItemSupportersFragmentDoc,
  PaginatedItemsFragmentDoc,
  PurchaseItemOptionFragmentDoc,
  CityFragmentDoc,
  CountryFragmentDoc,
  MessageFragmentDoc,
  NotificationPreferencesFragmentDoc,
  PreSignedAssetFragmentDoc,
  PictureAnalysisResultFragmentDoc,
  ProfileViewPromptTrackFragmentDoc,
  ProfileAnonymousViewerFragmentDoc,
  ProfileFriendFragmentDoc,
  TopProfileViewerFragmentDoc,
  ProfileViewerFragmentDoc,
  PromptFragmentDoc,
  QuizQuestionFragmentDoc,
  QuizQuestionOptionFragmentDoc,
  QuizFragmentDoc,
  IsoCodeFragmentDoc,
  ProfilePromptFragmentDoc,
  ProfileStatisticsFragmentDoc,
  PublicProfileFragmentDoc,
  PromptTrackFragmentDoc,
  QuizLeaderboardEntryFragmentDoc,
  QuizLeaderboardLocationFragmentDoc,
  QuizTakerFragmentDoc,
  QuizProfileBestResultFragmentDoc,
  QuizSubjectFragmentDoc,
  QuizSubjectRankingFragmentDoc,
  QuizSubjectResultFragmentDoc,
  SecretAdmirerViewerListFragmentDoc,
  SecretAdmirerMessageRequestListFragmentDoc,
  TagFragmentDoc,
  PersonalStatusFragmentDoc,
  AccountProductBlastFragmentDoc,
  AccountProductVuvivFragmentDoc,
  ProfileFragmentDoc,
  ProfileMatchPreferenceFragmentDoc,
  SocialMediaFragmentDoc,
  ProfilePersonalStatusFragmentDoc,
  StoryFragmentDoc,
  ItemStreamFragmentDoc,
  ArtistSupporterFragmentDoc,
  SupportedArtistFragmentDoc,
  SupportedItemFragmentDoc,
  AuthUserFragmentDoc,
  AuthUserProfileFragmentDoc,
  AuthUserSettingsFragmentDoc,
} from './generated';
