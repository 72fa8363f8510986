import { StyleSheet, View } from 'react-native';

import { FormButtonContainer } from '#/components/auth-form/FormButtonContainer';
import { FormTitle } from '#/components/auth-form/FormTitle';
import { Icon } from '#/components/icons/Icon';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { openStore } from '#/services/controlled-update/openStore';
import { AnimatedButton } from '../frame/AnimatedButton';

/** The backend asks for something that this version can't show. */
export function ForceUpdatePage() {
  const { t } = useLocalization();
  return (
    <View style={[styles.page, useFrame()]}>
      <FormTitle
        icon={<Icon name="appDownload" size={40} />}
        title={t('onboarding.forceUpdate.title')}
        description={t('onboarding.forceUpdate.subtitle')}
      />
      <FormButtonContainer>
        <AnimatedButton label={t('onboarding.forceUpdate.updateNow')} onPress={openStore} />
      </FormButtonContainer>
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
