import type { CollaborationFragment, GetItemTrackPageQuery } from '#/api/oblune/graphql/generated';
import { transformPaginatedInvestorFeedPost } from '#/transformers/feed/transformMusicFeedPost';
import { transformPaginatedItemSupporter } from './supporter';
import { transformPaginatedGrids } from './transformGrid';
import { transformItemStatistics } from './transformItem';

/** Somebody who has made a track. */
export interface Collaborator {
  profileId: number;
  handle: string;
  name: string;
  picture: string | null;
  avatarColourMix: number;
}

const transformCollaboration = (record: CollaborationFragment | null | undefined) => ({
  collaborators: (record?.collaborators ?? []).map(
    ({ profileId, handle, displayName, picture, avatarColourMix }): Collaborator => ({
      profileId,
      handle,
      name: displayName,
      picture: picture ?? null,
      avatarColourMix,
    }),
  ),
});

/** All that the player shows about a track. */
export function transformItemTrackPage({ itemTrackPage: page }: GetItemTrackPageQuery) {
  const { ratings } = page;
  return {
    collaboration: transformCollaboration(page.collaboration),
    supporters: transformPaginatedItemSupporter(page.supporters),
    featuredIn: transformPaginatedGrids(page.featuredIn),
    posts: transformPaginatedInvestorFeedPost(page.posts),
    statistics: page.statistics ? transformItemStatistics(page.statistics) : null,
    // Null as long as nobody has rated it.
    ratings:
      ratings?.average == null
        ? null
        : {
            average: ratings.average,
            scores: (ratings.scores ?? []).map(({ score, value }) => ({ score, value })),
            formattedAverage: ratings.average.toFixed(2),
          },
  };
}

export type ItemTrackPage = ReturnType<typeof transformItemTrackPage>;
