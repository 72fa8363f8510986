import { StyleSheet, View } from 'react-native';

import { useConversation } from '#/components/chats/ConversationContext';
import { Icon } from '#/components/icons/Icon';
import { IconFontButton } from '#/components/icons/IconFontButton';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { useChannelExternalChatWarning } from './useChannelExternalChatWarning';
import { useExternalChatWarningsState } from './useExternalChatWarningsState';

/** Warns once in each conversation in which the other person wants to move elsewhere. */
export function ChannelExternalChatWarning() {
  const { t } = useLocalization();
  const { channel } = useConversation();
  const { isVisible, dismiss } = useExternalChatWarningsState();
  useChannelExternalChatWarning();
  if (!isVisible(channel.id)) return null;
  return (
    <View role="alert" aria-live="assertive" style={styles.banner}>
      <Icon name="warningTriangle" size={20} color={Color.YELLOW} />
      <OBText variant="12RegularParagraph" color={Color.ORANGE} style={styles.text}>
        <OBText variant="12BoldTitle" color={Color.ORANGE}>
          {t('channel.externalChatWarning.title')}
        </OBText>
        {` ${t('channel.externalChatWarning.message')}`}
      </OBText>
      <IconFontButton
        icon="x"
        size={12}
        color={Color.ORANGE}
        accessibilityLabel={t('common.close')}
        onPress={() => dismiss(channel.id)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 12,
    marginBottom: 6,
    padding: 10,
    borderRadius: 12,
    borderCurve: 'continuous',
    backgroundColor: Color.ORANGE_20,
  },
  text: { flex: 1 },
});
