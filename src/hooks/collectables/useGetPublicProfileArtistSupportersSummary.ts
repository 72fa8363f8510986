import { useQuery } from '@tanstack/react-query';

import { GetPublicProfileArtistSupportersDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { transformArtistSupporters, type Supporter } from '#/transformers/item/supporter';

/** How many collectors are looked through. */
const TAKE = 50;

export interface MainCollectors {
  firstSupporter?: Supporter;
  topSupporter?: Supporter;
}

/** The one with the most; among equals the first in the list. */
const best = (supporters: Supporter[], valueOf: (supporter: Supporter) => number) =>
  [...supporters].sort((one, other) => valueOf(other) - valueOf(one))[0];

/** The collectors whom an artist's room and pages name. */
export function useGetPublicProfileArtistSupportersSummary({ profileId }: { profileId?: number | null }) {
  const { data, ...query } = useQuery({
    queryKey: [InvalidateQueryKeys.GetPublicProfileArtistSupporters, 'summary', profileId],
    queryFn: async (): Promise<MainCollectors> => {
      const variables = { profileId: profileId!, take: TAKE, skip: 0 };
      const answer = await obluneFetch(GetPublicProfileArtistSupportersDocument, variables)();
      const supporters = transformArtistSupporters(answer.publicProfileArtistSupporters.data);
      return {
        firstSupporter: best(supporters, ({ supportingSince }) => -supportingSince.getTime()),
        topSupporter: best(supporters, ({ amountSpent }) => amountSpent),
      };
    },
    enabled: !!profileId,
  });
  return { ...query, mainCollectors: data };
}
