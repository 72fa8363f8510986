/** Whether something is in the player, and the chip that shows it above the tab bar. The player fills both in. */
export const useIsMiniPlayerShown = () => false;
export const MiniPlayer = () => null;
