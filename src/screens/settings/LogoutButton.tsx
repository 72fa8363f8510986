import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useFeedPostSubmit } from '#/hooks/feed/useFeedPostSubmit';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { hasWaitingMessages } from '#/services/chats/waitingRoom';
import { confirm } from '#/services/dialogs/confirm';

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const { isBusy, run } = useBusy();
  const { uploadStatus } = useFeedPostSubmit();

  const askAbout = (loss: 'pendingPost' | 'waitingMessages') =>
    confirm({
      title: t(`settings.logout.${loss}.title`),
      message: t(`settings.logout.${loss}.message`),
      action: t('settings.logout.label'),
    });

  const leave = async () => {
    if (uploadStatus !== 'idle' && !(await askAbout('pendingPost'))) return;
    if (hasWaitingMessages() && !(await askAbout('waitingMessages'))) return;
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
