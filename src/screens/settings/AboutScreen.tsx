import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { SettingsOption } from '#/components/settings/SettingsOption';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserSettings } from '#/hooks/user/useUser';
import { appInfo } from '#/platform/app-info';
import { downloadUpdate, updates, useUpdates } from '#/platform/updates';
import { startUpdate } from '#/services/updates/startUpdate';
import { Color } from '#/theme/Color';

export function AboutScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const { termsAndConditionsURL, privacyPolicyURL } = useUserSettings();
  const { isUpdatePending } = useUpdates();
  const paddingBottom = useContentBottomPadding();
  const missing = t('settings.notAvailable');
  useFocusEffect(useCallback(() => void checkForUpdate(), []));

  return (
    <View style={[SettingsStyles.container, { paddingBottom }]}>
      <View style={SettingsStyles.options}>
        <SettingsOptionsCard>
          <SettingsOption
            label={t('settings.termsAndConditions.label')}
            value={termsAndConditionsURL ? undefined : missing}
            onPress={() => navigation.navigate('SettingsTermsAndConditions')}
          />
          <SettingsOption
            label={t('settings.privacyPolicy.label')}
            value={privacyPolicyURL ? undefined : missing}
            onPress={() => navigation.navigate('SettingsPrivacyPolicy')}
          />
        </SettingsOptionsCard>
      </View>
      <View style={styles.footer}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
          {t('settings.about.version')}
        </OBText>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
          {`${appInfo.version}(${appInfo.buildNumber ?? ''})`}
        </OBText>
        {updates.updateId && (
          <OBText variant="10RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
            {updates.updateId}
          </OBText>
        )}
        {isUpdatePending && (
          <PressableOpacity haptic="impactHeavy" style={styles.update} onPress={applyUpdate}>
            <OBText variant="14BoldParagraph" color={Color.BLUE_LIGHT} transform="uppercase">
              {t('settings.about.update')}
            </OBText>
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const logAs = (message: string) => (error: unknown) => LoggerService.error(message, { error });

const checkForUpdate = async () =>
  updates.isEnabled && downloadUpdate().catch(logAs('Error checking update'));
const applyUpdate = () => void startUpdate().catch(logAs('Error applying update'));

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 4 },
  update: { marginTop: 12, paddingVertical: 8 },
});
