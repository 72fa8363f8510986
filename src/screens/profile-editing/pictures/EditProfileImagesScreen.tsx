import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedRef } from 'react-native-reanimated';

import { HeaderSaveButton } from '#/components/header/HeaderSaveButton';
import { ScreenHeader } from '#/components/header/ScreenHeader';
import { Loaded } from '#/components/placeholders/Loaded';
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
import { SortableGrid } from '#/components/sortable-grid/SortableGrid';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { ProfileMediaStatus } from '#/api/oblune/graphql/generated';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import type { ProfilePictureWithResult } from '#/transformers/profile/profileMedia';
import { wait } from '#/utils/wait';
import { useEditProfileImagesScreen } from './useEditProfileImagesScreen';

const ROW_GAP = 12;

/** A new picture is measured before there is room for it. */
const GRID_GROWS_MS = 100;

/** The slot of the add tile. */
const ADD = 'add';
type Slot = ProfilePictureWithResult | typeof ADD;

export function EditProfileImagesScreen() {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const paddingBottom = useContentBottomPadding();
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const screen = useEditProfileImagesScreen();
  const { pictures, isAnalyzing, isSaving, hasMoreThanOneImage } = screen;
  const slots: Slot[] = screen.showPlaceholder ? [ADD, ...pictures] : pictures;

  const renderSlot = (slot: Slot) => {
    if (slot === ADD) {
      return (
        <SortableGrid.Handle mode="fixed-order">
          <AddProfileImage
            sizeVariant="large"
            isAnalyzing={isAnalyzing}
            disabled={isSaving}
            onSuccess={async (url) => {
              if (!(await screen.addImage(url))) return;
              await wait(GRID_GROWS_MS);
              // An animated reference outlives its view.
              if (navigation.isFocused()) scroller.current?.scrollToEnd();
            }}
            style={styles.tile}
          />
        </SortableGrid.Handle>
      );
    }
    const isMain = slot.url === screen.mainImageUrl;
    return (
      <SortableGrid.Handle mode={slot.status === ProfileMediaStatus.REJECTED ? 'fixed-order' : 'draggable'}>
        <CarouselProfileImage
          image={slot}
          isMainPicture={isMain}
          floatingLabel={isMain ? t('editProfileImages.profileChip.expanded') : undefined}
          onDelete={
            hasMoreThanOneImage && !isAnalyzing && !isSaving
              ? () => screen.markImageAsDeleted(slot.url)
              : undefined
          }
        />
      </SortableGrid.Handle>
    );
  };

  return (
    <View style={MainStyles.fill}>
      <ScreenHeader
        back={{}}
        options={{ title: t('editProfileImages.title') }}
        rightElement={<HeaderSaveButton save={screen.saveChanges} saving={isSaving} />}
      />
      <OBText align="center" color={Color.WHITE_50} style={styles.description}>
        {t('editProfileImages.description')}
      </OBText>
      <Animated.ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.content, { paddingBottom }]}
      >
        <Loaded
          of={screen.read}
          waiting={
            <View aria-busy style={styles.loading}>
              {Array.from({ length: IMAGES_PER_ROW }, (_, place) => (
                <Skeleton key={place} {...TILE} radius={16} />
              ))}
            </View>
          }
          isEmpty={() => false}
          empty={null}
        >
          {() => (
            <SortableGrid
              customHandle
              columns={IMAGES_PER_ROW}
              columnGap={COLUMN_GAP}
              rowGap={ROW_GAP}
              data={slots}
              keyExtractor={(slot) => (slot === ADD ? ADD : slot.url)}
              sortEnabled={hasMoreThanOneImage && !isAnalyzing && !isSaving}
              scrollableRef={scroller}
              overflow="visible"
              onDragEnd={({ data }) => void screen.reorderImagesList(data.filter((slot) => slot !== ADD))}
              renderItem={({ item }) => renderSlot(item)}
            />
          )}
        </Loaded>
      </Animated.ScrollView>
    </View>
  );
}

const TILE = { width: CAROUSEL_PROFILE_IMAGE_WIDTH, height: CAROUSEL_PROFILE_IMAGE_HEIGHT };

const styles = StyleSheet.create({
  description: { paddingHorizontal: PADDING_HORIZONTAL, paddingBottom: 12 },
  content: { flexGrow: 1, paddingTop: 20, paddingHorizontal: PADDING_HORIZONTAL },
  tile: TILE,
  loading: { flexDirection: 'row', gap: COLUMN_GAP },
});
