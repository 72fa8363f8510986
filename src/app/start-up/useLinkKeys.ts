/** The system presses links by itself. */
export const useLinkKeys = () => {};
