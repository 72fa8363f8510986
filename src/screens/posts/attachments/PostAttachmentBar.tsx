import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { PhotosIcon } from '#/components/chats/composer/PhotosIcon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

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

const SIZE = 32;

const LINE = { fill: 'none', stroke: Color.WHITE_95_SOLID, strokeWidth: 2, strokeLinecap: 'round' } as const;

const TrackIcon = () => (
  <Svg aria-hidden width={SIZE} height={SIZE} viewBox="0 0 32 32" opacity={0.8}>
    <Path d="M12 22V9.5L25 7V19.5" strokeLinejoin="round" {...LINE} />
    <Path d="M12 13.5L25 11" {...LINE} />
    <Path d="M12 22a3 3 0 1 1-6 0a3 3 0 0 1 6 0zM25 19.5a3 3 0 1 1-6 0a3 3 0 0 1 6 0z" {...LINE} />
  </Svg>
);

const PollIcon = () => (
  <Svg aria-hidden width={SIZE} height={SIZE} viewBox="0 0 32 32" opacity={0.8}>
    <Rect x={6} y={7} width={20} height={4} rx={2} fill={Color.WHITE_95_SOLID} />
    <Rect x={6} y={14} width={20} height={4} rx={2} fill={Color.WHITE_95_SOLID} />
    <Rect x={6} y={21} width={12} height={4} rx={2} fill={Color.WHITE_95_SOLID} />
  </Svg>
);

const styles = StyleSheet.create({
  // The icons' own margin ends at the edge of the text.
  bar: { flexDirection: 'row', gap: 12, marginLeft: -5 },
});
