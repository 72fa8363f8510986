/** On the phone, what leaves takes no presses anyway. */
export const freeLeavingViews = () => {};
