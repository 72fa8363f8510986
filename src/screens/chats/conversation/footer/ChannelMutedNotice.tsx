import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** In the place of the field, for whoever may not write. */
export function ChannelMutedNotice({ isForGood = false }: { isForGood?: boolean }) {
  const { t } = useLocalization();
  return (
    <OBText
      role="status"
      aria-live="polite"
      color={Color.WHITE_50}
      align="center"
      style={{ paddingHorizontal: 24, paddingVertical: 14 }}
    >
      {t(`channel.sendDisallowed.${isForGood ? 'gone' : 'muted'}`)}
    </OBText>
  );
}
