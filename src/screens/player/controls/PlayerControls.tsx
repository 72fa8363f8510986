import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { DspBadgeIcon } from '#/components/music-services/DspBadgeIcon';
import { PlayPauseButton } from '#/components/player/PlayPauseButton';
import { Badge } from '#/components/tags/Badge';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { MarqueeText } from '#/components/text/MarqueeText';
import { OBText } from '#/components/text/OBText';
import { useTrackState } from '#/hooks/collectables/useTrackState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActivePlayable } from '#/hooks/player/useAudioPlayerState';
import { Color } from '#/theme/Color';
import { getTextHeight } from '#/theme/FontStyles';
import type { ItemState } from '#/transformers/item/types';
import { useControlsGap } from '../useIsLow';
import { ProgressBar } from './ProgressBar';
import { ProgressBarWidth } from './useProgressBarGesture';

const BUTTON_SIZE = 48;

interface Props {
  onPrevious(): void;
  onNext(): void;
}

export function PlayerControls({ onPrevious, onNext }: Props) {
  const { t } = useLocalization();
  const track = useActivePlayable();
  const state = useTrackState(track);
  const gap = useControlsGap();
  if (!track) return null;
  return (
    <View style={[styles.column, { gap }]}>
      <View style={styles.labels}>
        <View style={styles.name}>
          <MarqueeText width={ProgressBarWidth} variant="16BoldParagraph" textStyle={styles.centred}>
            {track.name}
          </MarqueeText>
        </View>
        <View style={styles.artist}>
          <PlayerControlsBadge state={state} />
          <WithExplicitIcon isExplicit={track.explicit}>
            <OBText variant="16BoldParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.shrink}>
              {track.artistName}
            </OBText>
          </WithExplicitIcon>
          <DspBadgeIcon provider={track.provider} providerItemId={track.providerItemId} size={12} />
        </View>
      </View>
      <ProgressBar item={track} />
      <View style={styles.buttons}>
        <IconButton
          icon="stepBackwards"
          accessibilityLabel={t('labels.previous')}
          size={BUTTON_SIZE}
          onPress={onPrevious}
        />
        <View style={styles.play}>
          <PlayPauseButton size="large" />
        </View>
        <IconButton
          icon="stepForward"
          accessibilityLabel={t('labels.next')}
          size={BUTTON_SIZE}
          onPress={onNext}
        />
      </View>
    </View>
  );
}

function PlayerControlsBadge({ state }: { state: ItemState }) {
  const { t } = useLocalization();
  if (state === 'Available') return null;
  return <Badge label={t(state === 'Preview' ? 'badge.previewOnly' : 'badge.takenDown')} />;
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  labels: { alignItems: 'center', gap: 4 },
  name: { minHeight: getTextHeight(16) },
  centred: { textAlign: 'center' },
  artist: { maxWidth: ProgressBarWidth, flexDirection: 'row', alignItems: 'center', gap: 4 },
  shrink: { flexShrink: 1 },
  buttons: { flexDirection: 'row', alignItems: 'center' },
  play: {
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    marginHorizontal: 65,
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: Color.WHITE_10,
  },
});
