import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { Icon } from '#/components/icons/Icon';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  onClose(): void;
  /** Lies over another screen, as a panel of its own. */
  floating?: boolean;
}

/** Asks for another text: what was written stays for editing. */
export function BlastModerationFailedCard({ onClose, floating = false }: Props) {
  const { t } = useLocalization();
  return (
    <View style={[styles.card, floating && styles.floating]}>
      <Icon name="warningTriangle" size={48} color={Color.YELLOW} />
      <ReadOut role="alert" style={styles.texts}>
        <OBText variant="20BoldParagraph" align="center">
          {t('blast.moderationFailed.title')}
        </OBText>
        <OBText variant="13RegularTitle" color={Color.WHITE_50} align="center">
          {t('blast.moderationFailed.body')}
        </OBText>
      </ReadOut>
      <ObluneMonoButton
        size="large"
        haptic="selection"
        label={t('blast.moderationFailed.close')}
        onPress={onClose}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  floating: {
    marginHorizontal: 12,
    borderRadius: 27,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_86_SOLID,
  },
  texts: { gap: 8 },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
