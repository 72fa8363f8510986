import { useAtom } from 'jotai';
import { useEffect, useRef } from 'react';

import { Avatar } from '#/components/avatars/Avatar';
import { BlockOrUnblockActionItem } from '#/components/profiles/BlockOrUnblockActionItem';
import { ReportActionItem } from '#/components/profiles/ReportActionItem';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { OBText } from '#/components/text/OBText';
import { FriendInActionSheetAtom } from '#/states/Friends/friendInActionSheetAtom';
import { formatHandle } from '#/transformers/formatting/names';
import type { ProfileFriend } from '#/transformers/friend/types';
import { FriendOrUnfriendActionItem } from './FriendOrUnfriendActionItem';

/** The app's one sheet about a person, which any screen opens with `useFriendActionSheet`. */
export function ProfileFriendActionSheet() {
  const [friend, setFriend] = useAtom(FriendInActionSheetAtom);
  const sheet = useRef<ActionSheetHandle<ProfileFriend>>(null);

  useEffect(() => {
    if (friend) sheet.current?.present(friend);
  }, [friend]);

  return (
    <ActionSheet<ProfileFriend>
      bottomSheetRef={sheet}
      label={friend?.displayName ?? ''}
      onClose={() => setFriend(null)}
    >
      {({ data }) =>
        data && (
          <ActionSheet.Container>
            <ActionSheet.Card>
              <ActionSheet.Header>
                <Avatar
                  size={48}
                  imageAvatarProps={{ src: data.picture }}
                  letterAvatarProps={{
                    text: data.displayName,
                    avatarColourMix: data.avatarColourMix,
                    fontSize: 20,
                  }}
                />
                <OBText variant="14BoldParagraph" numberOfLines={1}>
                  {formatHandle(data.handle)}
                </OBText>
              </ActionSheet.Header>
              <FriendOrUnfriendActionItem profileId={data.profileId} source="profile_friends" />
              <BlockOrUnblockActionItem handle={data.handle} profileId={data.profileId} />
              <ReportActionItem handle={data.handle} />
            </ActionSheet.Card>
          </ActionSheet.Container>
        )
      }
    </ActionSheet>
  );
}
