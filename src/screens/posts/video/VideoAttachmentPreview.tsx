import { StyleSheet } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { MediaTile, WorkingOverlay } from '../attachments/MediaTile';
import type { VideoAttachment } from './useVideoAttachment';
import { useVideoProcessingLabel } from './useVideoProcessingLabel';
import { VideoAttachmentPlayer } from './VideoAttachmentPlayer';

interface Props {
  attachment: VideoAttachment;
  onRemove(): void;
}

export function VideoAttachmentPreview({ attachment, onRemove }: Props) {
  const { t } = useLocalization();
  const { posterUrl, state, uri } = attachment;
  const label = useVideoProcessingLabel(state !== 'ready');
  return (
    <MediaTile removeLabel={t('labels.removeVideo')} onRemove={onRemove}>
      {posterUrl && <ObluneImage source={posterUrl} transition={300} style={styles.poster} />}
      {state === 'ready' ? (
        <VideoAttachmentPlayer uri={uri} />
      ) : (
        <WorkingOverlay>
          <OBText variant="12RegularParagraph" color={Color.WHITE_70} align="center" style={styles.label}>
            {label}
          </OBText>
        </WorkingOverlay>
      )}
    </MediaTile>
  );
}

const styles = StyleSheet.create({
  poster: StyleSheet.absoluteFill,
  label: { position: 'absolute', top: '50%', left: 8, right: 8, marginTop: 20 },
});
