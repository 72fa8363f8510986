import type { FastifyInstance } from 'fastify';

import type { Resolvers } from './schemaTypes';
import type { World } from './world';

export interface Account {
  id: number;
  email: string;
  /** Salt and hash; null for an account that signs in through a provider. */
  password: string | null;
  profileIds: number[];
  displayName: string;
  /** Whose invitation the person followed: a profile's id, or the code that it hands out. */
  referrer?: string;
  roleLevel?: 'ADMIN' | 'MODERATOR';
  usedSocialLogin: boolean;
  /** Can't sign in any more, by any route. */
  isSuspended: boolean;
}

/**
 * What a resolver knows about the request. The acting person comes from the token, never from an argument.
 */
export interface Context {
  readonly world: World;
  /** Null on the two operations that run without a token. */
  readonly account: Account | null;
  /** The session that the request belongs to. */
  readonly sid?: string;
  /** Names a change that may be sent more than once. */
  readonly requestId?: string;
  /** How far the phone's clock is ahead of UTC, in minutes; no number when it isn't told. */
  readonly utcOffset?: number;
}

/** One subject of the backend: its GraphQL resolvers and its plain HTTP routes. */
export interface Domain {
  readonly name: string;
  /** By type name, then field name: `{ Query: {…}, Mutation: {…}, PublicProfile: {…} }`. */
  readonly resolvers?: Resolvers;
  /** Asked about every query and change before its resolver runs; refuses by an error. */
  readonly guard?: (field: string, args: any, context: Context) => void;
  /** Registered once; asks `world()` on each request, because a reset replaces the world. */
  readonly routes?: (server: FastifyInstance, world: () => World) => void;
}
