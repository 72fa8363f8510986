import { useRef, type RefObject } from 'react';

import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { BlurToastProvider } from '#/providers/toast/BlurToastProvider';
import { AttachedTrack } from '../attachments/AttachedTrack';
import { PhotoCarousel } from '../attachments/PhotoCarousel';
import { PostAttachmentBar } from '../attachments/PostAttachmentBar';
import { useVideoUploadFF } from '../attachments/postFeatureFlags';
import { TagArtistButton } from '../attachments/TagArtistButton';
import { ComposerScreen } from '../composer/ComposerScreen';
import { MentionField } from '../composer/MentionField';
import { VideoAttachmentPreview } from '../video/VideoAttachmentPreview';
import { PollForm } from './PollForm';
import { useCreateMusicFeedPostForm, type PostFormProps } from './useCreateMusicFeedPostForm';

/** Toasts of the form show over the sheet that it stands in. */
export const CreateMusicFeedPostFormScreen = (props: PostFormProps) => (
  <BlurToastProvider>
    <CreateMusicFeedPostFormContent {...props} />
  </BlurToastProvider>
);

function CreateMusicFeedPostFormContent(props: PostFormProps) {
  const { t } = useLocalization();
  const form = useCreateMusicFeedPostForm(props);
  const pickMedia = useRef<ActionSheetHandle>(null);
  const { mentionInput, photos, isUploadingPhoto, videoAttachment, selectedTrack } = form;
  return (
    <>
      <ComposerScreen
        header={{
          title: t('addMusicFeedPostStack.createPostForm.headerTitle'),
          leftButtonType: 'back',
          remainingCharactersCount: mentionInput.remainingCharacters,
        }}
        submit={{
          label: t('addMusicFeedPostStack.createPostForm.postButtonLabel'),
          missing: form.missing,
          isSubmitting: form.isWaiting,
          onSubmit: form.onSubmit,
        }}
        mentionInput={mentionInput}
      >
        <TagArtistButton taggedArtist={form.taggedArtist} onPress={form.openArtistSelection} />
        <MentionField
          input={mentionInput}
          placeholder={t('addMusicFeedPostStack.createPostForm.inputPlaceholder')}
        />
        {selectedTrack && <AttachedTrack track={selectedTrack} onRemove={form.removeTrack} />}
        {(photos.length > 0 || isUploadingPhoto) && (
          <PhotoCarousel photos={photos} isUploading={isUploadingPhoto} removePhoto={form.removePhoto} />
        )}
        {videoAttachment && (
          <VideoAttachmentPreview
            key={videoAttachment.assetId}
            attachment={videoAttachment}
            onRemove={form.removeVideo}
          />
        )}
        {form.isPollMode ? (
          <PollForm
            tracks={form.pollTracks}
            onAdd={form.openPollTrackSelection}
            onRemoveTrack={form.handleRemovePollTrack}
            onRemovePoll={form.exitPollMode}
          />
        ) : (
          <PostAttachmentBar
            showPhotoIcon={form.showPhotoIcon}
            showTrackIcon={form.showTrackIcon}
            showPollIcon={form.showPollIcon}
            onPressPhoto={() => pickMedia.current?.present()}
            onPressTrack={form.openTrackSelection}
            onPressPoll={form.enterPollMode}
          />
        )}
      </ComposerScreen>
      <PickMediaSheet
        actionSheetRef={pickMedia}
        onPickPhoto={form.pickPhoto}
        onPickVideo={() => void form.pickVideo()}
      />
    </>
  );
}

interface Props {
  actionSheetRef: RefObject<ActionSheetHandle | null>;
  onPickPhoto(): void;
  onPickVideo(): void;
}

function PickMediaSheet({ actionSheetRef, onPickPhoto, onPickVideo }: Props) {
  const { t } = useLocalization();
  const { isVideoUploadEnabled } = useVideoUploadFF();
  return (
    <ActionSheet bottomSheetRef={actionSheetRef} label={t('labels.photos')}>
      <ActionSheet.Container>
        <ActionSheet.Card>
          <ActionSheet.Item label={t('addMusicFeedPostStack.pickMedia.photo')} onPress={onPickPhoto} />
          {isVideoUploadEnabled && (
            <ActionSheet.Item label={t('addMusicFeedPostStack.pickMedia.video')} onPress={onPickVideo} />
          )}
        </ActionSheet.Card>
      </ActionSheet.Container>
    </ActionSheet>
  );
}
