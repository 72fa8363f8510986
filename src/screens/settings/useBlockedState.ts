import { useRef, useState } from 'react';

import { BlockStatus, type GetBlockedProfilesQuery } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { isUntold } from '#/core/session/currentSession';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { confirm } from '#/services/dialogs/confirm';
import { blockProfile, unblockProfile } from '#/services/profiles/blockProfile';

export type BlockedProfile = GetBlockedProfilesQuery['blockedProfiles']['data'][number];

const BLOCKED: (BlockStatus | null | undefined)[] = [BlockStatus.BLOCKING, BlockStatus.BIDIRECTIONAL];

/** What the person has changed on the screen; the list itself stays as it was loaded. */
export function useBlockedState(profileId: number) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const [overrides, setOverrides] = useState<ReadonlyMap<number, BlockStatus | null>>(new Map());
  const busyIds = useRef(new Set<number>());

  const override = (id: number, status: BlockStatus | null) =>
    setOverrides((current) => new Map(current).set(id, status));

  const getIsBlocked = ({ id, blockStatus }: BlockedProfile) =>
    BLOCKED.includes(overrides.has(id) ? overrides.get(id) : blockStatus);

  const confirmUnblock = () =>
    confirm({
      title: t('chat.unblockUser.title'),
      message: t('chat.unblockUser.description'),
      action: t('common.unblock'),
    });

  const change = async ({ id, handle, blockStatus }: BlockedProfile, wasBlocked: boolean) => {
    const action = wasBlocked ? 'unblock' : 'block';
    const request = wasBlocked ? unblockProfile : blockProfile;
    override(id, wasBlocked ? null : BlockStatus.BLOCKING);
    try {
      await request({ profileId, blockedProfileId: id });
      showToast({ title: t(`profile.actions.${action}.success`, { handle }) });
    } catch (error) {
      if (isUntold(error)) return;
      override(id, wasBlocked ? (blockStatus ?? BlockStatus.BLOCKING) : null);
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

  return { getIsBlocked, toggleBlockedState, isUnblockedHere: (id: number) => overrides.get(id) === null };
}
