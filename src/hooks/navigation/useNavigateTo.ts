import { useActiveProfileId } from '#/hooks/user/useUser';
import {
  navigateToCreateMusicFeedReview,
  navigateToMusicFeedPost,
  navigateToProfile,
  navigateToShare,
} from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import { openOverTabs } from '#/navigation/openOverTabs';

export const useNavigateToProfile = () => navigateToProfile;

export const useNavigateToMusicFeedPost = () => navigateToMusicFeedPost;

const sharing = { navigateToShare };
export const useNavigateToShare = () => sharing;

const reviews = { navigateToCreateMusicFeedReview };
export const useNavigateToCreateMusicFeedReview = () => reviews;

const commonScreens = { navigateToCommonScreen: openInTab };
/** Opens a screen that all tabs share in the tab that the person came from. */
export const useNavigateInCommonScreens = () => commonScreens;

export function useNavigateToViewersScreen() {
  const profileId = useActiveProfileId();
  return () => {
    if (profileId !== undefined) openOverTabs('Viewers');
  };
}
