import { atom } from 'jotai';

import { atomWithStorage } from '#/core/storage/atomWithStorage';

/** What led to the feedback flow: the person asked for it, or made progress. */
export type AutomaticFeedbackTrigger = 'collected_n_items' | 'added_n_items_to_grid' | 'n_two_mins_sessions';
export type FeedbackTrigger = 'shake_gesture' | 'quick_actions' | 'settings' | AutomaticFeedbackTrigger;

export const FeedbackTriggerAtom = atom<FeedbackTrigger | null>(null);

/** Whether the person has ever answered the question. */
export const FeedbackHasBeenTriggeredOnceAtom = atomWithStorage(
  'feedback-trigger-has-been-already-triggered-once',
  false,
  'DeviceStorage',
);

/** Whoever closes the question without an answer is left alone until the next start. */
export const HasAskedForFeedbackAtom = atom(false);

export const ShakeToSendFeedbackEnabledAtom = atomWithStorage(
  'ShakeToSendFeedbackEnabled',
  true,
  'DeviceStorage',
);

/** How many sessions of the app lasted two minutes. */
export const SessionsAtom = atomWithStorage('SessionsAtom', 0);

/** The moment of the last attempt, as ISO text. */
export const LastAppReviewPromptDateAtom = atomWithStorage<string | null>('LastAppReviewPromptDate', null);
