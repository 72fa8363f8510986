import type { AppParamList, RouteName } from '../../src/navigation/routes';

const RAVI = 1001;
const INES = 1002;
const MIRA_SOL = 1031;
const LOVE_SONGS = 13;
const ROOM = { chatChannelExternalId: 'community-channel-night-bus' };
const ARTIST_ROOM = { chatChannelExternalId: 'artist-channel-mirasol' };
const STREETS = { itemId: 3002, itemReleaseId: 53_002 };

type Place<Name extends RouteName = RouteName> = Name extends RouteName
  ? undefined extends AppParamList[Name]
    ? [route: Name, params?: AppParamList[Name]]
    : [route: Name, params: AppParamList[Name]]
  : never;

interface Screen {
  place: Place;
  /** What it says when there is nothing; left out where there is always something. */
  empty?: string;
}

const of = (place: Place, empty?: string): Screen => ({ place, empty });

/** Whatever Ravi can open that can't do without what it reads then. */
export const SCREENS_THAT_READ: Record<string, Screen> = {
  'the feed of friends': of(['MainMusicFeed', { screen: 'MusicFeedFriends' }], 'No music friends yet'),
  'an artist’s feed': of(
    ['ArtistMusicFeed', { artistProfileId: MIRA_SOL, name: 'Mira Sol' }],
    "Mira Sol's feed is empty.",
  ),
  home: of(['HomeStack', { screen: 'MainHome' }], 'No matches found'),
  'the own profile': of(['Profile', { profileId: RAVI }], 'Add your first vinyl'),
  'a profile': of(['Profile', { profileId: INES }]),
  'an artist’s profile': of(['Profile', { profileId: MIRA_SOL, isArtist: true }]),
  followers: of(
    ['FollowInfo', { profileId: MIRA_SOL, direction: 'Followers', count: 3 }],
    'No followers yet',
  ),
  'the collection': of(['Collection', { profileId: RAVI }], 'No albums yet'),
  supporters: of(['Supporters', { profileId: MIRA_SOL, supportersCount: 3 }], 'No collectors yet'),
  collectors: of(['Collectors', { profileId: MIRA_SOL, collectorsCount: 3 }], 'No collectors yet'),
  'featured in': of(['FeaturedIn', { profileId: MIRA_SOL, featuredInCount: 3 }], 'Not on any wall yet'),
  albums: of(['ProfileAlbums', { profileId: MIRA_SOL }], 'No albums yet'),
  tracks: of(['ProfileTracks', { profileId: MIRA_SOL }], 'No tracks yet'),
  'a profile’s friends': of(['ProfileFriends', { profileId: INES }], 'No friends yet'),
  'a profile’s posts': of(['ProfileMusicFeedPosts', { profileId: INES }], 'No post yet'),
  'quiz results': of(['ProfileMusicQuizResults', { profileId: INES }], 'No quiz results yet'),
  'recently played': of(['RecentlyPlayed', { profileId: INES }], 'No recently played tracks yet'),
  'music score': of(['MusicScore', { profileId: INES }], 'No artists yet'),
  'joined artists': of(['JoinedArtistChatChannels', { profileId: INES }], 'No favorite artists yet'),
  'editing the pictures': of(['EditProfileImages']),
  'editing the wall': of(['EditGrid']),
  'adding to the wall': of(['AddToGrid', { position: 14 }], 'Add music'),
  'an album': of(['AlbumItem', STREETS]),
  earning: of(['EarnCredits']),
  notifications: of(['Notifications'], 'Nothing here yet. We’ll let you know when something happens.'),
  'a room’s members': of(['CommunityChannelMembers', ROOM], 'No members yet'),
  'an artist’s rooms': of(
    ['ArtistChatChannelsList', { artistId: MIRA_SOL, artistName: 'Mira Sol', ...ARTIST_ROOM }],
    'No chatrooms yet',
  ),
  'a post': of(['MusicFeedPost', { feedPostId: 180 }]),
  'a post’s likes': of(['MusicFeedPostLikes', { feedPostId: 180, likesCount: 3 }], 'No likes yet'),
  activity: of(
    ['ActivityStack', { screen: 'MainActivity', params: { screen: 'Viewers' } }],
    'No viewers yet',
  ),
  'friend requests': of(
    ['ActivityStack', { screen: 'MainActivity', params: { screen: 'Friends' } }],
    'No friends yet',
  ),
  friends: of(['ActivityStack', { screen: 'FriendsList' }], 'No friends yet'),
  'blocked accounts': of(['SettingsBlockedAccounts'], 'No blocked accounts'),
  'notification settings': of(['SettingsNotifications']),
  prompts: of(['Prompt', { screen: 'SelectPrompt' }], 'No prompts right now'),
  'personal status': of(['EditProfilePersonalStatus']),
  viewers: of(['Viewers'], 'No viewers yet'),
  'secret admirers': of(['SecretAdmirers'], 'No secret admirers today'),
  'joining an artist’s room': of([
    'JoinArtistChatRoom',
    { chatChannelExternalId: 'artist-channel-talaferrin' },
  ]),
  'joining a room': of(['JoinCommunityChatChannel', { chatChannelExternalId: 'community-channel-bass-end' }]),
  'changing a room': of(['UpdateCommunityChatChannel', ROOM]),
  'a new room': of([
    'CreateCommunityChatChannel',
    { artistId: MIRA_SOL, communityChatChannelVisibility: 'public' },
  ]),
  Blast: of(['Blast', { trigger: 'chatScreenMessages' }]),
  Vuviv: of(['Vuviv']),
  'a quiz': of(['MusicQuiz', { screen: 'QuizSubject', params: { quizSubjectId: LOVE_SONGS } }]),
  'a quiz’s leaderboard': of(
    [
      'MusicQuiz',
      { screen: 'GlobalLeaderboard', params: { quizSubjectId: LOVE_SONGS, backBehavior: 'goBack' } },
    ],
    'No record yet',
  ),
  'sharing a quiz': of(['MusicQuiz', { screen: 'MusicQuizShare', params: { quizSubjectId: LOVE_SONGS } }]),
};
