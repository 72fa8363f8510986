import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidManifest, withMainActivity } from 'expo/config-plugins';

const IMPORT = 'import android.content.Intent\n';

/** AppsFlyer reads a link from the screen's intent, which otherwise stays the one that started the app. */
const TAKE_LINK = `
  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`;

function takeLinks(activity: string) {
  if (activity.includes('onNewIntent')) return activity;
  const end = activity.lastIndexOf('}');
  const withMethod = `${activity.slice(0, end).trimEnd()}\n${TAKE_LINK}}\n`;
  return withMethod.includes(IMPORT) ? withMethod : withMethod.replace(/^import /m, `${IMPORT}import `);
}

/** What AppsFlyer needs of the native project, and its own plugin leaves out. */
export function withAttribution(config: ExpoConfig): ExpoConfig {
  const withActivity = withMainActivity(config, (step) => {
    step.modResults.contents = takeLinks(step.modResults.contents);
    return step;
  });

  return withAndroidManifest(withActivity, (step) => {
    step.modResults = AndroidConfig.Manifest.ensureToolsAvailable(step.modResults);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(step.modResults);
    // Its manifest has backup rules as well, and the two can't be merged: the app's take precedence.
    Object.assign(application.$, {
      'tools:replace': 'android:dataExtractionRules,android:fullBackupContent',
    });
    return step;
  });
}
