import { useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { StaticGrid } from '#/components/collectables/StaticGrid';
import {
  GridCanvasItemSizePx,
  GridCanvasItemsPxGap,
  GridCanvasWidthPx,
} from '#/components/collectables/wallSize';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { followWall } from '#/hooks/player/followWall';
import { useAudioPlayerController } from '#/hooks/player/useAudioPlayerController';
import { useProfileAnalytics } from '#/hooks/profiles/useProfileAnalytics';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { GridItemsSize } from '#/transformers/item/gridSlots';
import type { Grid } from '#/transformers/item/types';

interface Props {
  grid: Grid;
  isPrivateProfile: boolean;
}

/** Somebody's wall, which plays from any of its tracks. */
export function ProfileGridSection({ grid, isPrivateProfile }: Props) {
  const { trackGridPlayedEvent } = useProfileAnalytics();
  useLayoutEffect(() => followWall(grid), [grid]);
  return (
    <View style={styles.section}>
      <StaticGrid
        grid={grid}
        isPrivateProfile={isPrivateProfile}
        onPlayPress={() => trackGridPlayedEvent(grid.gridOwner.id)}
      />
      <ProfilePlayGridButton grid={grid} />
    </View>
  );
}

function formatDuration(seconds: number) {
  const hours = Math.floor(seconds / 3600);
  const minutes = Math.floor(seconds / 60) % 60;
  return hours > 0 ? `${hours}h ${minutes}m` : `${minutes}m`;
}

/** Plays the whole wall from its first track, whatever played before. */
function ProfilePlayGridButton({ grid }: { grid: Grid }) {
  const { t } = useLocalization();
  const { setGridAsPlaylist } = useAudioPlayerController();
  const [first] = grid.vinyls;
  if (!first) return null;
  return (
    <Appearing>
      <PressableOpacity
        haptic="contextClick"
        onPress={() => void setGridAsPlaylist({ grid, gridItem: first, mode: 'force-play' })}
        style={styles.button}
      >
        <View>
          <OBText variant="10MonoParagraph" transform="uppercase">
            {t('profile.grid.play')}
          </OBText>
          {grid.duration > 0 && (
            <OBText variant="10MonoParagraph">{`► ${formatDuration(grid.duration)}`}</OBText>
          )}
        </View>
        <View style={styles.chip}>
          <Icon name="play" size={12} />
        </View>
      </PressableOpacity>
    </Appearing>
  );
}

/** The wall's places, before it is known what hangs there. */
export const WaitingWall = () => (
  <View aria-busy style={styles.waiting}>
    {Array.from({ length: GridItemsSize }, (_, place) => (
      <Skeleton key={place} width={PLACE} height={PLACE} radius="square" />
    ))}
  </View>
);

const PLACE = Math.round(GridCanvasItemSizePx) - GridCanvasItemsPxGap;

const styles = StyleSheet.create({
  waiting: {
    width: GridCanvasWidthPx,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GridCanvasItemsPxGap,
  },
  section: { alignItems: 'center', gap: 16 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingLeft: 14,
    paddingRight: 10,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  chip: { ...disc(26), backgroundColor: Color.WHITE_5 },
});
