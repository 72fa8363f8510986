import { useFocusEffect } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useCallback } from 'react';
import { View } from 'react-native';

import { Toggle } from '#/components/inputs/Toggle';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { OBText } from '#/components/text/OBText';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { AdsService } from '#/services/ads/AdsService';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { IsAdsConsentGivenAtom } from '#/states/Ads/isAdsConsentGivenAtom';

async function togglePersonalizedAds() {
  try {
    const personalized_ads = await AdsService.togglePersonalizedAds();
    Analytics.trackEvent(AnalyticsEvent.AD_SETTINGS_UPDATED, { personalized_ads });
  } catch (error) {
    LoggerService.error('Settings - Error toggling personalized ads', { error });
  }
}

export function AdSettingsScreen() {
  const { t } = useLocalization();
  const isAdsConsentGiven = useAtomValue(IsAdsConsentGivenAtom) ?? false;
  useFocusEffect(useCallback(() => Analytics.trackEvent(AnalyticsEvent.AD_SETTINGS_VISITED), []));

  const label = t('settings.ads.personalizedAds');
  return (
    <View style={SettingsStyles.container}>
      <SettingsOptionsCard>
        <SettingsOptionsCard.Row>
          <OBText variant="14BoldParagraph">{label}</OBText>
          <Toggle
            aria-label={label}
            enabled={isAdsConsentGiven}
            onToggle={() => void togglePersonalizedAds()}
          />
        </SettingsOptionsCard.Row>
      </SettingsOptionsCard>
    </View>
  );
}
