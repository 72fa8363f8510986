import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { BackButton } from '#/components/header/BackButton';
import { Artwork } from '#/components/images/Artwork';
import { SearchResultsPressableList } from '#/components/search/SearchResultsPressableList';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { SearchFacet } from '#/hooks/search/useSearchAnalytics';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { formatHandle } from '#/transformers/formatting/names';
import type { AnyItem } from '#/transformers/item/types';
import type { PublicProfile } from '#/transformers/profile/types';
import { SearchBar } from './SearchBar';
import { useSearchChatRooms, useSearchItems } from './searches';
import { SearchFacets } from './SearchFacets';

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

type ListProps<Row> = ComponentProps<typeof SearchResultsPressableList<Row>>;

interface ResultsProps<Row> extends Omit<ListProps<Row>, 'isLoading' | 'onPressItem'> {
  isInitialLoading: boolean;
  onPress: ListProps<Row>['onPressItem'];
}

const Results = <Row,>({ isInitialLoading, onPress, ...search }: ResultsProps<Row>) => (
  <SearchResultsPressableList
    {...search}
    isLoading={isInitialLoading}
    onPressItem={onPress}
    contentContainerStyle={styles.list}
  />
);

interface Props {
  query: string;
}

const ChatRoomSearch = ({ query }: Props) => (
  <Results
    {...useSearchChatRooms({ query })}
    query={query}
    renderItem={(chatRoom) => <ChatRoomSearchItem chatRoom={chatRoom} />}
  />
);

const ItemSearch = ({ query }: Props) => (
  <Results
    {...useSearchItems({ query })}
    query={query}
    renderItem={(item) => <ItemSearchItem item={item} />}
  />
);

const ProfileSearch = ({ query, artists }: Props & { artists: boolean }) => (
  <Results
    {...useSearchProfiles({ query, artists, cached: false })}
    query={query}
    renderItem={(profile) => <ProfileSearchItem profile={profile} />}
  />
);

function ChatRoomSearchItem({ chatRoom: { name, picture, metadata } }: { chatRoom: ChatChannel }) {
  const { t } = useLocalization();
  return (
    <SearchRow
      title={name}
      subtitle={t('search.facets.chatRooms.itemSubtitle')}
      picture={<Face name={name} picture={picture} avatarColourMix={metadata.avatarColourMix ?? 1} />}
    />
  );
}

const ProfileSearchItem = ({ profile }: { profile: PublicProfile }) => (
  <SearchRow title={profile.name} subtitle={formatHandle(profile.handle)} picture={<Face {...profile} />} />
);

const ItemSearchItem = ({ item: { name, artistName, artwork, explicit } }: { item: AnyItem }) => (
  <SearchRow
    title={name}
    subtitle={artistName}
    isExplicit={explicit}
    picture={<Artwork uri={artwork} imageSize={48} radius={8} />}
  />
);

const Face = ({
  name,
  picture,
  avatarColourMix,
}: Pick<PublicProfile, 'name' | 'picture' | 'avatarColourMix'>) => (
  <Avatar
    size={48}
    imageAvatarProps={{ src: picture, style: styles.face }}
    letterAvatarProps={{ text: name, avatarColourMix, fontSize: 24 }}
  />
);

interface SearchRowProps {
  picture: ReactNode;
  title: string;
  subtitle: string;
  isExplicit?: boolean | null;
}

const SearchRow = ({ picture, title, subtitle, isExplicit }: SearchRowProps) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.texts}>
      <WithExplicitIcon isExplicit={isExplicit}>
        <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.title}>
          {title}
        </OBText>
      </WithExplicitIcon>
      <OBText variant="14BoldParagraph" color={Color.WHITE_50} numberOfLines={1}>
        {subtitle}
      </OBText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.BLACK_90_SOLID },
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  // The facets above have a margin of their own.
  list: { paddingTop: 6 },
  face: { backgroundColor: Color.BLACK_81_SOLID },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { flexShrink: 1 },
});
