import { ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT } from '#/components/chats/quick-messages/ProfileQuickMessagesSection';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import type { Grid } from '#/transformers/item/types';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import type { PageInputs } from '../pager/PagerPage';
import { PageScrollView } from '../pager/PageScrollView';
import { ProfileAboutMeSection } from '../sections/ProfileAboutMeSection';
import { ProfileGridSection, WaitingWall } from '../sections/ProfileGridSection';
import { ProfileMusicQuizResultsSection } from '../sections/ProfileMusicQuizResultsSection';
import { ProfileRecentlyPlayedSection } from '../sections/ProfileRecentlyPlayedSection';
import { ProfileTopArtistsSection } from '../sections/ProfileTopArtistsSection';
import { ProfileTopSupportedTracksSection } from '../sections/ProfileTopSupportedTracksSection';

interface Props extends PageInputs {
  profileId?: number;
  quizResults?: ProfileBestQuizResult[];
  /** Missing while the profile loads; null when there is none. */
  grid?: Grid | null;
}

/** The wall of what somebody collects, and what else tells of their taste. */
export function OverviewTab({ profileId, quizResults, grid, ...page }: Props) {
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const greetingsHeight = isPrivateProfile ? 0 : ESTIMATED_QUICK_MESSAGES_SECTION_HEIGHT;
  return (
    <PageScrollView {...page} coveredBelow={greetingsHeight} gap={40}>
      {grid === undefined && <WaitingWall />}
      {grid && <ProfileGridSection grid={grid} isPrivateProfile={isPrivateProfile} />}
      <ProfileMusicQuizResultsSection quizResults={quizResults} />
      <ProfileAboutMeSection />
      <ProfileRecentlyPlayedSection />
      <ProfileTopArtistsSection />
      <ProfileTopSupportedTracksSection />
    </PageScrollView>
  );
}
