import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TranslationKey } from '#/localization/translator';
import { Color } from '#/theme/Color';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';

function Deleted({ text }: { text: TranslationKey }) {
  const { t } = useLocalization();
  return (
    <View style={styles.box}>
      <OBText color={Color.WHITE_80}>{t(text)}</OBText>
    </View>
  );
}

export const MusicFeedPostDeletedPost = () => <Deleted text="musicFeedPost.postDeleted" />;
export const MusicFeedPostDeletedReply = () => <Deleted text="musicFeedPost.replyDeleted" />;

const styles = StyleSheet.create({
  box: {
    margin: SPACING_VERTICAL[12],
    paddingVertical: SPACING_VERTICAL[20],
    paddingHorizontal: SPACING_HORIZONTAL[16],
    borderRadius: 12,
    backgroundColor: Color.WHITE_10,
  },
});
