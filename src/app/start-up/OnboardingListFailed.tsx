import { StyleSheet, View } from 'react-native';

import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { splash } from '#/platform/splash';
import { Color } from '#/theme/Color';

/** Offers another try when the first answer that the start needs doesn't come. */
export function OnboardingListFailed({ onRetry }: { onRetry(): unknown }) {
  return (
    <View style={styles.screen} onLayout={() => splash.hide()}>
      <ErrorPlaceholder onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Color.BLACK_90_SOLID },
});
