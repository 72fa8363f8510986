import { IgnoreFriendDocument } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { operation } from '#/services/changes/change';
import type { DetailedFriend } from '#/transformers/friend/types';
import { changeFriendship } from './changeFriendship';

export function useIgnoreFriendRequest() {
  const profileId = useActiveProfileId();
  return {
    ignoreFriend({ profileId: friendProfileId }: DetailedFriend) {
      if (profileId === undefined) return;
      const friendship = { profileId, friendProfileId };
      void changeFriendship({
        friendship,
        status: null,
        ...operation(IgnoreFriendDocument, { input: friendship }),
      });
    },
  };
}
