import type { FlashListRef } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';

import { PressableList } from '#/components/lists/PressableList';
import { OBText } from '#/components/text/OBText';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { MainStyles } from '#/theme/layout';
import { SPACING_VERTICAL } from '#/theme/spacing';
import type { Viewer } from '#/transformers/viewers/viewer';
import { useViewers } from './useViewers';
import { ViewersHeader } from './ViewersHeader';
import { ViewersRowItem, ViewersRowItemSkeleton } from './ViewersRowItem';

/** Who has looked at the user's profile. */
export function ViewersScreen() {
  const viewers = useViewers();
  const listRef = useScrollToTopRef<FlashListRef<Viewer>>();
  const hasRows = viewers.data.length > 0;

  return (
    <View style={MainStyles.fill}>
      <PressableList
        listRef={listRef}
        data={viewers.data}
        keyExtractor={({ profileId }, place) => `${profileId}-${place}`}
        renderItem={(viewer) => <ViewersRowItem item={viewer} />}
        onPressItem={viewers.goToProfile}
        getItemLabel={({ displayName }) => displayName}
        ListHeaderComponent={hasRows ? ViewersHeader : undefined}
        isLoading={viewers.isLoadingInitialData}
        isLoadingMore={viewers.isFetchingNextPage}
        LoadingItem={ViewersRowItemSkeleton}
        error={viewers.error ?? (viewers.isPaused && !hasRows)}
        onRetry={viewers.refetch}
        EmptyListComponent={EmptyViewersList}
        onEndReached={viewers.loadMoreRows}
        refreshing={viewers.refreshing}
        onRefresh={() => void viewers.refreshScreen()}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

function EmptyViewersList() {
  const { t } = useLocalization();
  return (
    <View style={styles.empty}>
      <OBText variant="48BoldTitle">{t('viewers.empty.emoji')}</OBText>
      <OBText variant="24BoldTitle" align="center">
        {t('viewers.empty.title')}
      </OBText>
      <OBText align="center">{t('viewers.empty.subtitle')}</OBText>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: SPACING_VERTICAL[8] },
  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: SPACING_VERTICAL[8] },
});
