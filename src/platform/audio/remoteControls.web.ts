import { JUMP_SECONDS } from './playback';
import type { CreateRemoteControls } from './remoteControls.types';

/** The browser's media keys and its own media panel. */
export const createRemoteControls: CreateRemoteControls = (_player, tell) => {
  const session = globalThis.navigator?.mediaSession;
  if (!session) return { show() {}, update() {}, hide() {} };

  const handlers: [MediaSessionAction, MediaSessionActionHandler][] = [
    ['play', () => tell('remotePlay', {})],
    ['pause', () => tell('remotePause', {})],
    ['stop', () => tell('remoteStop', {})],
    ['nexttrack', () => tell('remoteNext', {})],
    ['previoustrack', () => tell('remotePrevious', {})],
    ['seekforward', ({ seekOffset }) => tell('remoteJumpForward', { interval: seekOffset ?? JUMP_SECONDS })],
    [
      'seekbackward',
      ({ seekOffset }) => tell('remoteJumpBackward', { interval: seekOffset ?? JUMP_SECONDS }),
    ],
    ['seekto', ({ seekTime }) => tell('remoteSeek', { position: seekTime ?? 0 })],
  ];

  let isShown = false;
  return {
    show({ title, artist, artwork }) {
      isShown = true;
      session.metadata = new MediaMetadata({ title, artist, artwork: [{ src: artwork }] });
      handlers.forEach(([action, handler]) => session.setActionHandler(action, handler));
    },
    update({ state }, { position, duration }) {
      if (!isShown) return;
      session.playbackState = state === 'playing' ? 'playing' : 'paused';
      session.setPositionState({ duration, position: Math.min(position, duration) });
    },
    hide() {
      isShown = false;
      session.metadata = null;
      session.playbackState = 'none';
      session.setPositionState();
      handlers.forEach(([action]) => session.setActionHandler(action, null));
    },
  };
};
