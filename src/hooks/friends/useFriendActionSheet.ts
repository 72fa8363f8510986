import { useSetAtom } from 'jotai';

import { FriendInActionSheetAtom } from '#/states/Friends/friendInActionSheetAtom';
import type { ProfileFriend } from '#/transformers/friend/types';

/** Returns the function that opens the sheet about a person: add or unfriend, block, report. */
export const useFriendActionSheet = (): ((friend: ProfileFriend) => void) =>
  useSetAtom(FriendInActionSheetAtom);
