import { differenceInDays } from 'date-fns/differenceInDays';
import { useAtom } from 'jotai';

import { LoggerService } from '#/core/logger/LoggerService';
import { keyboard } from '#/platform/keyboard';
import { storeReview } from '#/platform/store-review';
import { LastAppReviewPromptDateAtom } from '#/states/Feedback/feedbackAtoms';

const DAYS_BETWEEN_PROMPTS = 7;

const isLongAgo = (date: string) => differenceInDays(new Date(), date) >= DAYS_BETWEEN_PROMPTS;

/** The store's own review prompt, which nobody sees more than once a week. */
export function useAppReviewPrompt() {
  const [lastDate, setLastAppReviewPromptDate] = useAtom(LastAppReviewPromptDateAtom);

  return {
    canRequestAppReview: lastDate === null || isLongAgo(lastDate),
    setLastAppReviewPromptDate,
    async requestAppReview() {
      try {
        if (await storeReview.isAvailable()) {
          keyboard.dismiss();
          await storeReview.request();
          LoggerService.info('Show app review prompt');
        }
      } catch (error) {
        LoggerService.warn('Failed to show app review prompt', { error });
      }
      setLastAppReviewPromptDate(new Date().toISOString());
    },
  };
}
