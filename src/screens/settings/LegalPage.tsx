import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Waiting } from '#/components/placeholders/Waiting';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserSettings } from '#/hooks/user/useUser';
import { isSafeLink } from '#/platform/links/isSafeLink';
import { WebPage } from '#/platform/web-page';
import { MainStyles } from '#/theme/layout';

export function TermsAndConditionsScreen() {
  const { t } = useLocalization();
  const { termsAndConditionsURL } = useUserSettings();
  return <LegalPage title={t('settings.termsAndConditions.label')} url={termsAndConditionsURL} />;
}

export function PrivacyPolicyScreen() {
  const { t } = useLocalization();
  const { privacyPolicyURL } = useUserSettings();
  return <LegalPage title={t('settings.privacyPolicy.label')} url={privacyPolicyURL} />;
}

function LegalPage({ title, url = '' }: { title: string; url?: string }) {
  const { isOfflineMode } = useOfflineMode();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  // Without a connection browsers load a page of their own, which counts as shown.
  const hasFailed = state === 'failed' || (state === 'loading' && isOfflineMode);

  if (!isSafeLink(url)) return <ErrorPlaceholder />;
  if (hasFailed) return <ErrorPlaceholder onRetry={() => setState('loading')} />;
  return (
    <View style={MainStyles.fill}>
      <WebPage
        url={url}
        title={title}
        style={SettingsStyles.webview}
        onLoad={() => setState((current) => (current === 'failed' ? current : 'shown'))}
        onError={() => setState('failed')}
      />
      {state === 'loading' && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <Waiting />
        </View>
      )}
    </View>
  );
}
