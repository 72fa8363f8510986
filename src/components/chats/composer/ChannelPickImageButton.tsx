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

  const fail = (error: unknown, title = t('channel.error.uploadPhotos')) => {
    LoggerService.error('Error uploading images', { error });
    showToast({
      key: 'chat-photos-error',
      title,
      autodismiss: true,
      leading: CommonErrorsToast.Leading,
    });
  };

  const attachReadable = async (photos: Promise<PickedImage>[]) => {
    const outcomes = await Promise.allSettled(photos);
    const unread = outcomes.find((outcome) => outcome.status === 'rejected');
    const read = outcomes.flatMap((outcome) => (outcome.status === 'fulfilled' ? [outcome.value] : []));
    if (read.length === 0) throw unread?.reason;
    if (unread) fail(unread.reason, t('channel.error.unreadPhotos'));
    return read.map(({ uri, mimeType }) => ({
      image_url: uri,
      type: 'image',
      mime_type: mimeType,
      is_quick_message: false,
      file: { uri, mimeType },
    }));
  };

  const send = async () => {
    const photos = await imagePicker.pickImages({ limit: MOST_PHOTOS, quality: QUALITY });
    if (photos.length > 0) await composer.sendPictures(attachReadable(photos));
  };

  return (
    <PressableOpacity
      haptic="soft"
      accessibilityLabel={t('labels.sendPhotos')}
      hitSlop={8}
      onPress={() => void send().catch((error) => fail(error))}
      style={[styles.button, style]}
    >
      <PhotosIcon />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { minWidth: BUTTON_HEIGHT, height: BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
