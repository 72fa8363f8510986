import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest } from 'expo/config-plugins';

/** What AppsFlyer needs of the native project, and its own plugin leaves out. */
export const withAttribution = (config: ExpoConfig): ExpoConfig =>
  withAndroidManifest(config, (step) => {
    step.modResults = AndroidConfig.Manifest.ensureToolsAvailable(step.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    // Its manifest has backup rules as well, and the video compressor's allows backups. They can't be merged: the app's
    // take precedence.
    Object.assign(application.$, {
      'tools:replace': 'android:allowBackup,android:dataExtractionRules,android:fullBackupContent',
    });
    return step;
  });
