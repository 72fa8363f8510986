import type { ExpoConfig } from 'expo/config';
import { withAppBuildGradle } from 'expo/config-plugins';

const check = (environment: string) => `
if ((System.getenv('OBLUNE_ENVIRONMENT') ?: 'development') != '${environment}') {
  throw new GradleException('This project was made with OBLUNE_ENVIRONMENT=${environment}, and Gradle has another. Export the same settings for both, or make it again: npx expo prebuild --platform android')
}
`;

/** Only a release is signed with a key of one's own, and one for development would have no backend. */
const REFUSE_RELEASE = `
if (project.hasProperty('android.injected.signing.store.file')) {
  throw new GradleException('This project was made for development. Export the settings of the release, and make it again: npx expo prebuild --platform android')
}
`;

/** Gradle reads the settings again. Without their variables a release would hold those of development. */
export const withEnvironment = (config: ExpoConfig, environment = 'development'): ExpoConfig =>
  withAppBuildGradle(config, (step) => {
    step.modResults.contents += check(environment);
    if (environment === 'development') step.modResults.contents += REFUSE_RELEASE;
    return step;
  });
