import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { MusicFeedPostCardHeader } from '#/components/feed/MusicFeedPostCardHeader';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedPost } from '#/hooks/feed/useGetMusicFeedPost';
import { useGetMusicFeedPostReply } from '#/hooks/feed/useGetMusicFeedPostReply';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnsentText } from '#/hooks/navigation/useUnsentText';
import { useBusy } from '#/hooks/state/useBusy';
import type { GeneralParamList, ScreenProps } from '#/navigation/routes';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { BesideAvatar } from '../composer/BesideAvatar';
import { ComposerScreen } from '../composer/ComposerScreen';
import { MentionField } from '../composer/MentionField';
import { useMentionInput } from '../mentions/useMentionInput';
import { useCreateFeedPostReply } from './useCreateFeedPostReply';

type Address = GeneralParamList['AddMusicFeedPostReply'];
/** What the form shows of whom it answers. */
type Answered = Pick<MusicFeedPost, 'author' | 'createdAt'>;

interface LayoutProps {
  address: Address;
  answered?: Answered;
  hasFailed: boolean;
  onRetry(): unknown;
  onClose(): void;
}

/** Answers a post, or a reply to one. */
export function AddMusicFeedPostReplyScreen({ route, navigation }: ScreenProps<'AddMusicFeedPostReply'>) {
  const { params } = route;
  const close = () => navigation.goBack();
  return params.type === 'replyToPost' ? (
    <AddMusicFeedPostReplyToPost address={params} onClose={close} />
  ) : (
    <AddMusicFeedPostReplyToReply address={params} feedPostReplyId={params.feedPostReplyId} onClose={close} />
  );
}

type ReplyProps = Pick<LayoutProps, 'address' | 'onClose'>;

function AddMusicFeedPostReplyToPost(props: ReplyProps) {
  const { data, isError, refetch } = useGetMusicFeedPost(props.address.feedPostId);
  return <AddMusicFeedPostReplyLayout {...props} answered={data} hasFailed={isError} onRetry={refetch} />;
}

function AddMusicFeedPostReplyToReply({
  feedPostReplyId,
  ...props
}: ReplyProps & { feedPostReplyId: number }) {
  const { data, isError, refetch } = useGetMusicFeedPostReply(feedPostReplyId);
  return <AddMusicFeedPostReplyLayout {...props} answered={data} hasFailed={isError} onRetry={refetch} />;
}

function useSubmitReply({ address, onClose }: ReplyProps) {
  const { createFeedPostReply } = useCreateFeedPostReply();
  const { isBusy, run } = useBusy();

  const send = async (text: string) => {
    const { feedPostId } = address;
    const isToPost = address.type === 'replyToPost';
    const feedPostReplyId = isToPost ? undefined : address.feedPostReplyId;
    await createFeedPostReply({ feedPostId, feedPostReplyId, text });
    AppEventEmitter.emit(
      isToPost ? Events.MUSIC_FEED_POST_REPLY_CREATED : Events.MUSIC_FEED_POST_REPLY_TO_REPLY_CREATED,
    );
    onClose();
  };
  return {
    // A failure has already been told, and leaves the text where it is.
    submit: (text: string) => run(() => send(text).catch(() => {})),
    isSubmitting: isBusy,
  };
}

function AddMusicFeedPostReplyLayout({ answered, hasFailed, onRetry, ...props }: LayoutProps) {
  const { t } = useLocalization();
  const mentionInput = useMentionInput();
  useUnsentText(mentionInput.displayText);
  const { submit, isSubmitting } = useSubmitReply(props);
  return (
    <ComposerScreen
      header={{
        title: t('addMusicFeedPostReply.header.title'),
        remainingCharactersCount: mentionInput.remainingCharacters,
      }}
      submit={{
        label: t('addMusicFeedPostReply.postButtonLabel'),
        disabled: !answered || !mentionInput.isValid,
        isSubmitting,
        onSubmit: () => void submit(mentionInput.getMarkupText()),
      }}
      mentionInput={mentionInput}
    >
      {answered ? (
        <BesideAvatar person={answered.author}>
          <MusicFeedPostCardHeader {...answered} pressDisabled />
          <MentionField
            input={mentionInput}
            variant="14RegularParagraph"
            placeholder={t('addMusicFeedPostReply.inputPlaceholder', { handle: answered.author.handle })}
          />
        </BesideAvatar>
      ) : hasFailed ? (
        <ErrorPlaceholder onRetry={onRetry} />
      ) : (
        <ObluneActivityIndicator />
      )}
    </ComposerScreen>
  );
}
