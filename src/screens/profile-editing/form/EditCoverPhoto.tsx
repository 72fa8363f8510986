import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useUserImageUpload } from '#/hooks/media-upload/useUserImageUpload';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

interface Props {
  image: string | null;
  /** Gets the address of each uploaded cover. */
  onSuccess(url: string): void;
  /** Gets each attempt, which resolves to false when it fails. */
  onUpload(upload: Promise<boolean>): void;
  label: string;
}

const SIZE = { width: 1800, height: 1200 };

export function EditCoverPhoto({ image, onSuccess, onUpload, label }: Props) {
  const [isShown, setIsShown] = useState(!image);
  const { imageProfile, uploadLibrarySelectedImage } = useUserImageUpload({
    ...SIZE,
    userAssetType: UserSignedAssetType.Profile,
    quality: 1,
    defaultImage: image,
    onSuccess,
  });

  return (
    <View style={styles.cover}>
      <ObluneImage
        source={imageProfile.image}
        optimizedSize="sm"
        onLoadEnd={() => setIsShown(true)}
        style={styles.picture}
      />
      <PressableOpacity
        haptic="selection"
        accessibilityLabel={label}
        aria-busy={imageProfile.isLoading}
        disabled={imageProfile.isLoading}
        onPress={() => onUpload(uploadLibrarySelectedImage())}
      >
        <ObluneBlurView intensity={20} style={styles.glass}>
          {imageProfile.isLoading || !isShown ? (
            <ObluneActivityIndicator size="small" />
          ) : (
            <Icon name="edit" size={20} />
          )}
        </ObluneBlurView>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { aspectRatio: 1.5, alignItems: 'center', justifyContent: 'center' },
  picture: {
    ...StyleSheet.absoluteFill,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  glass: { ...disc(44), overflow: 'hidden' },
});
