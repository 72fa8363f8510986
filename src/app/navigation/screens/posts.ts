import { lazyScreen, type ScreenList } from '../lazyScreen';

export const postsScreens: ScreenList = {
  AddMusicFeedPostSheet: lazyScreen(
    () => import('#/screens/posts/AddMusicFeedPostStack'),
    'AddMusicFeedPostStack',
  ),
  CreateMusicFeedPostSelectTrack: lazyScreen(
    () => import('#/screens/posts/choose/CreateMusicFeedPostSelectTrackScreen'),
    'CreateMusicFeedPostSelectTrackScreen',
  ),
  SelectMusicFeedPostArtist: lazyScreen(
    () => import('#/screens/posts/choose/SelectMusicFeedPostArtistScreen'),
    'SelectMusicFeedPostArtistScreen',
  ),
  AddMusicFeedPostReply: lazyScreen(
    () => import('#/screens/posts/reply/AddMusicFeedPostReplyScreen'),
    'AddMusicFeedPostReplyScreen',
  ),
  QuoteRepostMusicFeedPost: lazyScreen(
    () => import('#/screens/posts/quote/QuoteRepostMusicFeedPostScreen'),
    'QuoteRepostMusicFeedPostScreen',
  ),
};
