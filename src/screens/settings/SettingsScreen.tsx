import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { SettingsOption } from '#/components/settings/SettingsOption';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { FLAGS } from '#/core/devFlags';
import { useNavigateToFeedback } from '#/hooks/feedback/useNavigateToFeedback';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useShowDebugMenu } from '#/hooks/settings/useShowDebugMenu';
import { LogoutButton } from './LogoutButton';
import { SettingsReferralCode } from './SettingsReferralCode';

const ROWS = [
  ['settings.account.label', 'SettingsAccount'],
  ['settings.preferences.label', 'SettingsPreferences'],
  ['settings.blockedAccounts.label', 'SettingsBlockedAccounts'],
  ['settings.notifications.label', 'SettingsNotifications'],
  ['settings.musicProvider.label', 'SettingsMusicProvider'],
  ['settings.ads.label', 'SettingsAds'],
  ['settings.contactUs.label', 'SettingsContactUs'],
  ['settings.about.label', 'SettingsAbout'],
] as const;

export function SettingsScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const navigateToFeedback = useNavigateToFeedback();
  const isDebugMenuShown = useShowDebugMenu();
  const paddingBottom = useContentBottomPadding();

  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom }}>
      <View style={SettingsStyles.container}>
        <SettingsReferralCode />
        <View style={SettingsStyles.options}>
          {ROWS.map(([label, route]) => (
            <SettingsOption key={route} label={t(label)} onPress={() => navigation.navigate(route)} />
          ))}
          {FLAGS.COLLECT_USER_FEEDBACK && (
            <SettingsOption
              label={t('settings.sendFeedback.label')}
              onPress={() => navigateToFeedback('settings')}
            />
          )}
          {isDebugMenuShown && (
            <SettingsOption
              label={t('settings.debug.label')}
              onPress={() => navigation.navigate('SettingsDebug')}
            />
          )}
        </View>
        <View style={SettingsStyles.footer}>
          <LogoutButton />
        </View>
      </View>
    </ScrollView>
  );
}
