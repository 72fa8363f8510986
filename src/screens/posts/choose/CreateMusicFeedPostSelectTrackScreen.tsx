import { keepPreviousData } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { Keyboard, StyleSheet, View, type FlatList } from 'react-native';

import { useCached_SearchMusicFeedSongsQuery } from '#/api/oblune/graphql/generated';
import { SearchMusicInput } from '#/components/inputs/SearchMusicInput';
import { InfiniteQueryFlatList } from '#/components/lists/InfiniteQueryFlatList';
import { TrackSearchRow, TrackSearchRowSkeleton } from '#/components/music-search/TrackSearchRow';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreviewPlayback } from '#/hooks/player/usePreviewPlayback';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import type { ScreenProps } from '#/navigation/routes';
import { hapticFeedback } from '#/platform/haptics';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import { transformMusicFeedSong } from '#/transformers/feed/transformMusicFeedPost';
import type { MusicFeedSong } from '#/transformers/feed/types';
import { readEach } from '#/transformers/readEach';

const SEARCH_DELAY_MS = 500;
const SKELETONS = 8;

/** Without a text, the songs that are talked about. The last results stay until the next ones are there. */
const useGetTrackResultsForMusicFeedPost = (text: string) =>
  useCached_SearchMusicFeedSongsQuery<MusicFeedSong[]>(
    { text },
    {
      placeholderData: keepPreviousData,
      select: ({ searchFeedSongs }) => readEach(searchFeedSongs, transformMusicFeedSong),
    },
  );

export function CreateMusicFeedPostSelectTrackScreen({
  navigation,
  route,
}: ScreenProps<'CreateMusicFeedPostSelectTrack'>) {
  const { t } = useLocalization();
  const { value, setDebounced, debouncedValue } = useDebouncedState('', SEARCH_DELAY_MS);
  const { activeTrackUrl, playTrack, stopTrack } = usePreviewPlayback();

  const select = (track: MusicFeedSong) => {
    void stopTrack();
    route.params.onSelect(track);
    navigation.goBack();
    Keyboard.dismiss();
    hapticFeedback('impactLight');
  };

  return (
    <View style={styles.screen}>
      <SearchMusicInput
        shouldAutoFocus
        value={value}
        onChangeText={setDebounced}
        placeholder={t('addMusicFeedPostStack.selectTrack.headerTitle')}
        containerStyle={styles.search}
      />
      <SearchResultList
        searchText={debouncedValue.trim()}
        activeTrackUrl={activeTrackUrl}
        selectTrack={select}
        playTrack={(previewUrl) => void playTrack({ previewUrl })}
      />
    </View>
  );
}

interface ListProps {
  searchText: string;
  activeTrackUrl: string | null;
  selectTrack(track: MusicFeedSong): void;
  playTrack(previewUrl: string): void;
}

function SearchResultList({ searchText, activeTrackUrl, selectTrack, playTrack }: ListProps) {
  const { t } = useLocalization();
  const search = useGetTrackResultsForMusicFeedPost(searchText);
  const list = useRef<FlatList>(null);
  // The songs before stay until they are answered, and may be scrolled meanwhile.
  useEffect(
    () => list.current?.scrollToOffset({ offset: 0, animated: false }),
    [searchText, search.isPlaceholderData],
  );
  const hasTrending = search.data ? search.data.length > 0 : search.errorUpdateCount === 0;
  return (
    <InfiniteQueryFlatList
      ref={list}
      renderScrollComponent={(props) => <SheetScrollView {...props} />}
      of={{ ...search, query: searchText }}
      keyExtractor={({ investorFeedSongId }) => String(investorFeedSongId)}
      {...PUT_AWAY_BY_DRAG}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={
        <View>
          {!searchText && hasTrending && (
            <OBText variant="12BoldParagraph" color={Color.PURPLE_DARK} style={styles.title}>
              {t('addMusicFeedPost.list.trending')}
            </OBText>
          )}
        </View>
      }
      waiting={<WaitingRows row={TrackSearchRowSkeleton} count={SKELETONS} />}
      empty={
        <Placeholder
          glyph="music"
          title={
            searchText
              ? t('search.noResults', { query: searchText })
              : t('search.facets.music.inputPlaceholder')
          }
        />
      }
      renderItem={({ item }) => (
        <TrackSearchRow
          track={item}
          isActive={item.previewUrl === activeTrackUrl}
          onPress={() => selectTrack(item)}
          onPressPlay={() => playTrack(item.previewUrl)}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 32, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  search: { paddingHorizontal: 16, paddingBottom: 12 },
  title: { paddingHorizontal: 16, paddingVertical: 8 },
});
