import { StyleSheet, View } from 'react-native';

import { Gender } from '#/api/oblune/graphql/generated';
import { Icon } from '#/components/icons/Icon';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { PagesStyles } from '../form/formStyles';
import { useOnboardingProfileCreation } from '../form/useOnboardingProfileCreation';
import { OnboardingContainer } from '../frame/OnboardingContainer';

const OPTIONS = [
  { label: 'any', icon: 'genderNonBinary', value: null },
  { label: 'male', icon: 'genderMale', value: Gender.MALE },
  { label: 'female', icon: 'genderFemale', value: Gender.FEMALE },
] as const;

export function BulkDMGenderPage() {
  const { t } = useLocalization();
  const { preferenceMatchingGender, ...form } = useOnboardingProfileCreation();

  const save = async () => {
    await form.updateProfileMatchGenderPreference(preferenceMatchingGender);
    return form.onContinue();
  };

  return (
    <OnboardingContainer
      screen="BulkDMsGender"
      title={{
        icon: <LottieIcon source={require('#/assets/motion/handshake.json')} />,
        title: t('onboarding.bulkDMGender.title'),
        description: t('onboarding.bulkDMGender.subtitle'),
      }}
      onNext={save}
    >
      <View role="radiogroup" style={[PagesStyles.formContainer, styles.options]}>
        {OPTIONS.map(({ label, icon, value }) => {
          const isSelected = value === preferenceMatchingGender;
          const color = isSelected ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID;
          return (
            <PressableOpacity
              key={label}
              role="radio"
              aria-checked={isSelected}
              haptic="selection"
              hitSlop={0}
              onPress={() => form.updateBulkDMGender(value)}
              style={[styles.option, isSelected && styles.selected]}
            >
              <Icon name={icon} size={16} color={color} />
              <OBText variant="16BoldParagraph" color={color}>
                {t(`onboarding.bulkDMGender.options.${label}`)}
              </OBText>
            </PressableOpacity>
          );
        })}
      </View>
    </OnboardingContainer>
  );
}

const styles = StyleSheet.create({
  options: { gap: 8 },
  option: {
    height: 59,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_7,
  },
  selected: { backgroundColor: Color.WHITE_95_SOLID },
});
