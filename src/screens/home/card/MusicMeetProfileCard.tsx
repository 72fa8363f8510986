import { useState } from 'react';

import { useReachPerson } from '#/components/chats/useReachPerson';
import { navigateToProfile, navigateToProfileImage } from '#/navigation/navigateTo';
import { openOverTabs } from '#/navigation/openOverTabs';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { formatHandle } from '#/transformers/formatting/names';
import type { HomeCard } from '#/transformers/home/types';
import { trackHomeCardEngagedEvent } from './homeCardAnalytics';
import { MusicMeetCardContainer } from './MusicMeetCardContainer';
import { MusicMeetProfileCardBio } from './MusicMeetProfileCardBio';
import { MusicMeetProfileCardFeedPost } from './MusicMeetProfileCardFeedPost';
import { MusicMeetProfileCardMain } from './MusicMeetProfileCardMain';

interface Props {
  data: HomeCard;
  height: number;
  /** False while it lies behind the card on screen, or has left. */
  isFocused: boolean;
  isAddingFriend: boolean;
  rewind?: () => void;
}

/** A person of the deck on one to three pages. */
export function MusicMeetProfileCard({ data, isFocused, rewind, ...props }: Props) {
  const { reach } = useReachPerson();
  const [step, setStep] = useState(0);
  const [wasFocused, setWasFocused] = useState(isFocused);
  // A leaving card keeps its page while it fades, and returns on its first.
  if (isFocused !== wasFocused) {
    setWasFocused(isFocused);
    if (isFocused) setStep(0);
  }
  if (props.isAddingFriend && step !== 0) setStep(0);

  const { profileId, handle, pictures, picture, personalStatus } = data;
  const pages = ['main', data.hasBioPage && 'bio', data.hasFeedPostPage && 'feedPost'].filter(Boolean);
  // A refetch may take pages away.
  const shownStep = Math.min(step, pages.length - 1);
  const page = pages[shownStep];

  const replyToStatus = () => {
    if (!personalStatus) return;
    Analytics.trackEvent(AnalyticsEvent.STATUS_BUBBLE_PRESSED);
    trackHomeCardEngagedEvent(profileId, 'status');
    reach(profileId, () =>
      openOverTabs('StatusMessageReply', {
        id: profileId,
        handle,
        name: data.name,
        avatarColourMix: data.avatarColourMix,
        personalStatus,
        // The app's own picture, which stands in for a missing one, has no address.
        picture: typeof picture === 'string' ? picture : null,
      }),
    );
  };

  return (
    <MusicMeetCardContainer
      {...props}
      data={data}
      backgroundColor={data.backgroundColor}
      step={shownStep}
      totalSteps={pages.length}
      onStepChange={setStep}
      goToProfileFromHeader={() => {
        navigateToProfile({ profileId, isArtist: false });
        trackHomeCardEngagedEvent(profileId, 'profileName');
      }}
    >
      {page === 'main' && (
        <MusicMeetProfileCardMain
          mainImage={picture}
          pictureLabel={formatHandle(handle)}
          hasMultipleImages={pictures.length > 1}
          chatChannels={data.chatChannels}
          isTurning={isFocused}
          personalStatus={personalStatus}
          onPressStatusMessage={replyToStatus}
          onPressMainImage={() =>
            navigateToProfileImage({ profileId, handle, images: pictures, isArtist: false }, 'push')
          }
          rewind={rewind}
          musicScore={data.musicScore}
        />
      )}
      {page === 'bio' && (
        <MusicMeetProfileCardBio
          profileId={profileId}
          description={data.description}
          musicQuizResults={data.musicQuizResults}
          prompts={data.prompts}
          rewind={rewind}
        />
      )}
      {page === 'feedPost' && (
        <MusicMeetProfileCardFeedPost
          profileId={profileId}
          feedTrackPosts={data.musicFeedTrackPosts}
          feedPhotoPosts={data.musicFeedPhotoPosts}
          rewind={rewind}
        />
      )}
    </MusicMeetCardContainer>
  );
}
