import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import type { MessageFragment } from '#/api/oblune/graphql/generated';
import { InfiniteQueryFlatList } from '#/components/lists/InfiniteQueryFlatList';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { WaitingRows } from '#/components/placeholders/WaitingRows';
import { OBText } from '#/components/text/OBText';
import { useOfflineMode } from '#/hooks/app-state/useOfflineMode';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNotificationContext } from '#/hooks/notifications/useNotificationContext';
import { notificationCenterVisited } from '#/services/analytics/retentionAnalytics';
import { NotificationRow } from './NotificationRow';
import { useNotificationMessages } from './useNotificationMessages';

type Row = { title: string } | MessageFragment;

export function NotificationsScreen() {
  const { t } = useLocalization();
  const { sections, pull, ...messages } = useNotificationMessages();
  const paddingBottom = useContentBottomPadding();
  const listRef = useScrollToTopRef<FlatList<Row>>();
  useVisit(messages.refetch);

  const rows = Object.entries(sections).flatMap(([name, aged]): Row[] => {
    const title = t(`profileMessage.notifications.sections.${name as keyof typeof sections}`);
    return aged.length > 0 ? [{ title }, ...aged] : [];
  });
  return (
    <InfiniteQueryFlatList<Row>
      ref={listRef}
      of={{ ...messages, data: rows }}
      renderItem={({ item }) =>
        'title' in item ? <SectionTitle title={item.title} /> : <NotificationRow message={item} />
      }
      waiting={
        <View style={styles.waiting}>
          <WaitingRows />
        </View>
      }
      empty={
        <Placeholder
          glyph="heart"
          title={t('profileMessage.notifications.emptyText')}
          subtitle={t('profileMessage.notifications.emptyWhy')}
        />
      }
      refreshControl={<ObluneRefreshControl {...pull} />}
      contentContainerStyle={{ paddingBottom }}
    />
  );
}

/** Viewing the list marks its messages as seen. Those that came while it was open are fetched first. */
function useVisit(refresh: () => unknown) {
  const isFocused = useIsFocused();
  const { isOfflineMode } = useOfflineMode();
  const { hasUnseenNotification, clearUnseenNotification } = useNotificationContext();

  useEffect(() => {
    if (isFocused) notificationCenterVisited();
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused || isOfflineMode || !hasUnseenNotification) return;
    clearUnseenNotification();
    void refresh();
  }, [isFocused, isOfflineMode, hasUnseenNotification, clearUnseenNotification, refresh]);
}

const SectionTitle = ({ title }: { title: string }) => (
  <OBText role="heading" variant="16BoldTitle" style={styles.title}>
    {title}
  </OBText>
);

const styles = StyleSheet.create({
  // Where the first row below a title stands.
  waiting: { paddingTop: 40 },
  title: { paddingTop: 16, paddingBottom: 6, paddingHorizontal: 16 },
});
