import type { ExpoConfig } from 'expo/config';
import { withMainActivity } from 'expo/config-plugins';

interface Shortcut {
  id: string;
  label: string;
}

const START = '    super.onCreate(null)\n';
const PUBLISH = 'androidx.core.content.pm.ShortcutManagerCompat.setDynamicShortcuts';

const render = ({ id, label }: Shortcut) => `
          androidx.core.content.pm.ShortcutInfoCompat.Builder(this, "${id}")
            .setShortLabel("${label}")
            .setIcon(androidx.core.graphics.drawable.IconCompat.createWithResource(this, R.mipmap.ic_launcher))
            .setIntent(Intent(Intent.ACTION_VIEW, android.net.Uri.parse("oblune://shortcut/${id}"), this, javaClass))
            .build(),`;

/**
 * The entries that a long press on the app's icon offers. Each reaches the app as a link. Android would end all of the
 * app's screens for those that stand in the manifest.
 */
export const withShortcuts = (config: ExpoConfig, shortcuts: Shortcut[]): ExpoConfig =>
  withMainActivity(config, (step) => {
    const { contents } = step.modResults;
    // Where the phone refuses them, the app starts all the same.
    const publish = `    kotlin.concurrent.thread {
      runCatching {
        ${PUBLISH}(this, listOf(${shortcuts.map(render).join('')}
        ))
      }
    }
`;
    if (!contents.includes(PUBLISH)) step.modResults.contents = contents.replace(START, START + publish);
    return step;
  });
