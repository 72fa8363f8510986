import { useRef } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Icon, type IconName } from '#/components/icons/Icon';
import {
  ObluneTextInput,
  type ObluneTextInputHandle,
  type ObluneTextInputProps,
} from '#/components/inputs/ObluneTextInput';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { Color } from '#/theme/Color';

export interface EditInputRowProps extends ObluneTextInputProps {
  fieldName: string;
  iconName?: IconName;
}

/** A line whose value is written in it. */
export function EditInputRow({ fieldName, iconName, style, ...props }: EditInputRowProps) {
  const { t } = useLocalization();
  const field = useRef<ObluneTextInputHandle>(null);
  return (
    <Pressable
      {...KEEPS_FOCUS}
      accessible={false}
      tabIndex={-1}
      hitSlop={HIT_SLOP}
      onPress={() => field.current?.focus()}
      style={styles.row}
    >
      {iconName && <Icon name={iconName} size={16} style={styles.icon} />}
      <OBText variant="14BoldParagraph">{fieldName}</OBText>
      <ObluneTextInput
        aria-label={fieldName}
        placeholder={t('editProfile.add')}
        placeholderTextColor={Color.WHITE_80}
        {...props}
        ref={field}
        style={[styles.value, styles.input, style]}
      />
    </Pressable>
  );
}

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
  input: { minWidth: 0, paddingVertical: 4, color: Color.WHITE_50, textAlign: 'right' },
});
