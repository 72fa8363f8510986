import { View } from 'react-native';

import { SettingsOption } from '#/components/settings/SettingsOption';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserSettings } from '#/hooks/user/useUser';

export function ContactUsScreen() {
  const { t } = useLocalization();
  const { supportEmail, whatsAppNumber } = useUserSettings();
  const missing = t('settings.notAvailable');
  const { openEmail, openWhatsApp } = useContactUs();
  return (
    <View style={SettingsStyles.container}>
      <SettingsOptionsCard>
        <SettingsOption
          label={t('settings.contactUs.emailUs')}
          value={supportEmail ? undefined : missing}
          onPress={() => openEmail()}
        />
        <SettingsOption
          label={t('settings.contactUs.whatsAppUs')}
          value={whatsAppNumber ? undefined : missing}
          onPress={openWhatsApp}
        />
      </SettingsOptionsCard>
    </View>
  );
}
