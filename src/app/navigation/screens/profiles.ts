import { lazyScreen, type ScreenList } from '../lazyScreen';

export const profilesScreens: ScreenList = {
  Profile: lazyScreen(() => import('#/screens/profiles/ProfileScreen'), 'ProfileScreen', {
    hasOwnFoot: true,
  }),
  ProfileImage: lazyScreen(() => import('#/screens/profiles/ProfileImageScreen'), 'ProfileImageScreen'),
  FollowInfo: lazyScreen(() => import('#/screens/profiles/lists/FollowInfoScreen'), 'FollowInfoScreen'),
  RecentlyPlayed: lazyScreen(
    () => import('#/screens/profiles/lists/RecentlyPlayedScreen'),
    'RecentlyPlayedScreen',
  ),
  ProfileMusicFeedPosts: lazyScreen(
    () => import('#/screens/profiles/lists/ProfileMusicFeedPostsScreen'),
    'ProfileMusicFeedPostsScreen',
  ),
  ProfileMusicQuizResults: lazyScreen(
    () => import('#/screens/profiles/lists/ProfileMusicQuizResultsScreen'),
    'ProfileMusicQuizResultsScreen',
  ),
  MusicScore: lazyScreen(() => import('#/screens/profiles/lists/MusicScoreScreen'), 'MusicScoreScreen'),
};
