import { format } from 'date-fns/format';
import { View } from 'react-native';

import { FormField } from '#/components/auth-form/FormField';
import { LottieIcon } from '#/components/icons/LottieIcon';
import {
  AddGenderSheet,
  useAddGenderBottomSheet,
  useGetGenderLabel,
} from '#/components/profiles/AddGenderSheet';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { pickDate } from '#/platform/date-picker';
import { confirm } from '#/services/dialogs/confirm';
import { getAge } from '#/transformers/formatting/moments';
import { MAX_AGE_DATE, MIN_AGE_DATE } from '#/transformers/profile/usersAge';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import { PagesStyles } from './formStyles';
import { SelectInput } from './SelectInput';
import { useOnboardingProfileCreation } from './useOnboardingProfileCreation';

export function AdditionalInfoPage() {
  const { t } = useLocalization();
  const form = useOnboardingProfileCreation();
  const { gender, birthday } = form.data;
  const getGenderLabel = useGetGenderLabel();
  const { addGenderBottomSheetRef, openAddGenderBottomSheet, closeAddGenderBottomSheet } =
    useAddGenderBottomSheet();
  const birthdate = birthday ? format(birthday, 'dd/MM/yyyy') : undefined;

  const chooseGender = () =>
    openAddGenderBottomSheet({
      selectedGender: gender,
      onCancel: closeAddGenderBottomSheet,
      onSelectGender(chosen) {
        form.setProfileGender(chosen);
        closeAddGenderBottomSheet();
      },
    });

  const chooseBirthday = async () => {
    const chosen = await pickDate({
      value: birthday ?? MAX_AGE_DATE,
      minimum: MIN_AGE_DATE,
      maximum: MAX_AGE_DATE,
    });
    if (chosen) form.setProfileBirthday(chosen);
  };

  /** A birthday can't be changed later. */
  const confirmAndContinue = async () => {
    if (!birthday || !birthdate) return false;
    const isRight = await confirm({
      title: t('onboarding.additionalInfo.birthday.confirmAlert.title', { age: getAge(birthday) }),
      message: t('onboarding.additionalInfo.birthday.confirmAlert.description', { birthdate }),
      action: { text: t('common.confirm') },
    });
    return isRight ? form.onContinue() : false;
  };

  return (
    <>
      <OnboardingContainer
        screen="AdditionalInfo"
        title={{
          icon: <LottieIcon source={require('#/assets/motion/hand.json')} />,
          title: t('onboarding.additionalInfo.title'),
        }}
        nextMissing={form.missing.additionalInfo}
        onNext={confirmAndContinue}
      >
        <View style={PagesStyles.formContainer}>
          <SelectInput
            label={t('onboarding.additionalInfo.gender.label')}
            accessibilityHint={t('onboarding.additionalInfo.gender.hint')}
            value={getGenderLabel(gender)}
            placeholder={t('common.select')}
            onPress={chooseGender}
          />
          <FormField error={form.errors.birthday}>
            <SelectInput
              label={t('onboarding.additionalInfo.birthday.input.label')}
              accessibilityHint={t('onboarding.additionalInfo.birthday.input.hint')}
              value={birthdate}
              placeholder={t('onboarding.additionalInfo.birthday.input.placeholder')}
              error={form.errors.birthday}
              onPress={() => void chooseBirthday()}
            />
          </FormField>
        </View>
      </OnboardingContainer>
      <AddGenderSheet bottomSheetRef={addGenderBottomSheetRef} />
    </>
  );
}
