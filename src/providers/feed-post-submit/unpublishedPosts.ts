import { atomWithStorage } from '#/core/storage/atomWithStorage';
import type { FeedPostRequest } from '#/hooks/feed/useFeedPostSubmit';

export interface UnpublishedPost {
  /** The profile that wrote it. Nobody else publishes it. */
  authorId: number;
  /** Lets the backend recognise a post that it has already saved. */
  requestId: string;
  request: FeedPostRequest;
  /** The address of the post's video once it has been uploaded. */
  videoUrl?: string;
}

export const UnpublishedPostsAtom = atomWithStorage<UnpublishedPost[]>('UnpublishedPostsAtom', []);
