import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useGetChatChannelQuery } from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useBusy } from '#/hooks/state/useBusy';
import { openChatChannel } from '#/navigation/openChatChannel';
import type { ChatChannel } from '#/platform/chat/types';

const POLL_MS = 5000;

/** Asks again and again until whoever has joined is a member on the chat service, too. */
export function useChannelJoinState(channel: ChatChannel) {
  const isMember = useChannelState(channel, ({ membership }) => !!membership?.user?.id);
  const { isBusy: isChecking, run } = useBusy();

  const refresh = () =>
    channel
      .watch()
      .catch((error) =>
        LoggerService.warn('[GetStream] Re-fetch while joining failed', { error, channelId: channel.cid }),
      );
  const poll = useEffectEvent(() => void refresh());
  useEffect(() => {
    if (isMember) return;
    const timer = setInterval(() => poll(), POLL_MS);
    return () => clearInterval(timer);
  }, [isMember]);

  const { data, isFetchedAfterMount } = useGetChatChannelQuery({ chatChannelExternalId: channel.id });
  const isOutside = isFetchedAfterMount && data?.getChatChannel.joined === false;
  const { goBack } = useNavigation();
  const isFocused = useIsFocused();
  // Whoever hasn't joined, or was removed, would wait for good: they are offered to join instead.
  useEffect(() => {
    if (!isOutside || !isFocused) return;
    goBack();
    void openChatChannel(channel.id);
  }, [isOutside, isFocused, goBack, channel]);

  return { isMember, isChecking, recheck: () => run(refresh) };
}
