import { createContext, useContext, useEffect, useId, useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';

import { NOOP_FEED_VIDEO_ELECTION_STORE } from '#/states/Feed/feedVideoElection';

export const FeedVideoElectionStoreContext = createContext(NOOP_FEED_VIDEO_ELECTION_STORE);

/** Whether the list in which a post stands is in sight. */
export function useIsListInSight() {
  const { focused } = useContext(FeedVideoElectionStoreContext);
  return useSyncExternalStore(focused.subscribe, focused.current);
}

/** Enters a video into its list's election. `containerRef` goes to the view whose place counts. */
export function useFeedVideoElection(url: string) {
  const store = useContext(FeedVideoElectionStoreContext);
  // The list reuses a row's view for other posts, whose videos are other candidates.
  const key = `${useId()} ${url}`;
  const containerRef = useRef<View>(null);

  useEffect(
    () =>
      store.registerVideo(key, () =>
        containerRef.current?.measureInWindow((_x, top, _width, height) =>
          store.reportRect(key, top, height),
        ),
      ),
    [store, key],
  );

  const isActive = useSyncExternalStore(store.subscribe, () => store.getActiveKey() === key);
  return { isActive, elect: () => store.elect(key), containerRef };
}
