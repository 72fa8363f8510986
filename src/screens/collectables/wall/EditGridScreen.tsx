import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { PlayableCollectableListItemSkeleton } from '#/components/collectables/PlayableCollectableListItem';
import { SectionHeader } from '#/components/header/SectionHeader';
import { Loaded } from '#/components/placeholders/Loaded';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useGridOperations } from '#/hooks/collectables/useGridOperations';
import { useProfileGrid } from '#/hooks/collectables/useProfileGrid';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useProfileAnalytics } from '#/hooks/profiles/useProfileAnalytics';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { ScrollGesture } from '#/platform/gestures/ScrollGesture';
import { Color } from '#/theme/Color';
import { fillListForGridSpaces } from '#/transformers/item/gridSlots';
import type { GridItem } from '#/transformers/item/types';
import { EditableGrid } from './EditableGrid';
import { GridList } from './GridList';
import { EditGridHeight, EditGridWidth } from './gridSlots';
import { useDragScroll } from './useDragScroll';

/** Where somebody arranges their own collection wall. There is nothing to save: each change is sent at once. */
export function EditGridScreen() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const { grid, ...query } = useProfileGrid();
  const { replaceAll } = useGridOperations();
  const { trackGridRearrangedEvent } = useProfileAnalytics();
  const paddingBottom = useContentBottomPadding();
  const scroll = useDragScroll();
  // The wall is compared by identity.
  const gridWithSpaces = useMemo(() => fillListForGridSpaces(grid?.vinyls ?? []), [grid]);

  const rearrange = (rearranged: GridItem[]) => {
    const saved = replaceAll(rearranged);
    trackGridRearrangedEvent(profileId!);
    return saved;
  };

  return (
    <Loaded of={{ ...query, data: grid }} waiting={<WallSkeleton />} empty={null}>
      {({ vinyls }) => (
        <ScrollGesture gesture={scroll.gesture}>
          <Animated.ScrollView ref={scroll.scrollRef} contentContainerStyle={styles.page}>
            <View style={styles.wall}>
              <EditableGrid gridWithSpaces={gridWithSpaces} scroll={scroll} onRearrange={rearrange} />
              {vinyls.length > 0 && (
                <OBText variant="12MonoParagraph" color={Color.WHITE_50} transform="uppercase">
                  {t('editGrid.main.dragInstruction')}
                </OBText>
              )}
            </View>
            <View style={{ paddingBottom }}>
              <SectionHeader title={t('editGrid.list.title')} superscript={vinyls.length} />
              {vinyls.length > 0 ? (
                <GridList items={vinyls} />
              ) : (
                <Placeholder
                  size="section"
                  glyph="discs"
                  title={t('profile.grid.empty')}
                  action={{
                    label: t('editProfile.add'),
                    onPress: () => openInTab('AddToGrid', { position: 0 }),
                  }}
                />
              )}
            </View>
          </Animated.ScrollView>
        </ScrollGesture>
      )}
    </Loaded>
  );
}

const WallSkeleton = () => (
  <View style={styles.page}>
    <View style={styles.wall}>
      <Skeleton width={EditGridWidth} height={EditGridHeight} />
      <Skeleton width={130} height={14} />
    </View>
    <Skeleton width={200} height={20} />
    <WaitingRows row={PlayableCollectableListItemSkeleton} gap={12} />
  </View>
);

const styles = StyleSheet.create({
  page: { gap: 32, paddingTop: 16, paddingHorizontal: 16 },
  wall: { alignItems: 'center', gap: 16 },
});
