import type { FastifyInstance } from 'fastify';

import { escapeHtml, servicePage } from '../../core/pages';
import type { World } from '../../core/world';
import { feed, type FeedSong } from '../feed/state';
import { releases, withWords } from '../music/state';

const SEARCH_LIMIT = 20;

const SERVICES: Record<string, string> = { spotify: 'Spotify', 'apple-music': 'Apple Music' };

const storePageOf = (world: World, trackId: number) =>
  `${world.origin}/services/music/apple-music/track/${trackId}`;

export function trackPages(server: FastifyInstance, world: () => World) {
  server.get<{ Params: { service: string; id: string } }>(
    '/services/music/:service/track/:id',
    ({ params: { service, id } }, reply) => {
      const name = SERVICES[service];
      if (!name) return reply.code(404).send({ error: 'NOT_FOUND' });
      const track = feed(world()).songs.get(Number(id));
      const title = track ? `${track.name} by ${track.artistName}` : `Track ${id}`;
      const content = `<main><h1>${escapeHtml(title)}</h1><p>This page plays ${name}.</p></main>`;
      return reply.type('text/html; charset=utf-8').send(servicePage(title, content));
    },
  );

  /** The public music store, which sells every song, wherever people have heard it. */
  const songs = () =>
    [...feed(world()).songs.values()].filter(({ id }) => releases(world()).get(id)?.type !== 'Album');
  const answer = (found: FeedSong[]) => ({
    resultCount: found.length,
    results: found.map((song) => ({
      trackId: song.id,
      trackName: song.name,
      artistName: song.artistName,
      artworkUrl100: song.pictureUrl,
      previewUrl: song.multimediaUrl,
      trackViewUrl: storePageOf(world(), song.id),
    })),
  });
  server.get<{ Querystring: { id?: string } }>('/services/music-search/lookup', ({ query }) =>
    answer(songs().filter(({ id }) => id === Number(query.id))),
  );
  server.get<{ Querystring: { term?: string; limit?: string } }>(
    '/services/music-search/search',
    ({ query: { term = '', limit } }) =>
      answer(withWords(songs(), term).slice(0, Number(limit) || SEARCH_LIMIT)),
  );
}
