import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FormTitle } from '#/components/auth-form/FormTitle';
import { ObluneTabButton } from '#/components/buttons/ObluneTabButton';
import { Icon } from '#/components/icons/Icon';
import { getDspProviderUi } from '#/components/music-services/dspProviderUi';
import { OBText } from '#/components/text/OBText';
import { isUntold } from '#/core/session/currentSession';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { useDspDisconnect } from './useDspDisconnect';

type Props = ScreenProps<'ConfirmDisconnectMusicProvider'>;

export function ConfirmDisconnectMusicProviderScreen({ route }: Props) {
  const { provider } = route.params;
  const { t } = useLocalization();
  const { verticalInset } = useVerticalInsets();
  const goBack = useGoBack();
  const { isPending, mutateAsync } = useDspDisconnect();
  const ui = getDspProviderUi(provider);
  const isKnown = ui !== undefined;
  // An empty screen would have no way out.
  useEffect(() => {
    if (!isKnown) goBack();
  }, [isKnown, goBack]);
  if (!ui) return null;

  // Whoever hasn't been told why it failed sees how it stands.
  const disconnect = () =>
    mutateAsync({ input: { provider } }).then(goBack, (error: unknown) => isUntold(error) && goBack());

  return (
    <View style={[styles.screen, verticalInset]}>
      <View style={styles.content}>
        <OBText aria-hidden variant="48BoldTitle">
          {'\u26A0\uFE0F'}
        </OBText>
        <FormTitle
          title={t('settings.musicProvider.confirmDisconnect.title')}
          description={t('settings.musicProvider.confirmDisconnect.description')}
          style={styles.texts}
        />
        <View style={styles.card}>
          <Icon name={ui.icon} size={24} />
          <OBText variant="16BoldParagraph" style={MainStyles.fill}>
            {ui.name}
          </OBText>
          <OBText variant="14BoldParagraph" color={Color.ERROR_RED_LIGHT}>
            {t('settings.musicProvider.delete')}
          </OBText>
        </View>
      </View>
      <View style={styles.actions}>
        <ObluneTabButton
          size="large"
          colorVariant="secondary"
          haptic="selection"
          label={t('settings.musicProvider.confirmDisconnect.cancel')}
          disabled={isPending}
          style={MainStyles.fill}
          onPress={goBack}
        />
        <ObluneTabButton
          size="large"
          colorVariant="danger"
          haptic="impactMedium"
          label={t('settings.musicProvider.confirmDisconnect.confirm')}
          isLoading={isPending}
          style={MainStyles.fill}
          onPress={() => void disconnect()}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 16, backgroundColor: Color.BLACK_90_SOLID },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  texts: { gap: 8, paddingHorizontal: 0 },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  actions: { flexDirection: 'row', gap: 8 },
});
