import { randomUUID } from 'expo-crypto';
import { createContext, useContext, useEffect, useState } from 'react';

import { isStartOver } from '#/platform/startLink';
import { draftOf } from '#/services/changes/draftOf';
import { drop, goesByItself, keep, keptOf, wasSent } from '#/services/changes/kept';
import type { FeedPostRequest } from '#/transformers/feed/types';

export interface FeedPostSubmitState {
  uploadStatus: 'idle' | 'uploading' | 'failed';
  /** How much of the video has been sent, from 0 to 1. */
  uploadProgress: number;
  /** Tells one upload from the next. */
  uploadNumber: number;
  /** Whether the post that failed has a video. */
  isVideoFailed: boolean;
  /** Whether it may be there all the same, so that another try could make a second one. */
  mayBePosted: boolean;
}

export interface FeedPostSubmit extends FeedPostSubmitState {
  /**
   * Takes the post over: it is published in the background, and kept until it is published or given up. Rejects when its
   * author would rather not post again what may be there.
   */
  submitFeedPost(request: FeedPostRequest): Promise<void>;
  retryFeedPost(): Promise<void>;
  /** Gives up the upload of this number, or the post that has failed. */
  dismissUpload(uploadNumber?: number): void;
}

export const NOTHING_SUBMITTED: FeedPostSubmitState = {
  uploadStatus: 'idle',
  uploadProgress: 0,
  uploadNumber: 0,
  isVideoFailed: false,
  mayBePosted: false,
};

export const FeedPostSubmitContext = createContext<FeedPostSubmit>({
  ...NOTHING_SUBMITTED,
  async submitFeedPost() {},
  async retryFeedPost() {},
  dismissUpload() {},
});

/** Publishes posts in the background, beyond the life of the form that wrote them. */
export const useFeedPostSubmit = () => useContext(FeedPostSubmitContext);

const findReturned = (form: string) => keptOf('returned-post').filter(({ body }) => body.form === form);

/** The post whose text stands in the form. */
const findInForm = (form: string) =>
  findReturned(form).find(({ requestId }) => draftOf(form).isOf(requestId));

/** What has come back waits until its form is empty, one after the other. */
function fillForm(form: string) {
  const [next] = findReturned(form);
  const draft = draftOf(form);
  if (next && !draft.read()) draft.put(next.body.input.text, next.requestId);
}

/** A post that isn't published goes back to its form, with all that it had. */
export function returnPost(request: FeedPostRequest, id: string) {
  keep({ kind: 'returned-post', id, body: request, requestId: id, wasSent: wasSent({ kind: 'post', id }) });
  fillForm(request.form);
}

/** Without the video, which doesn't come back to the form. */
const isSame = (one: FeedPostRequest, other: FeedPostRequest) =>
  JSON.stringify({ ...one, video: undefined }) === JSON.stringify({ ...other, video: undefined });

/** The post that has come back to the form, if it is sent again unchanged. */
function findUnchanged(request: FeedPostRequest) {
  const returned = findInForm(request.form);
  return returned && isSame(returned.body, request) ? returned : undefined;
}

/** An equal one may be there, and would be there twice. */
export const isPostedAgain = (request: FeedPostRequest) =>
  [...keptOf('returned-post'), ...keptOf('post')].some(
    (earlier) =>
      !goesByItself(earlier) &&
      isSame('request' in earlier.body ? earlier.body.request : earlier.body, request),
  );

/** Returns the id of the post, which is an earlier one's if it has come back and is sent again unchanged. */
export function keepPost(request: FeedPostRequest) {
  const before = request.video ? undefined : findUnchanged(request);
  const id = before?.id ?? randomUUID();
  return keep({ kind: 'post', id, body: { request }, wasSent: before?.wasSent }).id;
}

/** The post that has come back to the form. It is given up, or sent again, when the form closes. */
export function useReturnedPost(form: string) {
  const [returned] = useState(() => findInForm(form));
  useEffect(
    () => () => {
      if (isStartOver()) return;
      if (returned) drop(returned);
      fillForm(form);
    },
    [form, returned],
  );
  return returned?.body;
}
