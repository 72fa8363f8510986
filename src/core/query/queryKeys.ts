/** First elements of the query keys that features build by hand. */
export const InvalidateQueryKeys = {
  PrivateCollectedStatistics: 'PrivateCollectedStatistics',
  HomePage: 'GetHomePage',
  GetPictureAnalysisResults: 'GetPictureAnalysisResults',
  GetAuthenticatedUser: 'GetAuthenticatedUser',
  GetJoinedChatChannels: 'GetJoinedChatChannels',
  GetFriendRequests: 'GetFriendRequests',
  GetFriends: 'GetFriends',
  GetProfileFriends: 'GetProfileFriends',
  GetBlockedProfiles: 'GetBlockedProfiles',
  GetUnmessagedFriends: 'GetUnmessagedFriends',
  GetAccountProductVuviv: 'GetAccountProductVuviv',
  GetAccountProductBlast: 'GetAccountProductBlast',
  InitialNotificationMessages: 'InitialNotificationMessages',
  OldNotificationMessages: 'OldNotificationMessages',
  GetMusicFeedRecommendedPosts: 'GetMusicFeedRecommendedPosts',
  GetMusicFeedPosts: 'GetMusicFeedPosts',
  GetMusicFeedPostsByScope: 'GetFeedPostsByScope',
  GetMusicFeedPostReplies: 'GetMusicFeedPostReplies',
  GetProfileFeedPostReplies: 'GetProfileFeedPostReplies',
  GetMusicFeedPostLikes: 'GetMusicFeedPostLikes',
  GetMusicFeedPostReplyLikes: 'GetMusicFeedPostReplyLikes',
  GetItemPosts: 'GetItemPosts',
  GetItemGrids: 'GetItemGrids',
  GetMusicFeedSuggestedProfiles: 'GetMusicFeedSuggestedProfiles',
  GetArtistAndCommunityChatrooms: 'GetArtistAndCommunityChatrooms',
  GetChannelMember: 'GetChannelMember',
  GetCommunityChatChannelMembers: 'GetCommunityChatChannelMembers',
  GetChatChannelJoinRequests: 'GetChatChannelJoinRequests',
  GetChatChannels: 'GetChatChannels',
  InAppCurrency: 'in-app-currency',
  GetPublicProfileFeedPosts: 'GetPublicProfileFeedPosts',
  GetPublicProfileGrids: 'GetPublicProfileGrids',
  GetPublicProfileItemStreams: 'GetPublicProfileItemStreams',
  GetPaginatedPublicProfileQuizResults: 'GetPaginatedPublicProfileQuizResults',
  GetOwnedPaginatedItems: 'GetOwnedPaginatedItems',
  GetPublicProfileArtistSupporters: 'GetPublicProfileArtistSupporters',
  GetPublicProfileSupportedArtists: 'GetPublicProfileSupportedArtists',
  GetPublicProfileSupportedItems: 'GetPublicProfileSupportedItems',
} as const;

/** Tells a profile's endless list of posts from other keys of the same name. */
export const PUBLIC_PROFILE_FEED_POSTS_INFINITE_TAG = 'infinite';
export const OWN_PROFILE_FEED_POSTS_INFINITE_TAG = 'own-infinite';

export const GetRecommendedFeedPostsKey = [InvalidateQueryKeys.GetMusicFeedRecommendedPosts] as const;

/** The key that the generated accessor of an operation uses. */
export const operationKey = (name: string, variables?: object) =>
  variables === undefined ? [name] : [name, variables];

/** The pages of the viewers list. The accessor's own key holds a single answer, which has another shape. */
export const profileViewersPagesKey = (profileId: number | undefined) =>
  [...operationKey('GetProfileViewers'), 'infinite', { profileId }] as const;
