import { StyleSheet, View } from 'react-native';

import { OBText, type OBTextProps } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useActiveProfile } from '#/hooks/user/useUser';
import { Color } from '#/theme/Color';
import { formatSupportingSince } from '#/transformers/item/supporter';
import type { CollectedItem } from './collectedItem';

interface Props {
  collected: CollectedItem;
  /** The ground is. */
  isDark: boolean;
}

/** The person's place among the collectors. */
export function SupporterPositionBadge({ collected, isDark }: Props) {
  const { t } = useLocalization();
  const { supporterNumber } = collected.support;
  if (!supporterNumber) return null;

  const place = () => {
    if (collected.isBiggestSupporter) return t('share.topSupporter');
    return supporterNumber === 1
      ? t('share.firstSupporter')
      : t('share.supporterPosition', { supporterNumber });
  };
  return (
    <View style={[styles.pill, { backgroundColor: isDark ? Color.WHITE_30 : Color.WHITE_80 }]}>
      <OBText
        variant="10MonoButton"
        transform="uppercase"
        color={isDark ? Color.WHITE_95_SOLID : Color.BLACK_90_SOLID}
      >
        {place()}
      </OBText>
    </View>
  );
}

export function SupporterSince({ collected, ...text }: OBTextProps & Pick<Props, 'collected'>) {
  const { t } = useLocalization();
  const profile = useActiveProfile()?.name ?? '';
  const { item, support } = collected;
  const date = formatSupportingSince(support.supportingSince);
  if (!date) return null;
  return (
    <OBText {...text}>{t('share.supportingSince', { profile, trackAuthor: item.artistName, date })}</OBText>
  );
}

const styles = StyleSheet.create({
  pill: {
    marginTop: 20,
    paddingHorizontal: 8,
    paddingVertical: 6,
    borderRadius: 16,
    borderCurve: 'continuous',
  },
});
