import { createContext, useContext, useEffect, useId, useRef, useSyncExternalStore } from 'react';
import type { View } from 'react-native';

import { createSubject } from '#/platform/observable';
import { NOOP_FEED_VIDEO_ELECTION_STORE } from '#/states/Feed/feedVideoElection';

export const FeedVideoElectionStoreContext = createContext(NOOP_FEED_VIDEO_ELECTION_STORE);

/** A paused player keeps its decoder, of which phones have few, and a part of its video in memory. */
const MOST_PLAYERS = 2;

/** The videos that played last in any list, the newest first. */
const lastPlayed = createSubject<readonly string[]>([]);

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
  const isKept = useSyncExternalStore(lastPlayed.subscribe, () => lastPlayed.current().includes(key));
  useEffect(() => {
    if (!isActive) return;
    const others = lastPlayed.current().filter((other) => other !== key);
    lastPlayed.set([key, ...others].slice(0, MOST_PLAYERS));
  }, [isActive, key]);

  return { isActive, hasPlayer: isActive || isKept, elect: () => store.elect(key), containerRef };
}
