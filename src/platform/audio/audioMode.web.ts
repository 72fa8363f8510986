/** In browsers, pages don't silence each other. */
export const setAudioMode = (_isMusic: boolean, then = () => {}) => then();
