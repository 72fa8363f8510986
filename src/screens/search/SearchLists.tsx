import { StyleSheet } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { Artwork } from '#/components/images/Artwork';
import { ProfileSearchItem } from '#/components/search/ProfileSearchItem';
import { SearchResultsPressableList } from '#/components/search/SearchResultsPressableList';
import { SearchRow } from '#/components/search/SearchRow';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useSearchProfiles } from '#/hooks/search/useSearchProfiles';
import { Color } from '#/theme/Color';
import type { ChatChannel } from '#/transformers/chat-channel/chatChannel';
import type { AnyItem } from '#/transformers/item/types';
import { useSearchChatRooms, useSearchItems } from './searches';

interface Search<Row> {
  data?: Row[];
  isInitialLoading: boolean;
  error: unknown;
  isFetchingNextPage: boolean;
  next(): unknown;
  refetch(): unknown;
  onPress(row: Row): unknown;
}

const toListProps = <Row,>({ isInitialLoading, onPress, ...search }: Search<Row>) => ({
  data: search.data,
  isLoading: isInitialLoading,
  error: search.error,
  isFetchingNextPage: search.isFetchingNextPage,
  next: search.next,
  refetch: search.refetch,
  onPressItem: onPress,
  contentContainerStyle: styles.list,
});

interface Props {
  query: string;
}

export function ChatRoomSearch({ query }: Props) {
  const search = useSearchChatRooms({ query });
  return (
    <SearchResultsPressableList
      {...toListProps(search)}
      query={query}
      renderItem={(chatRoom) => <ChatRoomSearchItem chatRoom={chatRoom} />}
    />
  );
}

function ChatRoomSearchItem({ chatRoom: { name, picture, metadata } }: { chatRoom: ChatChannel }) {
  const { t } = useLocalization();
  return (
    <SearchRow
      title={name}
      subtitle={t('search.facets.chatRooms.itemSubtitle')}
      picture={
        <Avatar
          size={48}
          imageAvatarProps={{ src: picture, style: { backgroundColor: Color.BLACK_81_SOLID } }}
          letterAvatarProps={{ text: name, avatarColourMix: metadata.avatarColourMix ?? 1, fontSize: 24 }}
        />
      }
    />
  );
}

export function ItemSearch({ query }: Props) {
  const search = useSearchItems({ query });
  return (
    <SearchResultsPressableList
      {...toListProps(search)}
      query={query}
      renderItem={(item) => <ItemSearchItem item={item} />}
    />
  );
}

const ItemSearchItem = ({ item: { name, artistName, artwork, explicit } }: { item: AnyItem }) => (
  <SearchRow
    title={name}
    subtitle={artistName}
    isExplicit={explicit}
    picture={<Artwork uri={artwork} imageSize={48} radius={8} />}
  />
);

export function ProfileSearch({ query, artists }: Props & { artists: boolean }) {
  const search = useSearchProfiles({ query, artists, cached: false });
  return (
    <SearchResultsPressableList
      {...toListProps(search)}
      query={query}
      renderItem={(profile) => <ProfileSearchItem profile={profile} />}
    />
  );
}

// The facets above have a margin of their own.
const styles = StyleSheet.create({ list: { paddingTop: 6 } });
