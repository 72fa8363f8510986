import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { ServiceSettings } from '#/core/settings/buildConstants';
import { useContactUs } from '#/hooks/contact/useContactUs';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';

export function AccountSuspendedScreen({ route }: ScreenProps<'AccountSuspended'>) {
  const { t } = useLocalization();
  const { openEmail } = useContactUs();
  const subject = `Account Suspended - ${route.params.userIdentifier}`;
  return (
    <View style={styles.screen}>
      <Icon name="obluneOutlined" width={80} height={48} />
      <OBText role="heading" variant="24BoldParagraph" align="center" style={styles.title}>
        {t('auth.accountSuspended.title')}
      </OBText>
      <OBText variant="14RegularParagraph" color={Color.WHITE_50} align="center">
        {t('auth.accountSuspended.description', { supportEmail: ServiceSettings.supportEmail })}
      </OBText>
      <ObluneMonoButton
        size="large"
        colorVariant="secondary"
        label={t('auth.accountSuspended.contactUs')}
        onPress={() => openEmail({ subject })}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 24,
    backgroundColor: Color.BLACK_90_SOLID,
  },
  title: { marginTop: 24, marginBottom: 12 },
  button: { marginTop: 24 },
});
