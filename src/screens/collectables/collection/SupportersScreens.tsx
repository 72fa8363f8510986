import { GetPublicProfileArtistSupportersDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ItemSupportersInfiniteList } from '#/components/collectables/ItemSupportersInfiniteList';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { usePaginatedProps } from '#/hooks/lists/usePaginatedProps';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { transformArtistSupporters } from '#/transformers/item/supporter';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';

/** Who has collected something by an artist, page by page. */
function usePaginatedPublicProfileArtistSupporters({ profileId = 0 }: { profileId?: number }) {
  const activeProfileId = useActiveProfileId();
  return usePaginatedProps({
    key: [InvalidateQueryKeys.GetPublicProfileArtistSupporters, 'paginated', activeProfileId, profileId],
    async fetchData(page) {
      const variables = { profileId, take: DEFAULT_TAKE_LIST, skip: page * DEFAULT_TAKE_LIST };
      const answer = await obluneFetch(GetPublicProfileArtistSupportersDocument, variables)();
      return transformArtistSupporters(answer.publicProfileArtistSupporters.data);
    },
    initialPageNumber: 0,
    pageSize: DEFAULT_TAKE_LIST,
    enabled: !!activeProfileId && !!profileId,
    options: { gcTime: 0 },
  });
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
