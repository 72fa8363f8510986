import { StyleSheet, View } from 'react-native';

import { IconButton } from '#/components/icons/IconButton';
import { PreviewButton } from '#/components/music-search/PreviewButton';
import { PromptSong } from '#/components/prompts/PromptCardBase';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import type { PromptTrack } from '#/transformers/prompt/transformPrompt';

interface Props {
  prompt: string;
  selectedTrack: PromptTrack | null;
  isPlaying: boolean;
  onEdit(): void;
  playTrack(previewURL: string): void;
  editLabel: string;
}

/** The answer as far as it is complete. */
export const SelectedPromptAndTrack = ({
  prompt,
  selectedTrack,
  isPlaying,
  onEdit,
  playTrack,
  editLabel,
}: Props) => (
  <View style={styles.box}>
    <View style={styles.row}>
      <OBText variant="14BoldParagraph" style={styles.prompt}>
        {prompt}
      </OBText>
      <IconButton icon="edit" size={20} haptic="selection" accessibilityLabel={editLabel} onPress={onEdit} />
    </View>
    {selectedTrack && (
      <View style={styles.row}>
        <PromptSong track={selectedTrack} />
        <PreviewButton isPlaying={isPlaying} onPress={() => playTrack(selectedTrack.previewURL)} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: Color.WHITE_10,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  prompt: { flex: 1 },
});
