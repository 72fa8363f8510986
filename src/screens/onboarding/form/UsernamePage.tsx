import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { LottieIcon } from '#/components/icons/LottieIcon';
import { TextInput } from '#/components/inputs/TextInput';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import { PagesStyles } from './formStyles';
import { useOnboardingProfileCreation } from './useOnboardingProfileCreation';
import { useOnboardingTextInputHandleCheck } from './useOnboardingTextInputHandleCheck';

const COLORS: Partial<Record<string, string>> = { available: Color.GREEN, taken: Color.ORANGE };

export function UsernamePage() {
  const { t } = useLocalization();
  const form = useOnboardingProfileCreation();
  const [text, setText] = useState(form.data.generatedHandle || form.data.handle || '');
  const status = useOnboardingTextInputHandleCheck(text, form.setProfileHandle);
  const isAvailable = status === 'available';
  const color = COLORS[status] ?? Color.WHITE_80;

  return (
    <OnboardingContainer
      screen="Username"
      title={{
        icon: <LottieIcon source={require('#/assets/motion/beeper.json')} />,
        title: t('onboarding.username.title'),
        description: t('onboarding.username.subtitle'),
      }}
      nextDisabled={!isAvailable}
      nextLoading={form.isLoading}
      onNext={() => form.onContinue({ commit: true })}
    >
      <View style={PagesStyles.formContainer}>
        <TextInput
          label={t('onboarding.basicInfo.handle')}
          placeholder="john.doe"
          defaultValue={text}
          onChangeText={setText}
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="visible-password"
          trailingIcon={
            (isAvailable || status === 'taken') && (
              <Appearing key={status}>
                <Icon name={status} size={20} color={color} />
              </Appearing>
            )
          }
        />
        {status !== 'none' && (
          <OBText role="status" variant="12BoldParagraph" color={color} align="center">
            {t(`onboarding.username.status.${status}`)}
          </OBText>
        )}
      </View>
    </OnboardingContainer>
  );
}
