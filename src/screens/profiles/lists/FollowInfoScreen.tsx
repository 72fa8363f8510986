import { useEffect } from 'react';

import { GetPublicProfileFollowsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useAuth } from '#/hooks/auth/useAuth';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { CommonParamList, ScreenProps } from '#/navigation/routes';
import { formatHandle } from '#/transformers/formatting/names';
import { DEFAULT_TAKE_LIST as TAKE, transformPaginatedData } from '#/transformers/paging/paging';

type Params = CommonParamList['FollowInfo'];

/**
 * The cursor is the last person loaded, so that nobody is skipped when somebody leaves the list in between.
 */
const useProfileFollows = ({ profileId, direction }: Pick<Params, 'profileId' | 'direction'>) =>
  usePagedList({
    queryKey: ['PaginatedPublicProfileFollows', { profileId, type: direction }],
    async fetchPage(cursor) {
      const variables = { profileId, direction, cursor, take: TAKE };
      const { publicProfile } = await obluneFetch(GetPublicProfileFollowsDocument, variables)();
      // A profile that could not be read isn't one without followers.
      if (!publicProfile) throw new Error('The profile could not be read');
      return transformPaginatedData(publicProfile.follows, (follow) => follow);
    },
    getNextSkip: ({ data }) => (data.length < TAKE ? undefined : data.at(-1)?.profileId),
    complaint: 'Error fetching follows',
  });

export function FollowInfoScreen({ route }: ScreenProps<'FollowInfo'>) {
  const { t } = useLocalization();
  const { profileId, direction, count } = route.params;
  const list = useProfileFollows({ profileId, direction });
  useOwnerTitle(profileId);
  useRefreshOwner(profileId);

  return (
    <PressableList
      data={list.data?.pages.flatMap(({ data }) => data) ?? []}
      keyExtractor={({ profileId: id }) => String(id)}
      headerProps={{
        title: t(direction === 'Followers' ? 'profile.followers' : 'profile.following'),
        count: list.data?.pages.at(-1)?.total ?? count,
      }}
      renderItem={({ handle: name, displayName, picture, avatarColourMix }) => (
        <AvatarWithDetails
          picture={picture}
          handle={name}
          avatarColourMix={avatarColourMix}
          topText={formatHandle(name)}
          bottomText={displayName}
        />
      )}
      onPressItem={({ profileId: id, handle: name }) => navigateToProfile({ profileId: id, handle: name })}
      of={list}
      numberOfLoaders={Math.min(count || TAKE, TAKE)}
      EmptyListComponent={
        <Placeholder
          glyph="tabActivity"
          title={t(direction === 'Followers' ? 'profile.noFollowers' : 'profile.noFollowing')}
        />
      }
      onRefresh={null}
    />
  );
}

/** The counts that led here may be old. */
function useRefreshOwner(profileId: number) {
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const { refreshAuthUser } = useAuth();
  const invalidateProfile = useInvalidatePublicProfile();
  useEffect(() => {
    if (isPrivateProfile) void refreshAuthUser();
    invalidateProfile(profileId);
    // oxlint-disable-next-line react-hooks/exhaustive-deps -- once for each list, not for each new function
  }, [profileId, isPrivateProfile]);
}
