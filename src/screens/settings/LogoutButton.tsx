import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useFeedPostSubmit } from '#/hooks/feed/useFeedPostSubmit';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { areChangesMade } from '#/services/changes/change';
import { hasWaitingMessages } from '#/services/chats/waitingRoom';
import { confirm } from '#/services/dialogs/confirm';

/** How long what was just changed may take to be saved. */
const PATIENCE_MS = 5000;

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const { isBusy, run } = useBusy();
  const { uploadStatus } = useFeedPostSubmit();

  const askAbout = (loss: 'pendingPost' | 'waitingMessages' | 'unsavedChanges') =>
    confirm({
      title: t(`settings.logout.${loss}.title`),
      message: t(`settings.logout.${loss}.message`),
      action: t('settings.logout.label'),
    });

  const leave = async () => {
    if (uploadStatus !== 'idle' && !(await askAbout('pendingPost'))) return;
    if (hasWaitingMessages() && !(await askAbout('waitingMessages'))) return;
    if (!(await areChangesMade(PATIENCE_MS)) && !(await askAbout('unsavedChanges'))) return;
    await signOut();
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
