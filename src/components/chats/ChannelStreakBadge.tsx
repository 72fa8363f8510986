import { View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useTimedText } from '#/hooks/state/useTimedText';
import { Color } from '#/theme/Color';
import { getCurrentStreak, type Habits } from '#/transformers/chat-channel/streak';

/** For how many days in a row two people have written, after a name. One day is no streak. */
export function ChannelStreakBadge({ habits }: { habits?: Habits }) {
  const { t } = useLocalization();
  const text = useTimedText(() => {
    const count = getCurrentStreak(habits);
    return count > 1 ? t('chat.streak.count', { count }) : '';
  });
  if (!text) return null;
  return (
    <View style={{ flexDirection: 'row' }}>
      <OBText color={Color.WHITE_50}>{t('chat.streak.separator')}</OBText>
      <OBText>{text}</OBText>
    </View>
  );
}
