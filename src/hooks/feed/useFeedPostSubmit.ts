import { randomUUID } from 'expo-crypto';
import { createContext, useContext, useEffect, useState } from 'react';

import { draftOf } from '#/services/changes/draftOf';
import { drop, keep, keptOf, wasSent } from '#/services/changes/kept';
import type { FeedPostRequest } from '#/transformers/feed/types';

export interface FeedPostSubmitState {
  uploadStatus: 'idle' | 'uploading' | 'failed';
  /** How much of the video has been sent, from 0 to 1. */
  uploadProgress: number;
  /** Tells one upload from the next. */
  uploadNumber: number;
  /** Whether the post that failed has a video. */
  isVideoFailed: boolean;
}

export interface FeedPostSubmit extends FeedPostSubmitState {
  /** Takes the post over: it is published in the background, and kept until it is published or given up. */
  submitFeedPost(request: FeedPostRequest): void;
  retryFeedPost(): void;
  /** Gives up the upload of this number, or the post that has failed. */
  dismissUpload(uploadNumber?: number): void;
}

export const NOTHING_SUBMITTED: FeedPostSubmitState = {
  uploadStatus: 'idle',
  uploadProgress: 0,
  uploadNumber: 0,
  isVideoFailed: false,
};

export const FeedPostSubmitContext = createContext<FeedPostSubmit>({
  ...NOTHING_SUBMITTED,
  submitFeedPost() {},
  retryFeedPost() {},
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

/** Returns the id of the post, which is an earlier one's if it has come back and is sent again unchanged. */
export function keepPost(request: FeedPostRequest) {
  const returned = findInForm(request.form);
  // Its video doesn't come back to the form.
  const isUnchanged =
    returned && JSON.stringify({ ...returned.body, video: undefined }) === JSON.stringify(request);
  const id = isUnchanged ? returned.id : randomUUID();
  return keep({ kind: 'post', id, body: { request }, wasSent: isUnchanged && returned.wasSent }).id;
}

/** The post that has come back to the form. It is given up, or sent again, when the form closes. */
export function useReturnedPost(form: string) {
  const [returned] = useState(() => findInForm(form));
  useEffect(
    () => () => {
      if (returned) drop(returned);
      fillForm(form);
    },
    [form, returned],
  );
  return returned?.body;
}
