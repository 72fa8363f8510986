import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';

import { useFeedPostSubmit, useReturnedPost } from '#/hooks/feed/useFeedPostSubmit';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import type { TranslationKey } from '#/localization/translator';
import { openOverTabs } from '#/navigation/openOverTabs';
import type { AddMusicFeedPostParamList } from '#/navigation/routes';
import type { MusicFeedSong } from '#/transformers/feed/types';
import { useNewPostText } from '../composer/useNewPostText';
import { useMentionInput } from '../mentions/useMentionInput';
import { reviewDraft, useCreateItemPost } from './useCreateItemPost';

export type ReviewFormProps = NativeStackScreenProps<AddMusicFeedPostParamList, 'CreateMusicFeedReviewForm'>;

export function useCreateMusicFeedReviewForm({ navigation, route }: ReviewFormProps) {
  const { selectedMainType: postType, investorFeedSong, isItemPost, release } = route.params;
  const { submitFeedPost } = useFeedPostSubmit();
  const { createItemPost } = useCreateItemPost();
  const { stopTrack } = usePreviewPlayback();
  const form = reviewDraft(release?.itemId);
  const mentionInput = useMentionInput(form);
  const returned = useReturnedPost(form);
  const close = useNewPostText(mentionInput.unsentText, navigation);
  const [selectedTrack, setSelectedTrack] = useState(investorFeedSong ?? returned?.track ?? null);
  const [rating, setRating] = useState(returned?.input.rating ?? null);
  const reviewedItemId = isItemPost && release?.itemId;

  async function send(track: MusicFeedSong, stars: number) {
    const review = { rating: stars, text: mentionInput.markupText, postType };
    if (reviewedItemId) return createItemPost({ ...review, itemId: reviewedItemId });
    return submitFeedPost({ form, input: { ...review, feedSongId: track.investorFeedSongId }, track });
  }

  const onSubmit = async () => {
    if (!selectedTrack || !rating) return;
    void stopTrack();
    await mentionInput.send(() => send(selectedTrack, rating));
    close();
  };

  const findMissing = (): TranslationKey | undefined => {
    if (!selectedTrack) return 'addMusicFeedPostStack.missing.track';
    return rating ? mentionInput.missing : 'addMusicFeedPostStack.missing.rating';
  };

  return {
    mentionInput,
    selectedTrack,
    isTrackPreselected: investorFeedSong !== undefined,
    removeTrack: () => setSelectedTrack(null),
    openTrackSelection: () => openOverTabs('CreateMusicFeedPostSelectTrack', { onSelect: setSelectedTrack }),
    rating,
    onPressRating: setRating,
    missing: findMissing(),
    onSubmit,
  };
}
