import { StyleSheet, View } from 'react-native';

import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { confirm } from '#/services/dialogs/confirm';
import { Color } from '#/theme/Color';
import { CAROUSEL_PROFILE_IMAGE_HEIGHT, CAROUSEL_PROFILE_IMAGE_WIDTH } from './pictureGrid';
import { remarkOn, type JudgedPicture } from './pictureRemarks';

interface Props {
  image: JudgedPicture;
  onDelete?(): void;
  /** Deleting it has consequences, so the person is asked first. */
  isMainPicture?: boolean;
  floatingLabel?: string;
}

/** One of the profile's pictures, with what the backend found in it. */
export function CarouselProfileImage({ image, onDelete, isMainPicture = false, floatingLabel }: Props) {
  const { t } = useLocalization();
  const remark = remarkOn(image);
  const hasFailed = !!image.failureReason;

  const confirmDelete = async () => {
    const isSure = await confirm({
      title: t('editProfileImages.delete.title'),
      message: t('editProfileImages.delete.description'),
      action: t('editProfileImages.delete.confirm'),
      cancelLabel: t('editProfileImages.delete.cancel'),
    });
    if (isSure) onDelete?.();
  };

  return (
    <View style={styles.tile}>
      <ObluneImage source={image.url} style={styles.picture} />
      {(hasFailed || image.warningReason) && (
        <View style={[styles.frame, { borderColor: hasFailed ? Color.RED : Color.YELLOW }]} />
      )}
      {!!floatingLabel && (
        <View style={styles.label}>
          <OBText variant="10MonoButton" transform="uppercase">
            {floatingLabel}
          </OBText>
        </View>
      )}
      {onDelete && (
        <IconFontButton
          icon="xBold"
          size={12}
          color={Color.ERROR_RED}
          accessibilityLabel={t('common.delete')}
          onPress={isMainPicture ? confirmDelete : onDelete}
          style={styles.delete}
        />
      )}
      {remark && (
        <ObluneBlurView isFlat style={styles.remark}>
          <OBText variant="10BoldParagraph" align="center">
            {t(remark.title)}
          </OBText>
          <OBText variant="10RegularParagraph" color={Color.WHITE_80} align="center">
            {t(remark.description)}
          </OBText>
        </ObluneBlurView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: CAROUSEL_PROFILE_IMAGE_WIDTH,
    height: CAROUSEL_PROFILE_IMAGE_HEIGHT,
    justifyContent: 'flex-end',
    padding: 8,
    overflow: 'hidden',
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  picture: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: CAROUSEL_PROFILE_IMAGE_WIDTH,
    height: CAROUSEL_PROFILE_IMAGE_HEIGHT,
  },
  frame: { ...StyleSheet.absoluteFill, borderWidth: 3, borderRadius: 16, borderCurve: 'continuous' },
  label: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 16,
    backgroundColor: Color.BLUE,
  },
  delete: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 9,
    borderRadius: 15,
    backgroundColor: Color.WHITE_95_SOLID,
  },
  remark: { gap: 2, padding: 8, overflow: 'hidden', borderRadius: 12 },
});
