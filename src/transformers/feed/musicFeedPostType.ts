import { FeedPostMainType } from '#/api/oblune/graphql/generated';
import type { TranslationKey } from '#/localization/translator';
import { Color } from '#/theme/Color';

interface MainTypeConfig {
  label: TranslationKey;
  color: string;
}

const CONFIGS: Partial<Record<FeedPostMainType, MainTypeConfig>> = {
  [FeedPostMainType.REVIEW]: { label: 'musicFeedPostCategory.review', color: Color.PURPLE_DARK },
  [FeedPostMainType.PRODUCT_UPDATE]: {
    label: 'musicFeedPostCategory.productUpdate',
    color: Color.UNNAMED_BLUE,
  },
};

/** An ordinary post has no label. */
export const getMusicFeedPostMainTypeConfig = (mainType: FeedPostMainType) => CONFIGS[mainType];

const FIRST_TEMPORARY_ID = -1;

/** Whether the backend hasn't saved the post yet. */
export const getIsFeedPostOptimistic = (feedPostId: number) => feedPostId <= FIRST_TEMPORARY_ID;
