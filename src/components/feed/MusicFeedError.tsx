import { StyleSheet, View } from 'react-native';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

export function MusicFeedError({ refetch }: { refetch(): unknown }) {
  const { t } = useLocalization();
  return (
    <View role="alert" style={styles.column}>
      <OBText variant="20BoldParagraph" align="center">
        {t('musicFeed.error.general')}
      </OBText>
      <PressableOpacity haptic="selection" hitSlop={14} onPress={() => void refetch()}>
        <OBText color={Color.WHITE_50}>{t('musicFeed.error.tryAgain')}</OBText>
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACING_VERTICAL[16],
    paddingHorizontal: SPACING_HORIZONTAL[24],
    paddingVertical: SPACING_VERTICAL[40],
  },
});
