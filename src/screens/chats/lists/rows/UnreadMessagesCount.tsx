import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { formatNumber } from '#/transformers/formatting/numbers';

export function UnreadMessagesCount({ unreadMessages }: { unreadMessages: number }) {
  const { t } = useLocalization();
  const pluralizedMessages = unreadMessages <= 1 ? 'message' : 'messages';
  return (
    <View
      role="img"
      aria-label={t('messages.preview.accessibility.label', { unreadMessages, pluralizedMessages })}
      style={styles.pill}
    >
      <OBText variant="14RegularParagraph" align="center">
        {formatNumber(unreadMessages)}
      </OBText>
    </View>
  );
}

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
