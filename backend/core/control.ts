import { GraphQLError } from 'graphql';

import { worldState, type World } from './world';

const ANSWERS = ['fail', 'delay', 'refuse'] as const;

export interface PlannedAnswer {
  /** The GraphQL operation's name, or the path of a REST call below /api. */
  operation: string;
  /** A refused change answers `success: false`, and is not made. */
  answer: (typeof ANSWERS)[number];
  milliseconds?: number;
  times?: number;
  /** The HTTP status of a REST call. */
  status?: number;
  errorCode?: string;
  error?: { message?: string; extensions?: Record<string, unknown> };
}

const plans = worldState((): PlannedAnswer[] => []);

/** Sets how the next call of an operation ends. */
export function planAnswer(world: World, plan: PlannedAnswer) {
  plans(world).push({ ...plan, times: plan.times ?? 1 });
}

export const isPlannedAnswer = (body: Partial<PlannedAnswer> | null | undefined): body is PlannedAnswer =>
  typeof body?.operation === 'string' && ANSWERS.includes(body.answer as PlannedAnswer['answer']);

/** What was planned for this call. A delay is waited out here. */
export async function takeAnswer(world: World, operation: string) {
  const plan = plans(world).find((candidate) => candidate.operation === operation && candidate.times);
  if (!plan) return null;
  plan.times!--;

  if (plan.milliseconds) await new Promise((resolve) => setTimeout(resolve, plan.milliseconds));
  const { message = 'Something went wrong', extensions = { code: 'INTERNAL_SERVER_ERROR' } } =
    plan.error ?? {};
  return { ...plan, error: new GraphQLError(message, { extensions }) };
}
