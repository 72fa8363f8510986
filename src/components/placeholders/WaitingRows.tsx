import { StyleSheet, View } from 'react-native';

import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { renderPart, type ListPart } from '#/components/lists/renderPart';
import { useLocalization } from '#/hooks/localization/useLocalization';

const FAINTER = 0.12;

interface WaitingRowsProps {
  row?: ListPart;
  count?: number;
  gap?: number;
}

/** Rows that are waited for, each fainter than the one above. */
export function WaitingRows({ row = PressableListItemSkeletonWithAvatar, count = 8, gap }: WaitingRowsProps) {
  const { t } = useLocalization();
  return (
    <View role="progressbar" aria-label={t('labels.loading')} style={[styles.rows, { gap }]}>
      {Array.from({ length: count }, (_, place) => (
        <View key={place} style={{ opacity: Math.max(1 - FAINTER * place, FAINTER) }}>
          {renderPart(row)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ rows: { alignSelf: 'stretch' } });
