import { StyleSheet, View } from 'react-native';

import { ChannelMembersHeader } from '#/components/chats/ChannelMembersHeader';
import { SectionTitle } from '#/components/header/SectionTitle';
import { InfiniteQueryFlatList } from '#/components/lists/InfiniteQueryFlatList';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import type { ScreenProps } from '#/navigation/routes';
import type { ChatMember } from '#/platform/chat/types';
import { MainStyles } from '#/theme/layout';
import { OBLUNE_GLOBAL_CHANNEL_ID } from '#/transformers/chat-channel/channelKinds';
import { ArrayUtils } from '#/utils/ArrayUtils';
import { ChannelMemberProfile, ChannelMemberProfileSkeleton } from './ChannelMemberProfile';
import { ChannelMemberRow } from './ChannelMemberRow';
import { useGetChannelMembers } from './useGetChannelMembers';

const keyOf = ({ user_id, user }: ChatMember) => user_id || user?.id || '';

/** Who belongs to a room, the newest first. */
export function ChannelMembersScreen({ route }: ScreenProps<'ChannelMembers'>) {
  const { t } = useLocalization();
  const { channelId } = route.params;
  const { channel, membersCount, ...members } = useGetChannelMembers({ channelId });
  const name = useChannelState(channel, (state) => state.data.name);
  const artistId = useChannelState(channel, (state) => state.data.profile_id);
  const artist = useGetPublicProfile({ profileId: artistId });
  const hasArtist = channelId !== OBLUNE_GLOBAL_CHANNEL_ID && (channel ? !!artistId : !members.error);
  const paddingBottom = useContentBottomPadding();

  return (
    <View style={MainStyles.screen}>
      <ChannelMembersHeader
        channelName={name ?? ''}
        chatChannelExternalId={channelId}
        channelImage={artist.data?.picture}
      />
      {hasArtist && (
        <Loaded of={artist} waiting={<ChannelMemberProfileSkeleton />} empty={null} size="section">
          {(profile) => <ChannelMemberProfile profile={profile} />}
        </Loaded>
      )}
      <InfiniteQueryFlatList
        of={{ ...members, data: ArrayUtils.uniqueBy(members.data, keyOf) }}
        empty={<Placeholder glyph="tabActivity" title={t('channel.members.nobody')} />}
        keyExtractor={keyOf}
        ListHeaderComponent={
          <View style={styles.title}>
            <SectionTitle title={t('channel.members.title')} count={membersCount} />
          </View>
        }
        refreshControl={
          <ObluneRefreshControl refreshing={members.isRefetching} onRefresh={members.refresh} />
        }
        renderItem={({ item }) => <ChannelMemberRow member={item} />}
        contentContainerStyle={{ paddingBottom }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingTop: 16 },
});
