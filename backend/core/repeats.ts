import type { ExecutionResult } from 'graphql';

import type { Context } from './domain';
import { worldState, type World } from './world';

/** Whether every request counts as a new one, as it does where nobody knows the ids. */
export const requestKeys = worldState(() => ({ areIgnored: false }));

const answers = worldState(() => new Map<string, Promise<ExecutionResult>>());
const makers = new WeakMap<object, string>();

const keyOf = ({ account, requestId }: Context) => `${account?.id}:${requestId}`;

/** Remembers by which request a record was made. */
export function madeBy<Made extends object>(context: Context, made: Made) {
  makers.set(made, keyOf(context));
  return made;
}

/** Whether it was made by this very request, which comes again. */
export const isMadeBy = (context: Context, made: object) =>
  context.requestId !== undefined && makers.get(made) === keyOf(context);

/** It was deleted: the same request makes it anew. */
export const forgetRequest = (world: World, made: object) => answers(world).delete(makers.get(made) ?? '');

/** Whoever sends a change again, because its answer never came, gets the answer of the first time. */
export function answerOnce(context: Context, answer: () => Promise<ExecutionResult>) {
  if (!context.requestId) return answer();
  const known = answers(context.world);
  const key = keyOf(context);
  const kept =
    known.get(key) ??
    answer().then((given) => {
      // What failed may be tried again. An error further down came after the change had been made.
      if (given.errors?.some(({ path = [] }) => path.length < 2)) known.delete(key);
      return given;
    });
  known.set(key, kept);
  return kept;
}
