import { ScrollView, StyleSheet } from 'react-native';

import { PressableChip } from '#/components/pressables/PressableChip';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SearchFacet } from '#/hooks/search/useSearchAnalytics';

export const FACET_TEXTS = {
  [SearchFacet.ChatRooms]: 'chatRooms',
  [SearchFacet.Artists]: 'artists',
  [SearchFacet.Music]: 'music',
  [SearchFacet.People]: 'people',
} as const;

interface Props {
  facet: SearchFacet;
  onChange(facet: SearchFacet): void;
}

export function SearchFacets({ facet, onChange }: Props) {
  const { t } = useLocalization();
  return (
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
          title={t(`search.facets.${FACET_TEXTS[name]}.chipLabel`)}
          active={name === facet}
          onPress={() => onChange(name)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  facets: { flexGrow: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingVertical: 6 },
});
