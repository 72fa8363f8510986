/*
 * Shows the tags, badges and small labels in one wrapping row, without state. Some tags are given
 * a press handler that does nothing and one is given none, so the pressable and the plain form can
 * be compared.
 */
import { StyleSheet, View } from 'react-native';

import { Badge } from '#/components/tags/Badge';
import { MusicScoreSmallLabel } from '#/components/tags/MusicScoreSmallLabel';
import { TagBase } from '#/components/tags/TagBase';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';

export const Tags = () => (
  <View style={styles.row}>
    <TagBase label="Low Tides" icon="🌊" />
    <TagBase label="Chosen" selected onPressTag={() => {}} />
    <TagBase label="Small" isSmall onPressTag={() => {}} />
    <Badge label="New" />
    <WithExplicitIcon isExplicit>
      <OBText>Harbour Lights</OBText>
    </WithExplicitIcon>
    <MusicScoreSmallLabel formattedMusicScore="87%" />
  </View>
);

/**
 * The gap applies between wrapped lines as well, so tags keep their distance when the row breaks.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
