import type { Domain } from '../../core/domain';
import { pageOf, paginated } from '../../core/lists';
import { storePageOf } from '../music-services/trackPages';
import { audioRoutes } from './audio';
import { collections, playsOf } from './listening';
import { findReleases, previewOf, releases } from './state';
import { itemOf } from './view';

const SEARCH_LIMIT = 20;

export const musicDomain: Domain = {
  name: 'music',
  routes(server, world) {
    audioRoutes(server, world);

    /** The public music search, which knows tracks by their previews. */
    server.get<{ Querystring: { term?: string; limit?: string } }>(
      '/services/music-search/search',
      ({ query: { term = '', limit } }) => {
        const found = findReleases(world(), term).filter(({ type }) => type === 'Track');
        const results = found.slice(0, Number(limit) || SEARCH_LIMIT).map((track) => ({
          trackId: track.id,
          trackName: track.name,
          artistName: track.artistName,
          artworkUrl100: track.artworkUrl,
          previewUrl: previewOf(world(), track),
          trackViewUrl: storePageOf(world(), track.id),
        }));
        return { resultCount: results.length, results };
      },
    );
  },
  resolvers: {
    Query: {
      item: (_, { itemId }, { world }) => {
        const release = releases(world).get(itemId);
        return release ? itemOf(world, release) : null;
      },
      items: (_, { itemId }: { itemId: number[] }, { world }) =>
        itemId.flatMap((id) => releases(world).get(id) ?? []).map((release) => itemOf(world, release)),
      searchItems: (_, { query, ...page }, { world }) =>
        pageOf(findReleases(world, query), page).map((release) => itemOf(world, release)),
      ownedPaginatedItems: (_, { profileId, resource, ...page }, { world }) => {
        const owned = (collections(world).get(profileId) ?? [])
          .map((id) => releases(world).get(id)!)
          .filter(({ type }) => type === resource);
        const { data, total } = paginated(owned, page);
        return { data: data.map((release) => itemOf(world, release)), total };
      },
      publicProfileItemStreams: (_, { profileId, ...page }, { world }) => {
        const { data, total } = paginated(playsOf(world, profileId), page);
        const streams = data.map(({ itemId, ...play }) => ({
          ...play,
          hidden: false,
          isBlurred: false,
          item: itemOf(world, releases(world).get(itemId)!, 'SPOTIFY'),
        }));
        return { data: streams, total };
      },
    },
  },
};
