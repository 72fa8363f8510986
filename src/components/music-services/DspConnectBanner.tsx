import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { IconButton } from '#/components/icons/IconButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { alert } from '#/platform/dialogs';
import { Color } from '#/theme/Color';
import { OverlappingIcons } from './OverlappingIcons';
import { useDspConnectBanner } from './useDspConnectBanner';

const NIGHTFALL = {
  colors: [Color.BLACK, '#000020', '#000060', Color.BLUE],
  locations: [0, 0.4, 0.7, 1],
} as const;
const CLOSE_SIZE = 16;

export function DspConnectBanner() {
  const { t } = useLocalization();
  const { isVisible, isConnecting, providerUis, handleDismiss, handleConnect } = useDspConnectBanner();
  if (!isVisible) return null;

  const [first, ...others] = providerUis;
  const dismiss = async () => {
    await alert({
      title: t('dsp.dismissAlert.title'),
      message: t('dsp.dismissAlert.message'),
      buttons: [{ text: t('dsp.dismissAlert.confirm') }],
    });
    handleDismiss();
  };

  return (
    <View style={styles.card}>
      <LinearGradient {...NIGHTFALL} style={StyleSheet.absoluteFill} />
      <View style={styles.top}>
        <View style={styles.counterweight} />
        <OverlappingIcons icons={providerUis.map(({ icon }) => icon)} size={32} />
        <IconButton
          icon="closeX"
          size={CLOSE_SIZE}
          haptic="selection"
          hitSlop={14}
          accessibilityLabel={t('dsp.dismissAlert.title')}
          onPress={() => void dismiss()}
        />
      </View>
      <View style={styles.texts}>
        <OBText role="heading" variant="20BoldTitle" align="center">
          {first && others.length === 0
            ? t('dsp.connectBanner.title', { provider: first.name })
            : t('dsp.connectBanner.titleMultiple')}
        </OBText>
        <OBText color={Color.WHITE_80} align="center">
          {t('dsp.connectBanner.subtitle')}
        </OBText>
      </View>
      <ObluneMonoButton
        haptic="impactMedium"
        label={t('dsp.connectBanner.cta')}
        isLoading={isConnecting}
        onPress={() => void handleConnect()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 20,
    borderWidth: 1,
    borderColor: Color.WHITE_20,
    borderRadius: 20,
    borderCurve: 'continuous',
    overflow: 'hidden',
  },
  top: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  counterweight: { width: CLOSE_SIZE },
  texts: { gap: 4 },
});
