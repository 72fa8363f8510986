import type { FlashListRef } from '@shopify/flash-list';
import { StyleSheet } from 'react-native';

import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import type { Viewer } from '#/transformers/viewers/viewer';
import { useViewers } from './useViewers';
import { ViewersHeader } from './ViewersHeader';
import { ViewersRowItem, ViewersRowItemSkeleton } from './ViewersRowItem';

/** Who has looked at the user's profile. */
export function ViewersScreen() {
  const { t } = useLocalization();
  const viewers = useViewers();
  const listRef = useScrollToTopRef<FlashListRef<Viewer>>();

  return (
    <PressableList
      listRef={listRef}
      data={viewers.data}
      keyExtractor={({ profileId }, place) => `${profileId}-${place}`}
      renderItem={(viewer) => <ViewersRowItem item={viewer} />}
      onPressItem={viewers.goToProfile}
      getItemLabel={({ displayName }) => displayName}
      ListHeaderComponent={viewers.isLoading || viewers.data.length > 0 ? ViewersHeader : undefined}
      of={viewers}
      LoadingItem={ViewersRowItemSkeleton}
      EmptyListComponent={
        <Placeholder
          emoji={t('viewers.empty.emoji')}
          title={t('viewers.empty.title')}
          subtitle={t('viewers.empty.subtitle')}
        />
      }
      refreshing={viewers.refreshing}
      onRefresh={() => void viewers.refreshScreen()}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 8 } });
