import { randomUUID } from 'expo-crypto';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import type { FeedPostRequest, FeedPostSubmitState } from '#/hooks/feed/useFeedPostSubmit';
import { createMediaUpload } from '#/hooks/media-upload/mediaUpload';
import { files } from '#/platform/files';
import { ActiveProfile } from '#/states/User/userAtoms';
import type { AnyProfile } from '#/transformers/profile/types';
import { persistFeedPost } from './persistFeedPost';
import { UnpublishedPostsAtom, type UnpublishedPost } from './unpublishedPosts';

interface PendingPost extends UnpublishedPost {
  /** The active profile may have changed by the time the post is saved. */
  author: AnyProfile;
  hasFailed: boolean;
}

export type FeedPostQueue = ReturnType<typeof createFeedPostQueue>;

/** Keeps each post until it is published or given up. Videos are uploaded one at a time, in their order. */
export function createFeedPostQueue(onChange: (state: FeedPostSubmitState) => void) {
  const { uploadVideoAsset, cancelVideoUpload } = createMediaUpload();
  let posts: PendingPost[] = [];
  let uploading: PendingPost | undefined;
  let uploadNumber = 0;

  const findFailed = () => posts.find(({ hasFailed }) => hasFailed);

  function tell(uploadProgress = 0) {
    const failed = findFailed();
    onChange({
      uploadStatus: uploading ? 'uploading' : failed ? 'failed' : 'idle',
      uploadProgress,
      uploadNumber,
      isVideoFailed: Boolean(failed?.request.video),
    });
  }

  const store = () =>
    AppAtomStore.set(
      UnpublishedPostsAtom,
      posts.map(({ authorId, requestId, request, videoUrl }) => ({ authorId, requestId, request, videoUrl })),
    );

  function drop(post: PendingPost) {
    posts = posts.filter((other) => other !== post);
    store();
    if (post.request.video) void files.delete(post.request.video.uri);
  }

  /** The system may have cleared away a video that had yet to be uploaded; a browser keeps none. */
  async function dropLostVideos() {
    for (const post of posts) {
      const { request, videoUrl } = post;
      if (request.video && !videoUrl && !(await files.exists(request.video.uri))) drop(post);
    }
    tell();
  }

  async function save(post: PendingPost) {
    try {
      await persistFeedPost(post);
      drop(post);
    } catch {
      // The banner above the tab bar says so, and offers another try.
      post.hasFailed = true;
    }
    if (!uploading) tell();
  }

  async function uploadNext() {
    const next = posts.find(({ request, videoUrl, hasFailed }) => request.video && !videoUrl && !hasFailed);
    if (uploading || !next?.request.video) return;
    uploading = next;
    uploadNumber += 1;
    tell();
    const outcome = await uploadVideoAsset({
      file: next.request.video,
      mimeType: 'video/mp4',
      type: UserSignedAssetType.Profile,
      onProgress: (progress) => {
        if (uploading === next) tell(progress);
      },
    });
    uploading = undefined;
    if (outcome.status === 'success') {
      next.videoUrl = outcome.assetUrl;
      store();
      if (posts.includes(next)) void save(next);
    } else if (outcome.status === 'failed') next.hasFailed = true;
    else drop(next);
    tell();
    void uploadNext();
  }

  function start(post: PendingPost) {
    post.hasFailed = false;
    if (!post.request.video || post.videoUrl) void save(post);
  }

  registerReset('forms', (reason) => {
    if (reason === 'host-switch') return;
    cancelVideoUpload();
    posts.forEach(drop);
    tell();
  });

  return {
    /** Posts that were interrupted by closing the app wait for another try, since their outcome is unknown. */
    restore(author: AnyProfile) {
      const isRestored = ({ requestId }: UnpublishedPost) =>
        posts.some((post) => post.requestId === requestId);
      const interrupted = AppAtomStore.get(UnpublishedPostsAtom)
        .filter((post) => post.authorId === author.id && !isRestored(post))
        .map((post) => ({ ...post, author, hasFailed: true }));
      posts.push(...interrupted);
      return dropLostVideos();
    },
    submit(request: FeedPostRequest) {
      const author = AppAtomStore.get(ActiveProfile);
      if (!author) return;
      const post = { authorId: author.id, requestId: randomUUID(), request, author, hasFailed: false };
      posts.push(post);
      store();
      start(post);
      void uploadNext();
    },
    retry() {
      posts.filter(({ hasFailed }) => hasFailed).forEach(start);
      if (!uploading) tell();
      void uploadNext();
    },
    dismiss(upload?: number) {
      if (upload !== undefined) {
        if (uploading && upload === uploadNumber) cancelVideoUpload();
        return;
      }
      const failed = findFailed();
      if (failed) drop(failed);
      tell();
    },
  };
}
