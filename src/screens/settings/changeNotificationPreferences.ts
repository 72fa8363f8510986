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
} from '#/transformers/account/notificationPreferences';

type Answer = GetNotificationPreferencesQuery;

const KIND = 'notification-preferences';

/** What was changed, on top of what holds by now, also on other devices: the backend takes only all choices at once. */
export function changeNotificationPreferences(changed: Partial<NotificationPreferences>) {
  const profileId = AppAtomStore.get(ActiveProfileIdAtom) ?? 0;
  const queryKey = operationKey('GetNotificationPreferences', { profileId });

  async function send(request: RequestOptions) {
    const { session } = request;
    const now = await obluneFetch(GetNotificationPreferencesDocument, { profileId }, { session })();
    if (!now.profile) throw new ObluneHttpError({ message: 'Nothing has been loaded yet' });
    const allChanged = keptOf(KIND).map(({ body }) => body);
    const preferences = Object.assign(transformNotificationPreferences(now), ...allChanged);
    const variables = { input: { profileId, ...preferences } };
    await obluneFetch(UpdateNotificationPreferencesDocument, variables, request)();
    Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_PREFERENCES_UPDATED, toAnalyticsProperties(preferences));
  }

  return change({
    of: 'notification preferences',
    input: changed,
    keep: { kind: KIND, id: Object.keys(changed).join(), body: changed },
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
