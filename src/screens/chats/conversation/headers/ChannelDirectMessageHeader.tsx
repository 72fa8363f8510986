import { differenceInDays } from 'date-fns/differenceInDays';
import { View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ChannelStreakBadge } from '#/components/chats/ChannelStreakBadge';
import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { IconButton } from '#/components/icons/IconButton';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { formatGetStreamName } from '#/transformers/chat-channel/chatUserNames';
import { getCurrentStreak } from '#/transformers/chat-channel/streak';
import { formatDateDistance } from '#/transformers/formatting/moments';
import type { ChannelHeaderProps } from './ChannelHeader';
import { ChannelMusicScoreHeader } from './ChannelMusicScoreHeader';
import { EnableNotificationsChannelHeaderBanner } from './EnableNotificationsChannelHeaderBanner';
import { HeaderRow } from './HeaderRow';
import { useBlockOrReport } from './useBlockOrReport';

const PRESENCE_DAYS = 7;

function describePresence(isOnline: boolean, lastActive?: string) {
  if (isOnline) return 'Active Now';
  if (!lastActive || differenceInDays(Date.now(), lastActive) > PRESENCE_DAYS) return 'Offline';
  return `Active ${formatDateDistance({ date: lastActive, suffix: 'ago' })}`;
}

export function ChannelDirectMessageHeader({ channel, preview = {}, back }: ChannelHeaderProps) {
  const { t } = useLocalization();
  const habits = useChannelState(channel, ({ membership }) => membership?.oblune_data);
  const user = useChatPartner(channel)?.user;
  // Uses the list's data until the channel has its own.
  const isPreview = !channel;
  const name = (isPreview && preview.name) || formatGetStreamName(user);
  const picture = (isPreview && preview.picture) || user?.image;
  const avatarColourMix = (isPreview && preview.avatarColourMix) || Number(user?.avatarColourMix ?? 1);
  const isOnline = isPreview ? (preview.isOnline ?? false) : (user?.online ?? false);
  const profileId = Number(user?.profileId) || undefined;
  const openMenu = useBlockOrReport({ profileId, handle: user?.handle, onBlocked: back });

  return (
    <View>
      <View>
        <HeaderRow
          picture={
            <Avatar
              size={36}
              imageAvatarProps={{ src: picture }}
              letterAvatarProps={{ text: name, fontSize: 18, avatarColourMix }}
            />
          }
          name={name}
          badge={<ChannelStreakBadge count={getCurrentStreak(habits ?? undefined)} />}
          subtitle={describePresence(isOnline, user?.last_active)}
          back={back}
          haptic="selection"
          onPress={profileId ? () => navigateToProfile({ profileId, isArtist: false }) : undefined}
          menu={
            <IconButton
              icon="profile3Dots"
              size={17}
              accessibilityLabel={t('labels.blockOrReport')}
              onPress={openMenu}
            />
          }
        />
        <ReconnectingLoader position="bottom" />
      </View>
      <EnableNotificationsChannelHeaderBanner channelName={name} />
      <ChannelMusicScoreHeader profileId={profileId} />
    </View>
  );
}
