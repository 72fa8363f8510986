import { useGetNotificationPreferencesQuery } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { transformNotificationPreferences } from '#/transformers/account/notificationPreferences';
import { changeNotificationPreferences } from './changeNotificationPreferences';

export function useNotificationPreferences() {
  const profileId = useActiveProfileId() ?? 0;
  const query = useGetNotificationPreferencesQuery({ profileId }, { enabled: profileId !== 0 });
  return {
    query,
    data: transformNotificationPreferences(query.data),
    updateNotificationPreferences: changeNotificationPreferences,
    refetchNotificationPreferences: query.refetch,
  };
}
