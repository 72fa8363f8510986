import { ActionSheet } from '#/components/sheets/ActionSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBlockStatus } from '#/hooks/profiles/useBlockStatus';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { useProfileGlobalActions } from '#/hooks/profiles/useProfileGlobalActions';
import { formatHandle } from '#/transformers/formatting/names';

interface Props {
  handle: string;
  profileId: number;
  chatChannelExternalId?: string;
}

export function BlockOrUnblockActionItem({ profileId, handle, chatChannelExternalId }: Props) {
  const { t } = useLocalization();
  const { data: profile, isLoading } = useGetPublicProfile({ profileId });
  const { isBlockedByMe } = useBlockStatus(profile?.blockStatus);
  const { openBlockingAlert, openUnblockingAlert } = useProfileGlobalActions();
  const ask = isBlockedByMe ? openUnblockingAlert : openBlockingAlert;
  return (
    <ActionSheet.Item
      label={t(isBlockedByMe ? 'common.unblock' : 'common.block')}
      destructive
      disabled={isLoading}
      onPress={() => void ask({ handle: formatHandle(handle), profileId, chatChannelExternalId })}
    />
  );
}
