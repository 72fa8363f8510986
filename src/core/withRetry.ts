import { LoggerService } from '#/core/logger/LoggerService';
import { growingPause } from '#/utils/growingPause';
import { wait } from '#/utils/wait';

interface RetryOptions {
  /** How many further calls follow the first. */
  retries?: number;
  initialDelay?: number;
  backoffFactor?: number;
  /** Asked after each failure; false passes the failure on at once. */
  isWorthwhile?: (error: unknown) => boolean;
}

/** Calls an operation until it succeeds, waiting longer each time; fails with the last error. */
export async function withRetry<Result>(
  operation: () => Promise<Result>,
  { retries = 3, initialDelay = 500, backoffFactor = 2, isWorthwhile = () => true }: RetryOptions = {},
): Promise<Result> {
  for (let failures = 1; ; failures++) {
    try {
      return await operation();
    } catch (error) {
      if (failures > retries || !isWorthwhile(error)) throw error;
      const delay = growingPause(failures - 1, initialDelay, backoffFactor);
      LoggerService.debug(`Retry attempt ${failures} after error, waiting ${delay}ms:`, { error });
      await wait(delay);
    }
  }
}
