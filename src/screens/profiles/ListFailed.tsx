import { StyleSheet, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';

/**
 * For a page's list that could not be loaded. Right below the header, since the page is taller than the
 * screen.
 */
export const ListFailed = ({ onRetry }: { onRetry(): unknown }) => (
  <View style={styles.room}>
    <ErrorPlaceholder onRetry={onRetry} />
  </View>
);

// Close to the header, or the greetings at the foot of the screen would cover the button.
const styles = StyleSheet.create({ room: { alignSelf: 'stretch', marginTop: -32 } });
