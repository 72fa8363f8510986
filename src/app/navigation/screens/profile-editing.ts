import { lazyScreen, type ScreenList } from '../lazyScreen';

/** These screens draw their own header, because it saves what they hold. */
const withOwnHeader = { headerShown: false };

export const profileEditingScreens: ScreenList = {
  EditProfile: lazyScreen(
    () => import('#/screens/profile-editing/form/EditProfileScreen'),
    'EditProfileScreen',
    withOwnHeader,
  ),
  EditProfileImages: lazyScreen(
    () => import('#/screens/profile-editing/pictures/EditProfileImagesScreen'),
    'EditProfileImagesScreen',
    withOwnHeader,
  ),
  EditProfileCity: lazyScreen(
    () => import('#/screens/profile-editing/city/EditProfileCityScreen'),
    'EditProfileCityScreen',
    withOwnHeader,
  ),
  EditProfileBirthday: lazyScreen(
    () => import('#/screens/profile-editing/EditProfileBirthdayScreen'),
    'EditProfileBirthdayScreen',
    withOwnHeader,
  ),
  EditProfilePersonalStatus: lazyScreen(
    () => import('#/screens/profile-editing/EditStatusScreen'),
    'EditStatusScreen',
  ),
  Prompt: lazyScreen(
    () => import('#/screens/profile-editing/prompts/PromptStackScreens'),
    'PromptStackScreens',
  ),
  Viewers: lazyScreen(() => import('#/screens/viewers/ViewersScreen'), 'ViewersScreen'),
  SecretAdmirers: lazyScreen(
    () => import('#/screens/viewers/SecretAdmirersScreen'),
    'SecretAdmirersScreen',
    withOwnHeader,
  ),
};
