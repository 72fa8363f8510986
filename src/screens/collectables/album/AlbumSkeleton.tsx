import { StyleSheet, View } from 'react-native';

import { PlayableCollectableListItemSkeleton } from '#/components/collectables/PlayableCollectableListItem';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useFrame } from '#/platform/frame';
import { COVER_SHARE } from './CollectableAlbumList';

export function AlbumSkeleton() {
  const { width } = useFrame();
  const cover = Math.round(width * COVER_SHARE);
  return (
    <View style={styles.page}>
      <Skeleton width={cover} height={cover} radius={12} style={styles.cover} />
      <Skeleton width={180} height={16} />
      <Skeleton width={120} height={16} />
      <Skeleton width={80} height={14} />
      <Skeleton width={200} height={44} radius="round" style={styles.buttons} />
      <View style={styles.tracks}>
        <WaitingRows row={PlayableCollectableListItemSkeleton} count={3} gap={12} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 16 },
  cover: { marginBottom: 24 },
  buttons: { marginVertical: 12 },
  // Each will have its number before it.
  tracks: { alignSelf: 'stretch', paddingLeft: 30 },
});
