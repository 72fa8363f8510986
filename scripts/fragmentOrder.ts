/**
 * Documents list their fragments in this order, so that their text stays the same when a definition moves.
 */
export const fragmentOrder = `
  AttributionLink Challenge ChallengeReward ChallengeTask CommunityChatChannelDetail ChatChannel
  PaginatedChatChannels Collaboration Collaborator DspConnection DspConnections ObluneTokenBalance
  Follower AnonymousFriend Friend Grid GridItem PaginatedGrids CardContextCommonChatroom
  CardContextPromptTrack CardContextQuizScoreResult CardContextInvestorFeedPost
  CardContextMusicScore CardContextPhotoPost CardContextTrackPost CardMeetProfileMusicMatch
  CardMusicMeetProfile HomeCardSection InvestorFeedPostRelease InvestorFeedPostSongsPoll
  InvestorFeedSong InvestorFeedPostBase InvestorFeedPost PaginatedInvestorFeedPosts
  InvestorFeedPostReply ProfileFeedPostReply Item ItemContent ItemRelations ItemReleasePurchase
  ItemStatistics ItemSupporter PaginatedItemSupporters PaginatedItems PurchaseItemOption City
  Country Message NotificationPreferencesFragment PreSignedAsset PictureAnalysisResult
  ProfileViewPromptTrack ProfileAnonymousViewer ProfileFriend TopProfileViewer ProfileViewer Prompt
  QuizQuestion QuizQuestionOption Quiz IsoCode ProfilePrompt ProfileStatistics PublicProfile
  PromptTrack QuizLeaderboardEntry QuizLeaderboardLocation QuizTaker QuizProfileBestResult
  QuizSubject QuizSubjectRanking QuizSubjectResult SecretAdmirerViewerList
  SecretAdmirerMessageRequestList Tag PersonalStatus AccountProductBlast AccountProductVuviv Profile
  ProfileMatchPreference SocialMedia ProfilePersonalStatus Story ItemStream ArtistSupporter
  SupportedArtist SupportedItem AuthUser AuthUserProfile AuthUserSettings ProfileTask
`
  .trim()
  .split(/\s+/);
