import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { useAtom } from 'jotai';

import {
  UpdateProfileMatchPreferencesDocument,
  UserOnboardingProfileUpsertDocument,
  type AuthUserProfileFragment,
  type Gender,
  type UpsertUserProfileInput,
} from '#/api/oblune/graphql/generated';
import { isRefusal } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAuth } from '#/hooks/auth/useAuth';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent, type AnalyticsEventName } from '#/services/analytics/AnalyticsEvent';
import { change, operation } from '#/services/changes/change';
import { OnboardingDataAtom, type ProfileOnboardingFields } from '#/states/Onboarding/onboardingAtoms';
import type { OnboardingPageName } from '#/states/Onboarding/onboardingPages';
import { toCalendarDate } from '#/transformers/formatting/moments';
import { ProfileUtils } from '#/transformers/profile/ProfileUtils';
import { UsersAge } from '#/transformers/profile/usersAge';
import { failureText } from '#/utils/failureText';
import { getProfileColourId } from '#/utils/profileColours';
import { useOnboardingPage } from '../frame/OnboardingContext';

const NameMinLength = 3;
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

const toDate = (birthday?: Date | string | null) => (birthday ? new Date(birthday) : null);

function toInput(form: ProfileOnboardingFields, known?: AuthUserProfileFragment): UpsertUserProfileInput {
  const handle = form.handle ?? known?.handle ?? '';
  const birthday = toDate(form.birthday) ?? (known?.birthday ? toCalendarDate(known.birthday) : null);
  const city = form.city ?? known?.city;
  return {
    city: city ? { key: city.key, name: city.longName ?? city.name } : null,
    handle,
    displayName: form.name ?? known?.displayName ?? handle,
    avatarColourMix: form.avatarColourMix ?? (known?.avatarColourMix || getProfileColourId(known?.id)),
    birthday: birthday ? format(birthday, 'yyyy-MM-dd') : null,
    gender: form.gender ?? known?.gender ?? null,
  };
}

/** What new users say about themselves, on top of what their profile already has. */
export function useOnboardingProfileCreation() {
  const { t } = useLocalization();
  const [form, setForm] = useAtom(OnboardingDataAtom);
  const profile = useActiveProfile();
  const { activeScreen } = useOnboardingPage();
  const { refreshAuthUser } = useAuth();
  const [upsertProfile] = useChange(() => ({
    of: 'new profile',
    input: form,
    async send(request) {
      const user = (await refreshAuthUser())?.user;
      // Whatever the profile already holds is saved with the form, or it would be gone.
      if (!user) throw new Error('The profile could not be read');
      const input = toInput(form, user.profiles[0]);
      // What people say about themselves is not for the log.
      LoggerService.debug('Onboarding profile creation', { fields: Object.keys(input) });
      await obluneFetch(UserOnboardingProfileUpsertDocument, { input }, request)();
    },
    isRepeatable: true,
    // Trying again wouldn't help against a refusal.
    failure: (error) => (isRefusal(error) ? failureText(error) : undefined),
  }));

  // A birthday restored from storage is a string.
  const formBirthday = toDate(form.birthday);
  const data = {
    name: form.name ?? profile?.name,
    handle: form.handle ?? profile?.handle,
    generatedHandle: form.generatedHandle,
    city: form.city ?? profile?.city,
    avatarColourMix: form.avatarColourMix ?? profile?.avatarColourMix,
    gender: form.gender ?? profile?.gender,
    birthday: formBirthday ?? profile?.birthday ?? null,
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

  const birthdayError = getBirthdayError();
  const nameError = getNameError();
  const getMissingBasicInfo = () => {
    if (!isNameValid(data.name)) return nameError ?? t('onboarding.basicInfo.missing.name');
    return data.city ? undefined : t('onboarding.basicInfo.missing.city');
  };
  const getMissingAdditionalInfo = () => {
    if (birthdayError) return birthdayError;
    if (!data.gender) return t('onboarding.additionalInfo.missing.gender');
    return isBirthdayValid(data.birthday) ? undefined : t('onboarding.additionalInfo.missing.birthday');
  };

  const setFields = (fields: Partial<ProfileOnboardingFields>) =>
    setForm((current) => ({ ...current, ...fields }));

  return {
    data,
    errors: { birthday: birthdayError, name: nameError },
    /** What has to be said before the next page. */
    missing: { basicInfo: getMissingBasicInfo(), additionalInfo: getMissingAdditionalInfo() },
    hasAlreadyProvidedName: Boolean(profile?.name),
    preferenceMatchingGender: form.preferenceMatchingGender,

    /** A new name proposes a new handle, so the previous one is dropped. */
    setProfileName: (name: string) =>
      setFields({ name, handle: profile?.handle ?? null, generatedHandle: null }),
    setProfileBirthday: (birthday: Date) => setFields({ birthday }),
    setProfileGender: (gender: Gender) => setFields({ gender }),
    setProfileCity: (city: ProfileOnboardingFields['city']) => setFields({ city }),
    setProfileAvatarColourMix: (avatarColourMix: number) => setFields({ avatarColourMix }),
    setProfileGeneratedHandle: (generatedHandle: string) => setFields({ generatedHandle }),
    setProfileHandle: (handle: string) => setFields({ handle, generatedHandle: null }),
    updateBulkDMGender: (preferenceMatchingGender: Gender | null) => setFields({ preferenceMatchingGender }),

    async updateProfileMatchGenderPreference(gender: Gender | null) {
      if (!profile) throw new Error('No profile found for updating match preferences');
      const input = { profileId: profile.id, gender: gender ? [gender] : [] };
      await change({
        of: 'match preferences',
        ...operation(UpdateProfileMatchPreferencesDocument, { input }),
        isRepeatable: true,
      });
    },

    /** Without a profile nothing is saved before the username, which makes it. */
    async onContinue({ commit = false } = {}) {
      // The screens that follow depend on the profile as it is then.
      if (commit || profile)
        await upsertProfile().then(refreshAuthUser, (error) => {
          // Whoever is refused corrects it meanwhile.
          void refreshAuthUser();
          throw error;
        });
      const event = activeScreen && COMPLETED_EVENTS[activeScreen.screen];
      if (event) Analytics.trackEvent(event);
      return true;
    },
  };
}
