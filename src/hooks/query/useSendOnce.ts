import { randomUUID } from 'expo-crypto';
import { useState } from 'react';

import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';

const NOTHING = { input: '', requestId: '' };

/**
 * Sends a change under an id of its own. Whoever sends the same again, because the answer never came, sends it under
 * the same id, and the backend makes it only once.
 */
export function createSendOnce() {
  let unanswered = NOTHING;
  return async <Answer>(variables: object, send: (requestId: string) => Promise<Answer>) => {
    const input = JSON.stringify(variables);
    if (input !== unanswered.input) unanswered = { input, requestId: randomUUID() };
    const own = unanswered;
    /** Another change may have begun in the meantime, whose id is still wanted. */
    const forget = () => {
      if (unanswered === own) unanswered = NOTHING;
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

/** The same, for what is sent again while its screen is open. */
export const useSendOnce = () => useState(createSendOnce)[0];
