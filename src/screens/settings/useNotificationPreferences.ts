import {
  UpdateNotificationPreferencesDocument,
  useGetNotificationPreferencesQuery,
  type GetNotificationPreferencesQuery,
} from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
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
      sendsAll: true,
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
        const shown = queryClient.getQueryData<Answer>(key);
        if (!shown?.profile) throw new ObluneHttpError({ message: 'Nothing has been loaded yet' });
        const preferences = transformNotificationPreferences(shown);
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
