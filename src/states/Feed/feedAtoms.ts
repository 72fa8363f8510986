import { atom } from 'jotai';

import type { MusicFeedPost } from '#/transformers/feed/types';

/** One setting for every video of the feed; each start begins silent. */
export const FeedVideoMutedAtom = atom(true);

/** The height of the card that tells of a post on its way; 0 while there is none. */
export const UploadCardHeightAtom = atom(0);

/** Set by the one repost sheet of the app; until it has come there is nothing to open. */
export const MusicFeedPostRepostActionSheetMethodsAtom = atom<{ open(post: MusicFeedPost): void }>({
  open() {},
});
