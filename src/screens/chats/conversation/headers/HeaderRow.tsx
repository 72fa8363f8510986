import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '#/components/header/BackButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import type { HapticPattern } from '#/platform/haptics';
import { Color } from '#/theme/Color';
import { HEADER_HEIGHT } from '#/theme/layout';

interface Props {
  picture: ReactNode;
  name: string;
  nameColor?: string;
  /** After the name. */
  badge?: ReactNode;
  subtitle?: string;
  haptic?: HapticPattern;
  onPress?(): void;
  back(): void;
  menu?: ReactNode;
}

/** The row that all headers of conversations have. */
export const HeaderRow = ({
  picture,
  name,
  nameColor,
  badge,
  subtitle,
  haptic,
  onPress,
  back,
  menu,
}: Props) => (
  <View style={styles.row}>
    <BackButton onPress={back} />
    <PressableOpacity
      haptic={haptic}
      accessibilityLabel={[name, subtitle].filter(Boolean).join(', ')}
      disabled={!onPress}
      onPress={onPress}
      style={styles.title}
    >
      {picture}
      <View style={styles.texts}>
        <View style={styles.name}>
          <OBText variant="16BoldParagraph" color={nameColor} numberOfLines={1} style={styles.shrinking}>
            {name}
          </OBText>
          {badge}
        </View>
        {!!subtitle && (
          <OBText variant="12RegularParagraph" color={Color.WHITE_50} numberOfLines={1}>
            {subtitle}
          </OBText>
        )}
      </View>
    </PressableOpacity>
    {menu}
  </View>
);

const styles = StyleSheet.create({
  row: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingRight: 16 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingRight: 12 },
  texts: { flex: 1 },
  name: { flexDirection: 'row', alignItems: 'center' },
  shrinking: { flexShrink: 1 },
});
