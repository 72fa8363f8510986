import { ProfileMediaFailureReason, ProfileMediaStatus } from '#/api/oblune/graphql/generated';
import type { TranslationKey } from '#/localization/translator';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

/** One place for a picture. */
export interface OnboardingPictureState {
  /** "loading": on its way up. "analyzing": saved, and looked at by the backend. "retry": the last try failed. */
  status: 'empty' | 'retry' | 'loading' | 'analyzing' | 'approved' | 'rejected';
  image?: string;
  failureReason?: ProfileMediaFailureReason;
}

interface Texts {
  title?: TranslationKey;
  description?: TranslationKey;
}

const texts = (
  name: 'noImage' | 'success' | 'timeout' | 'addMore' | 'errorCeleb' | 'errorNoFace' | 'errorNSFW',
) => ({
  title: `onboarding.chooseProfilePicture.${name}.title` as const,
  description: `onboarding.chooseProfilePicture.${name}.description` as const,
});

const PROFILE_IMAGE_FAILURE_TEXTS: Partial<Record<ProfileMediaFailureReason, Texts>> = {
  [ProfileMediaFailureReason.CELEBRITY]: texts('errorCeleb'),
  [ProfileMediaFailureReason.NO_FACE]: texts('errorNoFace'),
  [ProfileMediaFailureReason.NSFW]: texts('errorNSFW'),
};

/** What to say about the picture in the middle. */
export function textsOf({ status, failureReason }: OnboardingPictureState, hasPictures: boolean): Texts {
  switch (status) {
    case 'empty':
      return texts(hasPictures ? 'addMore' : 'noImage');
    case 'retry':
      return texts('timeout');
    case 'approved':
      return texts('success');
    case 'rejected':
      return (failureReason && PROFILE_IMAGE_FAILURE_TEXTS[failureReason]) ?? {};
    default:
      return { title: 'onboarding.chooseProfilePicture.analysing.title' };
  }
}

export const toPictureState = ({
  url,
  status,
  failureReason,
}: ProfilePictureWithResult): OnboardingPictureState =>
  status === ProfileMediaStatus.REJECTED
    ? { status: 'rejected', image: url, failureReason }
    : { status: 'approved', image: url };

export const isBusy = ({ status }: OnboardingPictureState) => status === 'loading' || status === 'analyzing';
