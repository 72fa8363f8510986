import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { readFileSync, statSync } from 'node:fs';
import { extname, join, resolve, sep } from 'node:path';
import sharp from 'sharp';

import type { World } from './world';

export const MEDIA = resolve(__dirname, '../media');

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.css': 'text/css',
  '.svg': 'image/svg+xml',
  '.webp': 'image/webp',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.heic': 'image/heic',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.mov': 'video/quicktime',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

export const typeOf = (path: string) => TYPES[extname(path)] ?? 'application/octet-stream';

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

/** A file of a folder. Nothing outside of it can be named. */
export function findFile(folder: string, path: string) {
  if (path.includes('\0')) return null;
  const file = join(folder, path);
  return file.startsWith(join(folder, sep)) && isFile(file) ? file : null;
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

const WIDEST = 2048;
const BEST_QUALITY = 86;
/** An SVG's own pixels are drawn at this density. */
const POINTS_PER_INCH = 72;

const pictures = new Map<string, Promise<Buffer>>();

async function drawPicture(source: string | Buffer, width: number, quality: number) {
  const { format, width: natural = width } = await sharp(source).metadata();
  const isDrawing = format === 'svg';
  const density = isDrawing ? Math.max(1, (POINTS_PER_INCH * width) / natural) : undefined;
  return sharp(source, { density })
    .rotate()
    .resize({ width, withoutEnlargement: !isDrawing })
    .webp({ quality })
    .toBuffer();
}

function optimise(path: string, source: string | Buffer, width: number, quality: number) {
  const key = `${path} ${width} ${quality}`;
  const known = pictures.get(key);
  if (known) return known;
  const picture = drawPicture(source, width, quality);
  picture.catch(() => pictures.delete(key));
  pictures.set(key, picture);
  return picture;
}

const between = (least: number, value: number, most: number) =>
  Math.round(Math.min(most, Math.max(least, value)));

/** The path below /files of an address of this backend; the service fetches nothing from elsewhere. */
function ownPath(url: string, hosts: string[]) {
  try {
    const { host, pathname } = new URL(url);
    const path = decodeURIComponent(pathname);
    return hosts.includes(host) && path.startsWith('/files/') ? path.slice('/files/'.length) : null;
  } catch {
    return null;
  }
}

/** Pictures, music and videos, and the service that brings a picture to the asked width. */
export function registerFiles(
  server: FastifyInstance,
  world: () => World,
  uploads: (path: string) => Buffer | null,
) {
  server.get<{ Params: { '*': string } }>('/files/*', (request, reply) => {
    const path = request.params['*'];
    const type = typeOf(path);
    const upload = uploads(path);
    if (upload) return sendRange(request, reply, upload, type);
    const file = findFile(MEDIA, path);
    if (!file) return reply.code(404).send({ error: 'NOT_FOUND' });
    reply.header('Cache-Control', 'public, max-age=86400');
    return sendRange(request, reply, readFileSync(file), type);
  });

  server.get<{ Querystring: { url?: string; w?: string; q?: string } }>('/media', async (request, reply) => {
    const { url = '', w, q } = request.query;
    const path = ownPath(url, [new URL(world().origin).host, request.host]);
    if (!path) return reply.code(400).send({ error: 'FOREIGN_ADDRESS' });

    const source = uploads(path) ?? findFile(MEDIA, path);
    if (!source || !typeOf(path).startsWith('image/')) return reply.code(404).send({ error: 'NOT_FOUND' });

    const width = between(1, Number(w) || 512, WIDEST);
    const quality = between(1, Number(q) || 80, BEST_QUALITY);
    const picture = await optimise(path, source, width, quality).catch(() => null);
    if (!picture) return reply.code(415).send({ error: 'NOT_A_PICTURE' });
    return reply.header('Cache-Control', 'public, max-age=86400').type('image/webp').send(picture);
  });
}
