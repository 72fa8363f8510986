/** The typefaces are part of the Android app, so there is nothing to load. */
export const loadFonts = () => {};
