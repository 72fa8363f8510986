import { StyleSheet, View } from 'react-native';

import { Cached_SearchItemsDocument, ChatroomJoinConditionType } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableList, type PressableListProps } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { OBText } from '#/components/text/OBText';
import { useGetCountries } from '#/hooks/location/useGetCountries';
import { useSearch } from '#/hooks/search/useSearch';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { PUT_AWAY_BY_DRAG } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import type { ConditionItem } from '#/transformers/chat-channel/communityChannelForm';
import { transformAnyItems } from '#/transformers/item/transformItem';
import { SearchHint } from './SearchHint';

interface Props {
  query: string;
  onSelect(item: ConditionItem): void;
}

interface Row extends ConditionItem {
  detail?: string;
}

interface ListProps extends Props, Pick<PressableListProps<Row>, 'of'> {
  rows?: Row[];
  isPictured?: boolean;
}

const ResultList = ({ query, onSelect, rows = [], isPictured, ...list }: ListProps) => (
  <PressableList
    {...list}
    data={rows}
    keyExtractor={({ id }) => id}
    {...PUT_AWAY_BY_DRAG}
    onEndReachedThreshold={0.5}
    onPressItem={({ id, label, picture }) => onSelect({ id, label, picture })}
    getItemLabel={({ label }) => label}
    renderItem={({ label, detail, picture }) => (
      <PressableListItem.Row>
        <View style={styles.row}>
          {isPictured && <ObluneImage source={picture} optimizedSize="sm" style={styles.picture} />}
          <View style={styles.texts}>
            <OBText variant="14BoldParagraph" numberOfLines={1}>
              {label}
            </OBText>
            {detail !== undefined && (
              <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
                {detail}
              </OBText>
            )}
          </View>
        </View>
      </PressableListItem.Row>
    )}
    EmptyListComponent={<SearchHint query={query} />}
  />
);

function LocationResults(props: Props) {
  const search = useGetCountries({ searchText: props.query, keepPreviousData: true });
  return (
    <ResultList
      // Otherwise it stays at a country that was found before as well, with those above out of sight.
      key={search.data?.map(({ code }) => code).join()}
      {...props}
      rows={search.data?.map(({ code, emoji, name }) => ({ id: code, label: `${emoji} ${name}` }))}
      of={{ ...search, query: props.query }}
    />
  );
}

function ArtistResults(props: Props) {
  const search = useSearchProfiles({ query: props.query, artists: true, cached: false });
  return (
    <ResultList
      {...props}
      isPictured
      of={search}
      rows={search.data?.map(({ id, name, picture }) => ({ id: String(id), label: name, picture }))}
    />
  );
}

function VinylResults(props: Props) {
  const search = useSearch({
    key: ['ConditionSearchItems', props.query],
    query: props.query,
    async fetchRows(page) {
      const { searchItems } = await obluneFetch(Cached_SearchItemsDocument, page)();
      return transformAnyItems(searchItems ?? []);
    },
  });
  return (
    <ResultList
      {...props}
      isPictured
      of={search}
      rows={search.data?.map(({ itemId, name, artwork, artistName }) => ({
        id: String(itemId),
        label: name,
        picture: artwork,
        detail: artistName,
      }))}
    />
  );
}

const RESULTS = {
  [ChatroomJoinConditionType.LOCATION]: LocationResults,
  [ChatroomJoinConditionType.FOLLOW_ARTIST]: ArtistResults,
  [ChatroomJoinConditionType.COLLECT_ITEM]: VinylResults,
};

export function ConditionSearchResults({ type, ...props }: Props & { type: ChatroomJoinConditionType }) {
  const Results = RESULTS[type];
  return <Results {...props} />;
}

const styles = StyleSheet.create({
  row: { flex: 1, minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 32, height: 32, borderRadius: 16, backgroundColor: Color.GRAY },
  texts: { flex: 1, gap: 4 },
});
