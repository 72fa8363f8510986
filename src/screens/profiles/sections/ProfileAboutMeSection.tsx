import { StyleSheet, View } from 'react-native';

import { useSendPrivateChatChannelProfilePromptReactionMessage } from '#/components/chats/sending/useSendPrivateChatChannelMessageSafe';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { PromptCardBase, PromptCardSkeletons } from '#/components/prompts/PromptCardBase';
import { useNavigateChatChannelSafe } from '#/hooks/chats/useNavigateChatChannel';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { useRouteProfileParams } from '#/hooks/profiles/useRouteProfileParams';
import { usePromptAnalytics } from '#/hooks/prompts/usePromptAnalytics';
import { usePromptsData } from '#/hooks/prompts/usePromptsData';
import { useBusy } from '#/hooks/state/useBusy';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { rememberPlace } from '#/navigation/rememberPlace';
import { whenVerified } from '#/navigation/whenVerified';
import { reportFailure } from '#/services/toast/reportFailure';
import type { ProfilePrompt } from '#/transformers/prompt/transformPrompt';
import { LoadedSection } from '../ProfileSection';

const SKELETONS = 3;

/** The prompts that somebody has answered with a song. */
export function ProfileAboutMeSection() {
  const { t } = useLocalization();
  const { profileId } = useRouteProfileParams();
  const answers = usePromptsData(profileId);
  return (
    <LoadedSection
      of={answers}
      title={t('profile.sections.aboutMe.title')}
      waiting={
        <View style={styles.cards}>
          <PromptCardSkeletons count={SKELETONS} />
        </View>
      }
    >
      {(prompts) => <AboutMeSectionList prompts={prompts} profileId={profileId} />}
    </LoadedSection>
  );
}

/** One reaction at a time: the other cards are disabled meanwhile. */
function AboutMeSectionList({ prompts, profileId }: { prompts: ProfilePrompt[]; profileId: number }) {
  const { isBusy: isSendingReaction, run } = useBusy();
  return (
    <View style={styles.cards}>
      {prompts.map((prompt) => (
        <PromptCardPublic
          key={prompt.id}
          profilePrompt={prompt}
          profileId={profileId}
          isSendingReaction={isSendingReaction}
          send={run}
        />
      ))}
    </View>
  );
}

interface CardProps {
  profilePrompt: ProfilePrompt;
  /** The owner's. */
  profileId: number;
  isSendingReaction: boolean;
  send(reaction: () => Promise<unknown>): Promise<unknown>;
}

function PromptCardPublic({ profilePrompt, profileId, isSendingReaction, send }: CardProps) {
  const { t } = useLocalization();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const { playTrack, activeTrackUrl } = usePreviewPlayback();
  const { trackPromptPlayedEvent, trackPromptReactedEvent } = usePromptAnalytics();
  const { sendPrivateChatChannelProfilePromptReactionMessage: sendReaction, isLoading } =
    useSendPrivateChatChannelProfilePromptReactionMessage();
  const openChannel = useNavigateChatChannelSafe();
  const { isBusy: isOpening, run: open } = useBusy();
  const { id: profilePromptId, prompt, promptTrack } = profilePrompt;
  const about = { promptTitle: prompt.prompt, promptTrackId: promptTrack.id, ownerProfileId: profileId };

  const play = () => {
    void playTrack({ previewUrl: promptTrack.previewURL });
    trackPromptPlayedEvent({ ...about, profilePromptId, screenSource: 'Profile' });
  };
  const react = () => {
    const isStillWanted = rememberPlace();
    return send(() =>
      sendReaction({
        profilePromptId,
        receiverProfileId: profileId,
        onResolved(channel) {
          trackPromptReactedEvent(about);
          void open(() => openChannel({ ...channel, isStillWanted }));
        },
        onFailure: (error) =>
          reportFailure(
            'Error sending private chat channel profile prompt reaction message',
            { error },
            t('prompt.error.promptLiked'),
          ),
      }),
    );
  };

  return (
    <PressableOpacity
      // It holds a button, and buttons can't be nested.
      role="link"
      haptic="selection"
      accessibilityLabel={`${prompt.prompt}: ${promptTrack.trackName}, ${promptTrack.artistName}`}
      disabled={isSendingReaction}
      disabledVisual
      onPress={play}
    >
      <PromptCardBase
        profilePrompt={profilePrompt}
        icon={isPrivateProfile ? undefined : 'promptHeart'}
        iconSize={24}
        iconAlingment="flex-end"
        iconLabel={t('prompt.react')}
        onPressIcon={
          isPrivateProfile || isSendingReaction ? undefined : () => whenVerified(() => void react())
        }
        isTrackPlaying={activeTrackUrl === promptTrack.previewURL}
        isLoading={isOpening || isLoading}
      />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ cards: { gap: 8 } });
