import { MusicFeedPostCardHeader } from '#/components/feed/MusicFeedPostCardHeader';
import { freshForm } from '#/components/inputs/freshForm';
import { Loaded } from '#/components/placeholders/Loaded';
import { AppEventEmitter, Events } from '#/core/events/AppEventEmitter';
import { useGetMusicFeedPost } from '#/hooks/feed/useGetMusicFeedPost';
import { useGetMusicFeedPostReply } from '#/hooks/feed/useGetMusicFeedPostReply';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUnsentText } from '#/hooks/navigation/useUnsentText';
import type { Read } from '#/hooks/query/useReadState';
import type { GeneralParamList, ScreenProps } from '#/navigation/routes';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { BesideAvatar } from '../composer/BesideAvatar';
import { ComposerScreen } from '../composer/ComposerScreen';
import { MentionField } from '../composer/MentionField';
import { useMentionInput } from '../mentions/useMentionInput';
import { replyDraft, useCreateFeedPostReply } from './useCreateFeedPostReply';

type Address = GeneralParamList['AddMusicFeedPostReply'];
/** What the form shows of whom it answers. */
type Answered = Pick<MusicFeedPost, 'author' | 'createdAt'>;

interface LayoutProps {
  address: Address;
  answered: Read<Answered>;
  onClose(): void;
}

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
  const post = useGetMusicFeedPost(props.address.feedPostId);
  return <AddMusicFeedPostReplyLayout {...props} answered={post} />;
}

function AddMusicFeedPostReplyToReply({
  feedPostReplyId,
  ...props
}: ReplyProps & { feedPostReplyId: number }) {
  const reply = useGetMusicFeedPostReply(feedPostReplyId);
  return <AddMusicFeedPostReplyLayout {...props} answered={reply} />;
}

const AddMusicFeedPostReplyLayout = freshForm(({ address }: LayoutProps) => replyDraft(address), ReplyForm);

function ReplyForm({ address, answered, onClose }: LayoutProps) {
  const { t } = useLocalization();
  const { feedPostId } = address;
  const feedPostReplyId = address.type === 'replyToPost' ? undefined : address.feedPostReplyId;
  const mentionInput = useMentionInput(replyDraft(address));
  useUnsentText(mentionInput.unsentText);
  const { createFeedPostReply } = useCreateFeedPostReply();

  const send = async () => {
    const reply = { feedPostId, feedPostReplyId, text: mentionInput.markupText };
    await mentionInput.send(() => createFeedPostReply(reply));
    AppEventEmitter.emit(
      feedPostReplyId ? Events.MUSIC_FEED_POST_REPLY_TO_REPLY_CREATED : Events.MUSIC_FEED_POST_REPLY_CREATED,
    );
    onClose();
  };
  return (
    <ComposerScreen
      header={{
        title: t('addMusicFeedPostReply.header.title'),
        remainingCharactersCount: mentionInput.remainingCharacters,
      }}
      submit={{
        label: t('addMusicFeedPostReply.postButtonLabel'),
        missing: mentionInput.missing,
        isSubmitting: mentionInput.isSending,
        onSubmit: send,
      }}
      mentionInput={mentionInput}
    >
      <Loaded of={answered} size="list" empty={null}>
        {({ author, createdAt }) => (
          <BesideAvatar person={author}>
            <MusicFeedPostCardHeader author={author} createdAt={createdAt} pressDisabled />
            <MentionField
              input={mentionInput}
              variant="14RegularParagraph"
              placeholder={t('addMusicFeedPostReply.inputPlaceholder', { handle: author.handle })}
            />
          </BesideAvatar>
        )}
      </Loaded>
    </ComposerScreen>
  );
}
