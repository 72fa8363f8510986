import { FeaturedInInfiniteList } from '#/components/collectables/FeaturedInInfiniteList';
import { useGetPaginatedPublicProfileGrids } from '#/hooks/collectables/useFeaturedInWalls';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import type { ScreenProps } from '#/navigation/routes';

/** The walls on which something of a profile hangs. */
export function FeaturedInScreen({ route }: ScreenProps<'FeaturedIn'>) {
  const { profileId, featuredInCount } = route.params;
  const walls = useGetPaginatedPublicProfileGrids({ profileId });
  useOwnerTitle(profileId);
  return <FeaturedInInfiniteList of={walls} featuredInCount={featuredInCount} />;
}
