import { StyleSheet, View } from 'react-native';

import { Placeholder } from '#/components/placeholders/Placeholder';

export const ComingTabScreen = () => (
  <View style={styles.screen}>
    <Placeholder
      title="This part of Oblune isn’t here yet"
      subtitle="It’s in the works. Everything else plays on."
    />
  </View>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
