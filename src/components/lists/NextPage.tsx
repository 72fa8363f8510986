import { StyleSheet, View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import type { NextPageState } from '#/hooks/lists/useEndReached';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { ListSpinner, SPINNER_HEIGHT } from './ListSpinner';

/** The end of a list: where its next page is awaited, and asked for again after a failure. */
export function NextPage({
  hasNextPage,
  isFetchingNextPage,
  isFetchNextPageError,
  fetchNextPage,
}: NextPageState) {
  const { t } = useLocalization();
  if (!hasNextPage) return <View style={styles.end} />;
  if (!isFetchNextPageError || isFetchingNextPage) return <ListSpinner isLoading={isFetchingNextPage} />;
  return (
    <View style={styles.retry}>
      <ObluneMonoButton
        size="small"
        colorVariant="secondary"
        label={t('common.tryAgain')}
        onPress={() => void fetchNextPage?.()}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  end: { height: 48 },
  // A list that changes its height asks for the page by itself, again and again.
  retry: { height: SPINNER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
