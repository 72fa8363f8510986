import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** For members whom a moderator has timed out. */
export function ChannelMutedNotice() {
  const { t } = useLocalization();
  return (
    <OBText
      role="status"
      variant="12RegularParagraph"
      color={Color.WHITE_50}
      align="center"
      style={{ paddingHorizontal: 24, paddingVertical: 12 }}
    >
      {t('channel.sendDisallowed.muted')}
    </OBText>
  );
}
