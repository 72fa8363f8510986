import { StyleSheet } from 'react-native';

import { PillButton } from '#/components/buttons/PillButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';

/** There is nobody whom the user hasn't seen yet. */
export function HomeListEmpty({ height, openFilterSheet }: { height: number; openFilterSheet(): void }) {
  const { t } = useLocalization();
  return (
    <Appearing style={[styles.empty, { height }]}>
      <OBText variant="20BoldTitle" align="center">
        {t('home.empty.title')}
      </OBText>
      <OBText color={Color.WHITE_50} align="center">
        {t('home.empty.subtitle')}
      </OBText>
      <PillButton label={t('home.empty.changeFilters')} onPress={openFilterSheet} style={styles.button} />
    </Appearing>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', justifyContent: 'center', gap: 8 },
  button: { marginTop: 8 },
});
