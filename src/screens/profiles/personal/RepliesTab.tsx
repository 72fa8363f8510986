import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MusicFeedItem } from '#/components/feed/MusicFeedItem';
import { MusicFeedPostReplyItem } from '#/components/feed/MusicFeedPostReplyItem';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useIsPrivateProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import type { ProfileFeedPostReply } from '#/transformers/feed/types';
import { ProfileAnimatedList } from '../feed/ProfileAnimatedList';
import type { PageInputs } from '../pager/PagerPage';
import { ProfileTabEmptyState } from '../ProfileTabEmptyState';
import { useGetProfileFeedPostReplies } from '../useProfilePosts';

interface Props extends PageInputs {
  profileId: number;
}

/** What somebody has replied, under the posts that it answers. */
export function RepliesTab({ profileId, ...page }: Props) {
  const { t } = useLocalization();
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const navigation = useNavigation();
  const replies = useGetProfileFeedPostReplies({ authorProfileId: profileId });
  const browse = () => {
    if (navigation.canGoBack()) navigation.goBack();
  };
  return (
    <ProfileAnimatedList
      {...page}
      feed={replies}
      renderItem={({ item }) => <ReplyWithPostRow item={item} />}
      ItemSeparatorComponent={Line}
      emptyState={
        <ProfileTabEmptyState
          emoji="🤘"
          title={t('profile.repliesTab.empty.title')}
          description={t('profile.repliesTab.empty.description')}
          buttonLabel={t('profile.repliesTab.empty.buttonLabel')}
          onButtonPress={browse}
          isPrivateProfile={isPrivateProfile}
        />
      }
      hasQuickMessages={!isPrivateProfile}
    />
  );
}

const ReplyWithPostRow = ({ item: { post, reply } }: { item: ProfileFeedPostReply }) => (
  <>
    <MusicFeedItem item={post} showVerticalDivider hideDivider hideReactions noPaddingTop />
    <MusicFeedPostReplyItem postReply={reply} style={styles.reply} />
  </>
);

const Line = () => <View style={styles.line} />;

const styles = StyleSheet.create({
  // Below the post, not beside it.
  reply: { paddingHorizontal: 12 },
  line: { height: 1, marginVertical: 12, backgroundColor: Color.WHITE_10 },
});
