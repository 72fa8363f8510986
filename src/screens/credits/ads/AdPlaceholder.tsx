import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';

export function AdPlaceholder() {
  const { t } = useLocalization();
  return (
    <LinearGradient colors={['#0101FF', '#4C4CFF']} style={styles.card}>
      <OBText variant="40BoldParagraph">
        {`${t('ads.placeholder.titleFirstLine')}\n${t('ads.placeholder.titleSecondLine')}`}
      </OBText>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ card: { width: 300, height: 250, padding: 20, borderRadius: 20 } });
