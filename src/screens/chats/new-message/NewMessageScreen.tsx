import { StackActions } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View, type TextStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { Avatar } from '#/components/avatars/Avatar';
import { QuickMessageRow } from '#/components/chats/quick-messages/QuickMessageRow';
import { DEFAULT_QUICK_MESSAGES } from '#/components/chats/quick-messages/quickMessages';
import { MessageSubmitButton } from '#/components/chats/sending/MessageSubmitButton';
import {
  firstMessageDraft,
  useSendPrivateChatChannelRequest,
} from '#/components/chats/sending/useSendPrivateChatChannelMessageSafe';
import { ObluneTextInput, type ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { NotFoundPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Loaded } from '#/components/placeholders/Loaded';
import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useDraft } from '#/hooks/inputs/useDraft';
import { useRoomForKeyboard } from '#/hooks/inputs/useRoomForKeyboard';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useAdjustedBottomTabBarHeight } from '#/hooks/navigation/useAdjustedBottomTabBarHeight';
import { useBottomTabBarHeight } from '#/hooks/navigation/useBottomTabBarHeight';
import { useFloatingButton } from '#/hooks/navigation/useFloatingRoom';
import { useGoBack } from '#/hooks/navigation/useGoBack';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { useBusy } from '#/hooks/state/useBusy';
import { navigateToProfile } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { whenVerified } from '#/navigation/whenVerified';
import { onEnter } from '#/platform/keyboard';
import { draftOf } from '#/services/changes/draftOf';
import { writeOn } from '#/services/chats/composer/composerOf';
import { reportFailure } from '#/services/toast/reportFailure';
import { Color } from '#/theme/Color';
import { getFieldFont } from '#/theme/FontStyles';
import { MainStyles } from '#/theme/layout';
import { ChannelMutedNotice } from '../conversation/footer/ChannelMutedNotice';
import { HeaderRow } from '../conversation/headers/HeaderRow';

const SPACE_BELOW = 12;
/** The greetings and one line of the field. */
const FOOT_HEIGHT = 87;

/** Writes the first message to somebody. It starts the conversation, which replaces this screen. */
export function NewMessageScreen({ route, navigation }: ScreenProps<'NewMessage'>) {
  const { t } = useLocalization();
  const { profileId } = route.params;
  // A notification names nobody.
  const query = useGetPublicProfile({ profileId: route.params.name ? 0 : profileId });
  const { picture, avatarColourMix, ...person } = query.data ?? route.params;
  const name = person.name ?? '';
  const sendRequest = useSendPrivateChatChannelRequest();
  const { isBusy: isRunning, run } = useBusy();
  const [message, setMessage, sendDraft, isOnItsWay] = useDraft(firstMessageDraft(profileId));
  const isBusy = isRunning || isOnItsWay;
  const [isUnwanted, setIsUnwanted] = useState(false);
  const playerHeight = useAdjustedBottomTabBarHeight();
  const room = useRoomForKeyboard(playerHeight + useBottomTabBarHeight());
  const { top } = useVerticalInsets();
  useFloatingButton(FOOT_HEIGHT + SPACE_BELOW);

  const goToProfile = () => navigateToProfile({ profileId, isArtist: false });
  const send = (text: string, isQuickMessage: boolean) =>
    run(async () => {
      const sendText = () =>
        sendRequest({
          receiverProfileId: profileId,
          message: text,
          isQuickMessage,
          sourceScreen: 'new_message',
          onResolved({ chatChannelExternalId }) {
            const { key: target, routes } = navigation.getState();
            // Somebody who has left the screen in the meantime stays where they are.
            if (!routes.some(({ key }) => key === route.key)) return;
            // Another form, perhaps in another tab, holds the same text, which goes out once.
            if (!navigation.isFocused() && draftOf(firstMessageDraft(profileId)).isShared()) return;
            if (isQuickMessage) writeOn(chatChannelExternalId, message);
            // It may lie beneath another screen.
            navigation.dispatch({ ...StackActions.replace('Channel', { chatChannelExternalId }), target });
          },
          onUnwanted: () => setIsUnwanted(true),
          onFailure: (error) => reportFailure('Error sending Message request', { error }),
        });
      await (isQuickMessage ? sendText() : sendDraft(text, sendText, 'stays'));
    });

  return (
    <View style={[MainStyles.screen, { paddingTop: top, paddingBottom: playerHeight + SPACE_BELOW }]}>
      <NewMessageHeader
        name={name}
        picture={picture}
        avatarColourMix={avatarColourMix}
        goToProfile={goToProfile}
      />
      <Animated.View style={[MainStyles.fill, room]}>
        {name ? (
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={MainStyles.fill}
            contentContainerStyle={styles.middle}
          >
            <PressableOpacity accessibilityLabel={name} onPress={goToProfile}>
              <Avatar
                size={100}
                imageAvatarProps={{ src: picture }}
                letterAvatarProps={{ text: name, fontSize: 24, avatarColourMix }}
              />
            </PressableOpacity>
            <OBText variant="16RegularParagraph" align="center">
              {!isUnwanted && `${t('newMessage.sayHelloLabel')} `}
              <OBText variant="16BoldParagraph">{name}</OBText>
            </OBText>
          </ScrollView>
        ) : (
          <Loaded of={query} empty={<NotFoundPlaceholder />} />
        )}
        {isUnwanted && <ChannelMutedNotice />}
        {!isUnwanted && !!name && (
          <View style={styles.foot}>
            <QuickMessageRow
              messages={DEFAULT_QUICK_MESSAGES}
              disabled={isBusy}
              onPress={(text) => whenVerified(() => void send(text, true))}
            />
            <NewMessageInput
              message={message}
              // What was written meanwhile would go with the screen.
              onChangeText={(text) => isBusy || setMessage(text)}
              onSubmit={() => whenVerified(() => void send(message, false))}
              isLoading={isBusy}
            />
          </View>
        )}
      </Animated.View>
    </View>
  );
}

interface HeaderProps {
  name: string;
  picture?: string | null;
  avatarColourMix?: number | null;
  goToProfile(): void;
}

const NewMessageHeader = ({ name, picture, avatarColourMix, goToProfile }: HeaderProps) => (
  <View style={styles.header}>
    <HeaderRow
      name={name}
      picture={
        !!name && (
          <Avatar
            size={36}
            imageAvatarProps={{ src: picture }}
            letterAvatarProps={{ text: name, fontSize: 18, avatarColourMix }}
          />
        )
      }
      back={useGoBack()}
      onPress={name ? goToProfile : undefined}
    />
  </View>
);

interface InputProps {
  message: string;
  onChangeText(text: string): void;
  onSubmit(): void;
  isLoading: boolean;
}

function NewMessageInput({ message, onChangeText, onSubmit, isLoading }: InputProps) {
  const { t } = useLocalization();
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  const placeholder = t('newMessage.input.placeholder');
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <ObluneTextInput
          ref={inputRef}
          multiline
          value={message}
          onChangeText={onChangeText}
          placeholder={placeholder}
          aria-label={placeholder}
          onKeyPress={onEnter(() => isLoading || !message.trim() || onSubmit())}
          style={styles.input}
        />
      </View>
      <MessageSubmitButton
        // A greeting is sent without a text in the field.
        isSubmitButtonVisible={isLoading || message.trim() !== ''}
        isLoading={isLoading}
        onPress={onSubmit}
        size={40}
        backgroundColor={Color.WHITE_95_SOLID}
        iconColor={Color.BLACK_90_SOLID}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: Color.WHITE_10 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingHorizontal: 24 },
  foot: { gap: 12, paddingTop: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-end', paddingHorizontal: 12 },
  box: { flex: 1, borderRadius: 20, backgroundColor: Color.WHITE_10 },
  input: {
    ...getFieldFont('14RegularParagraph'),
    minHeight: 40,
    maxHeight: 140,
    paddingHorizontal: 16,
    paddingVertical: 11,
    fieldSizing: 'content',
  } as TextStyle,
});
