import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** Stands below a search field that hasn't led to anything. */
export function SearchHint({ query }: { query: string }) {
  const { t } = useLocalization();
  return (
    <OBText role="status" color={Color.WHITE_50} align="center" style={styles.hint}>
      {t(`conditionItemSearch.${query ? 'noResults' : 'startSearching'}`)}
    </OBText>
  );
}

const styles = StyleSheet.create({ hint: { paddingTop: 16, paddingHorizontal: 32 } });
