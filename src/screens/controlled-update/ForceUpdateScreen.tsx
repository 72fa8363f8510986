import { StyleSheet, View } from 'react-native';

import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { usePreventGoBack } from '#/hooks/navigation/useHandleGoBack';
import { Color } from '#/theme/Color';
import { AppStoreUpdateButton } from './AppStoreUpdateButton';

export function ForceUpdateScreen() {
  const { t } = useLocalization();
  // The screen below belongs to a version that may no longer be used.
  usePreventGoBack();

  return (
    <View style={styles.screen}>
      <View style={styles.message}>
        <Icon name="appDownload" size={150} fill="none" color={Color.WHITE_95_SOLID} style={styles.icon} />
        <OBText variant="24BoldTitle">{t('controlledUpdate.force.title')}</OBText>
        <OBText variant="14BoldParagraph" color={Color.WHITE_50} align="center" style={styles.description}>
          {t('controlledUpdate.force.description')}
        </OBText>
      </View>
      <AppStoreUpdateButton />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, padding: 16, backgroundColor: Color.BLACK_90_SOLID },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  icon: { marginBottom: 24 },
  description: { marginHorizontal: 16 },
});
