import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { PressableChip } from '#/components/pressables/PressableChip';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SearchFacet } from '#/hooks/search/useSearchAnalytics';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { SearchBar } from './SearchBar';
import { ChatRoomSearch, ItemSearch, ProfileSearch } from './SearchLists';

const FACETS = {
  [SearchFacet.ChatRooms]: { text: 'chatRooms', render: (query) => <ChatRoomSearch query={query} /> },
  [SearchFacet.Artists]: { text: 'artists', render: (query) => <ProfileSearch query={query} artists /> },
  [SearchFacet.Music]: { text: 'music', render: (query) => <ItemSearch query={query} /> },
  [SearchFacet.People]: {
    text: 'people',
    render: (query) => <ProfileSearch query={query} artists={false} />,
  },
} as const satisfies Record<SearchFacet, { text: string; render(query: string): ReactNode }>;

/** One search across rooms, artists, music and people. */
export function SearchScreen() {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const [query, setQuery] = useState('');
  const [facet, setFacet] = useState<SearchFacet>(SearchFacet.ChatRooms);
  const { text, render } = FACETS[facet];
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.bar}>
        <BackButton noPadding />
        <SearchBar
          query={query}
          placeholder={t(`search.facets.${text}.inputPlaceholder`)}
          onChange={setQuery}
        />
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="always"
        style={styles.facets}
        contentContainerStyle={styles.chips}
      >
        {Object.values(SearchFacet).map((name) => (
          <PressableChip
            key={name}
            size="medium"
            title={t(`search.facets.${FACETS[name].text}.chipLabel`)}
            active={name === facet}
            onPress={() => setFacet(name)}
          />
        ))}
      </ScrollView>
      <View key={facet} style={MainStyles.fill}>
        {render(query)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  facets: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 6 },
});
