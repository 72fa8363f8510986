import { randomUUID } from 'expo-crypto';
import { createContext, useContext, useEffect, useState } from 'react';

import type { InvestorFeedPostInput } from '#/api/oblune/graphql/generated';
import { drop, keep, keptOf } from '#/services/changes/kept';
import type { MusicFeedSong, TaggableArtist } from '#/transformers/feed/types';

export interface FeedPostRequest {
  /** The draft of the form that has filled it in: what isn't published goes back there. */
  form: string;
  /** What the form has filled in; the profile is the one that is active when the post is submitted. */
  input: Omit<InvestorFeedPostInput, 'profileId' | 'videos'>;
  artist?: TaggableArtist;
  track?: MusicFeedSong;
  pollTracks?: MusicFeedSong[];
  /** A local file, and its still picture. */
  video?: { uri: string; posterUrl: string | null };
}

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

/** The post that has gone back to a form. It holds until the form is closed. */
const findReturnedPost = (form: string) =>
  keptOf<FeedPostRequest>('returned-post').find(({ id }) => id === form);

/** Returns the id of the post, which is an earlier one's if it has come back and is sent again unchanged. */
export function keepPost(request: FeedPostRequest) {
  const returned = findReturnedPost(request.form);
  const isUnchanged = JSON.stringify(returned?.body) === JSON.stringify(request);
  const id = isUnchanged && returned ? returned.requestId : randomUUID();
  return keep({ kind: 'post', id, body: { request } }).id;
}

/** What a post that has come back had besides its text, which is the form's draft. */
export function useReturnedPost(form: string) {
  const [returned] = useState(() => findReturnedPost(form)?.body);
  useEffect(() => () => drop({ kind: 'returned-post', id: form }), [form]);
  return returned;
}
