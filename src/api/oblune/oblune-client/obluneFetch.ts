import { assertSession } from '#/core/session/currentSession';
import { ObluneClient, type GraphqlDocument } from './ObluneClient';

export interface RequestOptions {
  /** In milliseconds, in place of the ten seconds that every request has. */
  timeout?: number;
  signal?: AbortSignal;
  /** Stays the same when a change is sent again, so that the backend makes it only once. */
  requestId?: string;
  /** The session in which a change was made (`currentSession`); in another one it isn't sent. */
  session?: number;
  /** What the backend may know besides, and has to do without. */
  headers?: Record<string, string>;
}

/** The request of an operation as the signed-in user. Nothing is sent before it is called. */
export const obluneFetch =
  <Data, Variables = unknown>(
    document: GraphqlDocument<Data, Variables>,
    variables?: Variables,
    { requestId, session, headers, ...options }: RequestOptions = {},
  ) =>
  async () => {
    if (session !== undefined) assertSession(session);
    return ObluneClient.graphqlPrivate<Data, Variables>(document, variables, {
      ...options,
      headers: { ...headers, ...(requestId && { 'Idempotency-Key': requestId }) },
    })();
  };
