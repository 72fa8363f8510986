import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ANIMATED_BUTTON_BOTTOM_SPACING } from '#/components/auth-form/formLayout';
import { PillButton } from '#/components/buttons/PillButton';
import { NEW_FRIEND_QUICK_MESSAGES } from '#/components/chats/quick-messages/quickMessages';
import { QuickMessageRow } from '#/components/chats/quick-messages/QuickMessageRow';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { OBText } from '#/components/text/OBText';
import { isSmallDevice } from '#/hooks/layout/deviceSize';
import { useVerticalInsets } from '#/hooks/layout/useVerticalInsets';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ScreenProps } from '#/navigation/routes';
import { Color } from '#/theme/Color';
import { disc, MainStyles } from '#/theme/layout';
import type { DetailedFriend } from '#/transformers/friend/types';
import { NewFriendCard } from './NewFriendCard';
import { useNewFriendScreen } from './useNewFriendScreen';

const GAP = isSmallDevice() ? 20 : 40;

/** Celebrates that two people want to be friends. */
export function NewFriendScreen({ navigation, route }: ScreenProps<'NewFriend'>) {
  const newFriend = route.params?.newFriend;
  const isKnown = !!newFriend;

  useEffect(() => {
    if (!isKnown && navigation.canGoBack()) navigation.goBack();
  }, [isKnown, navigation]);

  return newFriend ? <Celebration newFriend={newFriend} /> : null;
}

function Celebration({ newFriend }: { newFriend: DetailedFriend }) {
  const { t } = useLocalization();
  const name = newFriend.displayName;
  const { top, bottom } = useVerticalInsets();
  const screen = useNewFriendScreen(newFriend);
  return (
    <View
      style={[MainStyles.screen, { paddingTop: top, paddingBottom: bottom + ANIMATED_BUTTON_BOTTOM_SPACING }]}
    >
      <IconFontButton
        icon="x"
        size={16}
        accessibilityLabel={t('common.close')}
        onPress={screen.close}
        style={styles.close}
      />
      <View style={styles.content}>
        <View style={styles.titles}>
          <OBText role="heading" variant="24BoldTitle" align="center">
            {t('newFriend.title')}
          </OBText>
          <OBText variant="16RegularParagraph" color={Color.WHITE_80} align="center" numberOfLines={2}>
            {t('newFriend.description', { name })}
          </OBText>
        </View>
        <NewFriendCard friend={newFriend} />
        <View style={styles.actions}>
          <PillButton
            colorVariant="blue"
            label={t(`newFriend.chatButton.${screen.isLoadingChat ? 'loading' : 'label'}`, { name })}
            disabled={screen.isBusy}
            disabledVisual={false}
            onPress={screen.goToChannelOrNewMessage}
            style={[styles.chat, screen.isBusy && styles.busy]}
          />
          <View style={styles.messages}>
            <QuickMessageRow
              messages={NEW_FRIEND_QUICK_MESSAGES}
              disabled={screen.isBusy}
              getHint={(message) => t('newFriend.quickMessages.accessibilityHint', { message })}
              onPress={screen.sendQuickMessageAndShowToast}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  close: { ...disc(32), marginLeft: 16, backgroundColor: Color.WHITE_10 },
  content: { flex: 1, alignItems: 'center', gap: GAP, paddingVertical: GAP / 2 },
  titles: { gap: 8, maxWidth: '100%', paddingHorizontal: 24 },
  actions: { alignSelf: 'stretch', alignItems: 'center', gap: 20 },
  chat: { maxWidth: '90%' },
  busy: { opacity: 0.8 },
  messages: { alignSelf: 'stretch' },
});
