import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { AddProfileImage } from '#/components/profile-pictures/AddProfileImage';
import { MAX_PROFILE_PICTURES } from '#/components/profile-pictures/pictureGrid';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useStripEnd } from '#/hooks/lists/useStripEnd';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useProfilePicturesWithResults } from '#/hooks/profile-pictures/useProfilePicturesWithResults';
import { useProfileUploadedPictureAnalysisResult } from '#/hooks/profile-pictures/useProfileUploadedPictureAnalysisResult';
import { useUpdateProfilePictures } from '#/hooks/profile-pictures/useUpdateProfilePictures';
import { useReadState } from '#/hooks/query/useReadState';
import { useBusy } from '#/hooks/state/useBusy';
import { useActiveProfile } from '#/hooks/user/useUser';
import { openInTab } from '#/navigation/openInTab';
import { dispatchNativeCommand } from '#/platform/nativeCommand';
import { reportFailure } from '#/services/toast/reportFailure';
import { Color } from '#/theme/Color';
import { mergeResults } from '#/transformers/profile/pictureDraft';

const TILE = { width: 80, height: 120, borderRadius: 12 };

const editPictures = () => openInTab('EditProfileImages');

/** The profile's pictures at a glance, with a tile that adds one. */
export function ProfileImages() {
  const { t } = useLocalization();
  const scroller = useRef<ScrollView>(null);
  const keepEnd = useStripEnd(scroller);
  const isGrowing = useRef(false);
  const { profilePicturesWithResults: judged, setProfilePicturesWithResults } =
    useProfilePicturesWithResults();
  const analysis = useProfileUploadedPictureAnalysisResult();
  const isKnown = analysis.data !== undefined;
  const isWaiting = useReadState(analysis) === 'waiting';
  const stored = useActiveProfile()?.pictures ?? [];
  const { addProfilePicture } = useUpdateProfilePictures();
  const { isBusy: isAnalyzing, run } = useBusy();

  const pictures =
    isKnown || judged.length > 0 ? judged : stored.map((url) => ({ url, failureReason: undefined }));

  const add = (url: string) =>
    run(async () => {
      try {
        const results = await addProfilePicture(url);
        isGrowing.current = true;
        setProfilePicturesWithResults((draft) => mergeResults(draft, results));
      } catch (error) {
        reportFailure(
          '[Pictures] A picture could not be added',
          { error },
          t('editProfileImages.save.error'),
        );
      }
    });

  const showAdded = (width: number) => {
    keepEnd.onContentSizeChange(width);
    if (isGrowing.current) dispatchNativeCommand(() => scroller.current?.scrollToEnd());
    isGrowing.current = false;
  };

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={scroller}
        {...keepEnd}
        onContentSizeChange={showAdded}
        horizontal
        keyboardShouldPersistTaps="handled"
        scrollEnabled={pictures.length > 2}
        showsHorizontalScrollIndicator={false}
        style={styles.scroller}
        contentContainerStyle={styles.tiles}
      >
        {isKnown && pictures.length < MAX_PROFILE_PICTURES && (
          <AddProfileImage isAnalyzing={isAnalyzing} onSuccess={(url) => void add(url)} style={styles.add} />
        )}
        {isWaiting && pictures.length === 0 && (
          <Skeleton width={TILE.width} height={TILE.height} radius={TILE.borderRadius} />
        )}
        {pictures.map(({ url, failureReason }, place) => (
          <PressableOpacity
            key={url}
            haptic="selection"
            accessibilityLabel={`${t('editProfile.editPhoto')} ${place + 1}`}
            onPress={editPictures}
          >
            <ObluneImage source={url} transition={300} style={styles.picture} />
            {place === 0 && (
              <View style={styles.main}>
                <OBText variant="10BoldParagraph">★</OBText>
              </View>
            )}
            {failureReason && (
              <View style={styles.refused}>
                <OBText variant="24BoldParagraph">⚠️</OBText>
              </View>
            )}
          </PressableOpacity>
        ))}
      </ScrollView>
      <PressableOpacity haptic="selection" hitSlop={14} onPress={editPictures}>
        <OBText variant="14BoldParagraph" color="#6699FF">
          {t('editProfile.editPhoto')}
        </OBText>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { alignItems: 'center', gap: 12 },
  scroller: { alignSelf: 'stretch', flexGrow: 0 },
  tiles: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  add: { ...TILE, aspectRatio: undefined, backgroundColor: Color.WHITE_10 },
  picture: { ...TILE, backgroundColor: Color.WHITE_10 },
  main: {
    position: 'absolute',
    left: 4,
    bottom: 4,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Color.BLUE,
  },
  refused: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: TILE.borderRadius,
    borderColor: Color.RED,
  },
});
