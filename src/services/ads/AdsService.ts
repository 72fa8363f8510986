import { LoggerService } from '#/core/logger/LoggerService';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { AppAtomStore } from '#/core/storage/AppAtomStore';
import { adNetwork } from '#/platform/ads';
import { alert } from '#/platform/dialogs';
import { IsAdsConsentGivenAtom } from '#/states/Ads/isAdsConsentGivenAtom';

const keepConsent = (isGiven: boolean) => {
  adNetwork.setConsent(isGiven);
  AppAtomStore.set(IsAdsConsentGivenAtom, isGiven);
};

class AdsServiceSingleton {
  private isConfigured = false;

  get isActive() {
    return this.isConfigured;
  }

  async configure() {
    try {
      const { country, status } = await adNetwork.start({
        sdkKey: ServiceSettings.APPLOVIN_SDK_KEY,
        privacyPolicyUrl: ServiceSettings.privacyPolicyUrl,
      });
      LoggerService.info('[Ads] AppLovin SDK initialized successfully', { country, status });
      await this.settleConsent();
      const finalConsentStatus = await adNetwork.hasConsent();
      LoggerService.debug('[Ads] Final user consent status', { finalConsentStatus });
      this.isConfigured = true;
    } catch (error) {
      LoggerService.error('[Ads] Error during AppLovin configuration', { error });
      throw error;
    }
  }

  /** Keeps an answer that the person has given, and only decides when there is none. */
  async settleConsent() {
    const known = AppAtomStore.get(IsAdsConsentGivenAtom);
    if (known !== null) return adNetwork.setConsent(known);

    if (await adNetwork.hasConsent()) {
      LoggerService.debug('[Ads] User consent already provided. Proceeding with initialization.');
      return keepConsent(true);
    }
    LoggerService.debug('[Ads] User consent not provided');
    if (await adNetwork.hasConsentPlatform()) return void (await this.askForConsent());
    LoggerService.debug('[Ads] No supported CMP available. Proceeding without consent flow.');
    keepConsent(true);
  }

  /** Lets the person answer on the network's own screens, and keeps the answer. */
  async askForConsent() {
    const consentStatus = await adNetwork.showConsentPlatform();
    LoggerService.debug('[Ads] CMP flow completed', { consentStatus });
    const isGiven = await adNetwork.hasConsent();
    keepConsent(isGiven);
    return isGiven;
  }

  /** Returns the consent that applies from now on. */
  async togglePersonalizedAds() {
    if (await adNetwork.hasConsentPlatform()) return this.askForConsent();
    const isGiven: boolean = !AppAtomStore.get(IsAdsConsentGivenAtom);
    keepConsent(isGiven);
    return isGiven;
  }

  showDebugger = () => {
    if (this.isConfigured) return adNetwork.showDebugger();
    void alert({
      title: 'Ads - SDK not initialized',
      message: 'Please wait for the AppLovin SDK to initialize before launching the debugger.',
    });
  };
}

export const AdsService = new AdsServiceSingleton();
