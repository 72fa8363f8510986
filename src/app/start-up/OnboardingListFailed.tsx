import { StyleSheet, View } from 'react-native';

import { GeneralErrorPlaceholder } from '#/components/placeholders/GeneralErrorPlaceholder';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { splash } from '#/platform/splash';
import { Color } from '#/theme/Color';

/** Offers another try when the first answer that the start needs doesn't come. */
export function OnboardingListFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocalization();
  return (
    <View style={styles.screen} onLayout={() => splash.hide()}>
      <GeneralErrorPlaceholder title={t('common.errors.sorry')} onRetry={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: Color.BLACK_90_SOLID },
});
