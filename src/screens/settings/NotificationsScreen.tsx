import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { LoggerService } from '#/core/logger/LoggerService';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { NotificationOption } from './NotificationOption';
import { NOTIFICATION_KEYS, type NotificationKey } from './notificationPreferences';
import { useNotificationPreferences } from './useNotificationPreferences';

export function NotificationsScreen() {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const paddingBottom = useContentBottomPadding();
  const { data, isLoaded, hasFailed, updateNotificationPreferences, refetchNotificationPreferences } =
    useNotificationPreferences();
  useFocusEffect(
    useCallback(() => Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_PREFERENCES_VISITED), []),
  );

  const change = async (key: NotificationKey) => {
    try {
      await updateNotificationPreferences({ [key]: !data[key] });
      await refetchNotificationPreferences();
    } catch (error) {
      LoggerService.error('Error updating notification preferences', { error });
      showToast({ title: t('common.errors.tryAgain') });
    }
  };

  if (hasFailed) return <ErrorPlaceholder onRetry={refetchNotificationPreferences} />;
  return (
    <ScrollView contentContainerStyle={{ paddingBottom }}>
      <View style={SettingsStyles.container}>
        <SettingsOptionsCard>
          {NOTIFICATION_KEYS.map((key) => (
            <NotificationOption
              key={key}
              notificationKey={key}
              label={t(`settings.notifications.${key}`)}
              enabled={data[key]}
              disabled={!isLoaded}
              onPress={(pressed) => void change(pressed)}
            />
          ))}
        </SettingsOptionsCard>
      </View>
    </ScrollView>
  );
}
