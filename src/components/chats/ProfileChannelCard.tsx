import { StyleSheet, View } from 'react-native';

import { ChatChannelType } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBLoadingText } from '#/components/text/OBLoadingText';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import type { CommunityChatChannel } from '#/transformers/chat-channel/communityChatChannel';
import { formatNumber } from '#/transformers/formatting/numbers';
import { LockIcon } from './channelIcons';

interface Props {
  image: string | null;
  title: string;
  /** Unknown when null; then no line of members stands there. */
  memberCount: number | null;
  onPress(): void;
  isVerified?: boolean;
  isPrivate?: boolean;
  isMemberCountLoading?: boolean;
  /** The faces of some members, by address. */
  memberAvatars?: readonly string[];
  official?: boolean;
  disabled?: boolean;
}

/** A room of an artist: the official one or one of their fans. */
export function ProfileChannelCard({
  image,
  title,
  memberCount,
  onPress,
  isVerified = false,
  isPrivate = false,
  isMemberCountLoading = false,
  memberAvatars,
  official = false,
  disabled = false,
}: Props) {
  const hasMembers = isMemberCountLoading || memberCount !== null;
  return (
    <PressableOpacity
      disabledVisual
      accessibilityLabel={title}
      disabled={disabled}
      onPress={onPress}
      style={[styles.card, official && styles.official]}
    >
      <ObluneImage source={image} optimizedSize="sm" style={styles.picture} />
      <View style={styles.texts}>
        <View style={styles.title}>
          <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.name}>
            {title}
          </OBText>
          {isVerified && <Icon name="verified" size={16} />}
          {isPrivate && <LockIcon width={14} height={14} />}
        </View>
        {hasMembers && (
          <View style={styles.members}>
            {memberAvatars && <MemberAvatars addresses={memberAvatars} isLoading={isMemberCountLoading} />}
            <MemberCount count={memberCount ?? 0} isLoading={isMemberCountLoading} />
          </View>
        )}
      </View>
    </PressableOpacity>
  );
}

function MemberAvatars({ addresses, isLoading }: { addresses: readonly string[]; isLoading: boolean }) {
  if (!isLoading && addresses.length === 0) return null;
  return (
    <View style={styles.avatars}>
      {isLoading
        ? [0, 1].map((place) => (
            <Skeleton key={place} width={16} height={16} radius="round" style={place > 0 && styles.overlap} />
          ))
        : addresses.map((address, place) => (
            <ObluneImage
              key={address}
              source={address}
              optimizedSize="sm"
              style={[styles.avatar, place > 0 && [styles.overlap, styles.later]]}
            />
          ))}
    </View>
  );
}

function MemberCount({ count, isLoading }: { count: number; isLoading: boolean }) {
  const { t } = useLocalization();
  if (isLoading) return <OBLoadingText variant="12RegularParagraph" width={60} />;
  const text = count === 1 ? 'memberCountSingular' : 'memberCountPlural';
  return (
    <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
      {t(`profile.sections.chatChannels.${text}`, { count: formatNumber(count) })}
    </OBText>
  );
}

export const ProfileChannelCardSkeleton = () => <Skeleton height={88} radius={20} />;

interface CommunityProps {
  channel: CommunityChatChannel;
  onPress(externalChannelId: string): void;
}

export function ProfileCommunityChannelCard({ channel, onPress }: CommunityProps) {
  const { t } = useLocalization();
  const { externalChannelId, name, picture, memberCount, visibility } = channel;
  const isVerified = channel.chatChannelType === ChatChannelType.ARTIST;
  return (
    <ProfileChannelCard
      image={picture}
      title={isVerified ? t('profile.sections.chatChannels.officialCardTitle', { artistName: name }) : name}
      memberCount={memberCount}
      isVerified={isVerified}
      official={isVerified}
      isPrivate={!isVerified && visibility === 'private'}
      onPress={() => onPress(externalChannelId)}
    />
  );
}

export const ProfileCommunityChannelCardSkeleton = ProfileChannelCardSkeleton;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 8,
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  official: { backgroundColor: Color.BLACK_81_SOLID },
  picture: { width: 72, height: 72, borderRadius: 12, backgroundColor: Color.WHITE_10 },
  texts: { flex: 1, gap: 6, paddingRight: 8 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
  members: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatars: { flexDirection: 'row', alignItems: 'center' },
  avatar: { width: 16, height: 16, borderRadius: 8 },
  overlap: { marginLeft: -4 },
  later: { width: 19, height: 19, borderRadius: 10, borderWidth: 1.5, borderColor: Color.BLACK_81_SOLID },
});
