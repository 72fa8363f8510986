const random = () => Math.random().toString(36).slice(2);

/** Long enough to be unique; it isn't a secret. */
export const createId = () => `${Date.now().toString(36)}-${random()}${random()}`;
