import appsFlyer, { type UnifiedDeepLinkData } from 'react-native-appsflyer';

import { links } from '#/platform/links';
import type { Attribution, DeepLinkEvent, InviteLink } from './types';

const PATIENCE_MS = 10_000;
/** A link that opens the running app is seen by the service itself and by us. */
const REPEAT_MS = 3_000;

const ignore = () => {};

type Callbacks<Result> = (succeed: (result: Result) => void, fail: (error?: unknown) => void) => void;

/** The service answers by callbacks, and sometimes not at all. */
const answerOf = <Result>(call: Callbacks<Result>) =>
  new Promise<Result>((resolve, reject) => {
    setTimeout(() => reject(new Error('The attribution service did not answer')), PATIENCE_MS);
    call(resolve, (error) => reject(error instanceof Error ? error : new Error(String(error))));
  });

let linkHost = '';
let last = { link: '', time: 0 };

function isRepeated(link: string | undefined) {
  if (!link) return false;
  const time = Date.now();
  const isRepeat = link === last.link && time - last.time < REPEAT_MS;
  last = { link, time };
  return isRepeat;
}

/**
 * When no link was found, the data is a string that says why, and what can't be read has no status at all.
 */
function readEvent({ deepLinkStatus = 'ERROR', isDeferred, data }: UnifiedDeepLinkData): DeepLinkEvent {
  if (deepLinkStatus !== 'FOUND') return { deepLinkStatus, isDeferred, data: {} };
  // What led to the install comes without the address that was opened.
  const address = isDeferred ? { scheme: 'https', host: linkHost } : {};
  return { deepLinkStatus, isDeferred, data: { ...address, ...data } };
}

const requestLink = ({ channel, brandDomain, referrerImageUrl, userParams }: InviteLink) =>
  answerOf<unknown>((succeed, fail) =>
    appsFlyer.generateInviteLink({ channel, brandDomain, referrerImageUrl, userParams }, succeed, fail),
  );

/** Attribution by AppsFlyer. */
export const attribution: Attribution = {
  onDeepLink(handler) {
    appsFlyer.onDeepLink((found) => {
      const event = readEvent(found);
      if (!isRepeated(event.data.link)) handler(event);
    });
  },
  async setLinkDomains(domains) {
    [linkHost = ''] = domains;
    if (domains.length === 0) return;
    await new Promise((resolve, reject) => appsFlyer.setOneLinkCustomDomains(domains, resolve, reject));
  },
  async start({ devKey, isDebug }) {
    await appsFlyer.initSdk({
      devKey,
      isDebug,
      onInstallConversionDataListener: false,
      onDeepLinkListener: true,
    });
    links.onOpen((url) => appsFlyer.performOnAppAttribution(url, ignore, ignore));
  },
  getDeviceId: () =>
    answerOf((succeed, fail) =>
      appsFlyer.getAppsFlyerUID((error, id) => (error ? fail(error) : succeed(id))),
    ),
  async createInviteLink(link) {
    appsFlyer.setAppInviteOneLinkID(link.templateId, ignore);
    // The native side may never answer.
    return String(await requestLink(link).catch(() => requestLink(link)));
  },
};
