import { lazyScreen, type ScreenList } from '../lazyScreen';

export const sharingScreens: ScreenList = {
  InviteFriendsSheet: lazyScreen(
    () => import('#/screens/sharing/invite/InviteFriendsSheetScreen'),
    'InviteFriendsSheetScreen',
  ),
  Share: lazyScreen(() => import('#/screens/sharing/chats/ShareScreen'), 'ShareScreen'),
  ShareItemModal: lazyScreen(() => import('#/screens/sharing/item/ShareItemModal'), 'ShareItemModal'),
};
