import type { ExpoConfig } from 'expo/config';
import { withMainApplication } from 'expo/config-plugins';

const START = '    super.onCreate()\n';
const BE_DARK =
  '    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_YES)\n';

/**
 * On a phone with light colours, the navigation bar would be white below the dark app: `userInterfaceStyle` only takes
 * effect after React Native has coloured it.
 */
export const withDarkSystem = (config: ExpoConfig): ExpoConfig =>
  withMainApplication(config, (step) => {
    const { contents } = step.modResults;
    if (!contents.includes(BE_DARK)) step.modResults.contents = contents.replace(START, START + BE_DARK);
    return step;
  });
