import { useEffect, useEffectEvent, useState } from 'react';

import { isRefusal } from '#/api/oblune/oblune-client/errors';
import { pauseBeforeAsking } from '#/core/query/askAgainWhenMissing';

/** What is shown of a query, or of whatever else answers like one. */
export interface Read<Data> {
  data: Data | undefined;
  error: unknown;
  /** Nothing has arrived, though `data` may already be an empty list. */
  isPending?: boolean;
  isLoadingError?: boolean;
  /** Waits for a connection. */
  isPaused?: boolean;
  /** Each try that failed counts; a new try forgets the error, but not the count. */
  errorUpdateCount?: number;
  isPlaceholderData?: boolean;
  /** What is searched for: each search has its own time to answer. */
  query?: string;
  refetch(options?: { cancelRefetch?: boolean }): unknown;
}

export type ReadState = 'waiting' | 'failed' | 'empty' | 'there';

const PATIENCE_MS = 12_000;

const isNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/** Asks again by itself, unless the backend has given its answer: a refusal stays one. */
export function useHealing({ error, refetch }: Read<unknown>, isFailed: boolean, pause = pauseBeforeAsking) {
  const retry = useEffectEvent(() => void refetch({ cancelRefetch: false }));
  const canHeal = isFailed && !isRefusal(error);
  useEffect(() => {
    if (!canHeal) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = (triedBefore: number) => {
      timer = setTimeout(() => {
        retry();
        wait(triedBefore + 1);
      }, pause(triedBefore));
    };
    wait(0);
    return () => clearTimeout(timer);
  }, [canHeal, pause]);
}

/** Nobody waits for ever, also when nothing ever fails. */
function useIsLate(isMissing: boolean, query?: string) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isMissing, query]);
  return isLate;
}

/** The one way to tell how a read stands. What was there stays while a refresh runs or fails. */
export function useReadState<Data>(
  read: Read<Data>,
  isEmpty: (data: Data) => boolean = isNothing,
): ReadState {
  const { data, error, isPending, isLoadingError, isPaused, errorUpdateCount = 0, isPlaceholderData } = read;
  const isMissing =
    data === undefined || isPending || isLoadingError || (isPlaceholderData === true && isEmpty(data));
  const isLate = useIsLate(isMissing, read.query);
  const [failuresBefore] = useState(errorUpdateCount);
  const hasFailed = Boolean(error || isPaused) || errorUpdateCount > failuresBefore;

  const isFailed = isMissing && (hasFailed || isLate);
  useHealing(read, isFailed);
  if (isFailed) return 'failed';
  if (isMissing) return 'waiting';
  return isEmpty(data) ? 'empty' : 'there';
}

/** Neither half of a screen could be read: one notice is enough, since its button tries all again. */
export function useHaveBothFailed(upper: Read<unknown>, lower: Read<unknown>) {
  const states = [useReadState(upper), useReadState(lower)];
  return states.every((state) => state === 'failed');
}
