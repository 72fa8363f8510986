import { useState } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';

import {
  ChangeChatChannelsPositionDocument,
  ChatChannelType,
  JoinedChatChannelSortBy,
  type GetPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { useJoinChatChannel } from '#/hooks/chats/useJoinChatChannel';
import { useLeaveChatChannel } from '#/hooks/chats/useLeaveChatChannel';
import {
  usePaginatedJoinedChatChannels,
  type JoinedChatChannelsPages,
} from '#/hooks/chats/usePaginatedJoinedChatChannels';
import { useInvalidatePrivateProfile } from '#/hooks/invalidation/useInvalidations';
import { useChange } from '#/hooks/query/useChange';
import { operation } from '#/services/changes/change';
import { transformPaginatedChatChannels, type ChatChannel } from '#/transformers/chat-channel/chatChannel';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';

interface Input {
  route: { params: { profileId: number } };
  navigation: { goBack(): void };
  take?: number;
  sortBy?: JoinedChatChannelSortBy;
  /** Shows what the profile's page knows until the list has loaded. */
  usePlaceholderData?: boolean;
}

type ChannelId = Pick<ChatChannel, 'chatChannelExternalId'>;

/** The only page, with the channels in their new order. */
function reorderPages(
  data: JoinedChatChannelsPages,
  channels: ChatChannel[],
): JoinedChatChannelsPages | undefined {
  const [first] = data.pages;
  if (!first) return undefined;
  return { pages: [{ ...first, data: channels }], pageParams: data.pageParams.slice(0, 1) };
}

/**
 * The artists whose rooms a profile has joined: to join, to leave and, on one's own profile, to put in order.
 */
export function useJoinedArtistChatChannelList({
  route,
  navigation,
  take = DEFAULT_TAKE_LIST,
  sortBy = JoinedChatChannelSortBy.DEFAULT,
  usePlaceholderData = true,
}: Input) {
  const { profileId } = route.params;
  const { joinChatChannel } = useJoinChatChannel();
  const { leaveChannel } = useLeaveChatChannel();
  const invalidateOwnProfile = useInvalidatePrivateProfile();
  const scrollableRef = useAnimatedRef<Animated.ScrollView>();

  const placeholderData = (): JoinedChatChannelsPages | undefined => {
    const page = queryClient.getQueryData<GetPublicProfilePageQuery>(
      operationKey('GetPublicProfilePage', { profileId }),
    );
    const channels = page?.publicProfilePage?.chatChannels;
    if (!channels?.data?.length) return undefined;
    return { pages: [{ ...transformPaginatedChatChannels(channels), skip: 0 }], pageParams: [0] };
  };
  const list = usePaginatedJoinedChatChannels({
    profileId,
    take,
    sortBy,
    chatChannelType: ChatChannelType.ARTIST,
    placeholderData: usePlaceholderData ? placeholderData : undefined,
  });

  /** The ids of the rooms as a drag has left them. What was joined since comes last. */
  const [order, setOrder] = useState<string[]>([]);
  const placeOf = ({ chatChannelExternalId: id }: ChannelId) =>
    order.includes(id) ? order.indexOf(id) : order.length;
  const rooms = order.length > 0 ? [...list.data].sort((a, b) => placeOf(a) - placeOf(b)) : list.data;

  const [savePositions, isSaving] = useChange((channels: ChatChannel[]) => ({
    of: 'order of joined artists',
    ...operation(ChangeChatChannelsPositionDocument, {
      input: { chatChannelIds: channels.flatMap(({ chatChannelId }) => chatChannelId ?? []) },
    }),
    isRepeatable: true,
    show: [{ key: list.queryKey, update: (data: JoinedChatChannelsPages) => reorderPages(data, channels) }],
    refresh() {
      invalidateOwnProfile();
      void queryClient.invalidateQueries({ queryKey: list.queryKey });
    },
  }));

  const saveChangePositions = async () => {
    if (isSaving) return;
    if (order.length === 0) return navigation.goBack();
    try {
      await savePositions(rooms);
      LoggerService.debug('Saved position changes successfully');
      navigation.goBack();
    } catch {
      // The next save is about the order that shows again.
      setOrder([]);
    }
  };

  return {
    ...list,
    data: rooms,
    isRefreshing: list.isRefetching,
    joinedChatChannels: Object.fromEntries(
      list.data.map(({ chatChannelExternalId, joined }) => [chatChannelExternalId, joined]),
    ),
    joinChatChannelOptimistically: ({ chatChannelExternalId }: ChannelId) =>
      void joinChatChannel({ chatChannel: { chatChannelExternalId, type: ChatChannelType.ARTIST } }),
    leaveChatChannelOptimistically: ({ chatChannelExternalId }: ChannelId) =>
      void leaveChannel({ chatChannelExternalId }),
    /** Takes the order that a drag has left. */
    keepOrder: (channels: ChatChannel[]) =>
      setOrder(channels.map(({ chatChannelExternalId }) => chatChannelExternalId)),
    saveChangePositions,
    isSaving,
    scrollableRef,
  };
}
