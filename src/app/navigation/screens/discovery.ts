import { lazyScreen, type ScreenList } from '../lazyScreen';

export const discoveryScreens: ScreenList = {
  MainHome: lazyScreen(() => import('#/screens/home/HomeScreen'), 'HomeScreen', { hasOwnFoot: true }),
  StatusMessageReply: lazyScreen(
    () => import('#/screens/home/StatusMessageReplyScreen'),
    'StatusMessageReplyScreen',
  ),
  CountrySelect: lazyScreen(
    () => import('#/screens/home/filters/CountrySelectScreen'),
    'CountrySelectScreen',
  ),
  Search: lazyScreen(() => import('#/screens/search/SearchScreen'), 'SearchScreen'),
  MainActivity: lazyScreen(() => import('../MainActivityTabs'), 'MainActivityTabs'),
  FriendsList: lazyScreen(() => import('#/screens/friends/FriendsListScreen'), 'FriendsListScreen'),
  ProfileFriends: lazyScreen(() => import('#/screens/friends/ProfileFriendsScreen'), 'ProfileFriendsScreen'),
  NewFriend: lazyScreen(() => import('#/screens/friends/NewFriendScreen'), 'NewFriendScreen'),
};
