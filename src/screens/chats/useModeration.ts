import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { change, type Change } from '#/services/changes/change';
import { confirm } from '#/services/dialogs/confirm';

interface Measure extends Pick<Change<unknown>, 'input' | 'send' | 'show' | 'refresh'> {
  texts:
    | 'profile.actions.ban'
    | 'channel.members.actions.kickMember'
    | 'channel.moderation.timeout60Min'
    | 'channel.moderation.timeout24h';
  /** Whom it concerns. */
  handle: string;
  /** The log message once it is done. */
  record: string;
}

/** Takes a measure against a member: asks first, and says what has come of it. Never rejects. */
export function useModeration() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  return async ({ texts, handle, record, ...measure }: Measure) => {
    const isSure = await confirm({
      title: t(`${texts}.alertTitle`),
      message: t(`${texts}.alertDescription`, { handle }),
      action: t(`${texts}.label`),
    });
    if (!isSure) return;
    try {
      await change({
        ...measure,
        of: `${texts} ${JSON.stringify(measure.input)}`,
        isRepeatable: true,
        failure: t(`${texts}.error`),
      });
    } catch {
      return;
    }
    LoggerService.info(`[ChannelModeration] ${record}`, measure.input as Record<string, unknown>);
    showToast({ title: t(`${texts}.success`, { handle }) });
  };
}
