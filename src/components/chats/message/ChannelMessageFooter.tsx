import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { ChatMessage } from '#/platform/chat/types';
import { AppearingLate } from '#/platform/transitions/AppearingLate';
import { Color } from '#/theme/Color';

/** Most messages are sent before anybody would wonder. */
const WONDER_MS = 2000;
const TEXTS = { failed: 'notSentHint', sending: 'waiting', received: 'sent' } as const;

/** Whether the service has a message. */
export function ChannelMessageFooter({ status }: Pick<ChatMessage, 'status'>) {
  const { t } = useLocalization();
  const note = (
    <OBText
      variant="12RegularParagraph"
      color={status === 'failed' ? Color.ERROR_RED : Color.WHITE_50}
      style={{ marginTop: 4, marginHorizontal: 4 }}
    >
      {t(`chat.message.${TEXTS[status]}`)}
    </OBText>
  );
  return status === 'sending' ? <AppearingLate after={WONDER_MS}>{note}</AppearingLate> : note;
}
