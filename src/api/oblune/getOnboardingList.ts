import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { withRetry } from '#/core/withRetry';
import { GetOnboardingStepsDocument } from './graphql/generated';
import { obluneFetch } from './oblune-client/obluneFetch';

/** The start waits for the list, so a network that never answers must not get every retry. */
const PATIENCE_MS = 10_000;

/** The steps that the backend still asks of the signed-in user. */
export async function getOnboardingList() {
  const session = currentSession();
  const request = obluneFetch(GetOnboardingStepsDocument);
  const end = Date.now() + PATIENCE_MS;
  const { onboardingSteps } = await withRetry(request, {
    initialDelay: 100,
    backoffFactor: 3,
    retries: 5,
    // A refused session has been signed out by now, and the next person asks for themselves.
    isWorthwhile: () => Date.now() < end && isCurrentSession(session),
  });
  return onboardingSteps;
}
