import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { MusicFeedItem } from '#/components/feed/MusicFeedItem';
import { MusicFeedList } from '#/components/feed/MusicFeedList';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import type { ScreenProps } from '#/navigation/routes';
import { ProfileFeedPostsLoading } from '../feed/ProfileFeedPostsLoading';
import { useProfilePosts } from '../useProfilePosts';

export function ProfileMusicFeedPostsScreen({ route }: ScreenProps<'ProfileMusicFeedPosts'>) {
  const { t } = useLocalization();
  const { profileId } = route.params;
  useOwnerTitle(profileId);
  const isFocused = useIsFocused();
  const paddingBottom = useContentBottomPadding();
  const posts = useProfilePosts(profileId);

  return (
    <MusicFeedList
      data={posts.data}
      renderItem={({ item }) => <MusicFeedItem item={item} />}
      isActive={isFocused}
      ListHeaderComponent={
        <OBText role="heading" variant="20BoldParagraph" style={styles.title}>
          {t('profileMusicFeedPosts.title')}
        </OBText>
      }
      ListEmptyComponent={
        <Loaded
          of={posts}
          waiting={<ProfileFeedPostsLoading />}
          empty={<Placeholder emoji="💬" title={t('profile.postsTab.empty.title')} />}
          size="list"
        />
      }
      ListFooterComponent={posts.isFetchingNextPage ? <ProfileFeedPostsLoading /> : null}
      onEndReached={posts.fetchNextPage}
      refreshControl={
        <ObluneRefreshControl refreshing={posts.isRefetching} onRefresh={() => void posts.refresh()} />
      }
      contentContainerStyle={{ paddingTop: 16, paddingBottom }}
    />
  );
}

const styles = StyleSheet.create({ title: { paddingHorizontal: 16, paddingBottom: 16 } });
