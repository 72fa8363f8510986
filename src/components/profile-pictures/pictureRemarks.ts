import type { ProfileMediaFailureReason, ProfileMediaWarningReason } from '#/api/oblune/graphql/generated';
import type { TranslationKey } from '#/localization/translator';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

/** Some screens refuse what the backend only warns of. */
export type JudgedPicture = Omit<ProfilePictureWithResult, 'failureReason'> & {
  failureReason?: ProfileMediaFailureReason | ProfileMediaWarningReason;
};

interface Remark {
  title: TranslationKey;
  description: TranslationKey;
}

const CELEBRITY: Remark = {
  title: 'editProfileImages.footer.errorCeleb.title',
  description: 'editProfileImages.footer.errorCeleb.description',
};
const NO_FACE: Remark = {
  title: 'editProfileImages.footer.errorNoFace.title',
  description: 'editProfileImages.footer.errorNoFace.description',
};

const FAILURES: Record<string, Remark> = {
  CELEBRITY,
  NO_FACE,
  NSFW: {
    title: 'editProfileImages.footer.errorNSFW.title',
    description: 'editProfileImages.footer.errorNSFW.description',
  },
  MULTIPLE_PEOPLE: {
    title: 'verification.confirmYourPhoto.failure.multiplePeople.title',
    description: 'verification.confirmYourPhoto.failure.multiplePeople.description',
  },
};

const WARNINGS: Record<string, Remark> = {
  CELEBRITY,
  NO_FACE,
  MULTIPLE_PEOPLE: {
    title: 'verification.confirmYourPhoto.warning.multiplePeople.title',
    description: 'verification.confirmYourPhoto.warning.multiplePeople.description',
  },
  LOW_QUALITY: {
    title: 'verification.confirmYourPhoto.warning.lowQuality.title',
    description: 'verification.confirmYourPhoto.warning.lowQuality.description',
  },
  LOW_LIGHTING: {
    title: 'verification.confirmYourPhoto.warning.lowLighting.title',
    description: 'verification.confirmYourPhoto.warning.lowLighting.description',
  },
};

/** What to say about a picture; nothing for a reason that this version doesn't know. */
export function remarkOn({
  failureReason,
  warningReason,
}: Pick<JudgedPicture, 'failureReason' | 'warningReason'>): Remark | undefined {
  if (failureReason) return FAILURES[failureReason];
  return warningReason && WARNINGS[warningReason];
}
