import { LoggerService } from '#/core/logger/LoggerService';
import { AppConstants } from '#/core/settings/AppConstants';
import {
  APPS_FLYER_ANDROID_APP_ID,
  APPS_FLYER_DEBUG_MODE,
  APPS_FLYER_DEV_KEY,
  APPS_FLYER_IOS_APP_ID,
  ServiceSettings,
} from '#/core/settings/buildConstants';
import { attribution, type DeepLinkEvent } from '#/platform/attribution';
import { toQueryString } from '#/utils/queryString';
import { AppsFlyerUtils } from './AppsFlyerUtils';

type DeepLinkListener = (url: string, isDeferred: boolean) => void;

interface DeepLinkInput {
  url: string;
  path: string;
  oneLinkId: string;
  additionalUserParams?: Record<string, unknown>;
  params: { shareImage?: string; shareTitle?: string; shareDescription?: string };
  forceDeeplink?: boolean;
}

/** Links that lead into the app: received, queued until somebody listens, and made for sharing. */
class AppsFlyerService {
  private appsFlyerUID: string | null = null;
  private onDeepLinkListeners: DeepLinkListener[] = [];
  private pendingDeeplinkMessages: DeepLinkEvent[] = [];

  constructor() {
    void this.initSdk();
  }

  async getAppsFlyerUID() {
    if (this.appsFlyerUID) return this.appsFlyerUID;
    try {
      this.appsFlyerUID = await attribution.getDeviceId(await AppConstants.deviceId);
      return this.appsFlyerUID;
    } catch (error) {
      LoggerService.warn('AppsFlyer getAppsFlyerUID failed: ', { error });
      return undefined;
    }
  }

  generateDeepLink({
    url,
    path,
    oneLinkId,
    additionalUserParams,
    params,
    forceDeeplink = true,
  }: DeepLinkInput) {
    return attribution.createInviteLink({
      templateId: oneLinkId,
      channel: `share-${path}`,
      brandDomain: AppsFlyerUtils.clearHttpsFromUrl(url),
      referrerImageUrl: params.shareImage,
      userParams: {
        ...additionalUserParams,
        deep_link_value: `/${path}`,
        af_og_image: params.shareImage,
        af_og_title: params.shareTitle,
        af_og_description: params.shareDescription,
        af_force_deeplink: forceDeeplink,
      },
    });
  }

  addOnDeepLinkListener(listener: DeepLinkListener) {
    this.onDeepLinkListeners.push(listener);
    const pending = this.pendingDeeplinkMessages;
    this.pendingDeeplinkMessages = [];
    pending.forEach((event) => listener(this.getDeepLinkUrlFromUnifiedDeepLinkData(event), event.isDeferred));
  }

  clearOnDeepLinkListeners() {
    this.onDeepLinkListeners = [];
  }

  onDeepLinkReceived(event: DeepLinkEvent) {
    if (event.deepLinkStatus === 'NOT_FOUND') return;
    if (event.deepLinkStatus === 'ERROR' && !event.data.link) {
      LoggerService.warn('AppsFlyer could not read a link');
      return;
    }
    const referralCode = event.data.deep_link_sub1;
    if (referralCode) {
      LoggerService.info('[Referral] Deep link received', {
        is_deferred: event.isDeferred,
        deep_link_status: event.deepLinkStatus,
        deep_link_value: event.data.deep_link_value,
        referralCode,
      });
    }

    if (this.onDeepLinkListeners.length === 0) {
      this.pendingDeeplinkMessages.push(event);
      return;
    }
    const url = this.getDeepLinkUrlFromUnifiedDeepLinkData(event);
    this.onDeepLinkListeners.forEach((listener) => listener(url, event.isDeferred));
  }

  getDeepLinkUrlFromUnifiedDeepLinkData(event: DeepLinkEvent) {
    const { data } = event;
    if (!this.isAppsFlyerLink(event)) return data.link ?? '';

    const query = `?${toQueryString(AppsFlyerUtils.extractSubs(data))}`;
    const path =
      data.deep_link_value || (data.af_channel ? `/${data.af_channel.split('share-')[1]}` : data.path);
    return `${data.scheme}://${data.host}${path ?? '/undefined'}${query}`;
  }

  /** A link that led to the install only passes on what is meant for the app. */
  isAppsFlyerLink = ({ data, isDeferred }: DeepLinkEvent) =>
    isDeferred || Object.keys(data).some((key) => key.startsWith('af_'));

  private async initSdk() {
    const reportFailure = (operation: string) => (error: unknown) =>
      LoggerService.error(`AppsFlyer ${operation} failed: `, {
        error,
        isDebug: APPS_FLYER_DEBUG_MODE,
        iosAppId: APPS_FLYER_IOS_APP_ID,
        androidAppId: APPS_FLYER_ANDROID_APP_ID,
      });
    const linkDomains = [AppConstants.baseListenDeeplinkDomain, AppConstants.baseReferDeeplinkDomain]
      .map(AppsFlyerUtils.clearHttpsFromUrl)
      .filter(Boolean);

    attribution.onDeepLink((event) => this.onDeepLinkReceived(event));
    attribution.setLinkDomains(linkDomains).catch(reportFailure('setOneLinkCustomDomains'));
    await attribution
      .start({
        url: ServiceSettings.attributionUrl,
        devKey: APPS_FLYER_DEV_KEY,
        isDebug: APPS_FLYER_DEBUG_MODE,
      })
      .catch(reportFailure('initSdk'));
  }
}

export const AppsFlyer = new AppsFlyerService();
