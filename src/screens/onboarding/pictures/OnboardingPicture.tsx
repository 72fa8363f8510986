import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon } from '#/components/icons/Icon';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import { ONBOARDING_PICTURE_HEIGHT, ONBOARDING_PICTURE_WIDTH } from './pictureMeasures';
import { isBusy, type OnboardingPictureState } from './pictureStates';

interface Props {
  name?: string | null;
  state: OnboardingPictureState;
  /** Only the one in the middle is bright; the others are dimmed. */
  isFocused: boolean;
  onAddPicture(): void;
  onDelete?(): void;
}

/** A slot for a picture, which looks there as it does on a profile's card. */
export function OnboardingPicture({ name, state, isFocused, onAddPicture, onDelete }: Props) {
  const { t } = useLocalization();
  const { status, image, failureReason } = state;
  const [loadedImage, setLoadedImage] = useState<string>();
  const isLoaded = image !== undefined && loadedImage === image;
  const isTile = !image && status !== 'loading';

  return (
    <View collapsable={false} style={[styles.slot, !isFocused && styles.dimmed]}>
      <PressableOpacity
        haptic="impactMedium"
        hitSlop={0}
        role={isTile ? 'button' : 'img'}
        accessibilityLabel={isTile ? t('uploadProfileImage.add') : (name ?? undefined)}
        onPress={isTile ? onAddPicture : undefined}
        style={[styles.picture, isTile && styles.tile]}
      >
        {isTile && (
          <View style={styles.badge}>
            <Icon name="uploadPlus" size={20} />
          </View>
        )}
        {image && (
          <ObluneImage
            source={image}
            onLoad={() => setLoadedImage(image)}
            style={{ width: ONBOARDING_PICTURE_WIDTH, height: ONBOARDING_PICTURE_HEIGHT }}
          />
        )}
        {isLoaded && <OnboardingPictureContent name={name} />}
        {!isTile && (!isLoaded || status === 'analyzing') && (
          <View style={[styles.waiting, isLoaded && styles.veil]}>
            <ObluneActivityIndicator />
          </View>
        )}
        {failureReason && <View style={styles.frame} />}
      </PressableOpacity>
      {image && !isBusy(state) && onDelete && (
        <IconFontButton
          icon="xBold"
          size={13}
          color={Color.ERROR_RED}
          accessibilityLabel={t('common.delete')}
          onPress={onDelete}
          style={styles.delete}
        />
      )}
    </View>
  );
}

const OnboardingPictureContent = ({ name }: { name?: string | null }) => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    <LinearGradient colors={[Color.BLACK_70, Color.TRANSPARENT]} style={styles.scrim} />
    <View style={styles.head}>
      <OBText variant="14BoldParagraph" color={Color.WHITE} numberOfLines={1}>
        {name}
      </OBText>
      <View style={[styles.fact, { width: 44 }]} />
      <View style={[styles.fact, { width: 28 }]} />
    </View>
    <View style={styles.foot}>
      <View style={[styles.line, { width: 64, opacity: 0.5 }]} />
      <View style={[styles.line, { width: 132 }]} />
      <View style={[styles.line, { width: 96 }]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  slot: { width: ONBOARDING_PICTURE_WIDTH, height: ONBOARDING_PICTURE_HEIGHT },
  dimmed: { opacity: 0.4 },
  picture: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  tile: { backgroundColor: '#E5E5E5' },
  badge: { ...disc(44), backgroundColor: Color.BLACK_90_SOLID },
  waiting: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: Color.WHITE_30 },
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 3,
    borderRadius: 24,
    borderCurve: 'continuous',
    borderColor: Color.RED,
  },
  delete: { ...disc(30), position: 'absolute', top: 8, right: 8, backgroundColor: Color.WHITE_95_SOLID },
  scrim: { height: '45%' },
  head: { position: 'absolute', top: 14, left: 14, right: 44, gap: 4 },
  fact: { height: 4, borderRadius: 2, backgroundColor: Color.UNNAMED_BLUE },
  foot: { position: 'absolute', left: 14, bottom: 14, gap: 5 },
  line: { height: 6, borderRadius: 3, opacity: 0.3, backgroundColor: Color.WHITE },
});
