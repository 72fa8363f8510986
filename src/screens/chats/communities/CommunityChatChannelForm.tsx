import { StyleSheet, View, type TextStyle } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { ChatChannelTypeBadge, type ChannelVisibility } from '#/components/chats/ChatChannelTypeBadge';
import { EDGE_FADE_HEIGHT } from '#/components/effects/EdgeFade';
import { ObluneBlurView } from '#/components/effects/ObluneBlurView';
import { Icon } from '#/components/icons/Icon';
import { ObluneImage } from '#/components/images/ObluneImage';
import { FieldStyles, TextInput } from '#/components/inputs/TextInput';
import { Strip } from '#/components/lists/Strip';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { openOverTabs } from '#/navigation/openOverTabs';
import { KeyboardAwareScrollView } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { disc } from '#/theme/layout';
import type { CommunityChatChannelFormArtist } from '#/transformers/chat-channel/communityChannelForm';
import { getProfileColourId } from '#/utils/profileColours';
import { CommunityChatChannelError } from './CommunityChatChannelError';
import { ConditionsSection } from './ConditionsSection';
import type { useCommunityChatChannelForm } from './useCommunityChatChannelForm';

interface Props extends ReturnType<typeof useCommunityChatChannelForm> {
  primaryArtistId?: number;
  visibility: ChannelVisibility;
  /** The form can't be changed while it is being sent. */
  isSaving: boolean;
  paddingBottom: number;
}

/** All that a community channel says of itself, and who may join it. */
export function CommunityChatChannelForm({
  form,
  setForm,
  displayedImage,
  isUploading,
  uploadLibrarySelectedImage,
  handleRemoveArtist,
  errorMessage,
  handleTryAgain,
  primaryArtistId,
  visibility,
  isSaving,
  paddingBottom,
}: Props) {
  const { t } = useLocalization();
  const goBack = useGoBack();
  if (errorMessage)
    return (
      <CommunityChatChannelError errorMessage={errorMessage} onTryAgain={handleTryAgain} onCancel={goBack} />
    );
  return (
    <KeyboardAwareScrollView
      bottomOffset={EDGE_FADE_HEIGHT}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      pointerEvents={isSaving ? 'none' : 'auto'}
      style={styles.scrolling}
      contentContainerStyle={[styles.form, { paddingBottom }]}
    >
      <ChannelImage
        image={displayedImage}
        isUploading={isUploading}
        onPress={() => void uploadLibrarySelectedImage()}
      />
      <ChatChannelTypeBadge type={visibility} />
      <View style={styles.fields}>
        <TextInput
          isComposing
          label={t('createCommunityChatChannel.nameLabel')}
          placeholder={t('createCommunityChatChannel.namePlaceholder')}
          autoCapitalize="sentences"
          value={form.name}
          onChangeText={(name) => setForm((latest) => ({ ...latest, name }))}
        />
        <TextInput
          multiline
          label={t('createCommunityChatChannel.aboutLabel')}
          placeholder={t('createCommunityChatChannel.aboutPlaceholder')}
          textAlignVertical="top"
          style={styles.about}
          value={form.description}
          onChangeText={(description) => setForm((latest) => ({ ...latest, description }))}
        />
      </View>
      <View style={styles.artists}>
        <OBText variant="12BoldParagraph" color={Color.WHITE_50}>
          {t('createCommunityChatChannel.relatedArtistsLabel')}
        </OBText>
        <Strip style={styles.strip} contentContainerStyle={styles.tiles}>
          {form.artists.map((artist) => (
            <CommunityChatChannelArtistItem
              key={artist.id}
              artist={artist}
              onRemove={artist.id === primaryArtistId ? undefined : () => handleRemoveArtist(artist.id)}
            />
          ))}
          <PressableOpacity
            haptic="selection"
            accessibilityLabel={t('createCommunityChatChannelSelectArtists.headerTitle')}
            onPress={() => openOverTabs('CreateCommunityChatChannelSelectArtists')}
            style={styles.tile}
          >
            <View style={styles.add}>
              <Icon name="plusRounded" size={24} />
            </View>
            <OBText variant="12RegularParagraph">{t('createCommunityChatChannel.addArtist')}</OBText>
          </PressableOpacity>
        </Strip>
      </View>
      <ConditionsSection />
    </KeyboardAwareScrollView>
  );
}

export function CommunityChatChannelFormSkeleton() {
  const { t } = useLocalization();
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={styles.form}>
      <Skeleton width={IMAGE} height={IMAGE} radius={16} />
      <Skeleton width={76} height={28} radius="round" />
      <View style={styles.fields}>
        {[48, 62].map((height) => (
          <View key={height} style={FieldStyles.field}>
            <Skeleton width={40} height={14} />
            <Skeleton height={height} radius={12} />
          </View>
        ))}
      </View>
      <View style={styles.artists}>
        <Skeleton width={90} height={14} />
        <View style={styles.tile}>
          <Skeleton width={AVATAR} height={AVATAR} radius="round" />
        </View>
      </View>
    </View>
  );
}

interface ImageProps {
  image?: string | null;
  isUploading: boolean;
  onPress(): void;
}

function ChannelImage({ image, isUploading, onPress }: ImageProps) {
  const { t } = useLocalization();
  const icon = isUploading ? <ObluneActivityIndicator size="small" /> : <Icon name="edit" size={14} />;
  return (
    <PressableOpacity
      haptic="selection"
      accessibilityLabel={t('createCommunityChatChannel.uploadImageTitle')}
      aria-busy={isUploading}
      disabled={isUploading}
      onPress={onPress}
      style={styles.image}
    >
      {image ? (
        <>
          <ObluneImage source={image} style={StyleSheet.absoluteFill} />
          <ObluneBlurView intensity={20} style={[styles.badge, styles.corner]}>
            {icon}
          </ObluneBlurView>
        </>
      ) : (
        <View style={styles.badge}>
          {icon}
          <OBText variant="12BoldParagraph">{t('createCommunityChatChannel.upload')}</OBText>
        </View>
      )}
    </PressableOpacity>
  );
}

interface ArtistProps {
  artist: CommunityChatChannelFormArtist;
  /** Missing for those who can't be removed. */
  onRemove?(): void;
}

function CommunityChatChannelArtistItem({ artist: { name, picture }, onRemove }: ArtistProps) {
  const { t } = useLocalization();
  return (
    <PressableOpacity
      haptic="selection"
      disabled={!onRemove}
      accessibilityLabel={onRemove ? `${t('common.remove')} ${name}` : name}
      onPress={onRemove}
      style={styles.tile}
    >
      <Avatar
        size={AVATAR}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: name, fontSize: 24, avatarColourMix: getProfileColourId(name) }}
      />
      {onRemove && (
        <View style={styles.remove}>
          <Icon name="xRounded" size={20} />
        </View>
      )}
      <OBText variant="12RegularParagraph" numberOfLines={1}>
        {name}
      </OBText>
    </PressableOpacity>
  );
}

const AVATAR = 54;
const IMAGE = 120;

const styles = StyleSheet.create({
  scrolling: { flex: 1 },
  form: { alignItems: 'center', gap: 24, paddingTop: 8, paddingHorizontal: 16 },
  image: {
    width: IMAGE,
    height: IMAGE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  badge: {
    minWidth: 28,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    overflow: 'hidden',
    borderRadius: 14,
  },
  corner: { position: 'absolute', right: 8, bottom: 8 },
  fields: { alignSelf: 'stretch', gap: 16 },
  // Browsers let a field grow with its text only if they are asked to.
  about: { minHeight: 60, fieldSizing: 'content' } as TextStyle,
  artists: { alignSelf: 'stretch', gap: 8 },
  strip: { marginHorizontal: -16 },
  tiles: { gap: 8, paddingHorizontal: 16 },
  tile: { width: 70, alignItems: 'center', gap: 6 },
  add: { ...disc(AVATAR), backgroundColor: Color.WHITE_10 },
  remove: { position: 'absolute', top: -2, right: 4 },
});
