import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** In the place of the field, for whoever may not write. */
export function ChannelMutedNotice({ isForGood = false }: { isForGood?: boolean }) {
  const { t } = useLocalization();
  return (
    <ReadOut role="status" style={{ paddingHorizontal: 24, paddingVertical: 14 }}>
      <OBText color={Color.WHITE_50} align="center">
        {t(`channel.sendDisallowed.${isForGood ? 'gone' : 'muted'}`)}
      </OBText>
    </ReadOut>
  );
}
