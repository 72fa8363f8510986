type ProfileId = number | string;

let readProfileId: () => ProfileId | undefined = () => undefined;

/**
 * Whom a log record is about. The user's atoms hand in the reader, so that lower floors can name the profile.
 */
export const logContext = {
  setProfileIdReader(reader: typeof readProfileId) {
    readProfileId = reader;
  },
  get profileId(): ProfileId {
    return readProfileId() ?? 'not found on local store';
  },
};
