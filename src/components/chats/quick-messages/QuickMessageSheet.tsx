import { useEffect, useEffectEvent, useRef, useState, type ComponentRef, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { Avatar } from '#/components/avatars/Avatar';
import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { CommonErrorsToast } from '#/components/notices/useErrorToast';
import { Loaded } from '#/components/placeholders/Loaded';
import { BottomSheetModal, type BottomSheetModalHandle } from '#/components/sheets/BottomSheetModal';
import { OBText } from '#/components/text/OBText';
import { registerReset } from '#/core/resets/sessionResets';
import { useAddFriend } from '#/hooks/friends/useAddFriend';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useGetPublicProfile } from '#/hooks/profiles/useGetPublicProfile';
import { useSingleTap } from '#/hooks/state/useSingleTap';
import { useToast } from '#/hooks/toast/useToast';
import { useFrame } from '#/platform/frame';
import { useIsPastDoubleTap } from '#/platform/gestures/useIsPastDoubleTap';
import { useKeyboardHeight } from '#/platform/keyboard';
import { Color } from '#/theme/Color';
import { MainStyles } from '#/theme/layout';
import { formatHandle } from '#/transformers/formatting/names';
import { transformPublicProfileToDetailedFriend } from '#/transformers/friend/detailedFriend';
import { wait } from '#/utils/wait';
import { MessageInput } from '../sending/MessageInput';
import {
  firstMessageDraft,
  useSendPrivateChatChannelMessageSafe,
} from '../sending/useSendPrivateChatChannelMessageSafe';
import { QuickMessageRow } from './QuickMessageRow';
import { DEFAULT_QUICK_MESSAGES } from './quickMessages';
import type { QuickMessageSheetData } from './useQuickMessageSheet';

const STOPS = ['60%', '100%'];
const HANDLE_HEIGHT = 21;
/** So long after a profile's greeting has opened it, a tap may be meant for those there, which lay in the same place. */
const SEEN_AFTER_MS = 800;

interface Props {
  bottomSheetRef: RefObject<BottomSheetModalHandle<QuickMessageSheetData> | null>;
}

/** Writes to somebody without leaving the screen. */
export function QuickMessageSheet({ bottomSheetRef }: Props) {
  const { t } = useLocalization();
  const { height } = useFrame();
  const top = useSharedValue(height);
  const keyboardHeight = useKeyboardHeight();
  // The sheet's content is as high as the sheet can be, which would leave the field below the screen's edge, or the keyboard's.
  const visible = useAnimatedStyle(() => ({
    height: Math.max(0, height - top.get() - HANDLE_HEIGHT - keyboardHeight.get()),
  }));
  return (
    <BottomSheetModal
      bottomSheetRef={bottomSheetRef}
      snapPoints={STOPS}
      animatedPosition={top}
      label={t('labels.quickMessage')}
    >
      {({ data }) => <Animated.View style={visible}>{data && <BottomSheetInner {...data} />}</Animated.View>}
    </BottomSheetModal>
  );
}

interface SentMessage {
  id: number;
  text: string;
}

/** By receiver, since it outlives the sheet: whoever opens it again sends behind what is still on its way. */
const onItsWay = new Map<number, Promise<boolean>>();
registerReset('queries', () => onItsWay.clear());

function useSentMessages({ profileId, sourceScreen }: QuickMessageSheetData, onSent: () => void) {
  const { t } = useLocalization();
  const { showToast } = useToast();
  const sendMessage = useSendPrivateChatChannelMessageSafe();
  const [sent, setSent] = useState<readonly SentMessage[]>([]);
  const lastId = useRef(0);

  const send = async (text: string, isQuickMessage = false) => {
    const id = ++lastId.current;
    setSent((messages) => [...messages, { id, text }]);
    let begin!: (isBegun: boolean) => void;
    const begun = new Promise<boolean>((resolve) => (begin = resolve));
    const deliver = () =>
      sendMessage({
        receiverProfileId: profileId,
        message: text,
        isQuickMessage,
        sourceScreen,
        onKept: () => begin(true),
        onResolved: onSent,
        onFailure: () =>
          showToast({
            key: 'quick-message-error',
            autodismiss: true,
            leading: CommonErrorsToast.Leading,
            title: t('common.errors.tryAgain'),
          }),
      });
    // The first one begins the conversation that the others go into, once its text has left the field.
    const earlier = onItsWay.get(profileId);
    const sending = earlier ? earlier.then((isBegun) => isBegun && deliver()) : deliver();
    void sending.then(begin);
    const own = begun.finally(() => wait(0));
    onItsWay.set(profileId, own);
    const isSent = await sending;
    void own.then(() => {
      if (onItsWay.get(profileId) === own) onItsWay.delete(profileId);
    });
    if (!isSent) setSent((messages) => messages.filter((message) => message.id !== id));
    return isSent;
  };
  return { sent, send };
}

function BottomSheetInner(data: QuickMessageSheetData) {
  const { bottom } = useVerticalInsets();
  const list = useRef<ComponentRef<typeof BottomSheetModal.ScrollView>>(null);
  const scrollToEnd = () => list.current?.scrollToEnd();
  const { sent, send } = useSentMessages(data, scrollToEnd);
  const isSeen = useIsPastDoubleTap(data.message ? SEEN_AFTER_MS : undefined);
  const singleTap = useSingleTap();
  const greet = (message: string) => singleTap(() => void send(message, true));
  const { t } = useLocalization();
  const { addFriend } = useAddFriend();
  const query = useGetPublicProfile({ profileId: data.profileId });
  const { data: profile } = query;

  const sendFirst = useEffectEvent(() => data.message && greet(data.message));
  useEffect(() => void sendFirst(), []);

  if (!profile) return <Loaded of={query} size="list" empty={null} />;
  const { handle, picture, avatarColourMix, friendshipStatus } = profile;
  const askForFriendship = () =>
    addFriend({
      friend: transformPublicProfileToDetailedFriend(profile),
      source: 'quick_messages',
      showSuccessToast: true,
    });
  return (
    <View style={MainStyles.fill}>
      <BottomSheetModal.ScrollView
        ref={list}
        onContentSizeChange={scrollToEnd}
        style={MainStyles.fill}
        contentContainerStyle={styles.content}
      >
        <View style={styles.person}>
          <Avatar
            size={80}
            imageAvatarProps={{ src: picture }}
            letterAvatarProps={{ text: handle, avatarColourMix }}
          />
          <OBText variant="20BoldParagraph" numberOfLines={1}>
            {formatHandle(handle)}
          </OBText>
          {!friendshipStatus && (
            <ObluneMonoButton
              label={t('quickMessageBottomSheet.addFriendButtonLabel')}
              onPress={askForFriendship}
            />
          )}
          <OBText variant="12RegularParagraph" color={Color.WHITE_50} align="center">
            {t('quickMessageBottomSheet.description')}
          </OBText>
        </View>
        {sent.map(({ id, text }) => (
          <View key={id} style={styles.bubble}>
            <OBText variant="16RegularParagraph">{text}</OBText>
          </View>
        ))}
      </BottomSheetModal.ScrollView>
      <View style={[styles.footer, { paddingBottom: bottom }]}>
        <QuickMessageRow messages={DEFAULT_QUICK_MESSAGES} disabled={!isSeen} onPress={greet} />
        <View style={styles.input}>
          <MessageInput draft={firstMessageDraft(data.profileId)} onSubmit={send} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 4, paddingTop: 12, paddingHorizontal: 16, paddingBottom: 8 },
  person: { alignItems: 'center', gap: 12, paddingHorizontal: 24, paddingBottom: 16 },
  bubble: {
    alignSelf: 'flex-end',
    maxWidth: '77%',
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 16,
    borderCurve: 'continuous',
    backgroundColor: Color.STAR_BLUE,
  },
  footer: { gap: 8, paddingTop: 8 },
  input: { paddingHorizontal: 12 },
});
