import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { OBCurrency } from '#/components/credits/OBCurrency';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';
import { formatHandle } from '#/transformers/formatting/names';
import type { Supporter } from '#/transformers/item/supporter';

const HIT_SLOP_4 = { top: 4, bottom: 4, left: 4, right: 4 };

interface Props {
  supporter?: Pick<Supporter, 'handle' | 'picture' | 'avatarColourMix' | 'amountSpent'> | null;
  label: string;
  style?: StyleProp<ViewStyle>;
  /** With what they have given. */
  showBadge?: boolean;
  onPress?(): void;
}

/** Names a collector of note. */
export const SupporterInfoRow = ({ supporter, label, style, showBadge, onPress }: Props) => (
  <PressableOpacity
    haptic="selection"
    hitSlop={HIT_SLOP_4}
    disabled={!onPress}
    onPress={onPress}
    style={[styles.row, style]}
  >
    <OBText variant="12BoldParagraph" color={Color.WHITE_50} style={styles.label}>
      {label}
    </OBText>
    {supporter && (
      <View style={styles.person}>
        <Avatar
          size={18}
          imageAvatarProps={{ src: supporter.picture }}
          letterAvatarProps={{
            text: supporter.handle,
            fontSize: 8,
            avatarColourMix: supporter.avatarColourMix,
          }}
        />
        <OBText variant="12BoldParagraph" color={Color.WHITE_50} numberOfLines={1} style={styles.handle}>
          {formatHandle(supporter.handle)}
        </OBText>
        {showBadge && (
          <View style={styles.badge}>
            <OBCurrency.Amount variant="10MonoButton" color={Color.WHITE_95_SOLID} coinSize={8}>
              {supporter.amountSpent}
            </OBCurrency.Amount>
          </View>
        )}
      </View>
    )}
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  person: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { flexShrink: 0 },
  handle: { flexShrink: 1 },
  badge: { paddingHorizontal: 4, paddingVertical: 2, borderRadius: 4, backgroundColor: Color.BLUE },
});
