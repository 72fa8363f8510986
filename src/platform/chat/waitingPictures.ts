/**
 * Pictures of messages that the service doesn't have yet. Picked ones lie in the app's own cache, and stay there
 * unless Android needs the room.
 */
export const waitingPictures = {
  /** The address at which its owner finds it after a restart as well. */
  keep: async (uri: string, _owner: string) => uri,
  /** The address at which it can be shown. */
  show: async (uri: string) => uri,
  clear: async (_owner: string) => {},
};
