import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';
import { isSystemScreenOpen } from '#/platform/systemScreen';
import { wait } from '#/utils/wait';
import { appState } from './index';

const isInFront = () => appState.current() === 'active';

/**
 * Android soon keeps an app that was left from the network. What has failed by then goes again after the return, if it is
 * still wanted.
 */
export async function despiteLeaving<Result>(operation: () => Promise<Result>, isWanted: () => boolean) {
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
      // The network is there again a moment after the app, and Wi-Fi some seconds later.
      for (let seconds = 0; seconds < 1 || (seconds < 10 && isOffline(network.current()));) {
        seconds = isInFront() ? seconds + 1 : 0;
        await wait(1000);
        if (!isWanted()) throw error;
      }
    } finally {
      stop();
    }
  }
}
