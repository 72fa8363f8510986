import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MentionText } from '#/components/chats/MentionText';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText, type OBTextProps } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import {
  getRenderedLength,
  parseMentionMarkup,
  truncateSegments,
  type Mention,
} from '#/transformers/mention/mentionMarkup';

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

const COLLAPSED_LENGTH = 200;

interface MentionTextProps extends Omit<OBTextProps, 'children'> {
  text: string;
  mentions: Mention[];
  onMentionPress(profileId: number): void;
  isExpandable?: boolean;
}

/** A text with mentions, whose end is hidden behind "See more". */
function ExpandableMentionText({ text, mentions, isExpandable = true, ...props }: MentionTextProps) {
  const { t } = useLocalization();
  // Kept with its text: the list reuses this view for other posts.
  const [openText, setOpenText] = useState<string | null>(null);
  const isOpen = openText === text;
  const segments = parseMentionMarkup(text, mentions);
  if (!isExpandable || getRenderedLength(segments) <= COLLAPSED_LENGTH) {
    return <MentionText {...props} segments={segments} />;
  }

  const shown = isOpen
    ? segments
    : [...truncateSegments(segments, COLLAPSED_LENGTH).segments, { type: 'text' as const, content: '...' }];
  return (
    <View style={styles.column}>
      <MentionText {...props} segments={shown} />
      <PressableOpacity
        aria-expanded={isOpen}
        haptic="selection"
        hitSlop={10}
        onPress={() => setOpenText(isOpen ? null : text)}
        style={styles.toggle}
      >
        <OBText color={Color.WHITE_80}>{t(isOpen ? 'common.seeLess' : 'common.seeMore')}</OBText>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  text: { flexShrink: 1 },
  column: { gap: 4 },
  toggle: { alignSelf: 'flex-start' },
});
