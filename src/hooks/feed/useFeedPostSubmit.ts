import { createContext, useContext } from 'react';

import type { InvestorFeedPostInput } from '#/api/oblune/graphql/generated';
import type { MusicFeedSong } from '#/transformers/feed/types';

/** Under which the form keeps its text. */
export const NEW_POST_DRAFT = 'new post';

export interface FeedPostRequest {
  /** What the form has filled in; the profile is the one that is active when the post is submitted. */
  input: Omit<InvestorFeedPostInput, 'profileId' | 'videos'>;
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
