import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { FormTitle } from '#/components/auth-form/FormTitle';
import { DspConnectionProvider } from '#/api/oblune/graphql/generated';
import { ObluneActionButton } from '#/components/buttons/ObluneActionButton';
import { getDspProviderUi } from '#/components/music-services/dspProviderUi';
import { OverlappingIcons } from '#/components/music-services/OverlappingIcons';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { canConnect } from '#/hooks/music-services/canConnect';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { openOverTabs } from '#/navigation/openOverTabs';

const ICONS = [DspConnectionProvider.Spotify, DspConnectionProvider.AppleMusic]
  .filter(canConnect)
  .flatMap((provider) => getDspProviderUi(provider)?.icon ?? []);

export function ConnectMusicSheetScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const paddingBottom = useFormSheetBottomPadding();
  const connect = () => {
    navigation.goBack();
    openOverTabs('SettingsMusicProvider');
  };

  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <OBText variant="14BoldParagraph" align="center">
        {t('dsp.connectSheet.friends')}
      </OBText>
      <View style={styles.middle}>
        <OverlappingIcons icons={ICONS} size={48} />
        <FormTitle title={t('dsp.connectSheet.title')} description={t('dsp.connectBanner.subtitle')} />
      </View>
      <ObluneActionButton haptic="selection" label={t('dsp.connectBanner.cta')} onPress={connect} />
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 32, paddingHorizontal: 16, paddingTop: 32 },
  middle: { alignItems: 'center', gap: 16 },
});
