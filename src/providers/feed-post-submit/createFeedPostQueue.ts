import { randomUUID } from 'expo-crypto';

import { FeedPostMainType, UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { registerReset } from '#/core/resets/sessionResets';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { returnPost, type FeedPostSubmitState } from '#/hooks/feed/useFeedPostSubmit';
import { createMediaUpload, type VideoUploadOutcome } from '#/hooks/media-upload/mediaUpload';
import { getTranslation } from '#/localization/translator';
import { openOverTabs } from '#/navigation/openOverTabs';
import { files } from '#/platform/files';
import { confirmAgain } from '#/services/changes/confirmAgain';
import { drop as dropKept, goesByItself, isKept, keep, keptOf, noteSending } from '#/services/changes/kept';
import { showErrorToast } from '#/services/toast/systemToasts';
import { ActiveProfile } from '#/states/User/userAtoms';
import type { FeedPostRequest } from '#/transformers/feed/types';
import type { AnyProfile } from '#/transformers/profile/types';
import { persistFeedPost } from './persistFeedPost';

export interface PendingPost {
  /** Lets the backend recognise a post that it has already saved. */
  id: string;
  request: FeedPostRequest;
  /** The address of the post's video once it has been uploaded. */
  videoUrl?: string;
  author: AnyProfile;
  hasFailed?: boolean;
  /** Goes by itself after a restart: its author may have deleted it meanwhile, and hasn't asked for it again. */
  isRestored?: boolean;
  /** Its author does something else by now: "Retry" stands above the tab bar, and this code may have come late. */
  isLate?: boolean;
  /** The system has cleared its video away before it was uploaded; a browser keeps none. */
  isVideoLost?: boolean;
}

const keepPost = ({ id, request, videoUrl }: PendingPost) =>
  keep({ kind: 'post', id, body: { request, videoUrl } });

/** Under its old id, the backend would leave it deleted. */
function renew(post: PendingPost) {
  const { id } = post;
  post.id = randomUUID();
  keepPost(post);
  noteSending({ kind: 'post', id: post.id });
  dropKept({ kind: 'post', id });
}

const mayBePosted = ({ id }: PendingPost) => !goesByItself({ kind: 'post', id });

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
      mayBePosted: failed !== undefined && mayBePosted(failed),
    });
  }

  const forget = (post: PendingPost) => {
    posts = posts.filter((other) => other !== post);
    if (post.request.video) void files.delete(post.request.video.uri);
  };

  function drop(post: PendingPost) {
    dropKept({ kind: 'post', id: post.id });
    forget(post);
  }

  function giveBack(post: PendingPost) {
    returnPost(post.request, post.id);
    drop(post);
  }

  async function save(post: PendingPost) {
    try {
      await persistFeedPost(post, renew);
      drop(post);
    } catch {
      // The banner above the tab bar says so, and offers another try.
      post.hasFailed = true;
    }
    if (!uploading) tell();
  }

  function finishUpload(post: PendingPost, outcome: VideoUploadOutcome) {
    if (outcome.status === 'success') {
      post.videoUrl = outcome.assetUrl;
      keepPost(post);
      void save(post);
    } else if (outcome.status === 'failed') post.hasFailed = true;
    else giveBack(post);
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
    // The session may have ended over it, which leaves the post to its author.
    if (posts.includes(next)) finishUpload(next, outcome);
    tell();
    void uploadNext();
  }

  function start(post: PendingPost, isRestored = false) {
    post.isLate ||= post.hasFailed;
    post.hasFailed = false;
    post.isRestored = isRestored;
    if (!post.request.video || post.videoUrl) void save(post);
  }

  /** Another video can be chosen in its form. */
  function writeAnew(post: PendingPost) {
    const { postType: selectedMainType = FeedPostMainType.POST } = post.request.input;
    giveBack(post);
    const screen = 'CreateMusicFeedPostForm';
    openOverTabs('AddMusicFeedPostSheet', { screen, params: { selectedMainType } });
    showErrorToast(getTranslation('addMusicFeedPostStack.videoUploadBanner.videoLost'));
  }

  registerReset('forms', (reason) => {
    if (reason === 'host-switch') return;
    const givenUp = posts.filter(({ id }) => !isKept({ kind: 'post', id }));
    posts = [];
    cancelVideoUpload();
    givenUp.forEach(forget);
    tell();
  });

  return {
    /** What was interrupted goes once more by itself, unless it might then be there twice. */
    async restore() {
      const author = AppAtomStore.get(ActiveProfile);
      if (!author) return;
      for (const { id, body } of keptOf('post')) {
        if (posts.some((post) => post.id === id)) continue;
        const post: PendingPost = { id, ...body, author };
        posts.push(post);
        const { video } = post.request;
        post.isVideoLost = video && !post.videoUrl && !(await files.exists(video.uri));
        if (post.isVideoLost || mayBePosted(post)) post.hasFailed = true;
        else start(post, true);
      }
      tell();
      void uploadNext();
    },
    submit(request: FeedPostRequest, id: string, isLate = false) {
      const author = AppAtomStore.get(ActiveProfile);
      if (!author || posts.some((post) => post.id === id)) return;
      const post = { id, request, author, isLate };
      posts.push(post);
      start(post);
      void uploadNext();
    },
    async retry() {
      const findAllFailed = () => posts.filter(({ hasFailed }) => hasFailed);
      if (findAllFailed().some(mayBePosted) && !(await confirmAgain())) return;
      // The session may have ended over the question.
      const failed = findAllFailed();
      failed.filter(({ isVideoLost }) => !isVideoLost).forEach((post) => start(post));
      const lost = failed.find(({ isVideoLost }) => isVideoLost);
      if (lost) writeAnew(lost);
      if (!uploading) tell();
      void uploadNext();
    },
    dismiss(upload?: number) {
      if (upload !== undefined) {
        if (uploading && upload === uploadNumber) cancelVideoUpload();
        return;
      }
      const failed = findFailed();
      if (failed) giveBack(failed);
      tell();
    },
  };
}
