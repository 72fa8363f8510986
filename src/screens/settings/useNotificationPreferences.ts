import { useEffect, useMemo } from 'react';

import {
  UpdateNotificationPreferencesDocument,
  useGetNotificationPreferencesQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { createSaveQueue } from '#/core/query/createSaveQueue';
import { queryClient } from '#/core/query/queryClient';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import {
  toAnalyticsProperties,
  transformNotificationPreferences,
  type NotificationPreferences,
} from './notificationPreferences';

const createSaves = (profileId: number) =>
  createSaveQueue<NotificationPreferences>(async (preferences) => {
    await obluneFetch(UpdateNotificationPreferencesDocument, { input: { profileId, ...preferences } })();
    queryClient.setQueryData(useGetNotificationPreferencesQuery.getKey({ profileId }), {
      profile: { notificationPreferences: preferences },
    });
    Analytics.trackEvent(AnalyticsEvent.NOTIFICATION_PREFERENCES_UPDATED, toAnalyticsProperties(preferences));
  });

export function useNotificationPreferences() {
  const profileId = useActiveProfileId() ?? 0;
  const { data, isPending, isPaused, refetch } = useGetNotificationPreferencesQuery(
    { profileId },
    { enabled: profileId !== 0 },
  );

  // An answer without the profile says nothing about its choices: shown as all on, they would be saved like
  // that.
  const isLoaded = !!data?.profile;

  // One queue for as long as the screen stands, or two quick changes would undo each other.
  const saves = useMemo(() => createSaves(profileId), [profileId]);
  useEffect(() => {
    if (isLoaded) saves.accept(transformNotificationPreferences(data));
  }, [data, isLoaded, saves]);

  return {
    data: transformNotificationPreferences(data),
    isLoaded,
    hasFailed: !isLoaded && (!isPending || isPaused),
    /** Saves all choices, with these ones changed. */
    updateNotificationPreferences: (change: Partial<NotificationPreferences>) =>
      saves.enqueue((preferences) => ({ ...preferences, ...change })),
    refetchNotificationPreferences: refetch,
  };
}
