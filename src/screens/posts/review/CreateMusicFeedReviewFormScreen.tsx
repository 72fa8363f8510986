import { freshForm } from '#/components/inputs/freshForm';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { PollTrackSlot } from '../attachments/AttachedTrack';
import { ComposerScreen } from '../composer/ComposerScreen';
import { MentionField } from '../composer/MentionField';
import { PressableRatingStars } from './PressableRatingStars';
import { reviewDraft } from './useCreateItemPost';
import { useCreateMusicFeedReviewForm, type ReviewFormProps } from './useCreateMusicFeedReviewForm';

export const CreateMusicFeedReviewFormScreen = freshForm(
  ({ route }: ReviewFormProps) => reviewDraft(route.params.release?.itemId),
  ReviewForm,
);

function ReviewForm(props: ReviewFormProps) {
  const { t } = useLocalization();
  const form = useCreateMusicFeedReviewForm(props);
  const { mentionInput, selectedTrack, isTrackPreselected } = form;
  return (
    <ComposerScreen
      header={{
        title: t('addMusicFeedPostStack.createReviewForm.headerTitle'),
        leftButtonType: 'back',
        remainingCharactersCount: mentionInput.remainingCharacters,
      }}
      submit={{
        label: t('addMusicFeedPostStack.createReviewForm.postButtonLabel'),
        missing: form.missing,
        isSubmitting: mentionInput.isSending,
        onSubmit: form.onSubmit,
      }}
      mentionInput={mentionInput}
    >
      <OBText variant="12BoldParagraph" color={Color.PURPLE_DARK}>
        {t('musicFeedPostCategory.review')}
      </OBText>
      <PollTrackSlot
        track={selectedTrack ?? undefined}
        label={t('addMusicFeedPostStack.createReviewForm.addTrack')}
        onPress={form.openTrackSelection}
        onRemove={isTrackPreselected ? undefined : form.removeTrack}
      />
      <PressableRatingStars rating={form.rating} onPress={form.onPressRating} />
      <MentionField
        input={mentionInput}
        placeholder={t('addMusicFeedPostStack.createReviewForm.inputPlaceholder')}
      />
    </ComposerScreen>
  );
}
