import { ArtistMusicFeedHeader } from '#/components/feed/ArtistMusicFeedHeader';
import { ScreenHeader } from '#/components/header/ScreenHeader';
import type { StackOptions } from '#/navigation/createStack';
import type { TabName } from '#/navigation/openInTab';
import type { TabScreensParamList } from '#/navigation/routes';
import { Appearance } from './appearance';
import { COMMON_OPTIONS } from './commonOptions';

type Name = keyof TabScreensParamList;

export const STANDARD_HEADER: StackOptions = { header: (props) => <ScreenHeader {...props} /> };
const hidden: StackOptions = { headerShown: false };

/** Each tab's own routes; the first is where it starts. */
export const OWN_OPTIONS: Record<TabName, { [Route in Name]?: StackOptions }> = {
  MusicFeedStack: {
    MainMusicFeed: hidden,
    ArtistMusicFeed: { header: (props) => <ArtistMusicFeedHeader {...props} /> },
  },
  HomeStack: { MainHome: hidden },
  ChatsStack: { MainChats: hidden, Chatrooms: Appearance.titled('chats.tabs.chatrooms') },
  MusicQuizStack: { MusicQuizTab: hidden },
  ActivityStack: { MainActivity: hidden, FriendsList: Appearance.titled('friendsList.title') },
};

/** Every screen that stands in some tab. */
export const TAB_SCREENS: ReadonlySet<string> = new Set(
  Object.keys({ ...COMMON_OPTIONS, ...Object.assign({}, ...Object.values(OWN_OPTIONS)) }),
);
