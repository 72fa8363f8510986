import { lazyScreen, type ScreenList } from '../lazyScreen';

export const feedScreens: ScreenList = {
  MainMusicFeed: lazyScreen(
    () => import('#/screens/feed/tab/MusicFeedTabsNavigator'),
    'MusicFeedTabsNavigator',
    { hasOwnFoot: true },
  ),
  ArtistMusicFeed: lazyScreen(
    () => import('#/screens/feed/tab/ArtistMusicFeedScreen'),
    'ArtistMusicFeedScreen',
  ),
  MusicFeedPost: lazyScreen(() => import('#/screens/feed/post/MusicFeedPostScreen'), 'MusicFeedPostScreen', {
    hasOwnFoot: true,
  }),
  MusicFeedPostReply: lazyScreen(
    () => import('#/screens/feed/post/MusicFeedPostReplyScreen'),
    'MusicFeedPostReplyScreen',
    { hasOwnFoot: true },
  ),
  MusicFeedPostLikes: lazyScreen(
    () => import('#/screens/feed/likes/LikesScreens'),
    'MusicFeedPostLikesScreen',
  ),
  MusicFeedPostReplyLikes: lazyScreen(
    () => import('#/screens/feed/likes/LikesScreens'),
    'MusicFeedPostReplyLikesScreen',
  ),
  MusicFeedStories: lazyScreen(
    () => import('#/screens/feed/stories/MusicFeedStoriesScreen'),
    'MusicFeedStoriesScreen',
  ),
};
