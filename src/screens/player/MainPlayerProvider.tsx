import {
  createContext,
  useContext,
  useDeferredValue,
  useEffect,
  useState,
  type PropsWithChildren,
} from 'react';

import {
  useGetItemTrackPageQuery,
  type GetItemTrackPageQueryVariables,
} from '#/api/oblune/graphql/generated';
import { ActivationProvider } from '#/hooks/activation/ActivationProvider';
import { useDebouncedFocusedPlayableItem } from '#/hooks/player/useAudioPlayerState';
import type { Read } from '#/hooks/query/useReadState';
import type { PlayableItem } from '#/states/Player/playlistItems';
import { transformItemTrackPage, type ItemTrackPage } from '#/transformers/item/itemTrackPage';
import { useOnSheetRaised } from './sheet/useOnSheetRaised';

interface MainPlayerContextValue {
  debouncedFocusedPlayableItem: PlayableItem | null;
  /** 0 without a track. */
  itemId: number;
  itemReleaseId: number | null;
  page: Read<ItemTrackPage> & { isLoading: boolean };
}

const NOTHING: MainPlayerContextValue = {
  debouncedFocusedPlayableItem: null,
  itemId: 0,
  itemReleaseId: null,
  page: { data: undefined, error: null, isLoading: false, refetch() {} },
};

const MainPlayerContext = createContext<MainPlayerContextValue>(NOTHING);

/** Loads the page of the track in focus once for all parts of the player. */
export function MainPlayerProvider({
  defaultActiveState,
  children,
}: PropsWithChildren<{ defaultActiveState: boolean }>) {
  const item = useDebouncedFocusedPlayableItem();
  const { itemId, itemReleaseId } = item ?? NOTHING;
  const page = useGetItemTrackPage({ itemId, itemReleaseId });
  return (
    <ActivationProvider defaultState={defaultActiveState}>
      <MainPlayerContext value={{ debouncedFocusedPlayableItem: item, itemId, itemReleaseId, page }}>
        {children}
      </MainPlayerContext>
    </ActivationProvider>
  );
}

function readPage({ page, ...track }: MainPlayerContextValue) {
  // It stays so while it is tried again by itself, which nobody waits for.
  const hasFailed = !page.data && !!page.errorUpdateCount;
  return {
    ...track,
    ...(page.data as Partial<ItemTrackPage> | undefined),
    mainCollaborator: page.data?.collaboration.collaborators[0],
    page,
    isLoading: page.isLoading && !hasFailed,
    hasFailed,
  };
}

/** The track in focus, and its page's fields, which are absent until the page has come. */
export const useMainPlayer = () => readPage(useContext(MainPlayerContext));

/** Somebody who is flicking through the tracks has swiped on by then. */
const STAYS_AFTER_MS = 1500;

/**
 * The same for what is hidden while the sheet rests: it waits until the listener stays on a track. Drawn any
 * earlier, it would delay the next swipe.
 */
export function useMainPlayerBelowEdge() {
  const latest = useContext(MainPlayerContext);
  const { itemReleaseId } = latest;
  const [chosen, setChosen] = useState(itemReleaseId);
  const [isRaised, setIsRaised] = useState(false);
  const [shown, setShown] = useState(latest);
  useOnSheetRaised(setIsRaised);
  useEffect(() => {
    const timer = setTimeout(() => setChosen(itemReleaseId), STAYS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [itemReleaseId]);
  if (shown !== latest && (isRaised || chosen === itemReleaseId)) setShown(latest);
  return readPage(useDeferredValue(shown));
}

const useGetItemTrackPage = (release: GetItemTrackPageQueryVariables) =>
  useGetItemTrackPageQuery(release, { enabled: release.itemId > 0, select: transformItemTrackPage });
