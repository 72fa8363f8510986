import { useRef } from 'react';

import { BlockStatus, type GetBlockedProfilesQuery } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { isUntold } from '#/core/session/currentSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { confirm } from '#/services/dialogs/confirm';
import { blockProfile, unblockProfile } from '#/services/profiles/blockProfile';

export type BlockedProfile = GetBlockedProfilesQuery['blockedProfiles']['data'][number];

const BLOCKED: (BlockStatus | null | undefined)[] = [BlockStatus.BLOCKING, BlockStatus.BIDIRECTIONAL];

const getIsBlocked = ({ blockStatus }: BlockedProfile) => BLOCKED.includes(blockStatus);

export function useBlockedState(profileId: number) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const busyIds = useRef(new Set<number>());

  const confirmUnblock = () =>
    confirm({
      title: t('chat.unblockUser.title'),
      message: t('chat.unblockUser.description'),
      action: t('common.unblock'),
    });

  const change = async ({ id, handle }: BlockedProfile, wasBlocked: boolean) => {
    const action = wasBlocked ? 'unblock' : 'block';
    const request = wasBlocked ? unblockProfile : blockProfile;
    try {
      await request({ profileId, blockedProfileId: id });
      showToast({ title: t(`profile.actions.${action}.success`, { handle }) });
    } catch (error) {
      if (isUntold(error)) return;
      LoggerService.error('[BlockedAccounts] Failed to toggle blocked state', {
        error,
        profileId,
        blockedProfileId: id,
      });
      showToast({ title: t(`profile.actions.${action}.error`) });
    }
  };

  /** A row that is still being asked about or changed ignores further presses. */
  const toggleBlockedState = async (profile: BlockedProfile) => {
    const { current: busy } = busyIds;
    if (busy.has(profile.id)) return;
    busy.add(profile.id);
    const isBlocked = getIsBlocked(profile);
    if (!isBlocked || (await confirmUnblock())) await change(profile, isBlocked);
    busy.delete(profile.id);
  };

  return { getIsBlocked, toggleBlockedState };
}
