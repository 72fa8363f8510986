import { useState } from 'react';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useFeedPostSubmit } from '#/hooks/feed/useFeedPostSubmit';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { confirm } from '#/services/dialogs/confirm';

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const [isLeaving, setIsLeaving] = useState(false);

  const { uploadStatus } = useFeedPostSubmit();

  const askAboutPost = () =>
    confirm({
      title: t('settings.logout.pendingPost.title'),
      message: t('settings.logout.pendingPost.message'),
      action: t('settings.logout.label'),
    });

  const leave = async () => {
    if (uploadStatus !== 'idle' && !(await askAboutPost())) return;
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
