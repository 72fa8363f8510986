import { StyleSheet } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { SignInProvider } from '#/hooks/sign-in/SignInProvider';
import { Color } from '#/theme/Color';

const ICONS = { [SignInProvider.GOOGLE]: 'google', [SignInProvider.APPLE]: 'apple' } as const;

interface Props {
  provider: SignInProvider;
  isLoading: boolean;
  onPress(): void;
}

/** One way into the app. The providers' own buttons stand out from the one for e-mail. */
export function ProviderButton({ provider, ...button }: Props) {
  const shared = { ...button, haptic: 'impactHeavy', label: `Continue With ${provider}` } as const;
  if (provider !== SignInProvider.EMAIL) {
    return <PillButton {...shared} leadingIcon={ICONS[provider]} style={styles.button} />;
  }
  return (
    <ObluneBlurView intensity={40} style={styles.glass}>
      <PillButton {...shared} colorVariant="secondary" style={[styles.button, styles.rim]} />
    </ObluneBlurView>
  );
}

const styles = StyleSheet.create({
  button: { height: 54 },
  glass: { borderRadius: 40, overflow: 'hidden' },
  rim: { borderWidth: 1, borderColor: Color.WHITE_20 },
});
