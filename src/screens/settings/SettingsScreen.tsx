import { useNavigation } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';

import { SettingsOption } from '#/components/settings/SettingsOption';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { FLAGS } from '#/core/devFlags';
import { useNavigateToFeedback } from '#/hooks/feedback/useNavigateToFeedback';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useShowDebugMenu } from '#/hooks/settings/useShowDebugMenu';
import type { TranslationKey } from '#/localization/translator';
import type { SettingsParamList } from '#/navigation/routes';
import { hasKey } from '#/platform/outsideServices';
import { LogoutButton } from './LogoutButton';
import { SettingsReferralCode } from './SettingsReferralCode';

type Entry = readonly [label: TranslationKey, route: keyof SettingsParamList];

const PERSONAL: Entry[] = [
  ['settings.account.label', 'SettingsAccount'],
  ['settings.preferences.label', 'SettingsPreferences'],
  ['settings.blockedAccounts.label', 'SettingsBlockedAccounts'],
  ['settings.notifications.label', 'SettingsNotifications'],
];
const SERVICES: Entry[] = [
  ['settings.musicProvider.label', 'SettingsMusicProvider'],
  ...(hasKey('APPLOVIN_SDK_KEY') ? [['settings.ads.label', 'SettingsAds'] as const] : []),
];
const HELP: Entry[] = [
  ['settings.contactUs.label', 'SettingsContactUs'],
  ['settings.about.label', 'SettingsAbout'],
];

const CARD_GAP = 8;

export function SettingsScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const navigateToFeedback = useNavigateToFeedback();
  const isDebugMenuShown = useShowDebugMenu();
  const paddingBottom = useContentBottomPadding();

  const drawEntry = ([label, route]: Entry) => (
    <SettingsOption key={route} label={t(label)} onPress={() => navigation.navigate(route)} />
  );
  return (
    <ScrollView contentContainerStyle={{ flexGrow: 1, paddingBottom }}>
      <View style={SettingsStyles.container}>
        <SettingsReferralCode />
        <View style={SettingsStyles.options}>
          <SettingsOptionsCard>{PERSONAL.map(drawEntry)}</SettingsOptionsCard>
          <SettingsOptionsCard marginTop={CARD_GAP}>{SERVICES.map(drawEntry)}</SettingsOptionsCard>
          <SettingsOptionsCard marginTop={CARD_GAP}>
            {HELP.map(drawEntry)}
            {FLAGS.COLLECT_USER_FEEDBACK && (
              <SettingsOption
                label={t('settings.sendFeedback.label')}
                onPress={() => navigateToFeedback('settings')}
              />
            )}
            {isDebugMenuShown && drawEntry(['settings.debug.label', 'SettingsDebug'])}
          </SettingsOptionsCard>
        </View>
        <View style={SettingsStyles.footer}>
          <LogoutButton />
        </View>
      </View>
    </ScrollView>
  );
}
