import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { FeedPostMainType, UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { useFeedPostSubmit, useReturnedPost } from '#/hooks/feed/useFeedPostSubmit';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import type { TranslationKey } from '#/localization/translator';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { AddMusicFeedPostParamList } from '#/navigation/routes';
import type { FeedPostRequest, MusicFeedSong } from '#/transformers/feed/types';
import { useSongPollFF } from '../attachments/postFeatureFlags';
import { useNewPostText } from '../composer/useNewPostText';
import { useMentionInput } from '../mentions/useMentionInput';
import { useVideoAttachment } from '../video/useVideoAttachment';

export type PostFormProps = NativeStackScreenProps<AddMusicFeedPostParamList, 'CreateMusicFeedPostForm'>;

const DRAFT = 'new post';

export const MIN_POLL_TRACKS = 2;
export const MAX_POLL_TRACKS = 3;

/** Only the shape counts. */
const PHOTO_CROP = { width: 1200, height: 1200 };

/** Photos or one video: whichever is added last replaces the other. */
function useMedia(returned?: FeedPostRequest) {
  const [photos, setPhotos] = useState<string[]>(() => [returned?.input.photos ?? []].flat());
  const singleTap = useSingleTap();
  const video = useVideoAttachment({ onVideoPicked: () => setPhotos([]) });
  const { imageProfile, uploadLibrarySelectedImage } = useUserImageUpload({
    userAssetType: UserSignedAssetType.Profile,
    ...PHOTO_CROP,
    quality: 1,
    onSuccess(photo) {
      video.removeVideo();
      setPhotos((current) => [...current, photo]);
    },
  });
  return {
    ...video,
    photos,
    removePhoto: (photo: string) =>
      singleTap(() => setPhotos((current) => current.filter((other) => other !== photo))),
    pickPhoto: () => void uploadLibrarySelectedImage(),
    isUploadingPhoto: imageProfile.isLoading,
  };
}

function usePoll(returned?: FeedPostRequest) {
  const [isPollMode, setIsPollMode] = useState(returned?.pollTracks !== undefined);
  const [pollTracks, setPollTracks] = useState(returned?.pollTracks ?? []);
  const singleTap = useSingleTap();
  const addPollTrack = (track: MusicFeedSong) =>
    setPollTracks((current) => {
      const isThere = current.some(
        ({ investorFeedSongId }) => investorFeedSongId === track.investorFeedSongId,
      );
      return isThere || current.length === MAX_POLL_TRACKS ? current : [...current, track];
    });
  return {
    isPollMode,
    pollTracks,
    enterPollMode: () => setIsPollMode(true),
    exitPollMode() {
      setIsPollMode(false);
      setPollTracks([]);
    },
    openPollTrackSelection: () => openOverTabs('CreateMusicFeedPostSelectTrack', { onSelect: addPollTrack }),
    handleRemovePollTrack: (id: number) =>
      singleTap(() =>
        setPollTracks((current) => current.filter(({ investorFeedSongId }) => investorFeedSongId !== id)),
      ),
  };
}

/** Photos, a video and a track, or a poll: what stands together in a post, and when it can be sent. */
export function useCreateMusicFeedPostForm({ navigation, route }: PostFormProps) {
  const { selectedMainType } = route.params;
  const { submitFeedPost } = useFeedPostSubmit();
  const { stopTrack } = usePreviewPlayback();
  const { isSongPollEnabled } = useSongPollFF();
  const mentionInput = useMentionInput(DRAFT);
  const close = useNewPostText(mentionInput.unsentText, navigation);
  const returned = useReturnedPost(DRAFT);
  const [selectedTrack, setSelectedTrack] = useState(returned?.track ?? null);
  const [taggedArtist, setTaggedArtist] = useState(returned?.artist ?? null);

  const media = useMedia(returned);
  const poll = usePoll(returned);
  const { photos, isUploadingPhoto, videoAttachment, isVideoProcessing } = media;
  const { isPollMode, pollTracks } = poll;

  const hasAttachment =
    photos.length > 0 || isUploadingPhoto || selectedTrack !== null || videoAttachment !== null;
  const isWaiting = isVideoProcessing || (isUploadingPhoto && !isPollMode);

  const findMissing = (): TranslationKey | undefined => {
    const needsArtist = selectedMainType !== FeedPostMainType.PRODUCT_UPDATE;
    if (needsArtist && !taggedArtist) return 'addMusicFeedPostStack.missing.artist';
    if (mentionInput.missing) return mentionInput.missing;
    const needsTracks = isPollMode && pollTracks.length < MIN_POLL_TRACKS;
    return needsTracks ? 'addMusicFeedPostStack.missing.pollTracks' : undefined;
  };

  const onSubmit = async () => {
    void stopTrack();
    const readyVideo = !isPollMode && videoAttachment?.state === 'ready' ? videoAttachment : undefined;
    const track = (!isPollMode && selectedTrack) || undefined;
    const request = {
      form: DRAFT,
      input: {
        text: mentionInput.markupText,
        postType: selectedMainType,
        artistProfileIds: taggedArtist ? [taggedArtist.id] : undefined,
        feedSongId: track?.investorFeedSongId,
        photos: isPollMode || readyVideo || photos.length === 0 ? undefined : photos,
        pollSongs: isPollMode ? pollTracks.map(({ investorFeedSongId }) => investorFeedSongId) : undefined,
      },
      artist: taggedArtist ?? undefined,
      track,
      pollTracks: isPollMode ? pollTracks : undefined,
      video: readyVideo,
    };
    await mentionInput.send(() => submitFeedPost(request));
    close();
  };

  return {
    mentionInput,
    ...media,
    ...poll,
    selectedTrack,
    removeTrack: () => setSelectedTrack(null),
    taggedArtist,
    showPhotoIcon: !isPollMode,
    showTrackIcon: !isPollMode && selectedTrack === null,
    showPollIcon: isSongPollEnabled && !isPollMode && !hasAttachment,
    openTrackSelection: () => openOverTabs('CreateMusicFeedPostSelectTrack', { onSelect: setSelectedTrack }),
    openArtistSelection: () => openOverTabs('SelectMusicFeedPostArtist', { onSelect: setTaggedArtist }),
    isWaiting,
    missing: findMissing(),
    onSubmit,
  };
}
