import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { formatNumber } from '#/transformers/formatting/numbers';

interface Props {
  unreadMessages: number;
}

/** For the row as a whole: its contents aren't read out. */
export function useGetA11yProps({ unreadMessages }: Props) {
  const { t } = useLocalization();
  const pluralizedMessages = unreadMessages <= 1 ? 'message' : 'messages';
  return {
    accessibilityLabel: t('messages.preview.accessibility.label', { unreadMessages, pluralizedMessages }),
  };
}

export const UnreadMessagesCount = ({ unreadMessages }: Props) => (
  <View style={styles.pill}>
    <OBText align="center">{formatNumber(unreadMessages)}</OBText>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    minWidth: 36,
    alignItems: 'center',
    paddingHorizontal: 6,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: Color.BLACK_81_SOLID,
  },
});
