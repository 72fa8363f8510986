import type { RefObject } from 'react';

import { BlockOrUnblockActionItem } from '#/components/profiles/BlockOrUnblockActionItem';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { PublicProfile } from '#/transformers/profile/types';

interface Props {
  sheetRef: RefObject<ActionSheetHandle<PublicProfile> | null>;
  isAdminOrModerator: boolean;
  onKickMember(profile: PublicProfile): void;
}

/** What can be done about a member. */
export function CommunityChannelMemberActionSheet({ sheetRef, isAdminOrModerator, onKickMember }: Props) {
  const { t } = useLocalization();
  return (
    <ActionSheet<PublicProfile> bottomSheetRef={sheetRef} label={t('labels.memberOptions')}>
      {({ data: profile }) =>
        profile && (
          <ActionSheet.Container>
            <ActionSheet.Card>
              <ActionSheet.Item
                label={t('common.viewProfile')}
                onPress={() => navigateToProfile({ profileId: profile.id, isArtist: false })}
              />
              <BlockOrUnblockActionItem handle={profile.handle} profileId={profile.id} />
              {isAdminOrModerator && (
                <ActionSheet.Item
                  destructive
                  label={t('channel.members.actions.kickMember.label')}
                  onPress={() => onKickMember(profile)}
                />
              )}
            </ActionSheet.Card>
          </ActionSheet.Container>
        )
      }
    </ActionSheet>
  );
}
