import { actingProfile } from '../../core/acting';
import type { Context, Domain } from '../../core/domain';
import { pageOf, paginated } from '../../core/lists';
import type { MutationHideItemStreamsArgs } from '../../core/schemaTypes';
import { withArtwork } from '../collectables/sales';
import { isGateMet } from '../sharing';
import { audioRoutes } from './audio';
import { hidePlays, playsOf } from './listening';
import { findReleases, releases } from './state';
import { itemOf } from './view';

const SHOWN_ON_PAGE = 5;
/** How many of others' plays are visible before enough friends have been invited. */
const CLEAR_PLAYS = 3;

function streamsOf(context: Context, profileId: number, page: Parameters<typeof pageOf>[1]) {
  const { world } = context;
  const viewer = actingProfile(context);
  const isOpen = viewer === profileId || isGateMet(world, viewer, 'DspRecentlyPlayed');
  const heard = playsOf(world, profileId, viewer).map((play, place) => ({
    ...play,
    isBlurred: !isOpen && place >= CLEAR_PLAYS,
  }));
  return paginated(heard, page, ({ itemId, ...play }) => ({
    ...play,
    item: itemOf(world, releases(world).get(itemId)!, 'SPOTIFY'),
  }));
}

const setHidden =
  (hidden: boolean) =>
  (_: unknown, { input }: MutationHideItemStreamsArgs, context: Context) =>
    hidePlays(context.world, actingProfile(context), input.streamIds, hidden);

export const musicDomain: Domain = {
  name: 'music',
  routes: audioRoutes,
  resolvers: {
    Query: {
      item: (_, { itemId, itemReleaseId }, { world }) => {
        const release = releases(world).get(itemId);
        if (!release) return null;
        return itemOf(world, withArtwork(world, release, itemReleaseId ?? release.itemReleaseId));
      },
      items: (_, { itemId }: { itemId: number[] }, { world }) =>
        itemId.flatMap((id) => releases(world).get(id) ?? []).map((release) => itemOf(world, release)),
      searchItems: (_, { query, ...page }, { world }) =>
        pageOf(findReleases(world, query), page).map((release) => itemOf(world, release)),
      publicProfileItemStreams: (_, { profileId, ...page }, context) => streamsOf(context, profileId, page),
    },
    Mutation: {
      hideItemStreams: setHidden(true),
      unhideItemStreams: setHidden(false),
    },
    PublicProfilePage: {
      streamed: ({ profile }, _args, context) => streamsOf(context, profile.id, { take: SHOWN_ON_PAGE }),
    },
  },
};
