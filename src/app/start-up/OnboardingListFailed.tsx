import { StyleSheet, View } from 'react-native';

import { GeneralErrorPlaceholder } from '#/components/placeholders/GeneralErrorPlaceholder';
import { splash } from '#/platform/splash';
import { Color } from '#/theme/Color';

/** The way out when the first answer that the start needs doesn't come. */
export function OnboardingListFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.screen} onLayout={() => splash.hide()}>
      <GeneralErrorPlaceholder onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Color.BLACK_90_SOLID },
});
