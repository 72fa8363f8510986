import { lazyScreen, type ScreenList } from '../lazyScreen';

export const profileEditingScreens: ScreenList = {
  EditProfile: lazyScreen(
    () => import('#/screens/profile-editing/form/EditProfileScreen'),
    'EditProfileScreen',
  ),
  EditProfileImages: lazyScreen(
    () => import('#/screens/profile-editing/pictures/EditProfileImagesScreen'),
    'EditProfileImagesScreen',
  ),
  EditProfileCity: lazyScreen(
    () => import('#/screens/profile-editing/city/EditProfileCityScreen'),
    'EditProfileCityScreen',
  ),
  EditProfileBirthday: lazyScreen(
    () => import('#/screens/profile-editing/EditProfileBirthdayScreen'),
    'EditProfileBirthdayScreen',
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
  SecretAdmirers: lazyScreen(() => import('#/screens/viewers/SecretAdmirersScreen'), 'SecretAdmirersScreen'),
};
