import { lazyScreen, type ScreenList } from '../lazyScreen';

export const creditsScreens: ScreenList = {
  EarnCredits: lazyScreen(() => import('#/screens/credits/earn/EarnCreditsScreen'), 'EarnCreditsScreen'),
  Wallet: lazyScreen(() => import('#/screens/credits/WalletScreen'), 'WalletScreen'),
  DailyRewards: lazyScreen(
    () => import('#/screens/credits/daily-rewards/DailyRewardsScreen'),
    'DailyRewardsScreen',
  ),
  Blast: lazyScreen(() => import('#/screens/credits/products/BlastScreen'), 'BlastScreen'),
  BlastReward: lazyScreen(() => import('#/screens/credits/products/BlastRewardScreen'), 'BlastRewardScreen'),
  BlastSendingAnimation: lazyScreen(
    () => import('#/screens/credits/products/BlastSendingAnimationScreen'),
    'BlastSendingAnimationScreen',
  ),
  Vuviv: lazyScreen(() => import('#/screens/credits/products/VuvivScreen'), 'VuvivScreen'),
  VuvivReward: lazyScreen(() => import('#/screens/credits/products/VuvivRewardScreen'), 'VuvivRewardScreen'),
  Ads: lazyScreen(() => import('#/screens/credits/ads/AdsScreen'), 'AdsScreen'),
  SettingsAds: lazyScreen(() => import('#/screens/credits/ads/AdSettingsScreen'), 'AdSettingsScreen'),
};
