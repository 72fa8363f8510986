import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openStore } from '#/services/controlled-update/openStore';

export function AppStoreUpdateButton() {
  const { t } = useLocalization();
  const { bottom } = useSafeAreaInsets();
  return (
    <ObluneActionButton
      colorVariant="secondary"
      label={t('common.update')}
      onPress={openStore}
      style={{ height: 52, marginBottom: bottom + 55 }}
    />
  );
}
