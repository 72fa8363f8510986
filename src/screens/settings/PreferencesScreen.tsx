import { useAtom } from 'jotai';
import { View } from 'react-native';

import { Toggle } from '#/components/inputs/Toggle';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { ShakeToSendFeedbackEnabledAtom } from '#/states/Feedback/feedbackAtoms';

export function PreferencesScreen() {
  const { t } = useLocalization();
  const [isEnabled, setIsEnabled] = useAtom(ShakeToSendFeedbackEnabledAtom);

  const toggle = (enabled: boolean) => {
    setIsEnabled(enabled);
    Analytics.trackEvent(AnalyticsEvent.SETTINGS_SHAKE_TO_SEND_FEEDBACK_UPDATED, { enabled });
  };

  const label = t('settings.preferences.shakeToSendFeedback');
  return (
    <View style={SettingsStyles.container}>
      <SettingsOptionsCard>
        <SettingsOptionsCard.Row>
          <OBText variant="14BoldParagraph">{label}</OBText>
          <Toggle aria-label={label} enabled={isEnabled} onToggle={toggle} />
        </SettingsOptionsCard.Row>
      </SettingsOptionsCard>
    </View>
  );
}
