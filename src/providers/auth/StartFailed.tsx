import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { signOut } from '#/hooks/auth/useSignOut';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { splash } from '#/platform/splash';
import { MainStyles } from '#/theme/layout';

/** Something that the start needs of somebody who is signed in doesn't load. */
export function StartFailed({ onRetry }: { onRetry(): unknown }) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  return (
    <View style={[MainStyles.screen, styles.centred, { paddingBottom: bottom + 24 }]} onLayout={splash.hide}>
      <ErrorPlaceholder onRetry={onRetry} />
      <ObluneMonoButton
        size="medium"
        colorVariant="tertiary"
        label={t('settings.logout.label')}
        onPress={() => void signOut()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
