import type { FastifyInstance, FastifyReply } from 'fastify';
import { existsSync, readFileSync, statSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { connect } from 'node:net';
import { extname, join } from 'node:path';
import { pipeline, type Duplex } from 'node:stream';
import { gzipSync } from 'node:zlib';

import { findFile, sendRange, typeOf } from './files';

const COMPRESSED = ['.html', '.js', '.json', '.css', '.svg', '.ttf'];
const compressed = new Map<string, Buffer>();

function compress(file: string) {
  const key = `${file} ${statSync(file).mtimeMs}`;
  if (!compressed.has(key)) compressed.set(key, gzipSync(readFileSync(file)));
  return compressed.get(key)!;
}

/** What the backend itself answers; an unknown address there is no page of the app. */
const SERVICES = /^\/(api|control|files|services)\//;

/** During development the bundler makes the pages; this address serves them all the same. */
async function askBundler(bundler: string, url: string, reply: FastifyReply) {
  const answer = await fetch(bundler + url).catch(() => null);
  if (!answer) return reply.code(503).send('The bundler does not answer yet');
  const type = answer.headers.get('content-type');
  if (type) reply.type(type);
  return reply.code(answer.status).send(Buffer.from(await answer.arrayBuffer()));
}

/** A page that loses its own connections to the bundler reloads whenever it needs another file. */
export function connectBundler({ method, url, rawHeaders }: IncomingMessage, page: Duplex) {
  const bundler = process.env.OBLUNE_DEV_SERVER;
  if (!bundler) return false;
  const there = connect(Number(new URL(bundler).port), new URL(bundler).hostname);
  const headers = rawHeaders.map((text, place) => text + (place % 2 ? '\r\n' : ': ')).join('');
  there.write(`${method} ${url} HTTP/1.1\r\n${headers}\r\n`);
  pipeline(page, there, page, () => {});
  return true;
}

/** The built web app. An address that is no file opens the app, which has no addresses of its own. */
export function registerWebApp(server: FastifyInstance, root: string) {
  server.get('/*', (request, reply) => {
    const path = decodeURIComponent(request.url.split('?')[0] ?? '/');
    const bundler = process.env.OBLUNE_DEV_SERVER;
    if (bundler && !SERVICES.test(path)) return askBundler(bundler, request.url, reply);

    const asked = findFile(root, path);
    if (!asked && (extname(path) || SERVICES.test(path))) return reply.code(404).send({ error: 'NOT_FOUND' });

    const file = asked ?? join(root, 'index.html');
    if (!existsSync(file)) return reply.code(503).send('The web app is not built yet: run npm start');

    const type = typeOf(file);
    // The name of a built file changes with its content.
    reply.header(
      'Cache-Control',
      /[0-9a-f]{32}/.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    );
    if (!COMPRESSED.includes(extname(file)) || !/gzip/.test(String(request.headers['accept-encoding']))) {
      return sendRange(request, reply, readFileSync(file), type);
    }
    return reply
      .type(type)
      .header('Content-Encoding', 'gzip')
      .header('Vary', 'Accept-Encoding')
      .send(compress(file));
  });
}
