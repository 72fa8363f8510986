import type { FastifyInstance } from 'fastify';

import { escapeHtml, servicePage } from '../../core/pages';
import type { World } from '../../core/world';
import { releases } from '../music/state';

const SERVICES: Record<string, string> = { spotify: 'Spotify', 'apple-music': 'Apple Music' };

export const storePageOf = (world: World, trackId: number) =>
  `${world.origin}/services/music/apple-music/track/${trackId}`;

/** What opens in the other app: a single track's page on each service. */
export function trackPages(server: FastifyInstance, world: () => World) {
  server.get<{ Params: { service: string; id: string } }>(
    '/services/music/:service/track/:id',
    ({ params: { service, id } }, reply) => {
      const name = SERVICES[service];
      if (!name) return reply.code(404).send({ error: 'NOT_FOUND' });
      const track = releases(world()).get(Number(id));
      const title = track ? `${track.name} by ${track.artistName}` : `Track ${id}`;
      const content = `<main><h1>${escapeHtml(title)}</h1><p>This page plays ${name}.</p></main>`;
      return reply.type('text/html; charset=utf-8').send(servicePage(title, content));
    },
  );

  server.get<{ Querystring: { id?: string } }>('/services/music-search/lookup', ({ query }) => {
    const track = releases(world()).get(Number(query.id));
    const results = track
      ? [
          {
            trackId: track.id,
            trackName: track.name,
            artistName: track.artistName,
            trackViewUrl: storePageOf(world(), track.id),
          },
        ]
      : [];
    return { resultCount: results.length, results };
  });
}
