import { hasKey, isPlayedLocally } from '#/platform/outsideServices';
import type { Ads } from './types';

export type * from './types';

export const { adNetwork, rewardedAds, MediumRectangle, NativeAdPart, AdStage }: Ads =
  isPlayedLocally('adsUrl') || !hasKey('APPLOVIN_SDK_KEY') ? require('./local') : require('./appLovin');
