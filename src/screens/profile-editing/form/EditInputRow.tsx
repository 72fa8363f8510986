import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

interface Props {
  fieldName: string;
  iconName?: IconName;
  children: ReactNode;
}

export const EditInputRow = ({ fieldName, iconName, children }: Props) => (
  <View style={styles.row}>
    {iconName && <Icon name={iconName} size={16} style={styles.icon} />}
    <OBText variant="14BoldParagraph">{fieldName}</OBText>
    <View style={styles.value}>{children}</View>
  </View>
);

interface PressableRowProps {
  fieldName: string;
  value?: string | null;
  onPress(): void;
}

/** A line whose value is chosen on another screen. */
export function PressableInputRow({ fieldName, value, onPress }: PressableRowProps) {
  const { t } = useLocalization();
  const shown = value || t('editProfile.add');
  return (
    <PressableOpacity
      haptic="selection"
      hitSlop={HIT_SLOP}
      accessibilityLabel={`${fieldName}, ${shown}`}
      onPress={onPress}
      style={styles.row}
    >
      <OBText variant="14BoldParagraph">{fieldName}</OBText>
      <OBText
        variant="14RegularParagraph"
        color={Color.WHITE_50}
        align="right"
        numberOfLines={1}
        style={styles.value}
      >
        {shown}
      </OBText>
    </PressableOpacity>
  );
}

const HIT_SLOP = { top: 8, bottom: 8, left: 16, right: 16 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 28 },
  icon: { marginRight: 8 },
  value: { flex: 1, marginLeft: 16 },
});
