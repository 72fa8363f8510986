import type { JudgedPicture } from '#/components/profile-pictures/pictureRemarks';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

/** A selfie can only be compared with a picture of one person's own face. */
const NO_MATCH_POSSIBLE = new Set<string | undefined>(['CELEBRITY', 'NO_FACE', 'MULTIPLE_PEOPLE']);

/** The pictures that the profile still has; one with a failure reason can't be chosen. */
export const judgePictures = (pictures: ProfilePictureWithResult[]): JudgedPicture[] =>
  pictures
    .filter(({ markedAsDeleted }) => !markedAsDeleted)
    .map((picture) =>
      NO_MATCH_POSSIBLE.has(picture.warningReason)
        ? { ...picture, failureReason: picture.warningReason }
        : picture,
    );
