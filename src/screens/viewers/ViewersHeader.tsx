import { StyleSheet, View } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { TopViewersSection } from './TopViewersSection';
import { usePrivateViewersCountData } from './useViewersCount';
import { ViewersHeaderSectionTitle } from './ViewersHeaderSectionTitle';

export function ViewersHeader() {
  const { t } = useLocalization();
  const { data: count } = usePrivateViewersCountData();
  return (
    <View style={styles.header}>
      <OBText align="center" style={styles.count}>
        {typeof count === 'number'
          ? t(count === 1 ? 'viewers.subtitleSingular' : 'viewers.subtitlePlural', { count })
          : ' '}
      </OBText>
      <TopViewersSection />
      <ViewersHeaderSectionTitle title={t('viewers.sectionAll')} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 24, paddingHorizontal: 16, paddingBottom: 8 },
  count: { fontVariant: ['tabular-nums'] },
});
