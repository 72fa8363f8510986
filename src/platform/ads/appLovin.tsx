import {
  AdFormat,
  AdvertiserView,
  AdView,
  AppLovinMAX,
  CallToActionView,
  IconView,
  MediaView,
  NativeAdView,
  OptionsView,
  Privacy,
  RewardedAd,
  TitleView,
} from 'react-native-applovin-max';

import { createListeners } from '#/platform/observable';
import { withSystemScreen } from '#/platform/systemScreen';
import type { Ads, RewardedAdEvent } from './types';

/** The network keeps one listener for each event, so ours forwards to all others. */
const { tell, add: listen } = createListeners<RewardedAdEvent>();

RewardedAd.addAdLoadedEventListener((ad) => tell({ type: 'loaded', ad }));
RewardedAd.addAdLoadFailedEventListener((error) => tell({ type: 'failedToLoad', error }));
RewardedAd.addAdClickedEventListener((ad) => tell({ type: 'clicked', ad }));
RewardedAd.addAdDisplayedEventListener((ad) => tell({ type: 'displayed', ad }));
RewardedAd.addAdFailedToDisplayEventListener((error) => tell({ type: 'failedToDisplay', error }));
RewardedAd.addAdHiddenEventListener((ad) => tell({ type: 'hidden', ad }));
RewardedAd.addAdReceivedRewardEventListener((ad) => tell({ type: 'rewarded', ad }));

export const adNetwork: Ads['adNetwork'] = {
  async start({ sdkKey, privacyPolicyUrl }) {
    AppLovinMAX.setTermsAndPrivacyPolicyFlowEnabled(true);
    AppLovinMAX.setPrivacyPolicyUrl(privacyPolicyUrl);
    AppLovinMAX.setCreativeDebuggerEnabled(false);
    const { countryCode, appTrackingStatus } = await AppLovinMAX.initialize(sdkKey);
    return { country: countryCode, status: appTrackingStatus };
  },
  hasConsent: () => Privacy.hasUserConsent(),
  setConsent: (isGiven) => Privacy.setHasUserConsent(isGiven),
  hasConsentPlatform: () => AppLovinMAX.hasSupportedCmp(),
  showConsentPlatform: () => AppLovinMAX.showCmpForExistingUser(),
  showDebugger: () => AppLovinMAX.showMediationDebugger(),
};

/** An ad is a screen of the network's own. */
const untilClosed = () =>
  new Promise<void>((resolve) => {
    const stop = listen(({ type }) => {
      if (type !== 'hidden' && type !== 'failedToDisplay') return;
      stop();
      resolve();
    });
  });

export const rewardedAds: Ads['rewardedAds'] = {
  load: RewardedAd.loadAd,
  isReady: RewardedAd.isAdReady,
  show(adUnitId) {
    void withSystemScreen(untilClosed);
    RewardedAd.showAd(adUnitId);
  },
  listen,
};

export const MediumRectangle: Ads['MediumRectangle'] = ({ adViewId, ...props }) => (
  <AdView {...props} adFormat={AdFormat.MREC} adViewId={adViewId ? Number(adViewId) : undefined} />
);

export const NativeAdPart: Ads['NativeAdPart'] = {
  Frame: ({ onAdLoaded, ref, ...props }) => (
    <NativeAdView
      {...props}
      ref={ref as never}
      onAdLoaded={(ad) =>
        onAdLoaded({
          ...ad,
          mediaAspectRatio: ad.nativeAd?.mediaContentAspectRatio,
          hasOptions: ad.nativeAd?.isOptionsViewAvailable ?? false,
        })
      }
    />
  ),
  Icon: IconView as never,
  Title: TitleView,
  Advertiser: AdvertiserView,
  Options: OptionsView,
  Media: MediaView,
  CallToAction: CallToActionView,
};

/** The network draws its ads over the app by itself. */
export const AdStage = () => null;
