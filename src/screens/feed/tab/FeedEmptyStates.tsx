import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { MusicFeedNotice } from '#/components/feed/MusicFeedNotice';
import { FriendSuggestionsList } from '#/components/friends/FriendSuggestionsList';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useNavigateToAddPost } from '#/hooks/feed/useNavigateToAddPost';
import { useRecommendedFriends } from '#/hooks/friends/useRecommendedFriends';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { AppNavigation } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';

export function MusicFeedEmpty() {
  const { t } = useLocalization();
  const addPost = useNavigateToAddPost();
  return (
    <MusicFeedNotice title={t('musicFeed.empty.title')}>
      <PressableOpacity haptic="selection" hitSlop={14} onPress={addPost}>
        <OBText variant="16RegularParagraph" color={Color.WHITE_50}>
          {t('musicFeed.empty.add')}
        </OBText>
      </PressableOpacity>
    </MusicFeedNotice>
  );
}

const MOST_SUGGESTIONS = 10;

/** Helps people without friends to find some. */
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
    <MusicFeedNotice title={t('musicFeed.emptyFriends.title')}>
      <PillButton
        label={t('musicFeed.emptyFriends.buttonTitle')}
        onPress={() => navigation.navigate('HomeStack', { screen: 'MainHome' })}
      />
    </MusicFeedNotice>
  );
}

export function MusicFeedArtistEmpty({ name }: { name: string }) {
  const { t } = useLocalization();
  const addPost = useNavigateToAddPost();
  return (
    <MusicFeedNotice title={t('musicFeed.emptyArtist.title', { name })}>
      <PillButton label={t('musicFeed.emptyArtist.buttonTitle')} onPress={addPost} />
    </MusicFeedNotice>
  );
}

const styles = StyleSheet.create({ suggestions: { paddingTop: SPACING_VERTICAL[16] } });
