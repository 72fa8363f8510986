import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { SearchFacet } from '#/hooks/search/useSearchAnalytics';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { SearchBar } from './SearchBar';
import { SearchFacets } from './SearchFacets';
import { ChatRoomSearch, ItemSearch, ProfileSearch } from './SearchLists';

const renderResults: Record<SearchFacet, (query: string) => ReactNode> = {
  [SearchFacet.ChatRooms]: (query) => <ChatRoomSearch query={query} />,
  [SearchFacet.Artists]: (query) => <ProfileSearch query={query} artists />,
  [SearchFacet.Music]: (query) => <ItemSearch query={query} />,
  [SearchFacet.People]: (query) => <ProfileSearch query={query} artists={false} />,
};

export function SearchScreen() {
  const { top } = useVerticalInsets();
  const [query, setQuery] = useState('');
  const [facet, setFacet] = useState<SearchFacet>(SearchFacet.ChatRooms);
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.bar}>
        <BackButton noPadding />
        <SearchBar query={query} facet={facet} onChange={setQuery} />
      </View>
      <SearchFacets facet={facet} onChange={setFacet} />
      <View key={facet} style={MainStyles.fill}>
        {renderResults[facet](query)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
});
