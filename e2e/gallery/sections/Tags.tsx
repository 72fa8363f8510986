import { StyleSheet, View } from 'react-native';

import { Badge } from '#/components/tags/Badge';
import { TagBase } from '#/components/tags/TagBase';
import { WithExplicitIcon } from '#/components/tags/WithExplicitIcon';
import { OBText } from '#/components/text/OBText';

export const Tags = () => (
  <View style={styles.row}>
    <TagBase label="Low Tides" icon="🌊" />
    <TagBase label="Small" isSmall selected onPressTag={() => {}} />
    <Badge label="New" />
    <WithExplicitIcon isExplicit>
      <OBText>Harbour Lights</OBText>
    </WithExplicitIcon>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
