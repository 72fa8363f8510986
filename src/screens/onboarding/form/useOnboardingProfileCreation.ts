import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { useAtom } from 'jotai';

import {
  useUpdateProfileMatchPreferencesMutation,
  useUserOnboardingProfileUpsertMutation,
  type Gender,
} from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAuth } from '#/hooks/auth/useAuth';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, type AnalyticsEventName } from '#/services/analytics/AnalyticsEvent';
import { OnboardingDataAtom, type ProfileOnboardingFields } from '#/states/Onboarding/onboardingAtoms';
import type { OnboardingPageName } from '#/states/Onboarding/onboardingPages';
import { toCalendarDate } from '#/transformers/formatting/moments';
import { ProfileUtils } from '#/transformers/profile/ProfileUtils';
import { UsersAge } from '#/transformers/profile/usersAge';
import { getProfileColourId } from '#/utils/profileColours';
import { useOnboardingPage } from '../frame/OnboardingContext';

export const NameMinLength = 3;
export const NameMaxLength = 30;
const EARLIEST_YEAR = 1900;

const COMPLETED_EVENTS: Partial<Record<OnboardingPageName, AnalyticsEventName>> = {
  BasicInfo: AnalyticsEvent.ONBOARDING_BASIC_INFO_COMPLETED,
  Username: AnalyticsEvent.ONBOARDING_USERNAME_COMPLETED,
  AdditionalInfo: AnalyticsEvent.ONBOARDING_ADDITIONAL_INFO_COMPLETED,
};

const isNameValid = (name?: string | null) =>
  Boolean(name) && name!.length >= NameMinLength && name!.length <= NameMaxLength;

const isBirthdayValid = (birthday: Date | null) =>
  birthday !== null &&
  isValid(birthday) &&
  birthday.getTime() < Date.now() &&
  birthday.getFullYear() >= EARLIEST_YEAR;

/** What new users say about themselves, on top of what their profile already has. */
export function useOnboardingProfileCreation() {
  const { t } = useLocalization();
  const [form, setForm] = useAtom(OnboardingDataAtom);
  const profile = useActiveProfile();
  const { activeScreen } = useOnboardingPage();
  const { refreshAuthUser } = useAuth();
  const { mutateAsync: upsertProfile, isPending } = useUserOnboardingProfileUpsertMutation();
  const { mutateAsync: updatePreferences } = useUpdateProfileMatchPreferencesMutation();

  // A birthday restored from storage is a string.
  const formBirthday = form.birthday ? new Date(form.birthday) : null;
  const data = {
    name: form.name ?? profile?.name,
    handle: form.handle ?? profile?.handle,
    generatedHandle: form.generatedHandle,
    city: form.city ?? profile?.city,
    avatarColourMix: form.avatarColourMix ?? profile?.avatarColourMix,
    gender: form.gender ?? profile?.gender,
    picture: profile?.picture,
    birthday: formBirthday ?? (profile?.birthday ? toCalendarDate(profile.birthday) : null),
  };
  const isUnderAge = ProfileUtils.isUnderAge(data.birthday);

  const getBirthdayError = () => {
    if (formBirthday && !isBirthdayValid(formBirthday))
      return t('onboarding.additionalInfo.errors.invalidBirthday');
    return isUnderAge
      ? t('onboarding.additionalInfo.errors.underAge', { age: UsersAge.MinimumAllowedAge })
      : undefined;
  };
  const getNameError = () => {
    if (!form.name || isNameValid(form.name)) return undefined;
    return form.name.length < NameMinLength
      ? t('onboarding.basicInfo.errors.nameLengthMin', { size: NameMinLength })
      : t('onboarding.basicInfo.errors.nameLengthMax', { size: NameMaxLength });
  };

  const change = (fields: Partial<ProfileOnboardingFields>) =>
    setForm((current) => ({ ...current, ...fields }));

  const save = async () => {
    const [known] = (await refreshAuthUser())?.user?.profiles ?? [];
    const handle = form.handle ?? known?.handle ?? '';
    const birthday = formBirthday ?? (known?.birthday ? toCalendarDate(known.birthday) : null);
    const city = form.city ?? known?.city;
    const input = {
      city: city ? { key: city.key, name: city.longName ?? city.name } : null,
      handle,
      displayName: form.name ?? known?.displayName ?? handle,
      avatarColourMix: form.avatarColourMix ?? (known?.avatarColourMix || getProfileColourId(known?.id)),
      birthday: birthday ? format(birthday, 'yyyy-MM-dd') : null,
      gender: form.gender ?? known?.gender ?? null,
    };
    // What people say about themselves is not for the log.
    LoggerService.debug('Onboarding profile creation', { fields: Object.keys(input) });
    try {
      await upsertProfile({ input });
    } catch (error) {
      LoggerService.error('Onboarding profile creation failed', { error });
      throw new Error('User creation failed', { cause: error });
    } finally {
      await refreshAuthUser();
    }
  };

  return {
    data,
    errors: { birthday: getBirthdayError(), name: getNameError() },
    isBasicInfoCompleted: isNameValid(data.name) && Boolean(data.city),
    isAdditionalInfoCompleted: Boolean(data.gender) && isBirthdayValid(data.birthday) && !isUnderAge,
    isProfileHandleCompleted: Boolean(data.handle),
    isProfilePictureCompleted: Boolean(data.picture),
    hasAlreadyProvidedName: Boolean(profile?.name),
    isLoading: isPending,
    preferenceMatchingGender: form.preferenceMatchingGender,

    /** A new name proposes a new handle, so the previous one is dropped. */
    setProfileName: (name: string) =>
      change({ name, handle: profile?.handle ?? null, generatedHandle: null }),
    setProfileBirthday: (birthday: Date) => change({ birthday }),
    setProfileGender: (gender: Gender) => change({ gender }),
    setProfileCity: (city: ProfileOnboardingFields['city']) => change({ city }),
    setProfileAvatarColourMix: (avatarColourMix: number) => change({ avatarColourMix }),
    setProfileGeneratedHandle: (generatedHandle: string) => change({ generatedHandle }),
    setProfileHandle: (handle: string) => change({ handle, generatedHandle: null }),
    updateBulkDMGender: (preferenceMatchingGender: Gender | null) => change({ preferenceMatchingGender }),

    async updateProfileMatchGenderPreference(gender: Gender | null) {
      if (!profile) throw new Error('No profile found for updating match preferences');
      await updatePreferences({ input: { profileId: profile.id, gender: gender ? [gender] : [] } });
    },

    /** Without a profile nothing is saved before the username, which makes it. */
    async onContinue({ commit = false } = {}) {
      if (commit || profile) await save();
      const event = activeScreen && COMPLETED_EVENTS[activeScreen.screen];
      if (event) Analytics.trackEvent(event);
      return true;
    },
  };
}
