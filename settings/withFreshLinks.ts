import type { ExpoConfig } from 'expo/config';
import { withMainActivity } from 'expo/config-plugins';

const IMPORT = 'import android.content.Intent\n';

/** Opened from the recent apps, the screen gets the link, shortcut or notification again that once started it. */
const DROP_OLD_LINK = `
    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      setIntent(Intent(Intent.ACTION_MAIN))
    }
`;

/**
 * Whoever opens the app again while it still closes gets a new screen before the old one has ended. React Native would then
 * cut off the new one's links, and Expo its pickers for photos.
 */
const END_OLD_SCREEN = `    latest.get()?.reactDelegate?.onHostDestroy()
    latest = java.lang.ref.WeakReference(this)
`;

const LATEST = `
  companion object {
    private var latest = java.lang.ref.WeakReference<MainActivity>(null)
  }
`;

/**
 * AppsFlyer reads a link from the screen's intent, which otherwise stays the one that started the app. A pressed
 * notification is handed on here while the app still loads, since Expo drops it then.
 */
const TAKE_LINK = `
  override fun onNewIntent(intent: Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
    if (reactDelegate == null) {
      expo.modules.notifications.service.delegates.ExpoNotificationLifecycleListener().onNewIntent(intent)
    }
  }
`;

function takeFreshLinks(activity: string) {
  if (activity.includes('onNewIntent')) return activity;
  const end = activity.lastIndexOf('}');
  const withMethods = `${activity.slice(0, end).trimEnd()}\n${TAKE_LINK}${LATEST}}\n`.replace(
    /(onCreate\(savedInstanceState: Bundle\?\) \{)\n/,
    `$1${DROP_OLD_LINK}${END_OLD_SCREEN}`,
  );
  return withMethods.includes(IMPORT) ? withMethods : withMethods.replace(/^import /m, `${IMPORT}import `);
}

/** The app opens a link once: when it is new. */
export const withFreshLinks = (config: ExpoConfig): ExpoConfig =>
  withMainActivity(config, (step) => {
    step.modResults.contents = takeFreshLinks(step.modResults.contents);
    return step;
  });
