import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';

import type { AdWatchedSource } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppConstants } from '#/core/settings/AppConstants';
import { useTimeout } from '#/hooks/animation/useTimeout';
import { rewardedAds, type AdInfo, type RewardedAdEvent } from '#/platform/ads';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, type AnalyticsEventName } from '#/services/analytics/AnalyticsEvent';
import { growingPause } from '#/utils/growingPause';

const RECORDS: Partial<Record<RewardedAdEvent['type'], string>> = {
  loaded: 'Loaded',
  displayed: 'Displayed',
  failedToDisplay: 'Failed to display',
  hidden: 'Hidden',
};

function requestAd(adUnitId: string) {
  LoggerService.debug('Rewarded Ad - Loading', { adUnitId });
  rewardedAds.load(adUnitId);
}

interface Options {
  /** The screen, as analytics calls it. */
  source: AdWatchedSource;
  onRewardedAdWatched?(): void;
}

/** The page that showed the last ad. Several may be open, and all of them hear of it. */
let shownBy = '';
/** Whoever has started an ad gets its reward, also if their session ends over it, and with that the page. */
let stopWaiting = () => {};

/** Loads an ad as soon as the screen opens, and another after each one that was watched. */
export function useRewardedAds({ source, onRewardedAdWatched }: Options) {
  const adUnitId = AppConstants.appLovinRewardedAdUnitId;
  const [rewardedAd, setRewardedAd] = useState<'loading' | 'ready' | 'missing'>('loading');
  const failures = useRef(0);
  const page = useId();
  const startTimer = useTimeout();

  const load = () => {
    setRewardedAd('loading');
    requestAd(adUnitId);
  };

  const track = (event: AnalyticsEventName, ad?: AdInfo, more?: object) =>
    Analytics.trackEvent(event, {
      screen: source,
      ad_type: 'REWARDED',
      ...(ad && { ad_unit_id: ad.adUnitId, ad_network: ad.networkName }),
      ...more,
    });

  const retryLater = (error: unknown) => {
    setRewardedAd('missing');
    const pauseMs = growingPause(++failures.current);
    LoggerService.debug(`Rewarded Ad - Failed to load - retrying in ${pauseMs / 1000}s`, { error });
    startTimer(() => requestAd(adUnitId), pauseMs);
  };

  const hear = (event: RewardedAdEvent) => {
    const record = RECORDS[event.type];
    if (record) LoggerService.debug(`Rewarded Ad - ${record}`, { event });
    switch (event.type) {
      case 'loaded':
        failures.current = 0;
        return setRewardedAd('ready');
      case 'failedToLoad':
        return retryLater(event.error);
      case 'hidden':
        return load();
    }
    if (shownBy !== page) return;
    switch (event.type) {
      case 'clicked':
        return track(AnalyticsEvent.AD_CLICKED, event.ad);
      case 'displayed':
        return track(AnalyticsEvent.AD_WATCHED, event.ad);
      case 'failedToDisplay':
        return track(AnalyticsEvent.AD_FAILED_TO_LOAD);
      case 'rewarded':
        LoggerService.info('Rewarded Ad - Revenue Paid', { ad: event.ad });
        return track(AnalyticsEvent.AD_REVENUE_PAID, event.ad, { ad_revenue: event.ad.revenue });
    }
  };

  const onEvent = useEffectEvent(hear);
  useEffect(() => {
    const stop = rewardedAds.listen((event) => onEvent(event));
    requestAd(adUnitId);
    return stop;
  }, [adUnitId]);

  const showRewardedAd = async () => {
    const isReady = await rewardedAds.isReady(adUnitId);
    LoggerService.debug(`Rewarded Ad - ${isReady ? 'Showing' : 'Not ready, loading first'}`, { adUnitId });
    if (!isReady) return load();
    shownBy = page;
    stopWaiting();
    stopWaiting = rewardedAds.listen(({ type }) => {
      if (type !== 'rewarded') return;
      stopWaiting();
      onRewardedAdWatched?.();
    });
    rewardedAds.show(adUnitId);
  };

  return {
    isRewardedAdReady: rewardedAd === 'ready',
    /** False while there is none to be had. */
    isRewardedAdLoading: rewardedAd === 'loading',
    showRewardedAd,
  };
}
