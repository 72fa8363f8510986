import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { LoopingVideo } from '#/components/media/LoopingVideo';
import { VideoPlayerErrorBoundary } from '#/components/media/VideoPlayerErrorBoundary';
import { useFrame } from '#/platform/frame';
import { Color } from '#/theme/Color';
import { SHORT_SCREEN } from '#/theme/layout';

const HEIGHT_TO_WIDTH = 1560 / 720;
const FOOT_HEIGHT = 236;

/** Short phones cut off the upper part, so that both faces stay in the picture, and show no dark foot. */
export function LandingVideo() {
  const { width, height } = useFrame();
  const sceneHeight = Math.max(height, width * HEIGHT_TO_WIDTH);
  return (
    <VideoPlayerErrorBoundary logMessage="Landing video player failed to initialise">
      <View style={[styles.scene, height < SHORT_SCREEN && styles.atFoot, { height: sceneHeight }]}>
        <Image aria-hidden source={require('#/assets/images/landing.webp')} style={styles.picture} />
        <LoopingVideo
          source={require('#/assets/videos/landing.mp4')}
          contentFit="cover"
          style={styles.picture}
        />
      </View>
      {height >= SHORT_SCREEN && (
        <LinearGradient
          colors={[Color.TRANSPARENT, Color.BLACK_90]}
          locations={[0, 0.7]}
          style={[styles.foot, { opacity: Math.min(1, (sceneHeight - height) / 100) }]}
        />
      )}
    </VideoPlayerErrorBoundary>
  );
}

const styles = StyleSheet.create({
  scene: { position: 'absolute', top: 0, left: 0, right: 0 },
  atFoot: { top: 'auto', bottom: -16 },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0, height: FOOT_HEIGHT },
  // The browser keeps a video at its own size unless it is told otherwise.
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
