import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidStyles } from 'expo/config-plugins';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/**
 * Since Android 15, texts break where the ink of a letter would reach over the edge, and fields make room for the script of
 * the phone's language. React Native measures them without both: some messages would lose their last word, and on a phone in
 * Japanese outgrow their field.
 */
const NEW_RULES = ['android:useBoundsForWidth', 'android:useLocalePreferredLineHeightForMinimum'];

export const withWholeTexts = (config: ExpoConfig): ExpoConfig =>
  withAndroidStyles(config, (step) => {
    for (const name of NEW_RULES) {
      const item = { add: true, parent: getAppThemeGroup(), name, value: 'false' };
      step.modResults = assignStylesValue(step.modResults, item);
    }
    return step;
  });
