import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FriendSuggestionsList } from '#/components/friends/FriendSuggestionsList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useNavigateToAddPost } from '#/hooks/feed/useNavigateToAddPost';
import { useRecommendedFriends } from '#/hooks/friends/useRecommendedFriends';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { AppNavigation } from '#/navigation/routes';

export function MusicFeedEmpty() {
  const { t } = useLocalization();
  const addPost = useNavigateToAddPost();
  return (
    <Placeholder
      glyph="tabMusicFeed"
      title={t('musicFeed.empty.title')}
      subtitle={t('musicFeed.empty.subtitle')}
      action={{ label: t('musicFeed.empty.add'), onPress: addPost }}
    />
  );
}

const MOST_SUGGESTIONS = 10;

export function MusicFeedFriendsEmpty() {
  const { t } = useLocalization();
  const navigation = useNavigation<AppNavigation>();
  const { data, isLoading, onAddFriend } = useRecommendedFriends({
    limit: MOST_SUGGESTIONS,
    source: 'music_feed_friends_empty',
  });
  if (isLoading || data.length > 0) {
    return (
      <View style={styles.suggestions}>
        <FriendSuggestionsList data={data} isLoading={isLoading} onAddFriend={onAddFriend} />
      </View>
    );
  }
  return (
    <Placeholder
      glyph="tabActivity"
      title={t('musicFeed.emptyFriends.title')}
      action={{
        label: t('musicFeed.emptyFriends.buttonTitle'),
        onPress: () => navigation.navigate('HomeStack', { screen: 'MainHome' }),
      }}
    />
  );
}

export function MusicFeedArtistEmpty({ name }: { name: string }) {
  const { t } = useLocalization();
  const addPost = useNavigateToAddPost();
  return (
    <Placeholder
      glyph="tabMusicFeed"
      title={t('musicFeed.emptyArtist.title', { name })}
      subtitle={t('musicFeed.emptyArtist.subtitle')}
      action={{ label: t('musicFeed.emptyArtist.buttonTitle'), onPress: addPost }}
    />
  );
}

const styles = StyleSheet.create({ suggestions: { paddingTop: 16 } });
