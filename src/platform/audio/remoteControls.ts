import type { AudioPlayer } from 'expo-audio';

import { JUMP_SECONDS } from './playback';
import type { CreateRemoteControls } from './remoteControls.types';

/** What `patches/` adds to the player. */
interface Skips {
  addListener(name: 'nextTrack' | 'previousTrack' | 'taskRemoved', listener: () => void): void;
}

const BUTTONS = {
  showNextTrack: true,
  showPreviousTrack: true,
  seekForwardIntervalSeconds: JUMP_SECONDS,
  seekBackwardIntervalSeconds: JUMP_SECONDS,
};

const isOnTheWeb = (address: string) => /^https?:/i.test(address);

/**
 * The lock screen, the notification and a headset's buttons. The first two also keep the app alive in the background.
 * All but the skips act on the player itself, and the app hears of it from the player.
 */
export const createRemoteControls: CreateRemoteControls = (player, tell) => {
  const skips = player as AudioPlayer & Skips;
  skips.addListener('nextTrack', () => tell('remoteNext', {}));
  skips.addListener('previousTrack', () => tell('remotePrevious', {}));
  // Closed from the recent apps, the app would stay on the lock screen.
  skips.addListener('taskRemoved', () => tell('remoteStop', {}));
  let isShown = false;
  return {
    show({ title, artist, artwork }) {
      // Android makes a URL of it first, and throws when that fails.
      const metadata = { title, artist, artworkUrl: isOnTheWeb(artwork) ? artwork : undefined };
      // Shown anew, the player would leave the lock screen and a car's display for a moment.
      if (isShown) return player.updateLockScreenMetadata(metadata);
      player.setActiveForLockScreen(true, metadata, BUTTONS);
      isShown = true;
    },
    update: () => {},
    hide() {
      isShown = false;
      player.clearLockScreenControls();
      // A headset's button would still start what the player holds.
      player.replace(null);
    },
  };
};
