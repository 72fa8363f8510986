/** Pictures of messages that the service doesn't have yet. A picked one lies in the app's own cache, and stays there. */
export const waitingPictures = {
  /** The address at which it is found after a restart as well. */
  keep: async (uri: string) => uri,
  /** The address at which it can be shown. */
  show: async (uri: string) => uri,
  clear: async () => {},
};
