import { useRef, useState } from 'react';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef } from 'react-native-reanimated';

import {
  ChangeChatChannelsPositionDocument,
  ChatChannelType,
  GetMemoryChatChannelDocument,
  JoinedChatChannelSortBy,
  type GetPublicProfilePageQuery,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { useErrorToast } from '#/components/notices/useErrorToast';
import { LoggerService } from '#/core/logger/LoggerService';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { operationKey } from '#/core/query/queryKeys';
import { useJoinChatChannel } from '#/hooks/chats/useJoinChatChannel';
import { useLeaveChatChannel } from '#/hooks/chats/useLeaveChatChannel';
import {
  TOP_JOINED_COMMON_CHAT_CHANNELS_TAKE,
  usePaginatedJoinedChatChannels,
  type JoinedChatChannelsPages,
} from '#/hooks/chats/usePaginatedJoinedChatChannels';
import {
  useInvalidateGetJoinedChatChannels,
  useInvalidatePrivateProfile,
  useInvalidatePublicProfile,
} from '#/hooks/invalidation/useInvalidations';
import { useAppQueryClient } from '#/hooks/query/useAppQueryClient';
import {
  transformChatChannel,
  transformPaginatedChatChannels,
  type ChatChannel,
} from '#/transformers/chat-channel/chatChannel';
import { DEFAULT_TAKE_LIST } from '#/transformers/paging/paging';

interface Input {
  route: { params: { profileId: number } };
  navigation: { goBack(): void };
  take?: number;
  sortBy?: JoinedChatChannelSortBy;
  /** Shows what the profile's page knows until the list has loaded. */
  usePlaceholderData?: boolean;
}

type Flags = Readonly<Record<string, boolean>>;
type ChannelId = Pick<ChatChannel, 'chatChannelExternalId'>;

async function getChatChannel({ chatChannelExternalId }: ChannelId) {
  const answer = await obluneFetch(GetMemoryChatChannelDocument, { chatChannelId: chatChannelExternalId })();
  return transformChatChannel(answer.getMemoryChatChannel);
}

/** The only page, with the channels in their new order. */
export function reorderPages(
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
  const client = useAppQueryClient();
  const showErrorToast = useErrorToast();
  const { joinChatChannel } = useJoinChatChannel();
  const { leaveChannel } = useLeaveChatChannel();
  const invalidateProfile = useInvalidatePublicProfile();
  const invalidateOwnProfile = useInvalidatePrivateProfile();
  const invalidateJoined = useInvalidateGetJoinedChatChannels();
  const scrollableRef = useAnimatedRef<Animated.ScrollView>();

  const placeholderData = (): JoinedChatChannelsPages | undefined => {
    const page = client?.getQueryData<GetPublicProfilePageQuery>(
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

  // What was changed here counts until the list says it itself.
  const [changes, setChanges] = useState<{ since: number; flags: Flags }>({ since: 0, flags: {} });
  const ownFlags = changes.since === list.dataUpdatedAt ? changes.flags : {};
  const joinedChatChannels: Flags = {
    ...Object.fromEntries(
      list.data.map(({ chatChannelExternalId, joined }) => [chatChannelExternalId, joined]),
    ),
    ...ownFlags,
  };
  const mark = (id: string, joined: boolean) =>
    setChanges((last) => {
      const since = list.dataUpdatedAt;
      return { since, flags: { ...(last.since === since && last.flags), [id]: joined } };
    });
  const refreshJoined = () => {
    invalidateProfile(profileId);
    const filters = {
      take: TOP_JOINED_COMMON_CHAT_CHANNELS_TAKE,
      chatChannelType: ChatChannelType.ARTIST,
      sortBy,
    };
    invalidateJoined({ profileId, filters });
  };

  const joinChatChannelOptimistically = async ({ chatChannelExternalId }: ChannelId) => {
    mark(chatChannelExternalId, true);
    const channel = await getChatChannel({ chatChannelExternalId }).catch((error) => {
      LoggerService.warn('Failed to load an artist chat channel', { error, chatChannelExternalId });
      showErrorToast();
    });
    const isJoined = !!channel && (await joinChatChannel({ chatChannel: channel }));
    if (!isJoined) mark(chatChannelExternalId, false);
    refreshJoined();
  };

  const leaveChatChannelOptimistically = async ({ chatChannelExternalId }: ChannelId) => {
    mark(chatChannelExternalId, false);
    // It reports by itself why somebody has to stay.
    if (!(await leaveChannel({ chatChannelExternalId }))) mark(chatChannelExternalId, true);
    refreshJoined();
  };

  const reorderedData = useRef<ChatChannel[]>([]);
  const [isSaving, setIsSaving] = useState(false);

  const saveChangePositions = async () => {
    const channels = reorderedData.current;
    if (isSaving) return;
    if (channels.length === 0) return navigation.goBack();
    const chatChannelIds = channels.flatMap(({ chatChannelId }) => chatChannelId ?? []);
    LoggerService.debug('Saving chat channels new positions', { chatChannelIdsSize: chatChannelIds.length });
    setIsSaving(true);
    const change = await optimisticUpdate([
      { key: list.queryKey, update: (data: JoinedChatChannelsPages) => reorderPages(data, channels) },
    ]);
    try {
      await obluneFetch(ChangeChatChannelsPositionDocument, { input: { chatChannelIds } })();
      LoggerService.debug('Saved position changes successfully');
      navigation.goBack();
    } catch (error) {
      LoggerService.warn('Failed to save position changes', { error });
      showErrorToast();
      change.rollback();
      // The next save is about the order that shows again.
      reorderedData.current = [];
    }
    setIsSaving(false);
    invalidateOwnProfile();
    void change.settle();
  };

  return {
    data: list.data,
    total: list.total,
    isLoading: list.isLoading,
    // Without a connection the first page waits.
    isError: list.isError || list.isPaused,
    isFetchingNextPage: list.isFetchingNextPage,
    fetchNextPage: list.fetchNextPage,
    refresh: list.refetch,
    isRefreshing: list.isRefetching,
    joinedChatChannels,
    joinChatChannelOptimistically,
    leaveChatChannelOptimistically,
    /** Takes the order that a drag has left. */
    keepOrder: (channels: ChatChannel[]) => void (reorderedData.current = channels),
    saveChangePositions,
    isSaving,
    scrollableRef,
  };
}
