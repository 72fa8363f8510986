import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconButton } from '#/components/icons/IconButton';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import type { NativeAdHandle } from '#/platform/ads';
import { transition, TransitionView } from '#/platform/transitions';
import { HEADER_HEIGHT } from '#/theme/layout';
import { AdPlaceholder } from './AdPlaceholder';
import { MREC } from './MREC';
import { NativeAd } from './NativeAd';

const CLOSABLE_AFTER_MS = 2000;
const NATIVE_AD_PATIENCE_MS = 5000;
const FADE = transition(['opacity'], 200);

/** An ad over the whole screen: one in the app's own layout, else a rectangle, else a card of ours. */
export function AdsScreen({ navigation, route }: ScreenProps<'Ads'>) {
  const { t } = useLocalization();
  const { top } = useVerticalInsets();
  const nativeAd = useRef<NativeAdHandle>(null);
  const [isNativeLoaded, setIsNativeLoaded] = useState(false);
  const [shown, setShown] = useState<'native' | 'rectangle' | 'placeholder'>('native');
  const [isClosable, setIsClosable] = useState(false);

  const giveUpNative = () => {
    nativeAd.current?.destroyAd();
    setShown('rectangle');
  };

  useEffect(() => {
    const timer = setTimeout(() => setIsClosable(true), CLOSABLE_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (isNativeLoaded) return;
    const timer = setTimeout(giveUpNative, NATIVE_AD_PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isNativeLoaded]);

  const close = () => {
    nativeAd.current?.destroyAd();
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <ObluneBlurView intensity={80} tint="dark" style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <TransitionView style={[FADE, { opacity: isClosable ? 1 : 0.2 }]}>
          <IconButton
            icon="closeX"
            size={20}
            accessibilityLabel={t('common.close')}
            disabled={!isClosable}
            onPress={close}
          />
        </TransitionView>
      </View>
      <View style={styles.ad}>
        {shown === 'native' && (
          <NativeAd
            nativeAdRef={nativeAd}
            updateStatusNativeLoaded={() => setIsNativeLoaded(true)}
            updateStatusNativeLoadFailed={giveUpNative}
          />
        )}
        {shown === 'rectangle' && (
          <MREC
            preloadedMRecId={route.params.preloadedMRecId}
            updateStatusMRecLoadFailed={() => setShown('placeholder')}
          />
        )}
        {shown === 'placeholder' && <AdPlaceholder />}
      </View>
    </ObluneBlurView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: {
    height: HEADER_HEIGHT,
    justifyContent: 'center',
    alignItems: 'flex-start',
    paddingHorizontal: 16,
  },
  ad: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingBottom: HEADER_HEIGHT },
});
