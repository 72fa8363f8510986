import { LinearGradient } from 'expo-linear-gradient';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useFootPadding } from '#/components/auth-form/formLayout';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { AddProfileImage } from '#/components/profile-pictures/AddProfileImage';
import { CarouselProfileImage } from '#/components/profile-pictures/CarouselProfileImage';
import {
  CAROUSEL_PROFILE_IMAGE_HEIGHT,
  CAROUSEL_PROFILE_IMAGE_WIDTH,
  COLUMN_GAP,
  IMAGES_PER_ROW,
  PADDING_HORIZONTAL,
} from '#/components/profile-pictures/pictureGrid';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { useConfirmYourPhotoScreen, type ConfirmYourPhotoProps } from './useConfirmYourPhotoScreen';
import { VerificationBanner } from './VerificationBanner';

/** The last row clears the floating button. */
const BUTTON_ROOM = 64;

export function ConfirmYourPhotoScreen(props: ConfirmYourPhotoProps) {
  const { t } = useLocalization();
  const paddingBottom = useFootPadding();
  const screen = useConfirmYourPhotoScreen(props);

  return (
    <View style={MainStyles.fill}>
      <View style={styles.banner}>
        <VerificationBanner look="orange">
          {t(
            screen.hasValidImage || !screen.isListKnown
              ? 'verification.confirmYourPhoto.descriptionHasValid'
              : 'verification.confirmYourPhoto.descriptionNoneSelectedInvalidOnly',
          )}
        </VerificationBanner>
      </View>
      {screen.hasFailed ? (
        <ErrorPlaceholder onRetry={screen.reload} />
      ) : (
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: paddingBottom + BUTTON_ROOM }}
        >
          {screen.isListKnown ? <PictureGrid {...screen} /> : <WaitingGrid />}
        </ScrollView>
      )}
      <LinearGradient
        pointerEvents="box-none"
        colors={[Color.TRANSPARENT, Color.BLACK_90_SOLID]}
        locations={[0, 0.5]}
        style={[styles.foot, { paddingBottom }]}
      >
        <ObluneMonoButton
          size="large"
          colorVariant="blue"
          label={t(
            `verification.confirmYourPhoto.button.${screen.hasSelectedImage ? 'enabled' : 'disabled'}`,
          )}
          disabled={screen.continueButtonDisabled}
          onPress={screen.goToTakePhotoScreen}
        />
      </LinearGradient>
    </View>
  );
}

function PictureGrid({
  placeholderAndImages,
  selectedImage,
  setSelectedImage,
  isAnalyzing,
  addImage,
}: ReturnType<typeof useConfirmYourPhotoScreen>) {
  const { t } = useLocalization();
  return (
    <View role="radiogroup" style={styles.grid}>
      {placeholderAndImages.map((image, index) => {
        if (!image) {
          return (
            <AddProfileImage
              key="add"
              sizeVariant="large"
              isAnalyzing={isAnalyzing}
              onSuccess={addImage}
              style={styles.tile}
            />
          );
        }
        const isSelected = image.url === selectedImage?.url;
        return (
          <PressableOpacity
            key={image.url}
            role="radio"
            aria-checked={isSelected}
            accessibilityLabel={t('verification.confirmYourPhoto.photo', { number: index + 1 })}
            haptic="selection"
            disabled={isAnalyzing || !!image.failureReason}
            onPress={() => setSelectedImage(image.url)}
          >
            <CarouselProfileImage
              image={image}
              floatingLabel={isSelected ? t('verification.confirmYourPhoto.selected') : undefined}
            />
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const WaitingGrid = () => (
  <View aria-busy style={styles.grid}>
    {Array.from({ length: IMAGES_PER_ROW }, (_, index) => (
      <Skeleton
        key={index}
        width={CAROUSEL_PROFILE_IMAGE_WIDTH}
        height={CAROUSEL_PROFILE_IMAGE_HEIGHT}
        radius={16}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  banner: { paddingHorizontal: PADDING_HORIZONTAL, paddingBottom: 16 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: COLUMN_GAP, paddingHorizontal: PADDING_HORIZONTAL },
  tile: { width: CAROUSEL_PROFILE_IMAGE_WIDTH, height: CAROUSEL_PROFILE_IMAGE_HEIGHT },
  foot: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    paddingTop: 16,
    paddingHorizontal: PADDING_HORIZONTAL,
  },
});
