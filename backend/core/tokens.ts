import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';

const encode = (value: string | object) =>
  Buffer.from(typeof value === 'string' ? value : JSON.stringify(value)).toString('base64url');

const HEADER = encode({ alg: 'HS256', typ: 'JWT' });
/** Set during development, so that tokens outlive a restart of the backend. */
export const keptSecret = process.env.OBLUNE_TOKEN_SECRET;
const secret = keptSecret ?? randomBytes(32);
const signatureOf = (text: string) => createHmac('sha256', secret).update(text).digest();

export function signToken(payload: object) {
  const text = `${HEADER}.${encode(payload)}`;
  return `${text}.${signatureOf(text).toString('base64url')}`;
}

/** The payload of a token that this backend has signed; null for any other string. */
export function readToken<Payload>(token: string): Payload | null {
  const [header, payload, signature] = token.split('.');
  if (!header || !payload || !signature) return null;
  const given = Buffer.from(signature, 'base64url');
  const expected = signatureOf(`${header}.${payload}`);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
  return JSON.parse(Buffer.from(payload, 'base64url').toString()) as Payload;
}

export const bearerOf = (header: string | undefined) => /^Bearer (.+)$/.exec(header ?? '')?.[1] ?? '';
