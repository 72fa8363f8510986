import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';

import { useGenerateAccountHandleQuery } from '#/api/oblune/graphql/generated';
import { ObluneClient } from '#/api/oblune/oblune-client/ObluneClient';
import { getAuthTokenClaims } from '#/api/oblune/session/accessTokenClaims';
import { FormField, getBorder } from '#/components/auth-form/FormField';
import { Icon } from '#/components/icons/Icon';
import { LottieIcon } from '#/components/icons/LottieIcon';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { TextInput } from '#/components/inputs/TextInput';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { openOverTabs } from '#/navigation/openOverTabs';
import { cityToString } from '#/transformers/formatting/cities';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import type { PageProps } from '../pages';
import { PagesStyles } from './formStyles';
import { SelectInput, type SelectInputHandle } from './SelectInput';
import { NameMaxLength, useOnboardingProfileCreation } from './useOnboardingProfileCreation';

const FOCUS_AFTER_MS = 1000;
const SHORTEST_SEED = 2;

function readSignInName() {
  const tokens = ObluneClient.getTokens();
  return tokens ? getAuthTokenClaims(tokens.accessToken).name : undefined;
}

interface HandleGeneration {
  seed: string;
  onUpdate(handle: string): void;
}

function useAccountHandleGeneration({ seed, onUpdate }: HandleGeneration) {
  const { data: handle } = useGenerateAccountHandleQuery(
    { seed },
    {
      enabled: seed.length >= SHORTEST_SEED,
      gcTime: 0,
      select: ({ generateAccountHandle }) => generateAccountHandle?.handle,
    },
  );
  const update = useEffectEvent(onUpdate);
  useEffect(() => {
    if (handle) update(handle);
  }, [handle, seed]);
}

export function BasicInfoPage({ active }: PageProps) {
  const { t } = useLocalization();
  const form = useOnboardingProfileCreation();
  const { name, city } = form.data;
  const nameInput = useRef<ObluneTextInputHandle>(null);
  const cityInput = useRef<SelectInputHandle>(null);

  const fillInName = useEffectEvent(() => {
    const signInName = readSignInName();
    if (!name && signInName) form.setProfileName(signInName);
  });
  useEffect(() => fillInName(), []);

  const isNameMissing = !name;
  useEffect(() => {
    if (!active || !isNameMissing) return;
    const timer = setTimeout(() => nameInput.current?.focus(), FOCUS_AFTER_MS);
    return () => clearTimeout(timer);
  }, [active, isNameMissing]);

  const seed = name ?? '';
  useAccountHandleGeneration({
    seed,
    onUpdate(handle) {
      if (!form.data.handle) form.setProfileGeneratedHandle(handle);
    },
  });

  const cityText = cityToString(city);
  return (
    <OnboardingContainer
      screen="BasicInfo"
      title={{
        icon: <LottieIcon source={require('#/assets/motion/hand.json')} />,
        ...(form.hasAlreadyProvidedName
          ? {
              title: t('onboarding.basicInfo.alreadyOnboardedTitle'),
              description: t('onboarding.basicInfo.alreadyOnboardedSubtitle'),
            }
          : { title: t('onboarding.basicInfo.title') }),
      }}
      nextMissing={form.missing.basicInfo}
      onNext={() => form.onContinue()}
    >
      <View style={PagesStyles.formContainer}>
        <FormField error={form.errors.name}>
          <TextInput
            inputRef={nameInput}
            label={t('onboarding.basicInfo.name')}
            placeholder={t('onboarding.basicInfo.nameExample')}
            value={seed}
            onChangeText={form.setProfileName}
            maxLength={NameMaxLength}
            keyboardType="name-phone-pad"
            autoComplete="given-name"
            autoCorrect={false}
            returnKeyType="next"
            submitBehavior="blurAndSubmit"
            onNext={() => cityInput.current?.focus()}
            containerStyle={getBorder(form.errors.name)}
            trailingIcon={form.errors.name && <Icon name="redWarning" size={20} />}
          />
        </FormField>
        <SelectInput
          inputRef={cityInput}
          label={t('onboarding.basicInfo.city')}
          value={cityText}
          placeholder={t('onboarding.basicInfo.cityExample')}
          onPress={() =>
            openOverTabs('EditProfileCity', {
              showFlag: true,
              onboardingCity: cityText,
              onSelect: form.setProfileCity,
            })
          }
        />
      </View>
    </OnboardingContainer>
  );
}
