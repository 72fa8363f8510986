import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import {
  CommunityChannelPendingMemberRow,
  CommunityChannelPendingMemberRowSkeleton,
} from './CommunityChannelPendingMemberRow';
import { useGetChatChannelJoinRequests } from './useGetChatChannelJoinRequests';
import { useRespondChatChannelJoinRequest } from './useRespondChatChannelJoinRequest';

/** Everybody who waits to be let into a channel. */
export function CommunityChannelPendingMembersScreen({
  route,
}: ScreenProps<'CommunityChannelPendingMembers'>) {
  const { t } = useLocalization();
  const { chatChannelId } = route.params;
  const requests = useGetChatChannelJoinRequests({ chatChannelId });
  const { answersOf } = useRespondChatChannelJoinRequest(route.params);
  return (
    <PressableList
      data={requests.data ?? []}
      keyExtractor={({ profile }) => String(profile.id)}
      renderItem={({ profile }) => (
        <CommunityChannelPendingMemberRow profile={profile} {...answersOf(profile.id)} />
      )}
      onPressItem={({ profile }) => navigateToProfile({ profileId: profile.id })}
      getItemLabel={({ profile }) => profile.name}
      of={requests}
      LoadingItem={CommunityChannelPendingMemberRowSkeleton}
      EmptyListComponent={<Placeholder glyph="tabActivity" title={t('channel.members.noPendingRequests')} />}
      onEndReachedThreshold={0.8}
      showsVerticalScrollIndicator={false}
    />
  );
}
