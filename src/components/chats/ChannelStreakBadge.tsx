import { View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** For how many days in a row two people have written, after a name. One day is no streak. */
export function ChannelStreakBadge({ count }: { count: number }) {
  const { t } = useLocalization();
  if (!(count > 1)) return null;
  return (
    <View style={{ flexDirection: 'row' }}>
      <OBText color={Color.WHITE_50}>{t('chat.streak.separator')}</OBText>
      <OBText>{t('chat.streak.count', { count })}</OBText>
    </View>
  );
}
