import { HeaderFrame } from '#/components/header/HeaderFrame';
import { BackButton } from '#/components/header/BackButton';
import { IconButton } from '#/components/icons/IconButton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChannelMemberActionsModal } from './useChannelMemberActionsModal';

interface Props {
  title: string;
  chatChannelExternalId: string;
  image?: string | null;
}

/** Above a list of members: the room's name, and what can be done with the room. */
export function ChannelMembersHeader({ title, chatChannelExternalId, image }: Props) {
  const { t } = useLocalization();
  const { openActionsModal } = useChannelMemberActionsModal();
  return (
    <HeaderFrame
      left={<BackButton />}
      title={title}
      right={
        <IconButton
          icon="profile3Dots"
          size={17}
          accessibilityLabel={t('labels.shareOrLeave')}
          style={{ paddingRight: 16 }}
          onPress={() => openActionsModal({ chatChannelExternalId, channelName: title, channelImage: image })}
        />
      }
    />
  );
}
