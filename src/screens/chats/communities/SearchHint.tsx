import { StyleSheet } from 'react-native';

import { OBText } from '#/components/text/OBText';
import { ReadOut } from '#/components/text/ReadOut';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { Color } from '#/theme/Color';

/** Stands below a search field that hasn't led to anything. */
export function SearchHint({ query }: { query: string }) {
  const { t } = useLocalization();
  return (
    <ReadOut role="status" style={styles.hint}>
      <OBText color={Color.WHITE_50} align="center">
        {t(`conditionItemSearch.${query ? 'noResults' : 'startSearching'}`)}
      </OBText>
    </ReadOut>
  );
}

const styles = StyleSheet.create({ hint: { paddingTop: 16, paddingHorizontal: 32 } });
