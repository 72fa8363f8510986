import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { Color } from '#/theme/Color';

interface Props {
  /** An emoji. */
  iconText: string;
  label: string;
  description: string;
  onPress(): void;
  style?: StyleProp<ViewStyle>;
}

export const MusicFeedPostCategoryButton = ({ iconText, label, description, onPress, style }: Props) => (
  <PressableOpacity
    accessibilityLabel={`${label}: ${description}`}
    haptic="selection"
    onPress={onPress}
    style={[styles.card, style]}
  >
    <OBText aria-hidden variant="32BoldParagraph">
      {iconText}
    </OBText>
    <View style={styles.texts}>
      <OBText variant="16BoldParagraph">{label}</OBText>
      <OBText variant="12RegularParagraph" color={Color.WHITE_50}>
        {description}
      </OBText>
    </View>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.BLACK_81_SOLID,
  },
  texts: { flex: 1, gap: 4 },
});
