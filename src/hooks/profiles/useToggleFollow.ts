import {
  FollowProfileDocument,
  UnfollowProfileDocument,
  type GetPublicProfilePageQuery,
  type IsFollowingProfileQuery,
  type PublicProfileFragment,
} from '#/api/oblune/graphql/generated';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getCurrentRouteName } from '#/navigation/getCurrentRouteName';
import { change, operation } from '#/services/changes/change';
import { patchPage } from '#/transformers/profile/profilePageUpdates';
import { useFollowAnalytics, type FollowInfo } from './useFollowAnalytics';

interface Follow {
  followeeId: number;
  /** As the caller shows it. */
  isFollowing: boolean;
  followInfo: FollowInfo;
}

const patchProfile =
  (patch: (profile: PublicProfileFragment) => Partial<PublicProfileFragment>) =>
  (cached: GetPublicProfilePageQuery) =>
    patchPage(cached, ({ profile }) => ({ profile: { ...profile, ...patch(profile) } }));

type Statistics = PublicProfileFragment['statistics'];

const countOn = (statistics: Statistics, step: number) =>
  statistics && { ...statistics, followers: Math.max((statistics.followers ?? 0) + step, 0) };

const readStatistics = (profileId?: number) =>
  queryClient.getQueryData<GetPublicProfilePageQuery>(operationKey('GetPublicProfilePage', { profileId }))
    ?.publicProfilePage?.profile.statistics;

const invalidateFollow = ({ profileId, followeeId }: { profileId?: number; followeeId: number }) =>
  [
    operationKey('isFollowingProfile', { profileId, followeeId }),
    operationKey('GetPublicProfilePage', { profileId: followeeId }),
    operationKey('GetPublicProfilePage', { profileId }),
    operationKey('PaginatedPublicProfileFollows', { profileId: followeeId }),
    operationKey('PaginatedPublicProfileFollows', { profileId }),
    operationKey('GetPublicProfileFollows', { profileId: followeeId }),
  ].forEach((queryKey) => void queryClient.invalidateQueries({ queryKey }));

/** Follows somebody or stops it. Every button and count of the two shows it at once. */
export function useToggleFollow({ followeeId, isFollowing, followInfo }: Follow) {
  const profileId = useActiveProfileId();
  const { trackProfileFollowedEvent, trackProfileUnfollowedEvent } = useFollowAnalytics();
  const toggle = async (follows: boolean) => {
    const step = follows ? 1 : -1;
    const followees = Math.max((readStatistics(profileId)?.followees ?? 0) + step, 0);
    // The button shows what the profile's page said while this isn't loaded.
    queryClient.setQueryData<IsFollowingProfileQuery>(
      operationKey('isFollowingProfile', { profileId, followeeId }),
      (known) => known ?? { isFollowingProfile: !follows },
    );
    await change<unknown>({
      of: `follow ${followeeId}`,
      isRepeatable: true,
      ...(follows
        ? operation(FollowProfileDocument, { input: { profileId: profileId!, followeeIds: [followeeId] } })
        : operation(UnfollowProfileDocument, { input: { profileId: profileId!, followeeId } })),
      show: [
        {
          key: operationKey('isFollowingProfile', { profileId, followeeId }),
          update: () => ({ isFollowingProfile: follows }),
        },
        {
          key: operationKey('GetPublicProfilePage', { profileId: followeeId }),
          update: patchProfile(({ statistics, isFollowing: isShown }) =>
            isShown === follows ? {} : { isFollowing: follows, statistics: countOn(statistics, step) },
          ),
        },
        {
          key: operationKey('GetPublicProfilePage', { profileId }),
          update: patchProfile(({ statistics }) => ({
            statistics: statistics && { ...statistics, followees },
          })),
        },
      ],
      refresh: () => invalidateFollow({ profileId, followeeId }),
    });
    if (follows) {
      const place = { followed_profile_id: followeeId, screen_source: getCurrentRouteName() };
      trackProfileFollowedEvent({ ...place, ...followInfo });
    } else {
      trackProfileUnfollowedEvent({ unfollowed_profile_id: followeeId, ...followInfo });
    }
  };

  return {
    async onToggleFollow() {
      if (!profileId) return;
      // A failure has already been reported.
      await toggle(!isFollowing).catch(() => {});
    },
  };
}
