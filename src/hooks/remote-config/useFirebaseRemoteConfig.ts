import { AppEventEmitter } from '#/core/events/AppEventEmitter';
import { LoggerService } from '#/core/logger/LoggerService';
import { remoteConfig } from '#/platform/remote-config';
import { RemoteConfigKeys, type RemoteConfigKey } from '#/services/remote-config/RemoteConfigKeys';
import {
  getRemoteAttributeEventName,
  remoteConfigService,
} from '#/services/remote-config/remoteConfigService';

interface ControlledUpdateValue {
  minSupported: string;
  minRecommended: string;
}

const flag = (key: RemoteConfigKey) => async () => (await remoteConfigService.getBooleanValue(key)) ?? false;
const json =
  <Value>(key: RemoteConfigKey) =>
  () =>
    remoteConfigService.getJsonValue<Value>(key);

const reportListenerError = (error: unknown) =>
  LoggerService.error('remote-config listener error', { error });

const accessors = {
  getFeedbackConditionThresholds: json<Record<string, number>>(RemoteConfigKeys.UserFeedbackParams),
  getControlledUpdate: json<ControlledUpdateValue>(RemoteConfigKeys.ControlledUpdate),
  /** Activates new values as soon as the service announces them; returns the function that stops this. */
  subscribeRemoteListener: () =>
    remoteConfig.onUpdate(async (updatedKeys) => {
      try {
        LoggerService.debug('remote-config updated values: ', { updatedKeys });
        await remoteConfig.activate();
        AppEventEmitter.emit(getRemoteAttributeEventName(RemoteConfigKeys.ControlledUpdate));
      } catch (error) {
        reportListenerError(error);
      }
    }, reportListenerError),
  isSpotifyEnabled: flag(RemoteConfigKeys.IsSpotifyEnabled),
  isMaintenanceModeEnabled: flag(RemoteConfigKeys.MaintenanceModeEnabled),
  isDailyRewardsEnabled: flag(RemoteConfigKeys.IsDailyRewardsEnabled),
  isSnapchatShareEnabled: flag(RemoteConfigKeys.IsSnapchatShareEnabled),
  getShareMusicQuizImageUrl: json<{ default: string | null; worldCup: string | null }>(
    RemoteConfigKeys.MusicQuizShareOGImage,
  ),
  getSocialHandle: () => remoteConfigService.getStringValue(RemoteConfigKeys.SocialHandle),
  isGetStreamImmortalTokenOff: flag(RemoteConfigKeys.IsGetStreamImmortalTokenOff),
  isInvestorFeedEnabled: flag(RemoteConfigKeys.IsInvestorFeedEnabled),
  isSongPollEnabled: flag(RemoteConfigKeys.IsSongPollEnabled),
  isDspProvidersEnabled: flag(RemoteConfigKeys.IsDspProvidersEnabled),
  isVideoUploadEnabled: flag(RemoteConfigKeys.IsVideoUploadEnabled),
  isWorldCupQuizEnabled: flag(RemoteConfigKeys.IsWorldCupQuizEnabled),
};

export type RemoteConfigAccessor = keyof typeof accessors;

export const useFirebaseRemoteConfig = () => accessors;
