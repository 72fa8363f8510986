import { FlashList } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';

import {
  useGetTrendingTracksForPromptQuery,
  type GetTrendingTracksForPromptQuery,
} from '#/api/oblune/graphql/generated';
import { TrackSearchRow, TrackSearchRowSkeleton } from '#/components/music-search/TrackSearchRow';
import { ITunesIcon } from '#/components/music-services/ITunesIcon';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { transformPromptTracks, type PromptTrack } from '#/transformers/prompt/transformPrompt';
import { useITunesSearch } from './useITunesSearch';

const LOADING_ROWS = 8;

const toTracks = ({ trendingTracksForPrompt }: GetTrendingTracksForPromptQuery) =>
  transformPromptTracks(trendingTracksForPrompt);

interface Trending {
  promptId: number;
  enabled: boolean;
}

/** The songs that others have answered with. */
const useGetTrendingTracksForPrompt = ({ promptId, enabled }: Trending) =>
  useGetTrendingTracksForPromptQuery({ promptId }, { enabled, select: toTracks });

interface Props {
  selectedPromptId: number;
  /** Without one, the trending songs are listed. */
  searchText: string;
  activeTrackUrl: string | null;
  selectTrack(track: PromptTrack): void;
  playTrack(previewURL: string): void;
}

export function SearchResultList({
  selectedPromptId: promptId,
  searchText,
  activeTrackUrl,
  selectTrack,
  playTrack,
}: Props) {
  const { t } = useLocalization();
  const paddingBottom = useContentBottomPadding();
  const isSearching = searchText !== '';
  const trending = useGetTrendingTracksForPrompt({ promptId, enabled: !isSearching });
  const found = useITunesSearch(searchText);
  const tracks = isSearching ? found : trending;

  return (
    <FlashList
      // Otherwise it stays at a song that was found before as well, with better matches above out of sight.
      key={searchText}
      data={tracks.data}
      extraData={activeTrackUrl}
      keyExtractor={({ id }) => String(id)}
      {...PUT_AWAY_BY_DRAG}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1, paddingBottom }}
      ListHeaderComponent={
        isSearching ? null : (
          <OBText variant="12BoldParagraph" color={Color.PURPLE_DARK} style={styles.title}>
            {t('prompt.list.trending')}
          </OBText>
        )
      }
      ListEmptyComponent={
        <Loaded
          of={{ ...tracks, query: searchText }}
          size="list"
          waiting={<WaitingRows row={TrackSearchRowSkeleton} count={LOADING_ROWS} />}
          empty={<Placeholder glyph="music" title={t('prompt.list.noSongs')} />}
        />
      }
      renderItem={({ item }) => (
        <TrackSearchRow
          track={item}
          isActive={item.previewURL === activeTrackUrl}
          onPress={() => selectTrack(item)}
          onPressPlay={() => playTrack(item.previewURL)}
          source={<ITunesIcon id={item.id} />}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 6 },
});
