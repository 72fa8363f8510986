import { useState } from 'react';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useFeedPostSubmit } from '#/hooks/feed/useFeedPostSubmit';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { hasWaitingMessages } from '#/services/chats/waitingRoom';
import { confirm } from '#/services/dialogs/confirm';

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const [isLeaving, setIsLeaving] = useState(false);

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
    setIsLeaving(true);
    await signOut();
    setIsLeaving(false);
  };

  return (
    <ObluneMonoButton
      size="large"
      colorVariant="secondary"
      label={t('settings.logout.label')}
      isLoading={isLeaving}
      onPress={() => void leave()}
    />
  );
}
