import { useEffect, useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import { ChatChannelType } from '#/api/oblune/graphql/generated';
import { AvatarWithDetails } from '#/components/avatars/AvatarWithDetails';
import { SearchMusicInput } from '#/components/inputs/SearchMusicInput';
import { InfiniteQueryFlatList, type PagedRead } from '#/components/lists/InfiniteQueryFlatList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { SheetScrollView } from '#/components/sheets/SheetScrollView';
import { usePaginatedJoinedChatChannels } from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { useDebouncedState } from '#/hooks/state/useDebouncedState';
import { useActiveProfileId } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';
import type { TaggableArtist } from '#/transformers/feed/types';

const SEARCH_DELAY_MS = 500;

/** The artists whose rooms the person has joined, and by a search all the others. */
export function SelectMusicFeedPostArtistScreen({
  navigation,
  route,
}: ScreenProps<'SelectMusicFeedPostArtist'>) {
  const { t } = useLocalization();
  const { value, setDebounced, debouncedValue } = useDebouncedState('', SEARCH_DELAY_MS);
  const query = debouncedValue.trim();

  const select = (artist: TaggableArtist) => {
    route.params.onSelect(artist);
    navigation.goBack();
  };
  const joined = useJoinedArtists();
  const found = useSearchProfiles({ query, artists: true, cached: false });
  return (
    <View style={styles.screen}>
      <SearchMusicInput
        shouldAutoFocus
        value={value}
        onChangeText={setDebounced}
        placeholder={t('addMusicFeedPostStack.selectArtist.searchPlaceholder')}
        containerStyle={styles.search}
      />
      <ArtistList of={query ? found : joined} query={query} onSelect={select} />
    </View>
  );
}

function useJoinedArtists() {
  const rooms = usePaginatedJoinedChatChannels({
    profileId: useActiveProfileId(),
    chatChannelType: ChatChannelType.ARTIST,
  });
  const artists = rooms.data.flatMap(({ name, picture, metadata }): TaggableArtist[] => {
    const { artistProfileId: id, avatarColourMix = 0 } = metadata as {
      artistProfileId?: number;
      avatarColourMix?: number;
    };
    return id ? [{ id, name: name ?? '', picture: picture ?? null, avatarColourMix }] : [];
  });
  return { ...rooms, data: artists };
}

interface ListProps {
  of: PagedRead<TaggableArtist>;
  query: string;
  onSelect(artist: TaggableArtist): void;
}

/** One list for both: Android's sheet knows only its first one, and would close when another is scrolled back. */
function ArtistList({ of: artists, query, onSelect }: ListProps) {
  const { t } = useLocalization();
  const list = useRef<FlatList>(null);
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [query]);
  const empty = query
    ? 'addMusicFeedPostStack.selectArtist.noResults'
    : 'search.facets.artists.inputPlaceholder';
  return (
    <InfiniteQueryFlatList
      ref={list}
      renderScrollComponent={(props) => <SheetScrollView {...props} />}
      of={artists}
      keyExtractor={({ id }) => String(id)}
      {...PUT_AWAY_BY_DRAG}
      keyboardShouldPersistTaps="handled"
      empty={<Placeholder size="list" glyph="search" title={t(empty)} />}
      renderItem={({ item: { id, name, picture, avatarColourMix } }) => (
        <PressableListItem aria-label={name} onPress={() => onSelect({ id, name, picture, avatarColourMix })}>
          <AvatarWithDetails
            topText={name}
            bottomText={t('addMusicFeedPostStack.selectArtist.artistLabel')}
            picture={picture}
            avatarColourMix={avatarColourMix}
          />
        </PressableListItem>
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: 32, backgroundColor: FORM_SHEET_BACKGROUND_COLOR },
  search: { paddingHorizontal: 16, paddingBottom: 12 },
});
