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
  // Both draw a header of their own, with a character count.
  AddMusicFeedPostReply: lazyScreen(
    () => import('#/screens/posts/reply/AddMusicFeedPostReplyScreen'),
    'AddMusicFeedPostReplyScreen',
    { headerShown: false },
  ),
  QuoteRepostMusicFeedPost: lazyScreen(
    () => import('#/screens/posts/quote/QuoteRepostMusicFeedPostScreen'),
    'QuoteRepostMusicFeedPostScreen',
    { headerShown: false },
  ),
};
