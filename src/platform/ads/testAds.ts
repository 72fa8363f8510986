import { appInfo } from '#/platform/app-info';
import { createListeners, createSubject } from '#/platform/observable';
import type { AdInfo, RewardedAdEvent } from './types';

/** What the local backend shows where an ad would be. */
export interface TestAd extends AdInfo {
  title: string;
  text: string;
  /** How long it runs before it pays. */
  seconds: number;
}

const { adsUrl } = appInfo.extra.services;

export async function fetchTestAd(adUnitId: string): Promise<TestAd> {
  if (!adsUrl) throw new Error('There is no ad network');
  const answer = await fetch(`${adsUrl}/${encodeURIComponent(adUnitId)}`);
  if (answer.status === 204) throw new Error('The ad network has nothing to show');
  if (!answer.ok) throw new Error(`The ad network answered with status ${answer.status}`);
  return (await answer.json()) as TestAd;
}

export const { tell, add: listen } = createListeners<RewardedAdEvent>();

/** The rewarded ad that plays. */
export const playingAd = createSubject<TestAd | null>(null);
