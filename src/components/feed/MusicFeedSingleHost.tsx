import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, type PropsWithChildren } from 'react';

import { FeedVideoElectionStoreContext } from '#/hooks/feed/useFeedVideoElection';
import { createFeedVideoElectionStore } from '#/states/Feed/feedVideoElection';

/** Lets the video of a single post play outside any list. */
export function MusicFeedSingleHost({ children }: PropsWithChildren) {
  const [store] = useState(createFeedVideoElectionStore);
  const isFocused = useIsFocused();
  useEffect(() => store.setFocused(isFocused), [store, isFocused]);
  return <FeedVideoElectionStoreContext value={store}>{children}</FeedVideoElectionStoreContext>;
}
