import type { AppParamList, RouteName } from '../../src/navigation/routes';

const RAVI = 1001;
const INES = 1002;
const MIRA_SOL = 1031;
const ROOM = { chatChannelExternalId: 'community-channel-night-bus' };
const ARTIST_ROOM = { chatChannelExternalId: 'artist-channel-mirasol' };
const STREETS = { itemId: 3002, itemReleaseId: 53_002 };

type Screen<Name extends RouteName = RouteName> = Name extends RouteName
  ? undefined extends AppParamList[Name]
    ? [route: Name, params?: AppParamList[Name]]
    : [route: Name, params: AppParamList[Name]]
  : never;

/** Whatever Ravi can open that reads something from the backend when it opens. */
export const SCREENS_THAT_READ: Record<string, Screen> = {
  'the feed of friends': ['MainMusicFeed', { screen: 'MusicFeedFriends' }],
  'an artist’s feed': ['ArtistMusicFeed', { artistProfileId: MIRA_SOL, name: 'Mira Sol' }],
  home: ['HomeStack', { screen: 'MainHome' }],
  'the own profile': ['Profile', { profileId: RAVI }],
  'a profile': ['Profile', { profileId: INES }],
  'an artist’s profile': ['Profile', { profileId: MIRA_SOL, isArtist: true }],
  followers: ['FollowInfo', { profileId: MIRA_SOL, direction: 'Followers', count: 3 }],
  'the collection': ['Collection', { profileId: RAVI }],
  supporters: ['Supporters', { profileId: MIRA_SOL, supportersCount: 3 }],
  collectors: ['Collectors', { profileId: MIRA_SOL, collectorsCount: 3 }],
  'featured in': ['FeaturedIn', { profileId: MIRA_SOL, featuredInCount: 3 }],
  albums: ['ProfileAlbums', { profileId: MIRA_SOL }],
  tracks: ['ProfileTracks', { profileId: MIRA_SOL }],
  'a profile’s friends': ['ProfileFriends', { profileId: INES }],
  'a profile’s posts': ['ProfileMusicFeedPosts', { profileId: INES }],
  'quiz results': ['ProfileMusicQuizResults', { profileId: INES }],
  'recently played': ['RecentlyPlayed', { profileId: INES }],
  'music score': ['MusicScore', { profileId: INES }],
  'joined artists': ['JoinedArtistChatChannels', { profileId: INES }],
  'editing the pictures': ['EditProfileImages'],
  'editing the wall': ['EditGrid'],
  'adding to the wall': ['AddToGrid', { position: 14 }],
  'an album': ['AlbumItem', STREETS],
  earning: ['EarnCredits'],
  notifications: ['Notifications'],
  'a room’s members': ['CommunityChannelMembers', ROOM],
  'an artist’s rooms': [
    'ArtistChatChannelsList',
    { artistId: MIRA_SOL, artistName: 'Mira Sol', ...ARTIST_ROOM },
  ],
  'a post': ['MusicFeedPost', { feedPostId: 180 }],
  'a post’s likes': ['MusicFeedPostLikes', { feedPostId: 180, likesCount: 3 }],
  activity: ['ActivityStack', { screen: 'MainActivity', params: { screen: 'Viewers' } }],
  'friend requests': ['ActivityStack', { screen: 'MainActivity', params: { screen: 'Friends' } }],
  friends: ['ActivityStack', { screen: 'FriendsList' }],
  'blocked accounts': ['SettingsBlockedAccounts'],
  'notification settings': ['SettingsNotifications'],
  'music provider': ['SettingsMusicProvider'],
  'the player of a track': ['ItemInitialisedContextPlayer', STREETS],
  prompts: ['Prompt', { screen: 'SelectPrompt' }],
  'personal status': ['EditProfilePersonalStatus'],
  viewers: ['Viewers'],
  'secret admirers': ['SecretAdmirers'],
  'a quick message': ['QuickChatMessage', { profileId: INES, trigger: 'profile' }],
  'joining an artist’s room': ['JoinArtistChatRoom', { chatChannelExternalId: 'artist-channel-talaferrin' }],
  'joining a room': ['JoinCommunityChatChannel', { chatChannelExternalId: 'community-channel-bass-end' }],
  'changing a room': ['UpdateCommunityChatChannel', ROOM],
  'a new room': [
    'CreateCommunityChatChannel',
    { artistId: MIRA_SOL, communityChatChannelVisibility: 'public' },
  ],
  wallet: ['Wallet', { source: 'userMenu' }],
  'daily rewards': ['DailyRewards'],
  Blast: ['Blast', { trigger: 'chatScreenMessages' }],
  Vuviv: ['Vuviv'],
  'a reply': ['AddMusicFeedPostReply', { feedPostId: 180, type: 'replyToPost' }],
  'a quiz': ['MusicQuiz', { screen: 'QuizSubject', params: { quizSubjectId: 13 } }],
  'a quiz’s leaderboard': [
    'MusicQuiz',
    { screen: 'GlobalLeaderboard', params: { quizSubjectId: 13, backBehavior: 'goBack' } },
  ],
  'sharing a quiz': ['MusicQuiz', { screen: 'MusicQuizShare', params: { quizSubjectId: 13 } }],
};
