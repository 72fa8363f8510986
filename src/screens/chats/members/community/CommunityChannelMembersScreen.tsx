import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ChannelMembersHeader } from '#/components/chats/ChannelMembersHeader';
import { SectionTitle } from '#/components/header/SectionTitle';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import type { ActionSheetHandle } from '#/components/sheets/ActionSheet';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useChatChannel } from '#/hooks/chats/useChatChannel';
import { useGetCommunityChatChannel } from '#/hooks/chats/useGetCommunityChatChannel';
import { useNoDoubleTap } from '#/hooks/lists/useNoDoubleTap';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useHaveBothFailed } from '#/hooks/query/useReadState';
import { useIsAdminRoleLevel } from '#/hooks/user/useUser';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import type { ScreenProps } from '#/navigation/routes';
import { MainStyles } from '#/theme/layout';
import type { PublicProfile } from '#/transformers/profile/types';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { CommunityChannelMemberActionSheet } from './CommunityChannelMemberActionSheet';
import { CommunityChannelMemberRow } from './CommunityChannelMemberRow';
import {
  CommunityChannelMembersProfile,
  CommunityChannelMembersProfileSkeleton,
} from './CommunityChannelMembersProfile';
import { CommunityChannelPendingMemberRow } from './CommunityChannelPendingMemberRow';
import { useGetChatChannelJoinRequests, type ChatChannelJoinRequest } from './useGetChatChannelJoinRequests';
import { useGetCommunityChatChannelMembers } from './useGetCommunityChatChannelMembers';
import { useKickMember } from './useKickMember';
import { useRespondChatChannelJoinRequest } from './useRespondChatChannelJoinRequest';

const SHOWN_REQUESTS = 5;

/** Staff and the channel's own moderators keep order. */
function useIsAdminOrModerator(chatChannelExternalId: string) {
  const channel = useChatChannel(chatChannelExternalId);
  const isModerator = useChannelState(
    channel,
    ({ membership }) => membership?.channel_role === 'channel_moderator',
  );
  return useIsAdminRoleLevel() || !!isModerator;
}

/** Who belongs to a community channel, and who would like to. */
export function CommunityChannelMembersScreen({ route }: ScreenProps<'CommunityChannelMembers'>) {
  const { t } = useLocalization();
  const { chatChannelExternalId } = route.params;
  const room = useGetCommunityChatChannel({ chatChannelExternalId });
  const channel = room.data;
  const members = useGetCommunityChatChannelMembers(chatChannelExternalId);
  const hasFailed = useHaveBothFailed(room, members);
  const isAdminOrModerator = useIsAdminOrModerator(chatChannelExternalId);
  const kickMember = useKickMember(chatChannelExternalId);
  const actions = useRef<ActionSheetHandle<PublicProfile>>(null);
  const requests = useGetChatChannelJoinRequests({
    chatChannelId: channel?.chatChannelId,
    enabled: isAdminOrModerator,
    take: SHOWN_REQUESTS,
  });
  const noDoubleTap = useNoDoubleTap(requests.data?.length);
  // What stands above the members comes first: they would jump away under a finger.
  const isWaiting = requests.isLoading;
  const refresh = () => {
    void room.refetch();
    void members.refresh();
    if (isAdminOrModerator) void requests.refresh();
  };

  return (
    <View style={MainStyles.screen}>
      <ChannelMembersHeader
        channelName={channel?.name ?? ''}
        chatChannelExternalId={chatChannelExternalId}
        channelImage={channel?.picture}
      />
      {!hasFailed && (
        <Loaded of={room} waiting={<CommunityChannelMembersProfileSkeleton />} empty={null} size="section">
          {(loaded) => <CommunityChannelMembersProfile channel={loaded} />}
        </Loaded>
      )}
      <PressableList
        data={isWaiting ? [] : ArrayUtils.uniqueBy(members.data ?? [], ({ profile }) => profile.id)}
        keyExtractor={({ profile }) => String(profile.id)}
        ListHeaderComponent={
          <>
            {isAdminOrModerator && channel && (
              <PendingMembers
                requests={requests.data?.slice(0, SHOWN_REQUESTS) ?? []}
                total={requests.total}
                chatChannelId={channel.chatChannelId}
                chatChannelExternalId={chatChannelExternalId}
              />
            )}
            <View style={styles.title}>
              <SectionTitle title={t('channel.members.title')} count={channel?.memberCount} />
            </View>
          </>
        }
        renderItem={(member) => (
          <CommunityChannelMemberRow
            {...member}
            onPressMore={(profile) => actions.current?.present(profile)}
          />
        )}
        onPressItem={({ profile }) => navigateToProfile({ profileId: profile.id, isArtist: false })}
        getItemLabel={({ profile }) => profile.name}
        of={isWaiting ? { ...members, isPending: true } : members}
        EmptyListComponent={<Placeholder glyph="tabActivity" title={t('channel.members.nobody')} />}
        onEndReachedThreshold={0.8}
        onRefresh={refresh}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={noDoubleTap}
      />
      <CommunityChannelMemberActionSheet
        sheetRef={actions}
        isAdminOrModerator={isAdminOrModerator}
        onKickMember={(profile) => void kickMember(profile)}
      />
    </View>
  );
}

interface PendingProps {
  requests: readonly ChatChannelJoinRequest[];
  total: number;
  chatChannelId: number | null;
  chatChannelExternalId: string;
}

function PendingMembers({ requests, total, chatChannelId, chatChannelExternalId }: PendingProps) {
  const { t } = useLocalization();
  const { answersOf } = useRespondChatChannelJoinRequest({ chatChannelId, chatChannelExternalId });
  if (requests.length === 0) return null;
  const showAll = () =>
    chatChannelId && openInTab('CommunityChannelPendingMembers', { chatChannelExternalId, chatChannelId });
  return (
    <View style={styles.pending}>
      <View style={styles.title}>
        <SectionTitle title={t('channel.members.pendingTitle')} count={total} onPressShowAll={showAll} />
      </View>
      {requests.map(({ profile }) => (
        <PressableListItem
          key={profile.id}
          aria-label={profile.name}
          onPress={() => navigateToProfile({ profileId: profile.id })}
        >
          <CommunityChannelPendingMemberRow profile={profile} {...answersOf(profile.id)} />
        </PressableListItem>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16 },
  pending: { paddingBottom: 24 },
});
