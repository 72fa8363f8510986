import type { FastifyInstance } from 'fastify';
import { randomUUID } from 'node:crypto';

import { takeAnswer } from '../../core/control';
import { badRequest } from '../../core/errors';
import { findFile, MEDIA } from '../../core/files';
import { Refusal } from '../../core/rest';
import { readToken, signToken } from '../../core/tokens';
import { worldState, type World } from '../../core/world';

const EXTENSIONS: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/heic': 'heic',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
};

const LARGEST_FILE = 50 * 1024 * 1024;
/** The fields around the file. */
const FORM_OVERHEAD = 64 * 1024;
const VALID_MINUTES = 15;
const UPLOAD_PATH = '/files/uploads';

/** Files that people have sent, by their path below /files. */
const uploads = worldState(() => new Map<string, Buffer>());

export const findUpload = (world: World, path: string) => uploads(world).get(path) ?? null;

/** The file at one of the backend's own addresses, uploaded or from the art kit. */
export function findPicture(world: World, url: string) {
  const path = url.slice(`${world.origin}/files/`.length);
  return findUpload(world, path) ?? findFile(MEDIA, path);
}

/** Keeps a picture under an address that nobody can guess. */
export function keepPicture(world: World, picture: Buffer, extension: string, folder = 'made') {
  const path = `uploads/${folder}/${randomUUID()}.${extension}`;
  uploads(world).set(path, picture);
  return `${world.origin}/files/${path}`;
}

interface Policy {
  key: string;
  contentType: string;
  expires: string;
}

/** The right to upload one file, in the form in which object storage grants it. */
export function signUpload(world: World, contentType: string, folder: string) {
  const extension = EXTENSIONS[contentType.toLowerCase()];
  if (!extension) throw badRequest(`Files of the type ${contentType} are not accepted`);
  const key = `${folder}/${randomUUID()}.${extension}`;
  const expires = new Date(world.clock.now().getTime() + VALID_MINUTES * 60_000).toISOString();
  const policy: Policy = { key, contentType, expires };
  return { url: world.origin + UPLOAD_PATH, expires, fields: { key, policy: signToken(policy) } };
}

const tooLarge = () =>
  new Refusal(400, 'EntityTooLarge', 'Your proposed upload exceeds the maximum allowed size');

async function readForm(body: Buffer, type = ''): Promise<Record<string, unknown>> {
  try {
    const form = await new Response(new Uint8Array(body), { headers: { 'Content-Type': type } }).formData();
    return Object.fromEntries(form as unknown as Iterable<[string, unknown]>);
  } catch {
    throw new Refusal(400, 'MalformedPOSTRequest');
  }
}

/** Keeps the picture of a form that a service took itself, and says where it lies. */
export async function keepUpload(world: World, body: Buffer, type: string | undefined, folder: string) {
  const { file } = await readForm(body, type);
  const extension = file instanceof Blob ? EXTENSIONS[file.type.toLowerCase()] : undefined;
  if (!extension) throw new Refusal(415, 'UNSUPPORTED_FILE');
  return keepPicture(world, Buffer.from(await (file as Blob).arrayBuffer()), extension, folder);
}

/** Object storage: takes a form with the signed fields and the file. */
export function uploadRoutes(server: FastifyInstance, world: () => World) {
  server.addContentTypeParser('multipart/form-data', { parseAs: 'buffer' }, (_request, body, done) =>
    done(null, body),
  );

  server.post<{ Body: Buffer }>(
    UPLOAD_PATH,
    {
      bodyLimit: LARGEST_FILE + FORM_OVERHEAD,
      errorHandler: (error, _request, reply) => {
        const refusal = error.statusCode === 413 ? tooLarge() : error;
        return reply.code(refusal.statusCode ?? 400).send({ error: refusal.code, message: refusal.message });
      },
    },
    async ({ body, headers }, reply) => {
      const planned = await takeAnswer(world(), UPLOAD_PATH);
      if (planned?.answer === 'fail')
        throw new Refusal(planned.status ?? 500, planned.errorCode ?? 'InternalError');

      const { file, ...fields } = await readForm(body, headers['content-type']);
      const policy = readToken<Policy>(String(fields.policy));
      const isAllowed =
        policy !== null &&
        policy.key === fields.key &&
        policy.contentType === fields['Content-Type'] &&
        Date.parse(policy.expires) > world().clock.now().getTime();
      if (!isAllowed) throw new Refusal(403, 'AccessDenied');
      if (!(file instanceof Blob)) throw new Refusal(400, 'InvalidArgument', 'The file is missing');
      if (file.size > LARGEST_FILE) throw tooLarge();
      uploads(world()).set(`uploads/${policy.key}`, Buffer.from(await file.arrayBuffer()));
      return reply.code(204).send();
    },
  );
}
