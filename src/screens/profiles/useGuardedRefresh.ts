import { useRef, useState } from 'react';

/** One refresh at a time, whatever the finger does meanwhile. */
export function useGuardedRefresh(refresh?: () => unknown) {
  const isBusy = useRef(false);
  const [isRefreshing, setIsRefreshing] = useState(false);

  const onRefresh = async () => {
    if (!refresh || isBusy.current) return;
    isBusy.current = true;
    setIsRefreshing(true);
    try {
      await refresh();
    } finally {
      isBusy.current = false;
      setIsRefreshing(false);
    }
  };
  return { isRefreshing, onRefresh: () => void onRefresh() };
}
