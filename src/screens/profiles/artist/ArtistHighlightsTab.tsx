import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import type { PageInputs } from '../pager/PagerPage';
import { PageScrollView } from '../pager/PageScrollView';
import { ProfileChatChannelsSection } from '../sections/ProfileChatChannelsSection';
import { ProfileFeaturedInSection } from '../sections/ProfileFeaturedInSection';
import { ProfileMusicQuizResultsSection } from '../sections/ProfileMusicQuizResultsSection';
import { ProfileSupportersSection } from '../sections/ProfileSupportersSection';
import { CONTENT_BOTTOM_OFFSET, CONTENT_TOP_OFFSET } from '../tabs';

interface Props extends PageInputs {
  quizResults?: ProfileBestQuizResult[];
}

/** What goes on around an artist. */
export function ArtistHighlightsTab({ quizResults, ...page }: Props) {
  const playerHeight = useAdjustedBottomTabBarHeight();
  return (
    <PageScrollView
      {...page}
      topOffset={CONTENT_TOP_OFFSET}
      bottomOffset={playerHeight + CONTENT_BOTTOM_OFFSET}
      gap={24}
    >
      <ProfileChatChannelsSection />
      <ProfileMusicQuizResultsSection quizResults={quizResults} />
      <ProfileSupportersSection />
      <ProfileFeaturedInSection />
    </PageScrollView>
  );
}
