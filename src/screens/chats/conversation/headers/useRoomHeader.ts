import { useChannelState } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChannelHeaderProps } from './ChannelHeader';

/** What the header of a room shows: the channel's own data, else the list's. */
export function useRoomHeader({ channel, preview }: Pick<ChannelHeaderProps, 'channel' | 'preview'>) {
  const { t } = useLocalization();
  const data = useChannelState(channel, (state) => state.data);
  const memberCount = data?.member_count ?? preview?.memberCount ?? 1;
  return {
    picture: data?.image ?? preview?.picture,
    name: data?.name ?? preview?.name ?? '',
    avatarColourMix: data?.avatarColourMix ?? preview?.avatarColourMix ?? 1,
    members: t('channel.header.members', { count: memberCount }, { count: memberCount }),
    artistId: data?.profile_id,
    kind: data?.channel_type,
  };
}
