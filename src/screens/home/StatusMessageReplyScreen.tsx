import { StyleSheet, View } from 'react-native';

import { Avatar } from '#/components/avatars/Avatar';
import { DEFAULT_QUICK_MESSAGES } from '#/components/chats/quick-messages/quickMessages';
import { QuickMessageRow } from '#/components/chats/quick-messages/QuickMessageRow';
import { MessageInput } from '#/components/chats/sending/MessageInput';
import {
  statusAnswerDraft,
  useSendPrivateChatChannelProfileStatusReactionMessage,
} from '#/components/chats/sending/useSendPrivateChatChannelMessageSafe';
import { toFailedMessage } from '#/components/chats/useHandleChatChannelError';
import type { ObluneTextInputHandle } from '#/components/inputs/ObluneTextInput';
import { OBText } from '#/components/text/OBText';
import { currentSession, isCurrentSession } from '#/core/session/currentSession';
import { useTextInputAutoFocusOnTransitionEnd } from '#/hooks/inputs/useTextInputAutoFocusOnTransitionEnd';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useFormSheetBottomPadding } from '#/hooks/sheets/useFormSheetBottomPadding';
import { useBusy } from '#/hooks/state/useBusy';
import { useBlurToast } from '#/hooks/toast/useBlurToast';
import type { ScreenProps } from '#/navigation/routes';
import { whenVerified } from '#/navigation/whenVerified';
import { keyboard } from '#/platform/keyboard';
import { draftOf } from '#/services/changes/draftOf';
import { writeOn } from '#/services/chats/composer/composerOf';
import { Color } from '#/theme/Color';

export const StatusMessageReplyScreen = (props: ScreenProps<'StatusMessageReply'>) =>
  props.route.params?.personalStatus ? <StatusReply {...props} /> : null;

function StatusReply({ navigation, route }: ScreenProps<'StatusMessageReply'>) {
  const { t } = useLocalization();
  const { showToast } = useBlurToast();
  const { inputRef } = useTextInputAutoFocusOnTransitionEnd<ObluneTextInputHandle>();
  const paddingBottom = useFormSheetBottomPadding(12);
  const sendReaction = useSendPrivateChatChannelProfileStatusReactionMessage();
  const { isBusy: isSending, run } = useBusy();
  const { id: receiverProfileId, name, handle, avatarColourMix, picture, personalStatus } = route.params;

  const draft = statusAnswerDraft(receiverProfileId);
  const reply = async (message: string) => {
    const session = currentSession();
    const isSent = await sendReaction({
      message,
      receiverProfileId,
      onResolved({ chatChannelExternalId }) {
        const written = draftOf(draft).read();
        if (navigation.isFocused() && written !== message) writeOn(chatChannelExternalId, written);
      },
      onFailure: (error) => showToast({ title: t(toFailedMessage(error)) }),
    });
    if (!isSent || !isCurrentSession(session)) return isSent;
    showToast({ title: t('home.cards.meet.statusMessages.messageSent') });
    // Somebody who has closed the sheet in the meantime is elsewhere.
    if (navigation.isFocused()) {
      keyboard.dismiss();
      navigation.goBack();
    }
    return true;
  };
  /** Whatever wasn't sent stays in the field. */
  const send = async (message: string) => (await run(() => reply(message))) ?? false;

  return (
    <View style={[styles.sheet, { paddingBottom }]}>
      <View style={styles.status}>
        <Avatar
          size={64}
          imageAvatarProps={{ src: picture }}
          letterAvatarProps={{ text: handle, avatarColourMix }}
        />
        <View style={styles.texts}>
          <OBText variant="14BoldParagraph" numberOfLines={2}>
            {name}
            <OBText variant="14RegularParagraph" color={Color.WHITE_50}>
              {` ${t('home.cards.meet.statusMessages.sharedLabel')} ${personalStatus.formattedSetAt}`}
            </OBText>
          </OBText>
          <OBText variant="16RegularParagraph">{personalStatus.displayText}</OBText>
        </View>
      </View>
      <QuickMessageRow
        messages={DEFAULT_QUICK_MESSAGES}
        disabled={isSending}
        onPress={(message) => whenVerified(() => void send(message))}
      />
      <View style={styles.input}>
        <MessageInput
          isPrivate
          draft={draft}
          isSending={isSending}
          inputRef={inputRef}
          placeholder={t('home.cards.meet.statusMessages.replyTo', { name: name ?? '' })}
          onSubmit={send}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 16, paddingTop: 28 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  texts: { flex: 1, gap: 4 },
  input: { paddingHorizontal: 16 },
});
