import { differenceInDays } from 'date-fns/differenceInDays';
import { View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { GoneAvatar } from '#/components/chats/GoneAvatar';
import { ChannelStreakBadge } from '#/components/chats/ChannelStreakBadge';
import { ReconnectingLoader } from '#/components/chats/ReconnectingLoader';
import { IconButton } from '#/components/icons/IconButton';
import { selectCanSendMessage, useChannelState } from '#/hooks/chats/useChannelState';
import { useChatPartner } from '#/hooks/chats/useChatPartner';
import { useTimedText } from '#/hooks/state/useTimedText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import { Color } from '#/theme/Color';
import { isGone } from '#/transformers/chat-channel/chatUser';
import { getCurrentStreak } from '#/transformers/chat-channel/streak';
import { formatDateDistance } from '#/transformers/formatting/moments';
import { getPartnerName } from '../../lists/rows/PartnerPicture';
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
  const canWrite = useChannelState(channel, selectCanSendMessage) ?? true;
  const isPending = useChannelState(channel, ({ membership }) => membership?.status === 'pending');
  const user = useChatPartner(channel)?.user;
  const hasLeft = isGone(user);
  /** Somebody who doesn't want to hear from the person tells them nothing either. */
  const isShut = !canWrite && !isPending;
  // Uses the list's data until the channel has its own.
  const isPreview = !channel;
  const name = (isPreview && preview.name) || getPartnerName(user);
  const picture = (isPreview && preview.picture) || user?.image;
  const avatarColourMix = (isPreview && preview.avatarColourMix) || Number(user?.avatarColourMix ?? 1);
  const isOnline = isPreview ? (preview.isOnline ?? false) : (user?.online ?? false);
  const profileId = Number(user?.profileId) || undefined;
  const presence = useTimedText(() => describePresence(isOnline, user?.last_active));
  const streak = useTimedText(() => getCurrentStreak(habits ?? undefined));
  const openMenu = useBlockOrReport({ profileId, handle: user?.handle, onBlocked: back });

  return (
    <View>
      <View>
        <HeaderRow
          picture={
            hasLeft ? (
              <GoneAvatar size={36} />
            ) : (
              <Avatar
                size={36}
                imageAvatarProps={{ src: picture }}
                letterAvatarProps={{ text: name, fontSize: 18, avatarColourMix }}
              />
            )
          }
          name={name}
          nameColor={hasLeft ? Color.WHITE_50 : undefined}
          badge={!isShut && <ChannelStreakBadge count={streak} />}
          subtitle={isShut ? undefined : presence}
          back={back}
          haptic="selection"
          onPress={profileId && !isShut ? () => navigateToProfile({ profileId, isArtist: false }) : undefined}
          menu={
            !hasLeft && (
              <IconButton
                icon="profile3Dots"
                size={17}
                accessibilityLabel={t('labels.blockOrReport')}
                onPress={openMenu}
              />
            )
          }
        />
        <ReconnectingLoader position="bottom" />
      </View>
      {!isShut && (
        <>
          <EnableNotificationsChannelHeaderBanner channelName={name} />
          <ChannelMusicScoreHeader profileId={profileId} />
        </>
      )}
    </View>
  );
}
