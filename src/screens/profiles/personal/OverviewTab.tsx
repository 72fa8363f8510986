import { ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { PersonalProfilePage } from '#/transformers/profile/profilePage';
import type { PageInputs } from '../pager/PagerPage';
import { PageScrollView } from '../pager/PageScrollView';
import { ProfileAboutMeSection } from '../sections/ProfileAboutMeSection';
import { ProfileGridSection, WaitingWall } from '../sections/ProfileGridSection';
import { ProfileMusicQuizResultsSection } from '../sections/ProfileMusicQuizResultsSection';
import { ProfileRecentlyPlayedSection } from '../sections/ProfileRecentlyPlayedSection';
import { ProfileTopArtistsSection } from '../sections/ProfileTopArtistsSection';
import { ProfileTopSupportedTracksSection } from '../sections/ProfileTopSupportedTracksSection';
import { ProfileFavoriteArtistsSection } from './ProfileFavoriteArtistsSection';

interface Props extends PageInputs {
  profileId: number;
  /** Missing while it loads. */
  profile?: PersonalProfilePage;
}

/** The wall of what somebody collects, and what else tells of their taste. */
export function OverviewTab({ profileId, profile, ...page }: Props) {
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const greetingsHeight = isPrivateProfile ? 0 : ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT;
  return (
    <PageScrollView {...page} coveredBelow={greetingsHeight} gap={40}>
      {!profile && <WaitingWall />}
      {profile?.grid && <ProfileGridSection grid={profile.grid} isPrivateProfile={isPrivateProfile} />}
      {profile && isPrivateProfile && <ProfileFavoriteArtistsSection profile={profile} />}
      <ProfileMusicQuizResultsSection quizResults={profile?.quizResults} />
      <ProfileAboutMeSection />
      <ProfileRecentlyPlayedSection />
      <ProfileTopArtistsSection />
      <ProfileTopSupportedTracksSection />
    </PageScrollView>
  );
}
