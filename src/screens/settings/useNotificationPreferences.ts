import {
  UpdateNotificationPreferencesDocument,
  useGetNotificationPreferencesQuery,
  type GetNotificationPreferencesQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { readConfirmed } from '#/core/query/showChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change } from '#/services/changes/change';
import {
  toAnalyticsProperties,
  transformNotificationPreferences,
  type NotificationPreferences,
} from './notificationPreferences';

type Answer = GetNotificationPreferencesQuery;

export function useNotificationPreferences() {
  const profileId = useActiveProfileId() ?? 0;
  const key = operationKey('GetNotificationPreferences', { profileId });
  const query = useGetNotificationPreferencesQuery({ profileId }, { enabled: profileId !== 0 });

  const updateNotificationPreferences = (changed: Partial<NotificationPreferences>) =>
    change({
      of: 'notification preferences',
      input: changed,
      isRepeatable: true,
      show: [
        {
          key,
          update: (answer: Answer): Answer => ({
            ...answer,
            profile: answer.profile && {
              ...answer.profile,
              notificationPreferences: { ...transformNotificationPreferences(answer), ...changed },
            },
          }),
        },
      ],
      async send(request) {
        // All choices are sent at once, so the others have to be what the backend holds.
        const confirmed = readConfirmed<Answer>(key);
        if (!confirmed?.profile) throw new Error('Nothing has been loaded yet');
        const preferences = { ...transformNotificationPreferences(confirmed), ...changed };
        const variables = { input: { profileId, ...preferences } };
        await obluneFetch(UpdateNotificationPreferencesDocument, variables, request)();
        Analytics.trackEvent(
          AnalyticsEvent.NOTIFICATION_PREFERENCES_UPDATED,
          toAnalyticsProperties(preferences),
        );
      },
      refresh: () => queryClient.invalidateQueries({ queryKey: key }),
    });

  return {
    query,
    data: transformNotificationPreferences(query.data),
    /** Saves all choices, with these ones changed. */
    updateNotificationPreferences,
    refetchNotificationPreferences: query.refetch,
  };
}
