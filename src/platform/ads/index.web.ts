export type * from './types';
export { adNetwork, AdStage, MediumRectangle, NativeAdPart, rewardedAds } from './local';
