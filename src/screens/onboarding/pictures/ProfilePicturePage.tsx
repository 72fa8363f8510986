import { ScrollView, StyleSheet, View } from 'react-native';

import { FormButtonContainer } from '#/components/auth-form/FormButtonContainer';
import { ANIMATED_BUTTON_BOTTOM_SPACING, ANIMATED_BUTTON_HEIGHT } from '#/components/auth-form/formLayout';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { IconFont } from '#/components/icons/IconFont';
import { VectorAnimation } from '#/components/media/VectorAnimation';
import { SortableGrid } from '#/components/sortable-grid/SortableGrid';
import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFrame } from '#/platform/frame';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { OnboardingContainer } from '../frame/OnboardingContainer';
import type { PageProps } from '../pages';
import { OnboardingPicture } from './OnboardingPicture';
import { ONBOARDING_PICTURE_HEIGHT, ONBOARDING_PICTURE_WIDTH, SLOT_GAP, SLOT_STEP } from './pictureMeasures';
import { textsOf } from './pictureStates';
import { useProfilePicturePage } from './useProfilePicturePage';

const BUTTON_LABELS = {
  retry: 'onboarding.chooseProfilePicture.buttonRetry',
  uploadAgain: 'onboarding.chooseProfilePicture.buttonUploadAgain',
  upload: 'onboarding.chooseProfilePicture.buttonUpload',
} as const;

const BUTTON_ROOM = ANIMATED_BUTTON_BOTTOM_SPACING + ANIMATED_BUTTON_HEIGHT;
/** Room above and below the pictures for one that is being dragged. */
const STRIP_PADDING = 20;

export function ProfilePicturePage({ active }: PageProps) {
  const { t } = useLocalization();
  const { bottom } = useVerticalInsets();
  const page = useProfilePicturePage();
  const { focusedImage } = page;
  const { title, description } = textsOf(focusedImage, page.images.length > 0);

  return (
    <OnboardingContainer
      screen="ProfilePicture"
      title={{ hidden: true }}
      nextHidden={page.shouldHideContinueButton}
      onNext={page.onNext}
    >
      <View style={[styles.content, { marginBottom: bottom + BUTTON_ROOM }]}>
        {page.isStartingScreen ? <SamplePictures active={active} /> : <PictureStrip page={page} />}
        <Appearing key={title} style={styles.texts}>
          <ReadOut role="status">
            <OBText variant="24BoldTitle" align="center">
              {title && t(title)}
            </OBText>
          </ReadOut>
          <OBText color={Color.WHITE_50} align="center">
            {description && t(description)}
          </OBText>
        </Appearing>
        {page.showUploadButton && (
          <ObluneMonoButton
            size="large"
            haptic="selection"
            label={t(BUTTON_LABELS[page.buttonType])}
            onPress={page.openImageUploadActionSheet}
            style={focusedImage.failureReason && { backgroundColor: Color.RED }}
          />
        )}
      </View>
      {page.shouldHideContinueButton && (
        <FormButtonContainer>
          <WhatToAvoid />
        </FormButtonContainer>
      )}
    </OnboardingContainer>
  );
}

function PictureStrip({ page }: { page: ReturnType<typeof useProfilePicturePage> }) {
  const { width } = useFrame();
  const { images, placeholder, focusedImage, name } = page;
  return (
    <ScrollView
      horizontal
      ref={page.listRef}
      scrollEnabled={!page.isLoadingOrAnalyzing}
      showsHorizontalScrollIndicator={false}
      snapToInterval={SLOT_STEP}
      decelerationRate="fast"
      scrollEventThrottle={16}
      onScroll={page.handleScroll}
      style={styles.strip}
      contentContainerStyle={[styles.slots, { paddingHorizontal: width / 2 - ONBOARDING_PICTURE_WIDTH / 2 }]}
    >
      {images.length > 0 && (
        <View style={{ width: images.length * SLOT_STEP - SLOT_GAP }}>
          <SortableGrid
            rows={1}
            rowHeight={ONBOARDING_PICTURE_HEIGHT}
            columnGap={SLOT_GAP}
            data={images}
            keyExtractor={({ image, status }) => image ?? status}
            sortEnabled={images.length > 1 && !page.isLoadingOrAnalyzing}
            onDragEnd={page.onDragEnd}
            renderItem={({ item, index }) => (
              <OnboardingPicture
                name={name}
                state={item}
                isFocused={item === focusedImage}
                onAddPicture={() => page.onPressEmptyPlace(index)}
                onDelete={page.isLoadingOrAnalyzing ? undefined : () => page.removeImage(index)}
              />
            )}
          />
        </View>
      )}
      {placeholder && (
        <OnboardingPicture
          name={name}
          state={placeholder}
          isFocused={placeholder === focusedImage}
          onAddPicture={() => page.onPressEmptyPlace(images.length)}
        />
      )}
    </ScrollView>
  );
}

const SamplePictures = ({ active }: { active: boolean }) => (
  <View style={styles.samples}>
    {active && <VectorAnimation source={require('#/assets/motion/add_a_photo.json')} style={styles.fill} />}
  </View>
);

function WhatToAvoid() {
  const { t } = useLocalization();
  return (
    <View style={styles.hint}>
      <IconFont name="close" size={16} color={[Color.RED, Color.WHITE]} />
      <View>
        <OBText variant="12BoldParagraph" color={Color.PINK}>
          {t('onboarding.chooseProfilePicture.suggestion.title')}
        </OBText>
        <OBText variant="10RegularParagraph" color={Color.WHITE_50}>
          {t('onboarding.chooseProfilePicture.suggestion.description')}
        </OBText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', gap: 24 },
  strip: {
    flexGrow: 0,
    width: '100%',
    height: ONBOARDING_PICTURE_HEIGHT + 2 * STRIP_PADDING,
    marginVertical: -STRIP_PADDING,
  },
  slots: { alignItems: 'center', gap: SLOT_GAP },
  texts: { minHeight: 54, gap: 8, paddingHorizontal: 32 },
  samples: { width: '100%', aspectRatio: 1179 / 510 },
  fill: { flex: 1 },
  hint: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_5,
  },
});
