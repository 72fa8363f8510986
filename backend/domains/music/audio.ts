import type { FastifyInstance } from 'fastify';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { MEDIA, sendRange } from '../../core/files';
import type { World } from '../../core/world';
import { PREVIEW_SECONDS, releases, type Release } from './state';

const SLOW_MS = 4000;

const SAMPLES_PER_SECOND = 44_100;
const SAMPLES_PER_FRAME = 1152;
const BYTES_PER_SECOND = 12_000;
const FRAME_BYTES = 313;

/** The loop again and again, cut after a whole frame; a frame is one byte longer when its padding bit is set. */
export function repeat(loop: Buffer, seconds: number) {
  const track = Buffer.alloc(seconds * BYTES_PER_SECOND + loop.length, loop);
  let end = 0;
  for (let left = (seconds * SAMPLES_PER_SECOND) / SAMPLES_PER_FRAME; left > 0; left--) {
    end += FRAME_BYTES + ((track[end + 2]! >> 1) & 1);
  }
  return track.subarray(0, end);
}

/** The sound of a track, as far as `seconds`. */
export const readAudio = ({ loop }: Release, seconds: number) =>
  repeat(readFileSync(join(MEDIA, 'tracks', `${loop}.mp3`)), seconds);

export function audioRoutes(server: FastifyInstance, world: () => World) {
  server.get<{ Params: { name: string } }>('/files/audio/:name', async (request, reply) => {
    const [, id, preview] = /^(\d+)(-preview)?\.mp3$/.exec(request.params.name) ?? [];
    const track = releases(world()).get(Number(id));
    if (!track?.loop || track.fault === 'missing') return reply.code(404).send({ error: 'NOT_FOUND' });

    if (track.fault === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOW_MS));
    const seconds = preview ? Math.min(PREVIEW_SECONDS, track.duration) : track.duration;
    reply.header('Cache-Control', 'public, max-age=86400');
    return sendRange(request, reply, readAudio(track, seconds), 'audio/mpeg');
  });
}
