import type { ScreenList } from './lazyScreen';
import { accountsScreens } from './screens/accounts';
import { chatsScreens } from './screens/chats';
import { collectablesScreens } from './screens/collectables';
import { creditsScreens } from './screens/credits';
import { discoveryScreens } from './screens/discovery';
import { feedScreens } from './screens/feed';
import { musicServicesScreens } from './screens/music-services';
import { notificationsScreens } from './screens/notifications';
import { onboardingScreens } from './screens/onboarding';
import { playerScreens } from './screens/player';
import { postsScreens } from './screens/posts';
import { profileEditingScreens } from './screens/profile-editing';
import { profilesScreens } from './screens/profiles';
import { quizScreens } from './screens/quiz';
import { settingsScreens } from './screens/settings';
import { sharingScreens } from './screens/sharing';
import { startUpScreens } from './screens/start-up';
import { verificationScreens } from './screens/verification';

/** Every screen that is built. A route without one is not registered. */
export const SCREENS: ScreenList = {
  ...startUpScreens,
  ...accountsScreens,
  ...onboardingScreens,
  ...notificationsScreens,
  ...verificationScreens,
  ...settingsScreens,
  ...musicServicesScreens,
  ...playerScreens,
  ...profilesScreens,
  ...profileEditingScreens,
  ...collectablesScreens,
  ...creditsScreens,
  ...chatsScreens,
  ...discoveryScreens,
  ...feedScreens,
  ...postsScreens,
  ...sharingScreens,
  ...quizScreens,
};
