import { randomBytes, scryptSync, timingSafeEqual } from 'node:crypto';

/** Cheap enough for a backend that creates its demo accounts at each start. */
const COST = { N: 1024, r: 8, p: 1 };

export function hashPassword(password: string) {
  const salt = randomBytes(12);
  return `${salt.toString('hex')}:${scryptSync(password, salt, 32, COST).toString('hex')}`;
}

export function isPassword(password: string, stored: string | null) {
  const [salt, hash] = (stored ?? '').split(':');
  if (!salt || !hash) return false;
  return timingSafeEqual(scryptSync(password, Buffer.from(salt, 'hex'), 32, COST), Buffer.from(hash, 'hex'));
}
