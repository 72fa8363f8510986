/** Pictures of messages that the service doesn't have yet. A picked one lies in the app's own cache, and stays there. */
export const waitingPictures = {
  /** The address at which its owner finds it after a restart as well. */
  keep: async (uri: string, _owner: string) => uri,
  /** The address at which it can be shown. */
  show: async (uri: string) => uri,
  clear: async (_owner: string) => {},
};
