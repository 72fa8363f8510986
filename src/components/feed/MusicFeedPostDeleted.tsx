import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { TranslationKey } from '#/localization/translator';
import { Color } from '#/theme/Color';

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
    margin: 12,
    paddingVertical: 20,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Color.WHITE_10,
  },
});
