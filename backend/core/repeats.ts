import type { ExecutionResult } from 'graphql';

import type { Context } from './domain';
import { worldState } from './world';

const answers = worldState(() => new Map<string, Promise<ExecutionResult>>());

/** Whoever sends a change again, because its answer never came, gets the answer of the first time. */
export function answerOnce(context: Context, answer: () => Promise<ExecutionResult>) {
  if (!context.requestId) return answer();
  const known = answers(context.world);
  const key = `${context.account?.id}:${context.requestId}`;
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
