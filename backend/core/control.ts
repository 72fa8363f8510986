import { GraphQLError } from 'graphql';

import { worldState, type World } from './world';

const ANSWERS = ['fail', 'delay', 'refuse', 'partial', 'hang', 'cut', 'lose'] as const;

export interface PlannedAnswer {
  /** The GraphQL operation's name, or the path of a REST call below /api. */
  operation: string;
  /**
   * "refuse" answers a change with `success: false` without making it. "partial" gives the real answer except
   * for `field`, which is null and comes with an error. "hang" never answers, "cut" drops the connection,
   * "lose" makes the change first.
   */
  answer: (typeof ANSWERS)[number];
  /** The field missing from a partial answer, such as "profile". */
  field?: string;
  milliseconds?: number;
  times?: number;
  /** The HTTP status of a REST call. */
  status?: number;
  errorCode?: string;
  error?: { message?: string; extensions?: Record<string, unknown> };
}

/** Ends a request without any answer. */
export class CutConnection extends Error {}

const plans = worldState((): PlannedAnswer[] => []);

/** Sets how the next call of an operation ends. */
export function planAnswer(world: World, plan: PlannedAnswer) {
  plans(world).push({ ...plan, times: plan.times ?? 1 });
}

export const isPlannedAnswer = (body: Partial<PlannedAnswer> | null | undefined): body is PlannedAnswer =>
  typeof body?.operation === 'string' && ANSWERS.includes(body.answer as PlannedAnswer['answer']);

/** What was planned for this call; waits here if it is a delay. */
export async function takeAnswer(world: World, operation: string) {
  const plan = plans(world).find((candidate) => candidate.operation === operation && candidate.times);
  if (!plan) return null;
  plan.times!--;

  if (plan.milliseconds) await new Promise((resolve) => setTimeout(resolve, plan.milliseconds));
  if (plan.answer === 'hang') await new Promise(() => {});
  if (plan.answer === 'cut') throw new CutConnection();
  const { message = 'Something went wrong', extensions = { code: 'INTERNAL_SERVER_ERROR' } } =
    plan.error ?? {};
  return { ...plan, error: new GraphQLError(message, { extensions }) };
}
