import { atomWithStorage, userScopeAtom } from '#/core/storage/atomWithStorage';

/** When cards were last asked for, as ISO text. */
export const LastHomeFeedRefreshTimestampAtom = atomWithStorage<string | null>(
  'lastHomeFeedRefreshTimestamp',
  null,
);

/** The place of the card on screen in the deck. It outlives the home screen. */
export const FocusedHomeCardIndex = userScopeAtom(0);
