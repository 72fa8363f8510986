import { useEffect, useEffectEvent, useRef } from 'react';

export interface NextPageState {
  hasNextPage?: boolean;
  isFetching?: boolean;
  isFetchingNextPage?: boolean;
  isFetchNextPageError?: boolean;
  fetchNextPage?(): unknown;
}

/**
 * What a list calls near its end: asks for the next page once, however often the list reports it. A page
 * wanted during a refetch follows it, since asking at once would cancel the refetch.
 */
export function useEndReached(query: NextPageState) {
  const isAsking = useRef(false);
  const isWaiting = useRef(false);
  const { isFetching = false } = query;

  const ask = () => {
    if (!query.hasNextPage || isAsking.current || query.isFetchingNextPage) return;
    if (isFetching) {
      isWaiting.current = true;
      return;
    }
    isAsking.current = true;
    const finish = () => void (isAsking.current = false);
    void Promise.resolve(query.fetchNextPage?.()).then(finish, finish);
  };

  const askAfterRefetch = useEffectEvent(() => {
    if (!isWaiting.current) return;
    isWaiting.current = false;
    ask();
  });
  useEffect(() => {
    if (!isFetching) askAfterRefetch();
  }, [isFetching]);

  return ask;
}
