export const RemoteConfigKeys = {
  MaintenanceModeEnabled: 'maintenanceModeEnabled',
  ControlledUpdate: 'controlledUpdate',
  UserFeedbackParams: 'userFeedbackParams',
  IsSpotifyEnabled: 'spotifyEnabledMobile',
  Currency: 'currency',
  IsDailyRewardsEnabled: 'app_dailyRewardsEnabled',
  IsSnapchatShareEnabled: 'app_snapchatShareEnabled',
  MusicQuizShareOGImage: 'app_musicQuizShareOGImage',
  SocialHandle: 'app_socialHandle',
  IsGetStreamImmortalTokenOff: 'app_getStreamImmortalTokenOff',
  IsInvestorFeedEnabled: 'app_investorFeedEnabled',
  IsSongPollEnabled: 'app_songPollEnabled',
  IsDspProvidersEnabled: 'app_dspProvidersEnabled',
  IsVideoUploadEnabled: 'app_videoUploadEnabled',
  ChatBlockedWords: 'app_chatBlockedWords',
  IsWorldCupQuizEnabled: 'app_worldCupQuizEnabled',
} as const;

export type RemoteConfigKey = (typeof RemoteConfigKeys)[keyof typeof RemoteConfigKeys];

export const REMOTE_CONFIG_DEFAULTS = {
  [RemoteConfigKeys.MaintenanceModeEnabled]: 'false',
  [RemoteConfigKeys.ControlledUpdate]: '{}',
  [RemoteConfigKeys.UserFeedbackParams]: '{}',
  [RemoteConfigKeys.IsSpotifyEnabled]: 'false',
  [RemoteConfigKeys.Currency]: '{}',
  [RemoteConfigKeys.IsDailyRewardsEnabled]: 'false',
  [RemoteConfigKeys.IsGetStreamImmortalTokenOff]: 'false',
  [RemoteConfigKeys.IsInvestorFeedEnabled]: 'false',
  [RemoteConfigKeys.IsSongPollEnabled]: 'false',
  [RemoteConfigKeys.ChatBlockedWords]: '[]',
};
