/** The system presses everything by itself. */
export const usePressKeys = () => {};
