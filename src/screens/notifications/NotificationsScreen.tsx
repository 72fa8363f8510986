import { useIsFocused } from '@react-navigation/native';
import type { RefetchOptions } from '@tanstack/react-query';
import { useEffect } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';

import type { MessageFragment } from '#/api/oblune/graphql/generated';
import { InfiniteQueryFlatList } from '#/components/lists/InfiniteQueryFlatList';
import { ObluneRefreshControl } from '#/components/lists/ObluneRefreshControl';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { ErrorPlaceholder } from '#/components/placeholders/ErrorPlaceholder';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { OBText } from '#/components/text/OBText';
import { useContentBottomPadding } from '#/hooks/lists/useContentBottomPadding';
import { useScrollToTopRef } from '#/hooks/lists/useScrollToTopRef';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useNotificationContext } from '#/hooks/notifications/useNotificationContext';
import { notificationCenterVisited } from '#/services/analytics/retentionAnalytics';
import { SPACING_HORIZONTAL, SPACING_VERTICAL } from '#/theme/spacing';
import { NotificationRow } from './NotificationRow';
import { useNotificationMessages } from './useNotificationMessages';

const SKELETONS = 9;

type Row = { title: string } | MessageFragment;

export function NotificationsScreen() {
  const { t } = useLocalization();
  const { sections, isLoading, hasFailed, refresh, pull, nextPage } = useNotificationMessages();
  const paddingBottom = useContentBottomPadding();
  const listRef = useScrollToTopRef<FlatList<Row>>();
  useVisit(refresh);

  if (isLoading) {
    return (
      <View aria-busy style={styles.skeletons}>
        {Array.from({ length: SKELETONS }, (_, index) => (
          <PressableListItemSkeletonWithAvatar key={index} />
        ))}
      </View>
    );
  }
  if (hasFailed) return <ErrorPlaceholder onRetry={refresh} />;

  const rows = Object.entries(sections).flatMap(([name, messages]): Row[] => {
    const title = t(`profileMessage.notifications.sections.${name as keyof typeof sections}`);
    return messages.length > 0 ? [{ title }, ...messages] : [];
  });
  return (
    <InfiniteQueryFlatList<Row>
      {...nextPage}
      ref={listRef}
      data={rows}
      renderItem={({ item }) =>
        'title' in item ? <SectionTitle title={item.title} /> : <NotificationRow message={item} />
      }
      ListEmptyComponent={<Placeholder title={t('profileMessage.notifications.emptyText')} />}
      refreshControl={<ObluneRefreshControl {...pull} />}
      contentContainerStyle={{ flexGrow: 1, paddingBottom }}
    />
  );
}

/** Viewing the list marks its messages as seen. Those that came while it was open are fetched first. */
function useVisit(refresh: (options: RefetchOptions) => unknown) {
  const isFocused = useIsFocused();
  const { hasUnseenNotification, clearUnseenNotification } = useNotificationContext();

  useEffect(() => {
    if (isFocused) notificationCenterVisited();
  }, [isFocused]);

  useEffect(() => {
    if (!isFocused || !hasUnseenNotification) return;
    clearUnseenNotification();
    void refresh({ cancelRefetch: false });
  }, [isFocused, hasUnseenNotification, clearUnseenNotification, refresh]);
}

const SectionTitle = ({ title }: { title: string }) => (
  <OBText role="heading" variant="16BoldTitle" style={styles.title}>
    {title}
  </OBText>
);

const styles = StyleSheet.create({
  skeletons: { paddingTop: SPACING_VERTICAL[40] },
  title: {
    paddingTop: SPACING_VERTICAL[16],
    paddingBottom: SPACING_VERTICAL[6],
    paddingHorizontal: SPACING_HORIZONTAL[16],
  },
});
