import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';
import { isSystemScreenOpen } from '#/platform/systemScreen';
import { wait } from '#/utils/wait';
import { appState } from './index';

/** The network is there again a moment after the app. */
const RETURN_MS = 1000;

const isInFront = () => appState.current() === 'active';

async function waitForReturn() {
  for (let isBack = false; !isBack;) {
    isBack = isInFront();
    await wait(RETURN_MS);
  }
  // After a sleep, Wi-Fi takes longer.
  for (let tries = 0; tries < 9 && isOffline(network.current()); tries++) await wait(RETURN_MS);
}

/**
 * Android soon keeps an app that was left from the network. What has failed by then goes again after the return, if it is
 * still wanted.
 */
export async function despiteLeaving<Result>(operation: () => Promise<Result>, isWanted = () => true) {
  for (;;) {
    // A picture that was just picked arrives before the app is in front again.
    let wasAway = !isInFront() && !isSystemScreenOpen();
    const stop = appState.subscribe((status) => {
      wasAway ||= status !== 'active';
    });
    try {
      return await operation();
    } catch (error) {
      if (!wasAway && isInFront()) throw error;
      await waitForReturn();
      if (!isWanted()) throw error;
    } finally {
      stop();
    }
  }
}
