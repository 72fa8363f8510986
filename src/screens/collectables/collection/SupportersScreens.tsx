import { useInfiniteQuery } from '@tanstack/react-query';

import { GetPublicProfileArtistSupportersDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ItemSupportersInfiniteList } from '#/components/collectables/ItemSupportersInfiniteList';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { transformArtistSupporters } from '#/transformers/item/supporter';
import { DEFAULT_TAKE_LIST, getNextSkipParam } from '#/transformers/paging/paging';

/** Who has collected something by an artist, page by page. */
function usePaginatedPublicProfileArtistSupporters({ profileId }: { profileId?: number }) {
  const activeProfileId = useActiveProfileId();
  const { data, ...query } = useInfiniteQuery({
    queryKey: [InvalidateQueryKeys.GetPublicProfileArtistSupporters, 'paginated', activeProfileId, profileId],
    queryFn: async ({ pageParam: skip }) => {
      const variables = { profileId: profileId!, take: DEFAULT_TAKE_LIST, skip };
      const { publicProfileArtistSupporters: page } = await obluneFetch(
        GetPublicProfileArtistSupportersDocument,
        variables,
      )();
      return { data: transformArtistSupporters(page.data), total: page.total };
    },
    initialPageParam: 0,
    getNextPageParam: getNextSkipParam,
    enabled: !!activeProfileId && !!profileId,
    gcTime: 0,
  });
  return {
    ...query,
    data: data?.pages.flatMap((page) => page.data) ?? [],
  };
}

interface ProfileCollectorsProps {
  profileId?: number;
  collectorsCount?: number;
}

function ProfileCollectors({ profileId, collectorsCount }: ProfileCollectorsProps) {
  const supporters = usePaginatedPublicProfileArtistSupporters({ profileId });
  useOwnerTitle(profileId);
  if (!profileId) return null;
  return (
    <ItemSupportersInfiniteList
      of={supporters}
      supportersCount={collectorsCount}
      commentLayoutEnabled={false}
    />
  );
}

export const SupportersScreen = ({ route }: ScreenProps<'Supporters'>) => (
  <ProfileCollectors profileId={route.params?.profileId} collectorsCount={route.params?.supportersCount} />
);

export const Collectors = ({ route }: ScreenProps<'Collectors'>) => (
  <ProfileCollectors profileId={route.params?.profileId} collectorsCount={route.params?.collectorsCount} />
);
