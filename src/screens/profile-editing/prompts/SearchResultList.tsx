import { FlashList } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import {
  useGetTrendingTracksForPromptQuery,
  type GetTrendingTracksForPromptQuery,
} from '#/api/oblune/graphql/generated';
import { TrackSearchRow, TrackSearchRowSkeleton } from '#/components/music-search/TrackSearchRow';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { CONTENT_BOTTOM_GAP } from '#/theme/layout';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { transformPromptTracks, type PromptTrack } from '#/transformers/prompt/transformPrompt';
import { useITunesSearch } from './useITunesSearch';

const LOADING_ROWS = 8;

const toTracks = ({ trendingTracksForPrompt }: GetTrendingTracksForPromptQuery) =>
  transformPromptTracks(trendingTracksForPrompt);

interface Props {
  promptId: number;
  /** Without a search, it lists the songs that others have answered with. */
  searchText: string;
  activeTrackUrl: string | null;
  selectTrack(track: PromptTrack): void;
  playTrack(track: PromptTrack): void;
}

export function SearchResultList({ promptId, searchText, activeTrackUrl, selectTrack, playTrack }: Props) {
  const { t } = useLocalization();
  const isSearching = searchText !== '';
  const trending = useGetTrendingTracksForPromptQuery(
    { promptId },
    { enabled: !isSearching, select: toTracks },
  );
  const found = useITunesSearch(searchText);
  const { data, isLoading, isError, isPaused, refetch } = isSearching ? found : trending;

  return (
    <FlashList
      data={data}
      extraData={activeTrackUrl}
      keyExtractor={({ id }) => id}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        isSearching ? null : (
          <OBText variant="12BoldParagraph" color={Color.PURPLE_DARK} style={styles.title}>
            {t('prompt.list.trending')}
          </OBText>
        )
      }
      ListEmptyComponent={
        isError || isPaused ? (
          <ErrorPlaceholder onRetry={refetch} />
        ) : isLoading ? (
          <View aria-busy>
            {Array.from({ length: LOADING_ROWS }, (_, place) => (
              <TrackSearchRowSkeleton key={place} />
            ))}
          </View>
        ) : null
      }
      renderItem={({ item }) => (
        <TrackSearchRow
          track={item}
          isActive={item.previewURL === activeTrackUrl}
          onPress={() => selectTrack(item)}
          onPressPlay={() => playTrack(item)}
          source={<ITunesIcon id={Number(item.id)} />}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: CONTENT_BOTTOM_GAP },
  title: { paddingHorizontal: SPACING_HORIZONTAL[16], paddingBottom: SPACING_VERTICAL[6] },
});
