import { OBText } from '#/components/text/OBText';
import { PressableList } from '#/components/lists/PressableList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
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
      isLoading={requests.isLoading}
      isLoadingMore={requests.isFetchingNextPage}
      LoadingItem={CommunityChannelPendingMemberRowSkeleton}
      EmptyListComponent={NoRequests}
      error={requests.error}
      onRetry={requests.refetch}
      onEndReachedThreshold={0.8}
      onEndReached={requests.fetchNextPage}
      refreshing={requests.isRefetching}
      onRefresh={requests.refetch}
      showsVerticalScrollIndicator={false}
    />
  );
}

function NoRequests() {
  const { t } = useLocalization();
  return (
    <OBText variant="14RegularParagraph" color={Color.WHITE_60} align="center" style={{ paddingTop: 40 }}>
      {t('channel.members.noPendingRequests')}
    </OBText>
  );
}
