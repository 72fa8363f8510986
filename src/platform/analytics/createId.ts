const random = () => Math.random().toString(36).slice(2);

/** Long enough to be the only one of its kind; nothing secret hangs on it. */
export const createId = () => `${Date.now().toString(36)}-${random()}${random()}`;
