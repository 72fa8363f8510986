import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { MainTabScreenHeader } from '#/components/navigation/MainTabScreenHeader';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { PLAYER_BOTTOM_TABS_GAP } from '#/navigation/tabBarMetrics';
import { MainStyles } from '#/theme/layout';
import { WorldCupQuizBanner } from '../world-cup/WorldCupQuizBanner';
import { SearchForArtistCard } from './SearchForArtistCard';
import { MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING } from './tabLayout';

function MusicQuizTabScreenHeader() {
  const { t } = useLocalization();
  return <MainTabScreenHeader leftElement={t('musicQuiz.title')} />;
}

/** The way into the quiz. A press on its tab while it is shown opens the search. */
export function MusicQuizTabScreen() {
  const [isSearching, setIsSearching] = useState(false);
  const miniPlayer = useAdjustedBottomTabBarHeight();
  const paddingBottom = miniPlayer && miniPlayer + PLAYER_BOTTOM_TABS_GAP;
  const openSearch = () => setIsSearching(true);
  useScrollToTopRef({ callback: openSearch });
  return (
    <View style={MainStyles.fill}>
      <MusicQuizTabScreenHeader />
      <View style={[styles.content, { paddingBottom }]}>
        <WorldCupQuizBanner />
        <SearchForArtistCard
          isSearching={isSearching}
          openSearch={openSearch}
          closeSearch={() => setIsSearching(false)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, paddingHorizontal: MUSIC_QUIZ_SCREEN_HORIZONTAL_PADDING },
});
