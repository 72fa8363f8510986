import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { GeneralErrorPlaceholder } from '#/components/placeholders/GeneralErrorPlaceholder';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { network } from '#/platform/network';
import { isOffline } from '#/platform/network/isOffline';
import { Color } from '#/theme/Color';

/**
 * Stands in for a screen that failed. One whose code didn't arrive appears by itself once the connection is
 * back.
 */
export function FailedScreen({ onRetry }: { onRetry(): void }) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (isOffline(network.current())) return network.subscribe((state) => !isOffline(state) && retry());
  }, []);
  return (
    <View style={styles.screen}>
      <View>
        <GeneralErrorPlaceholder title={t('common.errors.sorry')} onRetry={onRetry} />
        {navigation.canGoBack() && (
          // The screen's own header may have failed with it.
          <OBText variant="14BoldParagraph" align="center" onPress={navigation.goBack}>
            {t('common.back')}
          </OBText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    // With `flex`, nothing of it would be left in a sheet that is as high as its contents.
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'center',
    // There, the system's buttons lie over its foot.
    paddingVertical: 56,
    backgroundColor: Color.BLACK_90_SOLID,
  },
});
