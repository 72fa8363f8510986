import { useState, type Ref } from 'react';
import { StyleSheet, View, type TextStyle } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useDraft } from '#/hooks/inputs/useDraft';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { whenVerified } from '#/navigation/whenVerified';
import { onEnter } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import { ChannelSendMessageButton } from '../composer/ChannelSendMessageButton';

const LONGEST_MESSAGE = 500;
const ONE_LINE = 44;

interface Props {
  /** Under which the text is kept. */
  draft: string;
  /** An answer of false says that it wasn't sent. */
  onSubmit(text: string): unknown;
  minInputHeight?: number;
  /** Whoever gets it is only written to by verified people. */
  isPrivate?: boolean;
  /** Also while there is no text: the caller decides what that means. */
  alwaysShowSendButton?: boolean;
  /** Whether the field waits until the text has been sent. Without it, it is free at once for the next. */
  isSending?: boolean;
  inputRef?: Ref<ObluneTextInputHandle>;
  placeholder?: string;
}

/** Writes a message where no conversation is open. In a sheet the sheet follows the keyboard. */
export function MessageInput({
  draft,
  onSubmit,
  isPrivate = false,
  minInputHeight = ONE_LINE,
  alwaysShowSendButton = false,
  isSending,
  inputRef,
  placeholder,
}: Props) {
  const { t } = useLocalization();
  const profile = useActiveProfile();
  const label = placeholder ?? t('newMessage.input.sheetPlaceholder');
  const [text, setText, send, isOnItsWay] = useDraft(draft);
  const [contentHeight, setContentHeight] = useState(0);

  const isLoading = isSending || isOnItsWay;

  const submit = () => void send(text, () => onSubmit(text), isSending === undefined ? 'goesOn' : 'stays');
  const press = () => {
    if (isLoading || (!alwaysShowSendButton && !text.trim())) return;
    if (isPrivate) whenVerified(submit);
    else submit();
  };

  return (
    <View style={[styles.row, { minHeight: minInputHeight }]}>
      <Avatar
        size={28}
        imageAvatarProps={{ src: profile?.picture }}
        letterAvatarProps={{
          text: profile?.handle ?? '',
          fontSize: 18,
          avatarColourMix: profile?.avatarColourMix ?? 1,
        }}
      />
      <ObluneTextInput
        ref={inputRef}
        multiline
        maxLength={LONGEST_MESSAGE}
        autoComplete="off"
        autoCorrect={false}
        autoCapitalize="none"
        value={text}
        placeholder={label}
        aria-label={label}
        onChangeText={(next) => isSending || setText(next)}
        onKeyPress={onEnter(press)}
        onContentSizeChange={({ nativeEvent }) => setContentHeight(nativeEvent.contentSize.height)}
        style={styles.input}
      />
      <ChannelSendMessageButton
        show={alwaysShowSendButton || isSending || text !== ''}
        isLoading={isLoading}
        onPress={press}
        style={contentHeight > ONE_LINE && styles.low}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10,
  },
  input: {
    ...getFieldFont('15RegularParagraph'),
    flex: 1,
    minWidth: 0,
    maxHeight: 80,
    fieldSizing: 'content',
  } as TextStyle,
  low: { alignSelf: 'flex-end' },
});
