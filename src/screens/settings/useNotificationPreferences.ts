import { useGetNotificationPreferencesQuery } from '#/api/oblune/graphql/generated';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { changeNotificationPreferences } from './changeNotificationPreferences';
import { transformNotificationPreferences } from '#/transformers/account/notificationPreferences';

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
