import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { PressableOpacity } from '#/components/pressables/PressableOpacity';
import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color, FORM_SHEET_BACKGROUND_COLOR } from '#/theme/Color';

interface Props {
  title: string;
  remainingCharactersCount?: number;
  leftButtonType?: 'cancel' | 'back';
}

/** Above everything that is written for the feed. */
export function AddMusicFeedPostHeader({
  title,
  remainingCharactersCount,
  leftButtonType = 'cancel',
}: Props) {
  const { t } = useLocalization();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: 18 + insets.top }]}>
      <PressableOpacity hitSlop={12} onPress={() => navigation.goBack()} style={styles.side}>
        <OBText numberOfLines={1}>{t(`common.${leftButtonType}`)}</OBText>
      </PressableOpacity>
      <OBText role="heading" variant="16BoldParagraph" align="center" numberOfLines={1} style={styles.title}>
        {title}
      </OBText>
      <OBText color={Color.WHITE_80} align="right" numberOfLines={1} style={[styles.side, styles.count]}>
        {remainingCharactersCount}
      </OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 18,
    paddingHorizontal: 16,
    backgroundColor: FORM_SHEET_BACKGROUND_COLOR,
  },
  side: { flex: 1 },
  title: { flex: 2 },
  count: { fontVariant: ['tabular-nums'] },
});
