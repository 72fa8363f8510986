import type { ReactElement } from 'react';

import { useReadState, type Read } from '#/hooks/query/useReadState';
import { ErrorPlaceholder, type ErrorPlaceholderProps } from './ErrorPlaceholder';
import { PlaceholderSizeContext, type PlaceholderSize } from './Placeholder';
import { Waiting } from './Waiting';

interface LoadedProps<Data> {
  of: Read<Data>;
  /** The shape of what is waited for; a spinner by default. */
  waiting?: ReactElement | null;
  /** Says what would be here; null only where a section is left out. */
  empty: ReactElement | null;
  isEmpty?(data: Data): boolean;
  /** Said when it didn't load, in place of the usual words. */
  failure?: ErrorPlaceholderProps['texts'];
  /** How much room its states have: a whole screen, a list, or a section of a page. */
  size?: PlaceholderSize;
  /** In a list, which draws its rows itself, there is nothing more to draw. */
  children?(data: NonNullable<Data>): ReactElement | null;
}

/** What the backend answered, or why it isn't there. */
export function Loaded<Data>({
  of: read,
  waiting = <Waiting />,
  empty,
  isEmpty,
  failure,
  size,
  children,
}: LoadedProps<Data>) {
  const state = useReadState(read, isEmpty);
  if (state === 'waiting') return waiting;
  if (state === 'there' && children) return children(read.data!);
  const notice =
    state === 'failed' ? (
      <ErrorPlaceholder error={read.error} texts={failure} onRetry={() => read.refetch()} />
    ) : (
      empty
    );
  return size ? <PlaceholderSizeContext value={size}>{notice}</PlaceholderSizeContext> : notice;
}
