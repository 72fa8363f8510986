import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet, View } from 'react-native';

import { RoleLevel } from '#/api/oblune/graphql/generated';
import { TeamBadge } from '#/components/chats/message/ChannelMessageBadge';
import { Icon } from '#/components/icons/Icon';
import { IconFont } from '#/components/icons/IconFont';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBLoadingText } from '#/components/text/OBLoadingText';
import { OBText } from '#/components/text/OBText';
import { useTimedText } from '#/hooks/state/useTimedText';
import { navigateToProfile } from '#/navigation/navigateTo';
import { openInTab } from '#/navigation/openInTab';
import type { MusicFeedStackParamList } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import type { MusicFeedPost } from '#/transformers/feed/types';
import { formatDateDistance } from '#/transformers/formatting/moments';

interface Props extends Pick<MusicFeedPost, 'author' | 'createdAt'> {
  /** The artist whom the post is about. */
  collaborator?: MusicFeedPost['taggedArtists'][number];
  /** Makes the names plain text, where a press means the whole post. */
  pressDisabled?: boolean;
}

const ROOM = 13;
const ARTIST_FEED = 'ArtistMusicFeed' satisfies keyof MusicFeedStackParamList;

/** Who wrote, about whom, and how long ago. */
export function MusicFeedPostCardHeader({ author, createdAt, collaborator, pressDisabled = false }: Props) {
  const isInArtistFeed = useContext(NavigationRouteContext)?.name === ARTIST_FEED;
  const isAbout = collaborator && !isInArtistFeed;
  const { id: profileId, handle } = author;
  const age = useTimedText(() => formatDateDistance({ date: createdAt }));
  return (
    <View style={styles.line}>
      <PressableOpacity
        haptic="selection"
        disabled={pressDisabled}
        onPress={pressDisabled ? undefined : () => navigateToProfile({ profileId, handle, isArtist: false })}
        style={[styles.name, styles.handle, isAbout && styles.beforeArtist]}
      >
        <OBText variant="14BoldParagraph" numberOfLines={1}>
          {handle}
        </OBText>
      </PressableOpacity>
      {author.roleLevel === RoleLevel.ADMIN ? (
        <TeamBadge />
      ) : (
        author.isVerified && <Icon name="verified" size={16} />
      )}
      {isAbout && (
        <>
          <IconFont name="chevronRight" size={10} color={Color.WHITE_50} />
          <PressableOpacity
            haptic="selection"
            disabled={pressDisabled}
            onPress={pressDisabled ? undefined : () => navigateToArtistMusicFeed(collaborator)}
            style={[styles.name, styles.collaborator]}
          >
            <OBText variant="14BoldParagraph" numberOfLines={1}>
              {collaborator.displayName}
            </OBText>
          </PressableOpacity>
        </>
      )}
      <OBText color={Color.WHITE_50} style={styles.time}>
        {age}
      </OBText>
    </View>
  );
}

/** Stands in the feed's own tab alone. */
const navigateToArtistMusicFeed = ({
  profileId: artistProfileId,
  displayName: name,
}: NonNullable<Props['collaborator']>) =>
  openInTab(ARTIST_FEED, { artistProfileId, name }, { tab: 'MusicFeedStack' });

export const MusicFeedPostCardHeaderSkeleton = () => (
  <OBLoadingText loading width={100} variant="14BoldParagraph" />
);

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  // What a finger may miss it by.
  name: { marginVertical: -ROOM, paddingVertical: ROOM },
  handle: { flexShrink: 1 },
  // A long artist's name leaves it whole.
  beforeArtist: { flexShrink: 0, maxWidth: '60%' },
  collaborator: { flexShrink: 1 },
  time: { flexShrink: 0 },
});
