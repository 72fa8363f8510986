import {
  GetNotificationPreferencesDocument,
  UpdateNotificationPreferencesDocument,
  type GetNotificationPreferencesQuery,
} from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch, type RequestOptions } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { change } from '#/services/changes/change';
import { keptOf } from '#/services/changes/kept';
import { ActiveProfileIdAtom } from '#/states/User/userAtoms';
import {
  toAnalyticsProperties,
  transformNotificationPreferences,
  type NotificationPreferences,
} from './notificationPreferences';

type Answer = GetNotificationPreferencesQuery;

const KIND = 'notification-preferences';

/** Saves all choices, with these ones changed. */
export function changeNotificationPreferences(changed: Partial<NotificationPreferences>) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom) ?? 0;
  const queryKey = operationKey('GetNotificationPreferences', { profileId });

  async function send(request: RequestOptions) {
    const queryFn = obluneFetch(
      GetNotificationPreferencesDocument,
      { profileId },
      { session: request.session },
    );
    await queryClient.ensureQueryData({ queryKey, queryFn });
    // With all changes that are shown by now.
    const shown = queryClient.getQueryData<Answer>(queryKey);
    if (!shown?.profile) throw new ObluneHttpError({ message: 'Nothing has been loaded yet' });
    const preferences = transformNotificationPreferences(shown);
    const variables = { input: { profileId, ...preferences } };
    await obluneFetch(UpdateNotificationPreferencesDocument, variables, request)();
    Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_PREFERENCES_UPDATED, toAnalyticsProperties(preferences));
  }

  return change({
    of: 'notification preferences',
    input: changed,
    // All that wait are kept as one.
    keep: { kind: KIND, id: 'all', body: { ...keptOf<typeof changed>(KIND)[0]?.body, ...changed } },
    sendsAll: true,
    show: [
      {
        key: queryKey,
        update: (answer: Answer): Answer => ({
          ...answer,
          profile: answer.profile && {
            ...answer.profile,
            notificationPreferences: { ...transformNotificationPreferences(answer), ...changed },
          },
        }),
      },
    ],
    send,
    refresh: () => queryClient.invalidateQueries({ queryKey }),
  });
}
