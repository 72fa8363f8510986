import { DeviceEventEmitter, Linking } from 'react-native';

import { openStore } from '#/platform/key-value-store';
import { isShortcutLink } from '#/platform/shortcuts/shortcutLink';

const store = openStore('Start');

const isScriptRestart = store.getString('restarts') !== undefined;
store.delete('restarts');

let starts = 0;
let haveScreensEnded = false;

/** The link that started the app. The system still names it when only the script has started again. */
export const getStartLink = async () => (isScriptRestart && starts < 2 ? null : Linking.getInitialURL());

/** Which start of the app this is: its script runs on when it is closed while music plays, and opened again. */
export const currentStart = () => starts;

/** Counts the start. A later one has a link of its own, which reaches those who already listen for links. */
export function countStart() {
  haveScreensEnded = false;
  if (++starts < 2) return;
  void Linking.getInitialURL().then((url) => {
    if (url && !isShortcutLink(url)) DeviceEventEmitter.emit('url', { url });
  });
}

/** The system ends all screens at once, and nobody has closed any. */
export const endStart = () => void (haveScreensEnded = true);
export const isStartOver = () => haveScreensEnded;

/** Runs a task that restarts the script. */
export async function restartScript(restart: () => Promise<void>) {
  store.set('restarts', 'true');
  try {
    await restart();
  } catch (error) {
    store.delete('restarts');
    throw error;
  }
}
