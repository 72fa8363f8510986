import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { CrossFadeText } from '#/components/text/CrossFadeText';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { FrontCamera } from '#/platform/camera';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { FaceAndFingerOverlay } from './FaceAndFingerOverlay';
import { useTakePhotoScreen, type TakePhotoProps } from './useTakePhotoScreen';

export function TakePhotoScreen(props: TakePhotoProps) {
  const { t } = useLocalization();
  const paddingBottom = useFootPadding();
  const {
    cameraRef,
    isCameraOpen,
    onCameraOpened,
    image,
    processing,
    hasPermission,
    requestCameraPermission,
    takePhotoAndProcessIt,
  } = useTakePhotoScreen(props);

  return (
    <View style={[styles.screen, { paddingBottom }]}>
      <OBText variant="18BoldParagraph" align="center" style={styles.description}>
        {t('verification.takePhoto.description')}
      </OBText>
      <View style={styles.camera}>
        {image ? (
          <Animated.View entering={FadeIn.duration(300)} style={MainStyles.fill}>
            <ObluneImage source={image} transition={0} style={MainStyles.fill} />
          </Animated.View>
        ) : (
          hasPermission && (
            <>
              <FrontCamera ref={cameraRef} onOpened={onCameraOpened} style={MainStyles.fill} />
              <FaceAndFingerOverlay />
              <LinearGradient
                pointerEvents="none"
                colors={[Color.TRANSPARENT, Color.BLACK_60]}
                style={styles.instruction}
              >
                <OBText variant="12BoldParagraph" color={Color.WHITE} align="center">
                  {t('verification.takePhoto.instruction')}
                </OBText>
              </LinearGradient>
            </>
          )
        )}
      </View>
      <View style={styles.control}>
        {processing ? (
          <ReadOut role="status" style={styles.progress}>
            <CrossFadeText label={processing} variant="14BoldParagraph" />
            <ObluneActivityIndicator size="small" />
          </ReadOut>
        ) : (
          <ObluneMonoButton
            size="large"
            colorVariant="blue"
            label={t(`verification.takePhoto.button.${hasPermission ? 'takePhoto' : 'enableCamera'}`)}
            disabled={hasPermission && !isCameraOpen}
            onPress={hasPermission ? takePhotoAndProcessIt : requestCameraPermission}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 16, paddingHorizontal: 16 },
  description: { paddingHorizontal: 24 },
  camera: {
    flex: 1,
    overflow: 'hidden',
    borderRadius: 20,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK,
  },
  instruction: { position: 'absolute', bottom: 0, left: 0, right: 0, padding: 16, paddingTop: 40 },
  control: { minHeight: 45, justifyContent: 'center' },
  progress: { gap: 8 },
});
