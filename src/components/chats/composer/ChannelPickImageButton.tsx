import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { ObluneActivityIndicator } from '#/components/buttons/ObluneActivityIndicator';
import { BUTTON_HEIGHT } from '#/components/chats/chatTheme';
import { useConversation } from '#/components/chats/ConversationContext';
import { CommonErrorsToast } from '#/components/notices/useErrorToast';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useBusy } from '#/hooks/state/useBusy';
import { useToast } from '#/hooks/toast/useToast';
import { imagePicker } from '#/platform/image-picker';
import type { PickedImage } from '#/platform/image-picker/types';
import { PhotosIcon } from './PhotosIcon';

const MOST_PHOTOS = 5;
const QUALITY = 0.5;

export function ChannelPickImageButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { channel, composer } = useConversation();
  const { t } = useLocalization();
  const { showToast } = useToast();
  const { isBusy, run } = useBusy();

  const fail = (error: unknown, words?: string) => {
    LoggerService.error('Error uploading images', { error });
    showToast({
      key: 'chat-photos-error',
      title: words || t('channel.error.uploadPhotos'),
      autodismiss: true,
      leading: CommonErrorsToast.Leading,
    });
  };

  const upload = async (photos: readonly PickedImage[]) => {
    const addresses = await Promise.all(photos.map((photo) => channel.sendImage(photo)));
    return photos.map(({ mimeType }, place) => ({
      image_url: addresses[place]!.file,
      type: 'image',
      mime_type: mimeType,
      is_quick_message: false,
    }));
  };

  const press = async () => {
    const photos = await imagePicker
      .pickImages({ limit: MOST_PHOTOS, quality: QUALITY })
      .catch((error) => fail(error, error.message));
    if (!photos?.length) return;
    // Messages of the network and the service aren't meant for people.
    await run(() => composer.sendPictures(() => upload(photos)).catch((error) => fail(error)));
  };

  return (
    <PressableOpacity
      haptic="soft"
      accessibilityLabel={t('labels.sendPhotos')}
      disabled={isBusy}
      hitSlop={8}
      onPress={press}
      style={[styles.button, style]}
    >
      {isBusy ? <ObluneActivityIndicator size="small" /> : <PhotosIcon />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: BUTTON_HEIGHT, height: BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
