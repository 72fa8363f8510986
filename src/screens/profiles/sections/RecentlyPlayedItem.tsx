import { StyleSheet, View } from 'react-native';

import { PlayableCollectableListItem } from '#/components/collectables/PlayableCollectableListItem';
import { IconButton } from '#/components/icons/IconButton';
import { DspBadgeIcon } from '#/components/music-services/DspBadgeIcon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useTimedText } from '#/hooks/state/useTimedText';
import { Color } from '#/theme/Color';
import { formatDateDistance } from '#/transformers/formatting/moments';
import type { StreamedTrack } from '#/transformers/item/itemStream';

interface Props {
  item: StreamedTrack;
  index: number;
  onPress(index: number): unknown;
  /** Puts an eye icon before the row, and disables the long press. */
  hideMode?: boolean;
  hidden?: boolean;
  onToggleHidden?(streamId: number, hidden: boolean): void;
  onLongPress?(streamId: number, hidden: boolean): void;
}

/** A track with the service on which it was heard, and how long ago. */
export function RecentlyPlayedItem({
  item,
  index,
  onPress,
  hideMode = false,
  hidden = false,
  onToggleHidden,
  onLongPress,
}: Props) {
  const { t } = useLocalization();
  const { streamId, provider, providerItemId, isBlurred, streamedAt, name } = item;
  const age = useTimedText(() => (streamedAt ? formatDateDistance({ date: streamedAt, suffix: 'ago' }) : ''));
  return (
    <View style={styles.row}>
      {hideMode && (
        <IconButton
          icon={hidden ? 'eyeClosed' : 'eyeOpen'}
          size={20}
          color={hidden ? Color.WHITE_50 : Color.GREEN}
          accessibilityLabel={`${t(hidden ? 'recentlyPlayed.actions.showTrack' : 'recentlyPlayed.actions.hideTrack')}: ${name}`}
          onPress={() => onToggleHidden?.(streamId, !hidden)}
        />
      )}
      <View collapsable={false} style={[styles.track, hidden && styles.hidden]}>
        <PlayableCollectableListItem
          item={item}
          play={() => onPress(index)}
          onLongPress={!hideMode && onLongPress ? () => onLongPress(streamId, hidden) : undefined}
          isBlurred={isBlurred}
          titleTrailing={
            <DspBadgeIcon
              provider={provider}
              providerItemId={providerItemId}
              size={12}
              disabled={isBlurred}
              style={styles.badge}
            />
          }
          trailing={
            <OBText variant="13RegularTitle" color={Color.WHITE_50}>
              {age}
            </OBText>
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  track: { flex: 1 },
  hidden: { opacity: 0.2 },
  badge: { marginLeft: 4 },
});
