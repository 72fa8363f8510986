import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import type { TextVariant } from '#/theme/FontStyles';
import {
  LEADERBOARD_COLUMN_WIDTHS as COLUMNS,
  LEADERBOARD_ENTRY_ITEM_IMAGE_SIZE as IMAGE_SIZE,
  LEADERBOARD_ENTRY_ITEM_VERTICAL_PADDING as VERTICAL_PADDING,
  LEADERBOARD_HORIZONTAL_PADDING as HORIZONTAL_PADDING,
} from './leaderboardLayout';

export interface LeaderboardEntryProps {
  ranking: string;
  rankingTextVariant?: TextVariant;
  picture?: string | null;
  avatarColourMix?: number;
  name?: string;
  score: number;
  formattedTime: string;
  /** The person's own row. */
  highlighted?: boolean;
  /** Of the person's own row. */
  backgroundColor?: string;
  isDarkMode?: boolean;
}

export function LeaderboardEntryItem({
  ranking,
  rankingTextVariant = '14BoldParagraph',
  picture,
  avatarColourMix,
  name = '',
  score,
  formattedTime,
  highlighted = false,
  backgroundColor,
  isDarkMode = false,
}: LeaderboardEntryProps) {
  const color = highlighted && !isDarkMode ? Color.BLACK_90_SOLID : Color.WHITE_95_SOLID;
  return (
    <View style={[styles.row, highlighted && [styles.own, { backgroundColor }]]}>
      <View style={COLUMNS.rank}>
        <OBText variant={rankingTextVariant} color={color} numberOfLines={1} adjustsFontSizeToFit>
          {ranking}
        </OBText>
      </View>
      <View style={[COLUMNS.fan, styles.fan]}>
        <Avatar
          size={IMAGE_SIZE}
          imageAvatarProps={{ src: picture }}
          letterAvatarProps={{ text: name, fontSize: 32, avatarColourMix }}
        />
        <OBText variant="14BoldParagraph" color={color} numberOfLines={1} style={styles.name}>
          {name}
        </OBText>
      </View>
      <OBText color={color} align="right" numberOfLines={1} style={[styles.figures, COLUMNS.score]}>
        {score}
      </OBText>
      <OBText color={color} align="right" numberOfLines={1} style={[styles.figures, COLUMNS.time]}>
        {formattedTime}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: HORIZONTAL_PADDING,
    paddingVertical: VERTICAL_PADDING,
  },
  own: {
    marginHorizontal: 8,
    paddingHorizontal: 8,
    paddingVertical: 8,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
  fan: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 8 },
  name: { flex: 1 },
  figures: { fontVariant: ['tabular-nums'] },
});
