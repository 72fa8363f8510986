import { useEffect } from 'react';

import { QuotedPostPreview } from '#/components/feed/QuotedPostPreview';
import { freshForm } from '#/components/inputs/freshForm';
import { OBText } from '#/components/text/OBText';
import { quoteDraft, useRepostFeedPost } from '#/hooks/feed/useRepostFeedPost';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnsentText } from '#/hooks/navigation/useUnsentText';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { useActiveProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { hapticFeedback } from '#/platform/haptics';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { BesideAvatar } from '../composer/BesideAvatar';
import { ComposerScreen } from '../composer/ComposerScreen';
import { MentionField } from '../composer/MentionField';
import { useMentionInput } from '../mentions/useMentionInput';

type Props = ScreenProps<'QuoteRepostMusicFeedPost'>;

const findPost = ({ route }: Props) => route.params?.post as MusicFeedPost | undefined;
const findDraft = (props: Props) => quoteDraft(findPost(props)?.feedPostId);

export const QuoteRepostMusicFeedPostScreen = freshForm(findDraft, QuoteForm);

function QuoteForm(props: Props) {
  const { navigation } = props;
  const { t } = useLocalization();
  const post = findPost(props);
  const profile = useActiveProfile();
  // Mentions would be plain text in a quote, so none are offered.
  const input = { ...useMentionInput(findDraft(props)), mentions: [] };
  useUnsentText(input.unsentText);
  const { showToast } = useBlurToast();
  const { repostFeedPost } = useRepostFeedPost();

  const isPossible = Boolean(post && profile);
  useEffect(() => {
    if (!isPossible) navigation.goBack();
  }, [isPossible, navigation]);
  if (!post || !profile) return null;

  const send = async () => {
    await input.send(() => repostFeedPost({ feedPostId: post.feedPostId, text: input.markupText }));
    hapticFeedback('notificationSuccess');
    showToast({ title: t('quoteRepostMusicFeedPost.successToast') });
    navigation.goBack();
  };
  return (
    <ComposerScreen
      header={{
        title: t('quoteRepostMusicFeedPost.header.title'),
        remainingCharactersCount: input.remainingCharacters,
      }}
      submit={{
        label: t('quoteRepostMusicFeedPost.postButtonLabel'),
        missing: input.missing,
        isSubmitting: input.isSending,
        onSubmit: send,
      }}
    >
      <BesideAvatar person={profile}>
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {profile.handle}
        </OBText>
        <MentionField
          input={input}
          variant="14RegularParagraph"
          placeholder={t('quoteRepostMusicFeedPost.inputPlaceholder')}
        />
        <QuotedPostPreview post={post} />
      </BesideAvatar>
    </ComposerScreen>
  );
}
