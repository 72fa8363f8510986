import { useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';
import { LoggerService } from '#/core/logger/LoggerService';
import { AppConstants } from '#/core/settings/AppConstants';
import { NativeAdPart, type NativeAdHandle } from '#/platform/ads';
import { Color } from '#/theme/Color';
import { Font } from '#/theme/FontStyles';
import { createAdReports } from './trackAd';

interface Props {
  nativeAdRef: Ref<NativeAdHandle>;
  updateStatusNativeLoaded(): void;
  updateStatusNativeLoadFailed(): void;
}

const reports = createAdReports('NATIVE', {
  loaded: 'Native Ad loaded:',
  clicked: 'Native Ad clicked:',
  paid: 'Native Ad revenue paid:',
});
const USUAL_RATIO = 16 / 9;

/** An ad in the app's own layout; the network fills its parts. */
export function NativeAd({ nativeAdRef, updateStatusNativeLoaded, updateStatusNativeLoadFailed }: Props) {
  const [area, setArea] = useState({ width: 0, height: 0 });
  const [ratio, setRatio] = useState(USUAL_RATIO);
  const [hasOptions, setHasOptions] = useState(false);
  const mediaWidth = Math.min(area.width, area.height * ratio);
  const media = { width: mediaWidth, height: mediaWidth / ratio };

  return (
    <VideoPlayerErrorBoundary logMessage="Native Ad component rendering error:" fallback={<Shape />}>
      <NativeAdPart.Frame
        ref={nativeAdRef}
        adUnitId={AppConstants.appLovinNativeAdUnitId}
        onAdLoaded={(ad) => {
          reports.loaded(ad);
          setRatio(ad.mediaAspectRatio || USUAL_RATIO);
          setHasOptions(ad.hasOptions);
          updateStatusNativeLoaded();
        }}
        onAdLoadFailed={(error) => {
          LoggerService.debug('Native Ad failed to load:', { error });
          reports.failed();
          updateStatusNativeLoadFailed();
        }}
        onAdClicked={reports.clicked}
        onAdRevenuePaid={reports.paid}
        style={styles.ad}
      >
        <View style={styles.content}>
          <View style={styles.header}>
            <VideoPlayerErrorBoundary
              logMessage="Native Ad IconView rendering error:"
              fallback={<View style={styles.icon} />}
            >
              <NativeAdPart.Icon style={styles.icon} />
            </VideoPlayerErrorBoundary>
            <View style={styles.texts}>
              <NativeAdPart.Title style={styles.title} />
              <NativeAdPart.Advertiser style={styles.advertiser} />
            </View>
            {hasOptions && <NativeAdPart.Options style={styles.options} />}
          </View>
          <View style={styles.area} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
            <VideoPlayerErrorBoundary
              logMessage="Native Ad MediaView rendering error:"
              fallback={<View style={media} />}
            >
              <NativeAdPart.Media style={media} />
            </VideoPlayerErrorBoundary>
          </View>
        </View>
        <NativeAdPart.CallToAction style={styles.action} />
      </NativeAdPart.Frame>
    </VideoPlayerErrorBoundary>
  );
}

/** A static outline for when the ad can't be drawn. */
const Shape = () => (
  <View style={styles.ad}>
    <View style={styles.content}>
      <View style={styles.header}>
        <View style={styles.icon} />
        <View style={styles.texts}>
          <View style={[styles.bar, { height: 20 }]} />
          <View style={[styles.bar, { height: 16 }]} />
        </View>
      </View>
      <View style={[styles.area, styles.bar]} />
    </View>
    <View style={[styles.bar, { width: 200, height: 40, borderRadius: 20 }]} />
  </View>
);

const styles = StyleSheet.create({
  ad: { width: 300, flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  content: { flex: 1, width: '100%', gap: 40 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 60, height: 60, borderRadius: 8, backgroundColor: Color.GRAY },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: Font.BOLD, fontSize: 16, color: Color.WHITE_95_SOLID },
  advertiser: { fontFamily: Font.REGULAR, fontSize: 12, color: Color.WHITE_80 },
  options: { width: 20, height: 20 },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  action: {
    fontFamily: Font.BOLD,
    fontSize: 16,
    paddingHorizontal: 80,
    paddingVertical: 12.5,
    borderRadius: 20,
    overflow: 'hidden',
    color: Color.WHITE_95_SOLID,
    backgroundColor: Color.BLUE,
  },
  bar: { borderRadius: 4, backgroundColor: Color.WHITE_10 },
});
