import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** For a conversation or a list that couldn't be loaded. */
export function LoadingErrorIndicator({ retry }: { retry?(): void }) {
  const { t } = useLocalization();
  return (
    <View role="alert" style={styles.middle}>
      <OBText variant="20BoldParagraph">{t('chat.loadingError.title')}</OBText>
      <PressableOpacity hitSlop={12} onPress={() => retry?.()}>
        <OBText variant="16BoldParagraph" color={Color.WHITE_50}>
          {t('chat.loadingError.action')}
        </OBText>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 24 },
});
