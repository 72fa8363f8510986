import { useEffect, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Platform,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextInputProps,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { IconFontButton } from '#/components/icons/IconFontButton';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { KEEPS_FOCUS } from '#/platform/keyboard';
import { Appearing } from '#/platform/transitions/Appearing';
import { Color } from '#/theme/Color';
import { MAKE_ROOM } from '#/theme/motion';
import { ObluneTextInput, type ObluneTextInputHandle } from './ObluneTextInput';

export interface CancelableTextInputProps extends Omit<TextInputProps, 'ref'> {
  inputRef?: Ref<ObluneTextInputHandle>;
  leadingIcon?: ReactNode;
  /** Stands beside the field while it has the focus; empties the field and leaves it. */
  cancelLabel?: string;
  clearable?: boolean;
  /** Emptying the field also leaves it, except in browsers, where people type on. */
  leavesWhenCleared?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The field that people search with. */
export function CancelableTextInput({
  inputRef,
  value,
  onChangeText,
  leadingIcon,
  cancelLabel,
  clearable,
  leavesWhenCleared,
  containerStyle,
  style,
  ...props
}: CancelableTextInputProps) {
  const { t } = useLocalization();
  const ownRef = useRef<ObluneTextInputHandle>(null);
  const { isFocused, focus, blur } = useLingeringFocus();
  useImperativeHandle(inputRef, () => ownRef.current as ObluneTextInputHandle, []);

  const empty = () => {
    ownRef.current?.clear();
    onChangeText?.('');
  };
  const cancel = () => {
    empty();
    ownRef.current?.blur();
  };

  return (
    <View {...KEEPS_FOCUS} onFocus={focus} onBlur={blur} style={[styles.row, containerStyle]}>
      <Animated.View layout={MAKE_ROOM} style={styles.grow}>
        <Pressable
          accessible={false}
          tabIndex={-1}
          style={styles.box}
          onPress={() => ownRef.current?.focus()}
        >
          {leadingIcon}
          <ObluneTextInput
            aria-label={props.placeholder}
            returnKeyType="search"
            autoCorrect={false}
            {...props}
            ref={ownRef}
            value={value}
            onChangeText={onChangeText}
            style={[styles.text, style]}
          />
          {clearable && !!value && (
            <IconFontButton
              icon="close"
              size={20}
              color={Color.WHITE_50}
              accessibilityLabel={t('labels.clearText')}
              onPress={() => {
                empty();
                if (leavesWhenCleared && Platform.OS !== 'web') ownRef.current?.blur();
                else ownRef.current?.focus();
              }}
            />
          )}
        </Pressable>
      </Animated.View>
      {isFocused && !!cancelLabel && (
        <Appearing>
          <PressableOpacity
            role="button"
            haptic="selection"
            hitSlop={14}
            aria-label={cancelLabel}
            onPress={cancel}
          >
            <OBText variant="14BoldParagraph">{cancelLabel}</OBText>
          </PressableOpacity>
        </Appearing>
      )}
    </View>
  );
}

const LINGER_MS = 200;

/** Focus that outlasts the press that ends it, so that buttons beside a field can still be pressed. */
function useLingeringFocus() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isFocused, setIsFocused] = useState(false);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    isFocused,
    focus() {
      clearTimeout(timer.current);
      setIsFocused(true);
    },
    blur() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setIsFocused(false), LINGER_MS);
    },
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  grow: { flex: 1 },
  box: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 30,
    backgroundColor: Color.WHITE_10,
  },
  text: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
});
