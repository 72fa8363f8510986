import { useEffect, useEffectEvent, useState, type ReactElement } from 'react';

import { isObluneHttpError } from '#/api/oblune/oblune-client/errors';
import { ErrorPlaceholder } from './ErrorPlaceholder';

/** What is shown of a query, or of whatever else answers like one. */
export interface Read<Data> {
  data: Data | undefined;
  error: unknown;
  /** Waits for a connection. */
  isPaused?: boolean;
  /** Each try that failed counts; a new try forgets the error, but not the count. */
  errorUpdateCount?: number;
  isPlaceholderData?: boolean;
  refetch(): unknown;
}

const HEAL_MS = 10_000;
const PATIENCE_MS = 15_000;

const isNothing = (data: unknown) => data === null || (Array.isArray(data) && data.length === 0);

/** Asks again by itself, unless the backend has given its answer: a refusal stays one. */
function useHealing({ error, refetch }: Read<unknown>, isFailed: boolean) {
  const retry = useEffectEvent(() => void refetch());
  const canHeal = isFailed && !isObluneHttpError(error);
  useEffect(() => {
    if (!canHeal) return;
    const timer = setInterval(retry, HEAL_MS);
    return () => clearInterval(timer);
  }, [canHeal]);
}

export type ReadState = 'waiting' | 'failed' | 'empty' | 'there';

export function useReadState<Data>(
  read: Read<Data>,
  isEmpty: (data: Data) => boolean = isNothing,
): ReadState {
  const { data, error, isPaused, errorUpdateCount = 0, isPlaceholderData } = read;
  const isMissing = data === undefined || (isPlaceholderData && isEmpty(data));
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE_MS);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isMissing]);

  const isFailed = Boolean(isMissing && (error || isPaused || errorUpdateCount > 0 || isLate));
  useHealing(read, isFailed);
  if (isFailed) return 'failed';
  if (isMissing) return 'waiting';
  return isEmpty(data) ? 'empty' : 'there';
}

interface LoadedProps<Data> {
  of: Read<Data>;
  waiting: ReactElement | null;
  /** Says what would be here; null only where a section is left out. */
  empty: ReactElement | null;
  isEmpty?(data: Data): boolean;
  children(data: Data): ReactElement | null;
}

/** What the backend answered, or why it isn't there. */
export function Loaded<Data>({ of: read, waiting, empty, isEmpty, children }: LoadedProps<Data>) {
  const state = useReadState(read, isEmpty);
  if (state === 'waiting') return waiting;
  if (state === 'failed') return <ErrorPlaceholder onRetry={read.refetch} />;
  return state === 'empty' ? empty : children(read.data!);
}
