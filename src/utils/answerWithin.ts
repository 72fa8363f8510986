import { wait } from './wait';

/** The answer, or nothing when it takes longer. What is awaited goes on, and a failure in time is passed on. */
export const answerWithin = <Answer>(
  milliseconds: number,
  answer: Promise<Answer>,
): Promise<Answer | undefined> => Promise.race([answer, wait(milliseconds) as Promise<undefined>]);
