import { GetPublicProfileArtistSupportersDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ItemSupportersInfiniteList } from '#/components/collectables/ItemSupportersInfiniteList';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { transformArtistSupporters } from '#/transformers/item/supporter';
import { DEFAULT_TAKE_LIST, getNextSkipOf } from '#/transformers/paging/paging';

function usePaginatedPublicProfileArtistSupporters({ profileId }: { profileId: number }) {
  const activeProfileId = useActiveProfileId();
  const query = usePagedList({
    queryKey: [InvalidateQueryKeys.GetPublicProfileArtistSupporters, 'paginated', activeProfileId, profileId],
    async fetchPage(skip) {
      const variables = { profileId, take: DEFAULT_TAKE_LIST, skip };
      const answer = await obluneFetch(GetPublicProfileArtistSupportersDocument, variables)();
      return transformArtistSupporters(answer.publicProfileArtistSupporters.data);
    },
    getNextSkip: getNextSkipOf(DEFAULT_TAKE_LIST),
    complaint: 'Error fetching artist supporters',
    enabled: !!activeProfileId,
    gcTime: 0,
  });
  return { ...query, data: query.data?.pages.flat() ?? [] };
}

interface ProfileCollectorsProps {
  profileId: number;
  collectorsCount: number;
}

function ProfileCollectors({ profileId, collectorsCount }: ProfileCollectorsProps) {
  const supporters = usePaginatedPublicProfileArtistSupporters({ profileId });
  useOwnerTitle(profileId);
  return (
    <ItemSupportersInfiniteList
      of={supporters}
      supportersCount={collectorsCount}
      commentLayoutEnabled={false}
    />
  );
}

export const SupportersScreen = ({ route }: ScreenProps<'Supporters'>) => (
  <ProfileCollectors profileId={route.params.profileId} collectorsCount={route.params.supportersCount} />
);

export const Collectors = ({ route }: ScreenProps<'Collectors'>) => (
  <ProfileCollectors profileId={route.params.profileId} collectorsCount={route.params.collectorsCount} />
);
