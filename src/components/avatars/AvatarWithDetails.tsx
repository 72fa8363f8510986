import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ObluneImage } from '#/components/images/ObluneImage';
import { MusicScoreSmallLabel } from '#/components/tags/MusicScoreSmallLabel';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { AvatarWithOnlineStatus } from './AvatarWithOnlineStatus';

interface Props {
  topText?: string;
  bottomText?: string | null;
  picture?: string | null;
  handle?: string;
  avatarColourMix?: number | null;
  isOnline?: boolean | null;
  profileId?: number;
  hasMusicScore?: boolean;
  formattedMusicScore?: string;
  /** A small square picture before the bottom text. */
  bottomPicture?: string | null;
  /** In place of the bottom text. */
  bottom?: ReactNode;
  /** Stands behind the top text. */
  chatRoomTag?: ReactNode;
  height?: number;
}

/** The row that shows a person wherever people are listed. */
export function AvatarWithDetails({
  topText,
  bottomText,
  picture,
  handle = topText,
  avatarColourMix,
  isOnline,
  profileId,
  hasMusicScore,
  formattedMusicScore,
  bottomPicture,
  bottom,
  chatRoomTag,
  height = 48,
}: Props) {
  return (
    <View style={styles.row}>
      <AvatarWithOnlineStatus
        size={height}
        isOnline={isOnline}
        imageAvatarProps={{ src: picture }}
        letterAvatarProps={{ text: handle, avatarColourMix }}
      />
      <View style={styles.texts}>
        {/* Otherwise Android moves the name between two views as a list reuses its row, which can crash. */}
        <View collapsable={false} style={[styles.line, !!chatRoomTag && styles.fitting]}>
          <View style={[styles.line, styles.shrink, !!chatRoomTag && styles.besideTag]}>
            <OBText variant="14BoldParagraph" numberOfLines={1} style={styles.shrink}>
              {topText}
            </OBText>
            <MusicScoreSmallLabel
              profileId={profileId}
              hasMusicScore={hasMusicScore}
              formattedMusicScore={formattedMusicScore}
            />
          </View>
          {chatRoomTag}
        </View>
        {bottom}
        {(bottomText || bottomPicture) && (
          <View style={styles.line}>
            {bottomPicture && <ObluneImage source={bottomPicture} style={styles.bottomPicture} />}
            <OBText
              variant="12RegularParagraph"
              color={Color.WHITE_80}
              numberOfLines={1}
              style={styles.shrink}
            >
              {bottomText}
            </OBText>
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flexShrink: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // A tag that doesn't fit is left out, rather than squeezing the name or the score.
  fitting: { flexWrap: 'wrap', height: 22, marginVertical: -2.5, overflow: 'hidden' },
  besideTag: { height: 22 },
  shrink: { flexShrink: 1 },
  bottomPicture: { width: 16, height: 16, borderRadius: 2 },
});
