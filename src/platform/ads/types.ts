import type { ComponentType, PropsWithChildren, Ref } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

export interface AdInfo {
  adUnitId: string;
  /** Who served it. */
  networkName: string;
  revenue?: number;
}

/** The network itself: it starts once, and asks for consent where it has a platform for that. */
export interface AdNetwork {
  start(settings: {
    sdkKey: string;
    privacyPolicyUrl: string;
  }): Promise<{ country?: string; status?: string }>;
  hasConsent(): Promise<boolean>;
  setConsent(isGiven: boolean): void;
  hasConsentPlatform(): Promise<boolean>;
  /** Shows the platform's own screens, and resolves to what went wrong there. */
  showConsentPlatform(): Promise<unknown>;
  showDebugger(): void;
}

/** "hidden": the person has closed it. "rewarded": the person has seen enough of it. */
export type RewardedAdEvent =
  | { type: 'loaded' | 'clicked' | 'displayed' | 'hidden' | 'rewarded'; ad: AdInfo }
  | { type: 'failedToLoad' | 'failedToDisplay'; error: unknown };

/** Full-screen ads that reward whoever watches them. */
export interface RewardedAds {
  load(adUnitId: string): void;
  isReady(adUnitId: string): Promise<boolean>;
  show(adUnitId: string): void;
  /** Returns the function that ends it. */
  listen(listener: (event: RewardedAdEvent) => void): () => void;
}

interface AdViewProps {
  adUnitId: string;
  style?: StyleProp<ViewStyle>;
  onAdLoadFailed(reason: unknown): void;
  onAdClicked(ad: AdInfo): void;
  onAdRevenuePaid(ad: AdInfo): void;
}

export interface MediumRectangleProps extends AdViewProps {
  /** Of a view that was loaded ahead. */
  adViewId?: string;
  onAdLoaded(ad: AdInfo): void;
  onAdExpanded(ad: AdInfo): void;
  onAdCollapsed(ad: AdInfo): void;
  onAdDisplayFailed(reason: unknown): void;
}

export interface NativeAdInfo extends AdInfo {
  mediaAspectRatio?: number;
  hasOptions: boolean;
}

export interface NativeAdHandle {
  destroyAd(): void;
}

export interface NativeAdViewProps extends AdViewProps {
  onAdLoaded(ad: NativeAdInfo): void;
  ref?: Ref<NativeAdHandle>;
}

type Part<Style> = ComponentType<{ style?: StyleProp<Style> }>;

/** An ad that the app lays out itself; the network fills its parts. */
export interface NativeAdParts {
  Frame: ComponentType<PropsWithChildren<NativeAdViewProps>>;
  Icon: Part<ViewStyle>;
  Title: Part<TextStyle>;
  Advertiser: Part<TextStyle>;
  Options: Part<ViewStyle>;
  Media: Part<ViewStyle>;
  CallToAction: Part<TextStyle>;
}

export interface Ads {
  adNetwork: AdNetwork;
  rewardedAds: RewardedAds;
  MediumRectangle: ComponentType<MediumRectangleProps>;
  NativeAdPart: NativeAdParts;
  /** Where a rewarded ad plays when the app itself has to draw it. */
  AdStage: ComponentType;
}
