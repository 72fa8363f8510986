import { useFrame } from '#/platform/frame';

const SMALL_PHONE = 736;

/** Whether there is no more height than on a small phone, which can change while the player is open. */
export const useIsLow = () => useFrame().height <= SMALL_PHONE;

/** Between the track's name, the progress and the buttons. */
export const useControlsGap = () => (useIsLow() ? 20 : 32);
