import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { areChangesMade } from '#/services/changes/change';
import { keptOf } from '#/services/changes/kept';
import { areMessagesSent } from '#/services/chats/waitingRoom';
import { confirm } from '#/services/dialogs/confirm';

/** How long what was just changed may take to be saved. */
const PATIENCE_MS = 5000;

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const { isBusy, run } = useBusy();

  const leave = async () => {
    const [areSaved, areSent] = await Promise.all([
      areChangesMade(PATIENCE_MS),
      areMessagesSent(PATIENCE_MS),
    ]);
    const losses = [
      keptOf('post').length > 0 && t('settings.logout.unsent.post'),
      !areSent && t('settings.logout.unsent.messages'),
      !areSaved && t('settings.logout.unsent.changes'),
    ].filter((loss) => loss !== false);
    const question = {
      title: t('settings.logout.unsent.title'),
      message: t('settings.logout.unsent.message', { losses: losses.join('\n') }),
      action: t('settings.logout.label'),
    };
    if (losses.length > 0 && !(await confirm(question))) return;
    await signOut({ losesUnsent: true });
  };

  return (
    <ObluneMonoButton
      size="large"
      colorVariant="secondary"
      label={t('settings.logout.label')}
      isLoading={isBusy}
      onPress={() => void run(leave)}
    />
  );
}
