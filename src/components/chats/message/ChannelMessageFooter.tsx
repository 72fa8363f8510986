import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMessage } from '#/platform/chat/types';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';

/** Most messages are sent before anybody would wonder. */
const WONDER_MS = 2000;
const NOTE = { marginTop: 4, marginHorizontal: 4 };

/** Whether the service has a message. */
export function ChannelMessageFooter({ status }: Pick<ChatMessage, 'status'>) {
  const { t } = useLocalization();
  if (status === 'failed') {
    return (
      <OBText variant="12RegularParagraph" color={Color.ERROR_RED} style={NOTE}>
        {t('chat.message.notSentHint')}
      </OBText>
    );
  }
  if (status === 'sending') {
    return (
      <AppearingLate after={WONDER_MS}>
        <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={NOTE}>
          {t('chat.message.waiting')}
        </OBText>
      </AppearingLate>
    );
  }
  return (
    <OBText variant="12RegularParagraph" color={Color.WHITE_50} style={NOTE}>
      {t('chat.message.sent')}
    </OBText>
  );
}
