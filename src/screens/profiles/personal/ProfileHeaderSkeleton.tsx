import { StyleSheet, View } from 'react-native';

import { ChatChannelTagSkeleton } from '#/components/chats/ChatChannelTag';
import { AVATAR_SIZE } from '#/components/profiles/profileMeasures';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { TagSkeletons } from '#/components/skeletons/TagSkeletons';
import { useLocalization } from '#/hooks/localization/useLocalization';

const CHANNEL_WIDTHS = [90, 80, 70, 85, 90, 110];

export function ProfileHeaderSkeleton() {
  const { t } = useLocalization();
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={styles.header}>
      <Skeleton width={AVATAR_SIZE} height={AVATAR_SIZE} radius="round" style={styles.picture} />
      <Skeleton width={200} height={20} radius="round" />
      <Skeleton width={180} height={16} radius="round" />
      <View pointerEvents="none" style={styles.tags}>
        <TagSkeletons count={2} isSmall />
        <View style={styles.channels}>
          {CHANNEL_WIDTHS.map((width, index) => (
            <ChatChannelTagSkeleton key={index} width={width} />
          ))}
        </View>
      </View>
      <Skeleton width={100} height={36} radius="round" />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 12 },
  picture: { marginTop: -AVATAR_SIZE / 2 },
  tags: { alignItems: 'center', gap: 8 },
  channels: { maxWidth: 320, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});
