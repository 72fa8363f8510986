import { LoggerService } from '#/core/logger/LoggerService';
import { GetRecommendedFeedPostsKey } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { isUntold } from '#/core/session/currentSession';
import { clearPendingLeaveChannel, markPendingLeaveChannel } from '#/hooks/chats/usePendingLeaveChannels';
import { removeFromDeck } from '#/hooks/friends/removeFromDeck';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { confirm } from '#/services/dialogs/confirm';
import { banProfile, blockProfile, unblockProfile } from '#/services/profiles/blockProfile';
import { removeAuthorFromMusicFeedPostPages } from '#/transformers/feed/feedPostPages';

interface Target {
  /** How the messages refer to the person. */
  handle: string;
  profileId: number;
}

interface TargetInChat extends Target {
  /** The conversation from which the person is blocked; it is left. */
  chatChannelExternalId?: string;
}

type LogRecord = [message: string, context: Record<string, number | undefined>];

interface Action {
  kind: 'block' | 'unblock' | 'ban';
  target: Target;
  question: Parameters<typeof confirm>[0];
  run(own: number): Promise<unknown>;
  /** What is logged. */
  done: LogRecord;
  failed: LogRecord;
}

/** "For You" is not fetched again, as it would bring other posts. */
const removePostsOf = (profileId: number) =>
  patchQueries([
    {
      key: GetRecommendedFeedPostsKey,
      update: (data: Parameters<typeof removeAuthorFromMusicFeedPostPages>[0]) =>
        removeAuthorFromMusicFeedPostPages(data, profileId),
    },
  ]);

/** Blocks, unblocks and bans, each after a question. The promise says whether it was done. */
export function useProfileGlobalActions() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const activeProfileId = useActiveProfileId();
  const blocking = { blockingProfileId: activeProfileId };

  async function ask({ kind, target, question, run, done, failed }: Action) {
    if (activeProfileId === undefined || !(await confirm(question))) return false;
    try {
      await run(activeProfileId);
    } catch (error) {
      if (isUntold(error)) return false;
      LoggerService.error(failed[0], { error, ...failed[1] });
      showToast({ title: t(`profile.actions.${kind}.error`) });
      return false;
    }
    LoggerService.info(...done);
    showToast({ title: t(`profile.actions.${kind}.success`, { handle: target.handle }) });
    return true;
  }

  const askToBlock = (kind: 'block' | 'unblock', target: Target, run: Action['run']) => {
    const name = kind === 'block' ? 'Block' : 'Unblock';
    return ask({
      kind,
      target,
      question: {
        title: t(`chat.${kind}User.title`),
        message: t(`chat.${kind}User.description`),
        action: t(`common.${kind}`),
      },
      run,
      done: [`[ProfileBlock] ${name}ed`, { ...blocking, blockedUserId: target.profileId }],
      failed: [`[ProfileBlock] ${name} failed`, { ...blocking, blockedProfileId: target.profileId }],
    });
  };

  return {
    openBlockingAlert: ({ chatChannelExternalId, ...target }: TargetInChat) =>
      askToBlock('block', target, async (profileId) => {
        if (chatChannelExternalId) markPendingLeaveChannel(chatChannelExternalId);
        try {
          await blockProfile({ profileId, blockedProfileId: target.profileId });
        } catch (error) {
          if (chatChannelExternalId) clearPendingLeaveChannel(chatChannelExternalId);
          throw error;
        }
        removePostsOf(target.profileId);
        removeFromDeck(target.profileId);
      }),

    openUnblockingAlert: ({ chatChannelExternalId: _channel, ...target }: TargetInChat) =>
      askToBlock('unblock', target, (profileId) =>
        unblockProfile({ profileId, blockedProfileId: target.profileId }),
      ),

    openBanAlert(target: Target) {
      const banned = { adminProfileId: activeProfileId, bannedProfileId: target.profileId };
      return ask({
        kind: 'ban',
        target,
        question: {
          title: t('profile.actions.ban.alertTitle'),
          message: t('profile.actions.ban.alertDescription', { handle: target.handle }),
          action: t('profile.actions.ban.label'),
        },
        run: () => banProfile({ profileId: target.profileId, reason: 'Banned by admin from profile' }),
        done: ['[ProfileBan] Banned', banned],
        failed: ['[ProfileBan] Ban failed', banned],
      });
    },
  };
}
