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
  const { openEmail, openWhatsApp } = useContactUs();
  return (
    <View style={SettingsStyles.container}>
      <SettingsOptionsCard>
        <SettingsOption
          label={t('settings.contactUs.emailUs')}
          disabled={!supportEmail}
          onPress={() => openEmail()}
        />
        <SettingsOption
          label={t('settings.contactUs.whatsAppUs')}
          disabled={!whatsAppNumber}
          onPress={openWhatsApp}
        />
      </SettingsOptionsCard>
    </View>
  );
}
