import { useAtomValue } from 'jotai';
import { useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View, type NativeSyntheticEvent, type TextStyle } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import {
  AVATAR_SIZE_ON_INPUT,
  BUTTON_HEIGHT,
  PADDING_VERTICAL_ON_INPUT,
  SEND_MESSAGE_BUTTON_WIDTH,
} from '#/components/chats/chatTheme';
import { useConversation } from '#/components/chats/ConversationContext';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { useChannelState } from '#/hooks/chats/useChannelState';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { keyboard, onEnter } from '#/platform/keyboard';
import type { Suggestion } from '#/services/chats/composer/createMessageComposer';
import { IsMessageMenuShownAtom } from '#/states/Chat/messageMenuAtoms';
import { Color } from '#/theme/Color';
import { getFieldFont, getTextHeight } from '#/theme/FontStyles';
import { ChannelPickImageButton } from './ChannelPickImageButton';
import { ChannelReplyPreview } from './ChannelReplyPreview';
import { ChannelSendMessageButton } from './ChannelSendMessageButton';
import { createSenderData } from '#/transformers/chat-channel/createSenderData';
import { MentionSuggestions } from './MentionSuggestions';

const ADDITIONAL_TEXT_INPUT_PROPS = { maxLength: 20_000 };
const MOST_LINES = 6;
const ROOM_AROUND_LINE = (BUTTON_HEIGHT - getTextHeight(15)) / 2;

export function ChannelMessageInput() {
  const { t } = useLocalization();
  const { channel, composer } = useConversation();
  const { text, caret, quotedMessage, suggestions } = useSyncExternalStore(
    composer.subscribe,
    composer.current,
  );
  const me = useChannelState(channel, (state) => state.membership);
  const profile = useActiveProfile();
  const inputRef = useRef<ObluneTextInputHandle>(null);
  const [active, setActive] = useState(-1);
  const [known, setKnown] = useState(suggestions);
  if (known !== suggestions) {
    setKnown(suggestions);
    setActive(-1);
  }

  const isMenuShown = useAtomValue(IsMessageMenuShownAtom);
  useEffect(() => {
    if (quotedMessage && !isMenuShown) inputRef.current?.focus();
  }, [quotedMessage, isMenuShown]);

  const choose = (suggestion: Suggestion) => {
    composer.choose(suggestion);
    inputRef.current?.focus();
  };
  const send = () => {
    if (!me) return;
    // A message that fails says so in the list and can be sent again there.
    composer.send({ oblune_data: createSenderData(me) }).catch(() => undefined);
  };
  const closeReply = () => {
    if (text === '') keyboard.dismiss();
    composer.quote(null);
  };
  /** Keys of a real keyboard: a phone's own never sends arrows. */
  const handleKey = (event: NativeSyntheticEvent<{ key: string }>) => {
    const { key } = event.nativeEvent;
    const step = { ArrowUp: -1, ArrowDown: 1 }[key];
    const isChoice = active >= 0 && (key === 'Enter' || key === 'Tab');
    if (step)
      setActive((active + step + suggestions.length + (active < 0 && step < 0 ? 1 : 0)) % suggestions.length);
    if (isChoice) choose(suggestions[active]!);
    if (key === 'Escape') composer.closeSuggestions();
    if (step || isChoice || key === 'Escape') event.preventDefault();
    else onEnter(send)?.(event);
  };

  return (
    <View>
      {suggestions.length > 0 && (
        <MentionSuggestions suggestions={suggestions} active={active} onChoose={choose} />
      )}
      <View style={styles.box}>
        {quotedMessage && <ChannelReplyPreview message={quotedMessage} onClose={closeReply} />}
        <View style={styles.row}>
          <View style={styles.avatar}>
            <Avatar
              size={AVATAR_SIZE_ON_INPUT}
              imageAvatarProps={{ src: profile?.picture }}
              letterAvatarProps={{
                text: profile?.handle,
                fontSize: 20,
                avatarColourMix: profile?.avatarColourMix ?? 1,
              }}
            />
          </View>
          <ObluneTextInput
            {...ADDITIONAL_TEXT_INPUT_PROPS}
            ref={inputRef}
            multiline
            value={text}
            selection={caret === null ? undefined : { start: caret, end: caret }}
            placeholder={t('newMessage.input.placeholder')}
            placeholderTextColor={Color.WHITE_50}
            aria-label={t('newMessage.input.placeholder')}
            onChangeText={composer.setText}
            onSelectionChange={composer.releaseCaret}
            onKeyPress={suggestions.length > 0 ? handleKey : onEnter(send)}
            style={styles.input}
          />
        </View>
        {text === '' ? (
          <ChannelPickImageButton style={styles.button} />
        ) : (
          <ChannelSendMessageButton disabled={!me} onPress={send} style={styles.button} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: 12,
    paddingVertical: PADDING_VERTICAL_ON_INPUT,
    paddingHorizontal: 8,
    borderRadius: 24,
    borderCurve: 'continuous',
    backgroundColor: Color.WHITE_10_SOLID,
  },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  avatar: { marginBottom: (BUTTON_HEIGHT - AVATAR_SIZE_ON_INPUT) / 2 },
  input: {
    flex: 1,
    ...getFieldFont('15RegularParagraph'),
    paddingVertical: ROOM_AROUND_LINE,
    maxHeight: MOST_LINES * getTextHeight(15) + 2 * ROOM_AROUND_LINE,
    marginRight: SEND_MESSAGE_BUTTON_WIDTH + 4,
    // Browsers let a field grow with its text only if they are asked to.
    fieldSizing: 'content',
  } as TextStyle,
  button: { position: 'absolute', right: 8, bottom: PADDING_VERTICAL_ON_INPUT },
});
