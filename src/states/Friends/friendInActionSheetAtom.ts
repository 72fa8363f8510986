import { userScopeAtom } from '#/core/storage/atomWithStorage';
import type { ProfileFriend } from '#/transformers/friend/types';

/** Whom the friend action sheet is about; nobody while it is closed. */
export const FriendInActionSheetAtom = userScopeAtom<ProfileFriend | null>(null);
