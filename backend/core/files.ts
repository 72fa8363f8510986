import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { existsSync, readFileSync } from 'node:fs';
import { extname, join, normalize, resolve, sep } from 'node:path';
import sharp from 'sharp';

import type { World } from './world';

export const MEDIA = resolve(__dirname, '../media');

const TYPES: Record<string, string> = {
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
};

/** A file of the media folder. Nothing outside of it can be named. */
function findFile(path: string) {
  const file = normalize(join(MEDIA, path));
  return file.startsWith(MEDIA + sep) && existsSync(file) ? file : null;
}

/** Sends a part when one is asked for, as players do to jump. */
export function sendRange(request: FastifyRequest, reply: FastifyReply, body: Buffer, type: string) {
  reply.header('Accept-Ranges', 'bytes').type(type);
  const range = /^bytes=(\d*)-(\d*)$/.exec(request.headers.range ?? '');
  if (!range || (!range[1] && !range[2])) return reply.send(body);

  const last = body.length - 1;
  const start = range[1] ? Number(range[1]) : Math.max(0, body.length - Number(range[2]));
  const end = range[1] && range[2] ? Math.min(Number(range[2]), last) : last;
  if (start > last || start > end) {
    return reply.code(416).header('Content-Range', `bytes */${body.length}`).send();
  }
  return reply
    .code(206)
    .header('Content-Range', `bytes ${start}-${end}/${body.length}`)
    .send(body.subarray(start, end + 1));
}

const pictures = new Map<string, Promise<Buffer>>();

function renderPicture(file: string, width: number, quality: number) {
  const key = `${file} ${width} ${quality}`;
  const known = pictures.get(key);
  if (known) return known;
  const picture = sharp(file, { density: extname(file) === '.svg' ? 200 : undefined })
    .resize({ width, withoutEnlargement: extname(file) !== '.svg' })
    .webp({ quality: Math.min(quality, 86) })
    .toBuffer();
  pictures.set(key, picture);
  return picture;
}

const WIDEST = 2048;

/** The path below /files of an address of this backend; the service fetches nothing from elsewhere. */
function ownPath(url: string, hosts: string[]) {
  if (!URL.canParse(url)) return null;
  const { host, pathname } = new URL(url);
  return hosts.includes(host) && pathname.startsWith('/files/')
    ? decodeURIComponent(pathname.slice(7))
    : null;
}

/** Pictures, music and videos, and the service that brings a picture to the asked width. */
export function registerFiles(
  server: FastifyInstance,
  world: () => World,
  uploads: (path: string) => Buffer | null,
) {
  server.get<{ Params: { '*': string } }>('/files/*', (request, reply) => {
    const path = request.params['*'];
    const type = TYPES[extname(path)] ?? 'application/octet-stream';
    const upload = uploads(path);
    if (upload) return sendRange(request, reply, upload, type);
    const file = findFile(path);
    if (!file) return reply.code(404).send({ error: 'NOT_FOUND' });
    reply.header('Cache-Control', 'public, max-age=86400');
    return sendRange(request, reply, readFileSync(file), type);
  });

  server.get<{ Querystring: { url?: string; w?: string; q?: string } }>('/media', async (request, reply) => {
    const { url = '', w, q } = request.query;
    const path = ownPath(url, [new URL(world().origin).host, request.host]);
    if (!path) return reply.code(400).send({ error: 'FOREIGN_ADDRESS' });

    const width = Math.min(WIDEST, Math.max(1, Number(w) || 512));
    reply.header('Cache-Control', 'public, max-age=86400').type('image/webp');

    const upload = uploads(path);
    if (upload) return sharp(upload).rotate().resize({ width, withoutEnlargement: true }).webp().toBuffer();
    const file = findFile(path);
    if (!file || !/\.(svg|png|jpg|webp)$/.test(file))
      return reply.code(404).type('application/json').send({});
    return renderPicture(file, width, Number(q) || 80);
  });
}
