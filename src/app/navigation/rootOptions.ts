import type { StackOptions } from '#/navigation/createStack';
import type { RootStackParamList } from '#/navigation/routes';
import { WORLD_CUP_GREEN } from '#/theme/worldCup';
import { Appearance } from './appearance';

const { titled, fittedSheet, sheetAt, modal, fullScreenModal, overlay, fadesIn, risesFromBottom } =
  Appearance;

const settings = (title: Parameters<typeof titled>[0]): StackOptions => ({
  ...titled(title),
  gestureEnabled: true,
});

/** The root stack's routes in their order, each with the way it appears. A header is hidden unless it says otherwise. */
export const ROOT_OPTIONS: Record<keyof RootStackParamList, StackOptions> = {
  Onboarding: {},
  MainTabs: {},
  VerificationLimitReached: { ...fadesIn, animationDuration: 100 },

  Landing: fadesIn,
  SignUp: {},
  ForgotPassword: {},
  SignIn: {},
  SignUpEmailVerificationCode: {},
  ResetPassword: {},

  ControlledUpdateForce: {},
  AccountSuspended: fadesIn,
  Verification: fullScreenModal,
  UserFeedback: { animation: 'slide_from_bottom' },
  ConnectMusicSheet: fittedSheet,
  ConfirmDisconnectMusicProvider: fullScreenModal,

  Settings: settings('settings.label'),
  SettingsAccount: settings('settings.account.label'),
  SettingsPreferences: settings('settings.preferences.label'),
  SettingsBlockedAccounts: settings('settings.blockedAccounts.label'),
  SettingsNotifications: settings('settings.notifications.label'),
  SettingsMusicProvider: settings('settings.musicProvider.label'),
  SettingsAds: settings('settings.ads.label'),
  SettingsContactUs: settings('settings.contactUs.label'),
  SettingsAbout: settings('settings.about.label'),
  SettingsTermsAndConditions: settings('settings.termsAndConditions.label'),
  SettingsPrivacyPolicy: settings('settings.privacyPolicy.label'),
  SettingsDebug: settings('settings.debug.label'),

  CurrentContextPlayer: risesFromBottom,
  ItemInitialisedContextPlayer: risesFromBottom,

  ProfileImage: overlay,
  Prompt: modal,
  EditProfileCity: modal,
  EditProfileBirthday: modal,
  EditProfilePersonalStatus: fullScreenModal,
  Viewers: titled('viewers.title'),
  SecretAdmirers: modal,
  NewFriend: fadesIn,
  StatusMessageReply: fittedSheet,
  CountrySelect: modal,

  QuickChatMessage: overlay,
  ChannelsSearch: { gestureEnabled: true, fullScreenGestureEnabled: true },
  JoinArtistChatRoom: fittedSheet,
  JoinCommunityChatChannel: fittedSheet,
  CreateCommunityChatChannelVisibilitySelect: fittedSheet,
  CreateCommunityChatChannel: { ...modal, gestureEnabled: false },
  CreateCommunityChatChannelSelectArtists: modal,
  CreateCommunityChatChannelConditionTypePicker: fittedSheet,
  CreateCommunityChatChannelConditionSearch: modal,
  UpdateCommunityChatChannel: { ...modal, gestureEnabled: false },

  Wallet: fittedSheet,
  DailyRewards: modal,
  Blast: fittedSheet,
  BlastReward: fittedSheet,
  BlastSendingAnimation: overlay,
  Vuviv: fittedSheet,
  VuvivReward: fittedSheet,
  Ads: overlay,

  MusicFeedStories: {
    ...risesFromBottom,
    // Pulled down, it uncovers the screen that it was opened from.
    presentation: 'transparentModal',
    contentStyle: overlay.contentStyle,
  },
  AddMusicFeedPostSheet: modal,
  CreateMusicFeedPostSelectTrack: sheetAt(1),
  SelectMusicFeedPostArtist: sheetAt(1),
  AddMusicFeedPostReply: { ...modal, gestureEnabled: false },
  QuoteRepostMusicFeedPost: { ...modal, gestureEnabled: false },

  Share: sheetAt(0.6),
  ShareItemModal: fullScreenModal,
  InviteFriendsSheet: fittedSheet,
  MusicQuiz: { presentation: 'card', gestureEnabled: true, freezeOnBlur: true },
  WorldCupIntroSheet: {
    ...fittedSheet,
    sheetCornerRadius: 32,
    contentStyle: { backgroundColor: WORLD_CUP_GREEN },
  },
  WorldCupPrizes: { ...sheetAt(0.5, 0.9), sheetCornerRadius: 32 },
};
