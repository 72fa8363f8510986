import { atomWithStorage } from '#/core/storage/atomWithStorage';
import type { FeedPostRequest } from '#/hooks/feed/useFeedPostSubmit';

export interface UnpublishedPost {
  /** By which the backend knows a post that it has already taken. */
  requestId: string;
  request: FeedPostRequest;
  /** Where the post's video lies once it has been uploaded. */
  videoUrl?: string;
}

export const UnpublishedPostsAtom = atomWithStorage<UnpublishedPost[]>('UnpublishedPostsAtom', []);
