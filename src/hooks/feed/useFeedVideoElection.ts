import { createContext, useContext, useEffect, useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';

import { NOOP_FEED_VIDEO_ELECTION_STORE } from '#/states/Feed/feedVideoElection';

export const FeedVideoElectionStoreContext = createContext(NOOP_FEED_VIDEO_ELECTION_STORE);
export const FeedVideoRowKeyContext = createContext<string | null>(null);

/** Enters a video into its list's election. `containerRef` goes to the view whose place counts. */
export function useFeedVideoElection() {
  const store = useContext(FeedVideoElectionStoreContext);
  const rowKey = useContext(FeedVideoRowKeyContext);
  const containerRef = useRef<View>(null);

  useEffect(() => {
    if (rowKey === null) return;
    return store.registerVideo(rowKey, () =>
      containerRef.current?.measureInWindow((_x, top, _width, height) =>
        store.reportRect(rowKey, top, height),
      ),
    );
  }, [store, rowKey]);

  const isActive = useSyncExternalStore(
    store.subscribe,
    () => rowKey !== null && store.getActiveKey() === rowKey,
  );
  const elect = () => {
    if (rowKey !== null) store.elect(rowKey);
  };
  return { isActive, elect, containerRef };
}
