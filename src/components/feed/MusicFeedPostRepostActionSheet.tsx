import { useSetAtom } from 'jotai';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { ActionSheet, type ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { OBText } from '#/components/text/OBText';
import { useRepostFeedPost, useUnrepostFeedPost } from '#/hooks/feed/useRepostFeedPost';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import { openOverTabs } from '#/navigation/openOverTabs';
import { MusicFeedPostRepostActionSheetMethodsAtom } from '#/states/Feed/feedAtoms';
import type { MusicFeedPost } from '#/transformers/feed/types';

/** The app's one sheet for passing posts on; any row opens it by the atom. */
export function MusicFeedPostRepostActionSheet() {
  const { t } = useLocalization();
  const sheet = useRef<ActionSheetHandle<MusicFeedPost>>(null);
  const setMethods = useSetAtom(MusicFeedPostRepostActionSheetMethodsAtom);
  useEffect(() => setMethods({ open: (post) => sheet.current?.present(post) }), [setMethods]);

  return (
    <ActionSheet<MusicFeedPost> bottomSheetRef={sheet} label={t('musicFeed.repost.title')}>
      {({ data }) => data && <Choices post={data} />}
    </ActionSheet>
  );
}

function Choices({ post }: { post: MusicFeedPost }) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { repostFeedPost } = useRepostFeedPost();
  const { unrepostFeedPost } = useUnrepostFeedPost();

  /** Reports success only once the post was passed on; a failure is told by the change. */
  const choose = (change: typeof repostFeedPost, title: string) =>
    void change({ feedPostId: post.feedPostId }).then(
      () => showToast({ title }),
      () => {},
    );

  return (
    <ActionSheet.Container>
      <ActionSheet.Card>
        <ActionSheet.Header>
          <View style={styles.header}>
            <Icon name="repost" size={24} />
            <OBText variant="16BoldParagraph">{t('musicFeed.repost.title')}</OBText>
          </View>
        </ActionSheet.Header>
        {post.isReposted && (
          <ActionSheet.Item
            label={t('musicFeed.repost.remove.label')}
            destructive
            onPress={() => choose(unrepostFeedPost, t('musicFeed.repost.remove.toast'))}
          />
        )}
        {!post.isReposted && (
          <ActionSheet.Item
            label={t('musicFeed.repost.repostOnly.label')}
            haptic="notificationSuccess"
            onPress={() => choose(repostFeedPost, t('musicFeed.repost.repostOnly.toast'))}
          />
        )}
        {!post.isReposted && (
          <ActionSheet.Item
            label={t('musicFeed.repost.quote')}
            onPress={() => openOverTabs('QuoteRepostMusicFeedPost', { post })}
          />
        )}
      </ActionSheet.Card>
    </ActionSheet.Container>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
