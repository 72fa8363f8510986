import { lazyScreen, type ScreenList } from '../lazyScreen';

export const feedScreens: ScreenList = {
  MainMusicFeed: lazyScreen(
    () => import('#/screens/feed/tab/MusicFeedTabsNavigator'),
    'MusicFeedTabsNavigator',
  ),
  ArtistMusicFeed: lazyScreen(
    () => import('#/screens/feed/tab/ArtistMusicFeedScreen'),
    'ArtistMusicFeedScreen',
  ),
  MusicFeedPost: lazyScreen(() => import('#/screens/feed/post/MusicFeedPostScreen'), 'MusicFeedPostScreen'),
  MusicFeedPostReply: lazyScreen(
    () => import('#/screens/feed/post/MusicFeedPostReplyScreen'),
    'MusicFeedPostReplyScreen',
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
