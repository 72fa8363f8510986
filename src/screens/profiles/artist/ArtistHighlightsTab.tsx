import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import type { PageInputs } from '../pager/PagerPage';
import { PageScrollView } from '../pager/PageScrollView';
import { ProfileChatChannelsSection } from '../sections/ProfileChatChannelsSection';
import { ProfileFeaturedInSection } from '../sections/ProfileFeaturedInSection';
import { ProfileMusicQuizResultsSection } from '../sections/ProfileMusicQuizResultsSection';
import { ProfileSupportersSection } from '../sections/ProfileSupportersSection';

interface Props extends PageInputs {
  quizResults?: ProfileBestQuizResult[];
}

/** What goes on around an artist. */
export function ArtistHighlightsTab({ quizResults, ...page }: Props) {
  return (
    <PageScrollView {...page} gap={24}>
      <ProfileChatChannelsSection />
      <ProfileMusicQuizResultsSection quizResults={quizResults} />
      <ProfileSupportersSection />
      <ProfileFeaturedInSection />
    </PageScrollView>
  );
}
