import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { UserSignedAssetType } from '#/api/oblune/graphql/generated';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { Icon } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useUserImageUploadActionSheet } from '#/hooks/profile-pictures/useUserImageUploadActionSheet';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';

interface Props {
  onSuccess(url: string): void;
  isAnalyzing?: boolean;
  disabled?: boolean;
  sizeVariant?: 'small' | 'large';
  style?: StyleProp<ViewStyle>;
}

const ICON_SIZES = { small: 20, large: 30 };

export function AddProfileImage({
  onSuccess,
  isAnalyzing = false,
  disabled = false,
  sizeVariant = 'small',
  style,
}: Props) {
  const { t } = useLocalization();
  const { openImageUploadActionSheet, isUploading } = useUserImageUploadActionSheet({
    userAssetType: UserSignedAssetType.Profile,
    onSuccess,
  });
  const isBusy = isUploading || isAnalyzing;
  const icon = ICON_SIZES[sizeVariant];

  return (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={t('uploadProfileImage.add')}
      aria-busy={isBusy}
      disabled={isBusy || disabled}
      onPress={openImageUploadActionSheet}
      style={[styles.tile, style]}
    >
      <View style={[disc(2 * icon), styles.disc]}>
        {isBusy ? (
          <ObluneActivityIndicator size="small" theme="light" />
        ) : (
          <Icon name="plusRounded" size={icon} color={Color.BLACK} />
        )}
      </View>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    aspectRatio: 2 / 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  disc: { backgroundColor: Color.WHITE_95_SOLID },
});
