import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { ScrollView, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded } from '#/components/placeholders/Loaded';
import { SettingsOptionsCard } from '#/components/settings/SettingsOptionsCard';
import { SettingsStyles } from '#/components/settings/SettingsStyles';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { NOTIFICATION_KEYS } from '#/transformers/account/notificationPreferences';
import { NotificationOption } from './NotificationOption';
import { useNotificationPreferences } from './useNotificationPreferences';

export function NotificationsScreen() {
  const { t } = useLocalization();
  const paddingBottom = useContentBottomPadding();
  const { query, data, updateNotificationPreferences } = useNotificationPreferences();
  useFocusEffect(
    useCallback(() => Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_PREFERENCES_VISITED), []),
  );

  const drawOptions = (isThere: boolean) => (
    <ScrollView contentContainerStyle={{ paddingBottom }}>
      <View style={SettingsStyles.container}>
        <SettingsOptionsCard>
          {NOTIFICATION_KEYS.map((key) => (
            <NotificationOption
              key={key}
              notificationKey={key}
              label={t(`settings.notifications.${key}`)}
              enabled={isThere ? data[key] : undefined}
              onPress={() => void updateNotificationPreferences({ [key]: !data[key] })}
            />
          ))}
        </SettingsOptionsCard>
      </View>
    </ScrollView>
  );
  return (
    <Loaded
      of={query}
      waiting={drawOptions(false)}
      // An answer without the profile says nothing about its choices.
      isEmpty={({ profile }) => !profile}
      empty={<ErrorPlaceholder onRetry={query.refetch} />}
    >
      {() => drawOptions(true)}
    </Loaded>
  );
}
