import { GraphQLError } from 'graphql';

import { worldState, type World } from './world';

export interface PlannedAnswer {
  /** The GraphQL operation's name, or the path of a REST call below /api. */
  operation: string;
  answer: 'fail' | 'delay' | 'refuse';
  milliseconds?: number;
  times?: number;
  status?: number;
  errorCode?: string;
  error?: { message?: string; extensions?: Record<string, unknown> };
}

const plans = worldState((): PlannedAnswer[] => []);

/** Sets how the next call of an operation ends. */
export function planAnswer(world: World, plan: PlannedAnswer) {
  plans(world).push({ ...plan, times: plan.times ?? 1 });
}

/** What was planned for this call. A delay is waited out here. */
export async function takeAnswer(world: World, operation: string) {
  const planned = plans(world);
  const plan = planned.find((candidate) => candidate.operation === operation && candidate.times);
  if (!plan) return null;
  plan.times!--;

  if (plan.milliseconds) await new Promise((resolve) => setTimeout(resolve, plan.milliseconds));
  const { message = 'Something went wrong', extensions = { code: 'INTERNAL_SERVER_ERROR' } } =
    plan.error ?? {};
  return { ...plan, error: new GraphQLError(message, { extensions }) };
}
