import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { SectionHeader } from '#/components/header/SectionHeader';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { OBText } from '#/components/text/OBText';
import { useGridOperations } from '#/hooks/collectables/useGridOperations';
import { useProfileGrid } from '#/hooks/collectables/useProfileGrid';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useProfileAnalytics } from '#/hooks/profiles/useProfileAnalytics';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { ScrollGesture } from '#/platform/gestures/ScrollGesture';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { fillListForGridSpaces } from '#/transformers/item/gridSlots';
import type { GridItem } from '#/transformers/item/types';
import { EditableGrid } from './EditableGrid';
import { GridList } from './GridList';
import { useDragScroll } from './useDragScroll';

/** Where somebody arranges their own collection wall. There is nothing to save: each change is sent at once. */
export function EditGridScreen() {
  const { t } = useLocalization();
  const profileId = useActiveProfileId();
  const { grid, isLoading, refetch } = useProfileGrid();
  const { replaceAll } = useGridOperations();
  const { trackGridRearrangedEvent } = useProfileAnalytics();
  const bottomSpace = useAdjustedBottomTabBarHeight();
  const scroll = useDragScroll();
  // The wall is compared by identity.
  const gridWithSpaces = useMemo(() => fillListForGridSpaces(grid?.vinyls ?? []), [grid]);

  if (isLoading || !profileId) {
    return (
      <View style={MainStyles.fillCenter}>
        <ObluneActivityIndicator />
      </View>
    );
  }
  if (!grid) return <ErrorPlaceholder onRetry={refetch} />;

  const rearrange = (rearranged: GridItem[]) => {
    const saved = replaceAll(rearranged);
    trackGridRearrangedEvent(profileId);
    return saved;
  };

  return (
    <ScrollGesture gesture={scroll.gesture}>
      <Animated.ScrollView ref={scroll.scrollRef} contentContainerStyle={styles.page}>
        <View style={styles.wall}>
          <EditableGrid gridWithSpaces={gridWithSpaces} scroll={scroll} onRearrange={rearrange} />
          <OBText variant="12MonoParagraph" color={Color.WHITE_50} transform="uppercase">
            {t('editGrid.main.dragInstruction')}
          </OBText>
        </View>
        <View style={{ paddingBottom: bottomSpace + SPACING_VERTICAL[20] }}>
          <SectionHeader title={t('editGrid.list.title')} superscript={grid.vinyls.length} />
          <GridList items={grid.vinyls} />
        </View>
      </Animated.ScrollView>
    </ScrollGesture>
  );
}

const styles = StyleSheet.create({
  page: {
    gap: SPACING_VERTICAL[32],
    paddingTop: SPACING_VERTICAL[16],
    paddingHorizontal: SPACING_HORIZONTAL[16],
  },
  wall: { alignItems: 'center', gap: SPACING_VERTICAL[16] },
});
