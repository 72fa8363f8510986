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
  ConnectMusicSheet: fittedSheet('dsp.connectSheet.title'),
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
  Prompt: modal('prompt.header.selectPromptTitle'),
  EditProfileCity: modal('general.editCity.title'),
  EditProfileBirthday: modal('editProfile.addBirthday.title'),
  EditProfilePersonalStatus: fullScreenModal,
  Viewers: titled('viewers.title'),
  SecretAdmirers: modal('labels.secretAdmirers'),
  NewFriend: fadesIn,
  StatusMessageReply: fittedSheet('chat.message.reply'),
  CountrySelect: modal('selectCountry.title'),

  QuickChatMessage: overlay,
  ChannelsSearch: { gestureEnabled: true, fullScreenGestureEnabled: true },
  JoinArtistChatRoom: fittedSheet('joinChatRoom.chatNow.label'),
  JoinCommunityChatChannel: fittedSheet('joinCommunityChatChannel.joinButton'),
  CreateCommunityChatChannelVisibilitySelect: fittedSheet('createChatroomVisibilitySelect.title'),
  CreateCommunityChatChannel: { ...modal('createCommunityChatChannel.headerTitle'), gestureEnabled: false },
  CreateCommunityChatChannelSelectArtists: modal('createCommunityChatChannelSelectArtists.headerTitle'),
  CreateCommunityChatChannelConditionTypePicker: fittedSheet('conditionTypePicker.title'),
  CreateCommunityChatChannelConditionSearch: modal('conditionTypePicker.title'),
  UpdateCommunityChatChannel: { ...modal('updateCommunityChatChannel.headerTitle'), gestureEnabled: false },

  Wallet: fittedSheet('wallet.title'),
  DailyRewards: modal('dailyRewards.title'),
  Blast: fittedSheet('blast.title'),
  BlastReward: fittedSheet('blast.title'),
  BlastSendingAnimation: overlay,
  Vuviv: fittedSheet('vuviv.inactive.title'),
  VuvivReward: fittedSheet('vuviv.inactive.title'),
  Ads: overlay,

  MusicFeedStories: {
    ...risesFromBottom,
    // Pulled down, it uncovers the screen that it was opened from.
    presentation: 'transparentModal',
    contentStyle: overlay.contentStyle,
  },
  AddMusicFeedPostSheet: modal('labels.newPost'),
  CreateMusicFeedPostSelectTrack: sheetAt('addMusicFeedPostStack.selectTrack.headerTitle', 1),
  SelectMusicFeedPostArtist: sheetAt('addMusicFeedPostStack.createPostForm.selectArtist', 1),
  AddMusicFeedPostReply: { ...modal('addMusicFeedPostReply.header.title'), gestureEnabled: false },
  QuoteRepostMusicFeedPost: { ...modal('quoteRepostMusicFeedPost.header.title'), gestureEnabled: false },

  Share: sheetAt('common.share', 0.6),
  ShareItemModal: fullScreenModal,
  InviteFriendsSheet: fittedSheet('inviteFriendsSheet.streamUnlock.sheetTitle'),
  MusicQuiz: { presentation: 'card', gestureEnabled: true, freezeOnBlur: true },
  WorldCupIntroSheet: {
    ...fittedSheet('musicQuiz.worldCup.introSheet.title'),
    sheetCornerRadius: 32,
    contentStyle: { backgroundColor: WORLD_CUP_GREEN },
  },
  WorldCupPrizes: { ...sheetAt('labels.prizes', 0.5, 0.9), sheetCornerRadius: 32 },
};
