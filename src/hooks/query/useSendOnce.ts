import { randomUUID } from 'expo-crypto';
import { useRef } from 'react';

import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';

const NOTHING = { input: '', requestId: '' };

/**
 * Sends a change under an id of its own. Whoever sends the same again, because the answer never came, sends it under
 * the same id, and the backend makes it only once.
 */
export function useSendOnce() {
  const unanswered = useRef(NOTHING);
  return async <Answer>(variables: object, send: (requestId: string) => Promise<Answer>) => {
    const input = JSON.stringify(variables);
    if (input !== unanswered.current.input) unanswered.current = { input, requestId: randomUUID() };
    const own = unanswered.current;
    /** Another change may have begun in the meantime, whose id is still wanted. */
    const forget = () => {
      if (unanswered.current === own) unanswered.current = NOTHING;
    };
    try {
      const answer = await send(own.requestId);
      forget();
      return answer;
    } catch (error) {
      // A refusal is an answer as well. Under the same id, it would only be repeated.
      if (isObluneHttpError(error)) forget();
      throw error;
    }
  };
}
