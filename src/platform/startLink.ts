import { Linking } from 'react-native';

import { openStore } from '#/platform/key-value-store';

const store = openStore('Start');

const isScriptRestart = store.getString('restarts') !== undefined;
store.delete('restarts');

/** The link that started the app. The system still names it when only the script has started again. */
export const getStartLink = async () => (isScriptRestart ? null : Linking.getInitialURL());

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
