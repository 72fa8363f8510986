import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { PhotosIcon } from '#/components/chats/composer/PhotosIcon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { PollIcon, TrackIcon } from './attachmentIcons';

interface Props {
  showPhotoIcon: boolean;
  showTrackIcon: boolean;
  showPollIcon: boolean;
  onPressPhoto(): void;
  onPressTrack(): void;
  onPressPoll(): void;
}

export function PostAttachmentBar({
  showPhotoIcon,
  showTrackIcon,
  showPollIcon,
  onPressPhoto,
  onPressTrack,
  onPressPoll,
}: Props) {
  const { t } = useLocalization();
  return (
    <View style={styles.bar}>
      {showPhotoIcon && (
        <AttachmentButton label={t('addMusicFeedPostStack.pickMedia.photo')} onPress={onPressPhoto}>
          <PhotosIcon />
        </AttachmentButton>
      )}
      {showTrackIcon && (
        <AttachmentButton label={t('addMusicFeedPostStack.pollPost.addTrack')} onPress={onPressTrack}>
          <TrackIcon />
        </AttachmentButton>
      )}
      {showPollIcon && (
        <AttachmentButton label={t('addMusicFeedPostStack.pollPost.songPoll')} onPress={onPressPoll}>
          <PollIcon />
        </AttachmentButton>
      )}
    </View>
  );
}

interface ButtonProps {
  label: string;
  children: ReactNode;
  onPress(): void;
}

const AttachmentButton = ({ label, children, onPress }: ButtonProps) => (
  <PressableOpacity accessibilityLabel={label} haptic="selection" hitSlop={6} onPress={onPress}>
    {children}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  // The icons' own margin ends at the edge of the text.
  bar: { flexDirection: 'row', gap: 12, marginLeft: -5 },
});
