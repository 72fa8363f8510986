import { StyleSheet, View } from 'react-native';

import { ObluneLogo } from '#/components/icons/ObluneLogo';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

export function MaintenanceScreen() {
  const { t } = useLocalization();
  return (
    <View style={styles.screen}>
      <ObluneLogo width={80} height={48} />
      <OBText variant="24BoldTitle" color={Color.WHITE_95_SOLID} style={styles.title}>
        {t('maintenance.title')}
      </OBText>
      <OBText variant="14RegularParagraph" color={Color.WHITE_80} align="center">
        {t('maintenance.description')}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 32,
    backgroundColor: Color.WHITE_5_SOLID,
  },
  title: { marginTop: 40, marginBottom: 8 },
});
