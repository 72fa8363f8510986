import { useState } from 'react';
import { View } from 'react-native';

import { FormField, getBorder } from '#/components/auth-form/FormField';
import { Icon } from '#/components/icons/Icon';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { TextInput } from '#/components/inputs/TextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import { PagesStyles } from './formStyles';
import { useOnboardingProfileCreation } from './useOnboardingProfileCreation';
import { useOnboardingTextInputHandleCheck } from './useOnboardingTextInputHandleCheck';

const COLORS = {
  none: undefined,
  checking: Color.WHITE_50,
  available: Color.GREEN,
  taken: Color.ERROR_RED,
  invalid: Color.ERROR_RED,
};

export function UsernamePage() {
  const { t } = useLocalization();
  const form = useOnboardingProfileCreation();
  const [text, setText] = useState(form.data.generatedHandle || form.data.handle || '');
  const status = useOnboardingTextInputHandleCheck(text, form.setProfileHandle);
  const isAvailable = status === 'available';
  const isWrong = status === 'taken' || status === 'invalid';
  const message = status === 'none' ? undefined : t(`onboarding.username.status.${status}`);

  return (
    <OnboardingContainer
      screen="Username"
      title={{
        icon: <LottieIcon source={require('#/assets/motion/beeper.json')} />,
        title: t('onboarding.username.title'),
        description: t('onboarding.username.subtitle'),
      }}
      nextMissing={isAvailable ? undefined : (message ?? t('onboarding.username.missing'))}
      onNext={() => form.onContinue({ commit: true })}
    >
      <View style={PagesStyles.formContainer}>
        <FormField error={message} color={COLORS[status]}>
          <TextInput
            label={t('onboarding.basicInfo.handle')}
            placeholder="john.doe"
            defaultValue={text}
            onChangeText={setText}
            autoCapitalize="none"
            autoCorrect={false}
            keyboardType="visible-password"
            containerStyle={getBorder(isWrong ? message : undefined)}
            trailingIcon={
              (isAvailable || isWrong) && (
                <Appearing key={status}>
                  <Icon name={isWrong ? 'redWarning' : 'available'} size={20} color={COLORS[status]} />
                </Appearing>
              )
            }
          />
        </FormField>
      </View>
    </OnboardingContainer>
  );
}
