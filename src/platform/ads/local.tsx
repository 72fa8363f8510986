import { useEffect, useEffectEvent, useImperativeHandle, useState, type PropsWithChildren } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

import { Color } from '#/theme/Color';
import { FontStyles } from '#/theme/FontStyles';
import { fetchTestAd, listen, playingAd, tell, type TestAd } from './testAds';
import type { Ads, MediumRectangleProps, NativeAdViewProps } from './types';

export { AdStage } from './AdStage';

let hasConsent = false;
const loaded = new Map<string, TestAd>();

export const adNetwork: Ads['adNetwork'] = {
  start: async () => ({ country: undefined, status: 'local' }),
  hasConsent: async () => hasConsent,
  setConsent(isGiven) {
    hasConsent = isGiven;
  },
  hasConsentPlatform: async () => false,
  showConsentPlatform: async () => null,
  showDebugger() {},
};

export const rewardedAds: Ads['rewardedAds'] = {
  load(adUnitId) {
    fetchTestAd(adUnitId).then(
      (ad) => {
        loaded.set(adUnitId, ad);
        tell({ type: 'loaded', ad });
      },
      (error: unknown) => tell({ type: 'failedToLoad', error }),
    );
  },
  isReady: async (adUnitId) => loaded.has(adUnitId),
  show(adUnitId) {
    const ad = loaded.get(adUnitId);
    loaded.delete(adUnitId);
    if (!ad || playingAd.current()) {
      return tell({ type: 'failedToDisplay', error: new Error('No ad can be shown now') });
    }
    playingAd.set(ad);
    tell({ type: 'displayed', ad });
  },
  listen,
};

interface AdPlace {
  adUnitId: string;
  onAdLoaded(ad: TestAd): void;
  onAdLoadFailed(reason: unknown): void;
  onAdRevenuePaid(ad: TestAd): void;
}

/** Loads an ad as soon as its place is there. */
function useTestAd({ adUnitId, ...place }: AdPlace) {
  const [ad, setAd] = useState<TestAd>();
  const show = useEffectEvent((found: TestAd) => {
    setAd(found);
    place.onAdLoaded(found);
    place.onAdRevenuePaid(found);
  });
  const fail = useEffectEvent(place.onAdLoadFailed);

  useEffect(() => {
    let isWanted = true;
    fetchTestAd(adUnitId).then(
      (found) => isWanted && show(found),
      (error) => isWanted && fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [adUnitId]);
  return ad;
}

const Words = ({ ad }: { ad: TestAd }) => (
  <>
    <Text style={styles.title}>{ad.title}</Text>
    <Text style={styles.text}>{ad.text}</Text>
  </>
);

export function MediumRectangle({ style, onAdClicked, ...props }: MediumRectangleProps) {
  const ad = useTestAd(props);
  return (
    <Pressable
      accessibilityRole="link"
      disabled={!ad}
      onPress={() => ad && onAdClicked(ad)}
      style={[styles.box, style]}
    >
      {ad && <Words ad={ad} />}
    </Pressable>
  );
}

function NativeAdFrame({
  style,
  children,
  ref,
  onAdClicked,
  onAdLoaded,
  ...props
}: PropsWithChildren<NativeAdViewProps>) {
  const ad = useTestAd({ ...props, onAdLoaded: (found) => onAdLoaded({ ...found, hasOptions: false }) });
  useImperativeHandle(ref, () => ({ destroyAd() {} }));
  return (
    <Pressable accessibilityRole="link" disabled={!ad} onPress={() => ad && onAdClicked(ad)} style={style}>
      {children}
    </Pressable>
  );
}

const word = (text: string) =>
  function AdText({ style }: { style?: StyleProp<TextStyle> }) {
    return <Text style={[styles.text, style]}>{text}</Text>;
  };

export const NativeAdPart: Ads['NativeAdPart'] = {
  Frame: NativeAdFrame,
  Icon: ({ style }) => <View style={[styles.box, style]} />,
  Title: word('Test ad'),
  Advertiser: word('Test network'),
  Options: () => null,
  Media: ({ style }) => <View style={[styles.box, style]} />,
  CallToAction: word('Learn more'),
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: 8, padding: 16, backgroundColor: Color.NIGHT },
  title: { ...FontStyles['20BoldParagraph'], color: Color.WHITE_95_SOLID },
  text: { ...FontStyles['14RegularParagraph'], color: Color.WHITE_80 },
});
