import { ProfileMediaStatus, type ProfileMediaFailureReason } from '#/api/oblune/graphql/generated';
import { remarkOn } from '#/components/profile-pictures/pictureRemarks';
import type { TranslationKey } from '#/localization/translator';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';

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

const texts = (name: 'noImage' | 'success' | 'timeout' | 'addMore') => ({
  title: `onboarding.chooseProfilePicture.${name}.title` as const,
  description: `onboarding.chooseProfilePicture.${name}.description` as const,
});

export function textsOf({ status, failureReason }: OnboardingPictureState, hasPictures: boolean): Texts {
  switch (status) {
    case 'empty':
      return texts(hasPictures ? 'addMore' : 'noImage');
    case 'retry':
      return texts('timeout');
    case 'approved':
      return texts('success');
    case 'rejected':
      return remarkOn({ failureReason }) ?? {};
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
