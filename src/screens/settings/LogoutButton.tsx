import { useState } from 'react';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { useSignOut } from '#/hooks/auth/useSignOut';
import { useLocalization } from '#/hooks/localization/useLocalization';

export function LogoutButton() {
  const { t } = useLocalization();
  const { signOut } = useSignOut();
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = async () => {
    setIsLeaving(true);
    await signOut();
    setIsLeaving(false);
  };

  return (
    <ObluneMonoButton
      size="large"
      label={t('settings.logout.label')}
      isLoading={isLeaving}
      onPress={() => void leave()}
    />
  );
}
