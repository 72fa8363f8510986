import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withGradleProperties } from 'expo/config-plugins';

const ROOM = '-Xmx2g -XX:MaxMetaspaceSize=1g';

/** Gradle checks all packages of a release, for which Expo's 512 MB are too few. */
export const withRoomForChecks = (config: ExpoConfig): ExpoConfig =>
  withGradleProperties(config, (step) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(step.modResults, 'org.gradle.jvmargs', ROOM);
    return step;
  });
