import { Cached_SearchChatRoomsDocument, Cached_SearchItemsDocument } from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useNavigateArtistChatChannel } from '#/hooks/chats/useNavigateChatChannel';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useSearch } from '#/hooks/search/useSearch';
import { SearchFacet, useSearchAnalytics } from '#/hooks/search/useSearchAnalytics';
import { navigateToAlbumItem } from '#/navigation/navigateTo';
import { transformChatChannels, type ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { isTrackItem } from '#/transformers/item/itemTypes';
import { transformAnyItems } from '#/transformers/item/transformItem';
import type { AnyItem } from '#/transformers/item/types';

export function useSearchChatRooms({ query }: { query: string }) {
  const { trackSearchResultSelectedEvent } = useSearchAnalytics({ query, tab: SearchFacet.ChatRooms });
  const openRoom = useNavigateArtistChatChannel();
  const search = useSearch({
    key: ['Cached_SearchChatRooms', query],
    query,
    async fetchRows(page) {
      const { searchChatRooms } = await obluneFetch(Cached_SearchChatRoomsDocument, page)();
      return transformChatChannels(searchChatRooms ?? []);
    },
  });
  return {
    ...search,
    onPress({ chatChannelExternalId, picture }: ChatChannel) {
      trackSearchResultSelectedEvent({ chatChannelExternalId });
      void openRoom({ chatChannelExternalId, defaultImage: picture });
    },
  };
}

export function useSearchItems({ query }: { query: string }) {
  const { trackSearchResultSelectedEvent } = useSearchAnalytics({ query, tab: SearchFacet.Music });
  const { setPlaylist, navigateToPlayer } = useAudioPlayerController();
  const search = useSearch({
    key: ['Cached_SearchItems', query],
    query,
    async fetchRows(page) {
      const { searchItems } = await obluneFetch(Cached_SearchItemsDocument, page)();
      return transformAnyItems(searchItems);
    },
  });
  return {
    ...search,
    async onPress(item: AnyItem) {
      const { itemId, itemReleaseId } = item;
      trackSearchResultSelectedEvent({ itemReleaseId });
      if (!isTrackItem(item)) return navigateToAlbumItem({ itemId, itemReleaseId });
      await setPlaylist({ playlist: [item], mode: 'toggle-or-play' });
      navigateToPlayer();
    },
  };
}
