import { StyleSheet } from 'react-native';

import { navigateToProfile } from '#/navigation/navigateTo';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { ExpandableMentionText } from './ExpandableMentionText';

interface Props extends Pick<MusicFeedPost, 'text' | 'mentions'> {
  isExpandable?: boolean;
}

const openProfile = (profileId: number) => navigateToProfile({ profileId });

export function MusicFeedPostCardText({ text, mentions, isExpandable }: Props) {
  if (!text) return null;
  return (
    <ExpandableMentionText
      variant="15RegularParagraph"
      text={text}
      mentions={mentions}
      isExpandable={isExpandable}
      onMentionPress={openProfile}
      style={styles.text}
    />
  );
}

const styles = StyleSheet.create({ text: { flexShrink: 1 } });
