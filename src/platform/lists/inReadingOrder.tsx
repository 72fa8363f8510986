/** For an inverted list. Screen readers of phones go by what stands where on the screen. */
export const inReadingOrder = {};
