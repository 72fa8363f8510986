import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { signOut } from '#/hooks/auth/useSignOut';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useReadState, type Read } from '#/hooks/query/useReadState';
import { splash } from '#/platform/splash';
import { StartIsLoading } from '#/providers/api/StartIsLoading';
import { Color } from '#/theme/Color';
import { SPACING_VERTICAL } from '#/theme/spacing';

/** Somebody is signed in, and the app doesn't know yet who. */
export function AccountIsLoading({ account }: { account: Read<unknown> }) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  if (useReadState(account) !== 'failed') return <StartIsLoading />;
  return (
    <View style={[styles.screen, { paddingBottom: bottom + SPACING_VERTICAL[24] }]} onLayout={splash.hide}>
      <ErrorPlaceholder onRetry={account.refetch} />
      <ObluneMonoButton
        size="medium"
        colorVariant="tertiary"
        label={t('settings.logout.label')}
        onPress={() => void signOut()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: Color.BLACK_90_SOLID },
});
