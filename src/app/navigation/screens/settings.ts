import { lazyScreen, type ScreenList } from '../lazyScreen';

export const settingsScreens: ScreenList = {
  Settings: lazyScreen(() => import('#/screens/settings/SettingsScreen'), 'SettingsScreen'),
  SettingsAccount: lazyScreen(() => import('#/screens/settings/AccountScreen'), 'AccountScreen'),
  SettingsPreferences: lazyScreen(() => import('#/screens/settings/PreferencesScreen'), 'PreferencesScreen'),
  SettingsBlockedAccounts: lazyScreen(
    () => import('#/screens/settings/BlockedAccountsScreen'),
    'BlockedAccountsScreen',
  ),
  SettingsNotifications: lazyScreen(
    () => import('#/screens/settings/NotificationsScreen'),
    'NotificationsScreen',
  ),
  SettingsContactUs: lazyScreen(() => import('#/screens/settings/ContactUsScreen'), 'ContactUsScreen'),
  SettingsAbout: lazyScreen(() => import('#/screens/settings/AboutScreen'), 'AboutScreen'),
  SettingsTermsAndConditions: lazyScreen(
    () => import('#/screens/settings/LegalPage'),
    'TermsAndConditionsScreen',
  ),
  SettingsPrivacyPolicy: lazyScreen(() => import('#/screens/settings/LegalPage'), 'PrivacyPolicyScreen'),
  SettingsDebug: lazyScreen(() => import('#/screens/debug/DebugScreen'), 'DebugScreen'),
  UserFeedback: lazyScreen(() => import('#/screens/feedback/UserFeedbackStack'), 'UserFeedbackStack'),
};
