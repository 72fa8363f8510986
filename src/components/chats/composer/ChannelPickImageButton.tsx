import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { BUTTON_HEIGHT } from '#/components/chats/chatTheme';
import { useConversation } from '#/components/chats/ConversationContext';
import { CommonErrorsToast } from '#/components/notices/useErrorToast';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { LoggerService } from '#/core/logger/LoggerService';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useToast } from '#/hooks/toast/useToast';
import { imagePicker } from '#/platform/image-picker';
import type { PickedImage } from '#/platform/image-picker/types';
import { PhotosIcon } from './PhotosIcon';

const MOST_PHOTOS = 5;
const QUALITY = 0.5;

export function ChannelPickImageButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { composer } = useConversation();
  const { t } = useLocalization();
  const { showToast } = useToast();

  const fail = (error: Error) => {
    LoggerService.error('Error uploading images', { error });
    showToast({
      key: 'chat-photos-error',
      title: error.message || t('channel.error.uploadPhotos'),
      autodismiss: true,
      leading: CommonErrorsToast.Leading,
    });
  };

  const send = async () => {
    const photos = await imagePicker.pickImages({ limit: MOST_PHOTOS, quality: QUALITY });
    if (photos.length === 0) return;
    const attach = ({ uri, mimeType }: PickedImage) => ({
      image_url: uri,
      type: 'image',
      mime_type: mimeType,
      is_quick_message: false,
      file: { uri, mimeType },
    });
    await composer.sendPictures(Promise.all(photos).then((all) => all.map(attach)));
  };

  return (
    <PressableOpacity
      haptic="soft"
      accessibilityLabel={t('labels.sendPhotos')}
      hitSlop={8}
      onPress={() => void send().catch(fail)}
      style={[styles.button, style]}
    >
      <PhotosIcon />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: BUTTON_HEIGHT, height: BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
