import { Modal, StyleSheet, View } from 'react-native';

import animation from '#/assets/motion/currency.json';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { Scrim } from '#/components/effects/Scrim';
import { Icon } from '#/components/icons/Icon';
import { IconButton } from '#/components/icons/IconButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { OBText } from '#/components/text/OBText';
import { calculateScaledSize } from '#/hooks/layout/deviceSize';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOnScreenBlur } from '#/hooks/sheets/useOnScreenBlur';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

interface Props {
  visible: boolean;
  close(): void;
}

/** An example, and no price of anything. */
const EXAMPLE = { credits: 100, streams: 330 };

/** Explains collecting, and the currency that pays for it. */
export function LathmarkModal({ visible, close }: Props) {
  const { t } = useLocalization();
  const { top, bottom } = useVerticalInsets();
  useOnScreenBlur(close);
  return (
    <Modal visible={visible} animationType="fade" statusBarTranslucent onRequestClose={close}>
      <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
        <IconButton
          icon="x"
          size={16}
          accessibilityLabel={t('common.close')}
          onPress={close}
          style={styles.close}
        />
        <View style={styles.panel}>
          <View style={styles.wordmark}>
            <Icon name="lathmarkWordmark" width={calculateScaledSize(290)} color={Color.WHITE} />
          </View>
          <View style={styles.explanation}>
            <ObluneImage
              source={require('#/assets/images/lathmark_blur.webp')}
              style={StyleSheet.absoluteFill}
            />
            <Scrim />
            <OBText color={Color.WHITE_80} align="center">
              {t('lathmark.description')}
            </OBText>
            <View style={styles.room}>
              <VectorAnimation source={animation} style={styles.animation} />
            </View>
            <View style={styles.footer}>
              <View style={styles.line}>
                <OBCurrency.Symbol size={12} tintColor={Color.WHITE} />
                <OBText variant="14BoldParagraph">{t('lathmark.currency.explanation')}</OBText>
              </View>
              <OBText variant="12RegularParagraph" color={Color.WHITE_80} align="center">
                {t('lathmark.currency.callToAction')}
              </OBText>
              <View style={styles.line}>
                <OBText variant="12RegularParagraph" color={Color.WHITE_80}>
                  {`${t('earnCredits.lathmark.streamCount.support')} ${EXAMPLE.credits}`}
                </OBText>
                <OBCurrency.Symbol size={10} tintColor={Color.WHITE_80} />
                <OBText variant="12RegularParagraph" color={Color.WHITE_80}>
                  {[
                    t('earnCredits.lathmark.streamCount.text1'),
                    EXAMPLE.streams,
                    t('earnCredits.lathmark.streamCount.text2'),
                  ].join(' ')}
                </OBText>
              </View>
            </View>
          </View>
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 12, paddingHorizontal: 16, backgroundColor: Color.BLACK },
  close: { ...disc(32), backgroundColor: Color.WHITE_10 },
  panel: {
    flex: 1,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 16,
    borderCurve: 'continuous',
    borderColor: Color.WHITE_30,
  },
  wordmark: { alignItems: 'center', paddingVertical: 24 },
  explanation: { flex: 1, justifyContent: 'space-between', padding: 16 },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: calculateScaledSize(272), maxHeight: '100%', aspectRatio: 1.36 },
  footer: { alignItems: 'center', gap: 6 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', gap: 4 },
});
