/*
 * Puts two lists through their states. The upper one gets rows, loading, failure or emptiness from
 * local state, chosen with buttons, so no request is needed to see them. The lower one pages
 * through made-up rows with the real paging hook and a delayed fetch. Both get their query state
 * through the same kind of "of" prop, and the query client is provided around the component that
 * calls the hook.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { ObluneMonoButton } from '#/components/buttons/ObluneMonoButton';
import { BaseInfiniteList } from '#/components/lists/BaseInfiniteList';
import { PressableList } from '#/components/lists/PressableList';
import { PressableListItem } from '#/components/lists/PressableListItem';
import { PressableListItemSkeletonWithAvatar } from '#/components/lists/PressableListItemSkeletonWithAvatar';
import { DefaultEmptyPlaceholder } from '#/components/placeholders/DefaultEmptyPlaceholder';
import { Skeleton } from '#/components/skeletons/Skeleton';
import { OBText } from '#/components/text/OBText';
import { queryClient } from '#/core/query/queryClient';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { SPACING_VERTICAL } from '#/theme/spacing';
import { getNextPageIndexParam } from '#/transformers/paging/paging';

/**
 * Pages count from 0, so 0 to 3 have rows, which makes 4 * 12 = 48 listeners.
 */
const PAGES = 4;
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/**
 * Stands in for a backend: it waits, then makes the rows from the page number alone, so asking
 * again for a page gives the same rows.
 */
async function fetchRows(page: number) {
  // Long enough for the loading state to be seen before the rows come.
  await wait(600);
  // An empty page marks the end; page 4 is the first to give one.
  if (page >= PAGES) return [];
  // Numbers run on across pages: page 1 starts at 1 * 12 + 0 + 1 = 13 and ends at 24.
  return Array.from({ length: 12 }, (_, place) => `Listener ${page * 12 + place + 1}`);
}

const Line = ({ children }: { children: string }) => (
  <View style={{ height: 48, justifyContent: 'center' }}>
    <OBText variant="14BoldParagraph">{children}</OBText>
  </View>
);

/**
 * The provider needs a component of its own above ListStates, since a hook can't read a context
 * that its own component renders.
 */
export const Lists = () => (
  <QueryClientProvider client={queryClient}>
    <ListStates />
  </QueryClientProvider>
);

function ListStates() {
  // Only "rows" fills the upper list. "loading" leaves the query data undefined, "failed" does so
  // with the error set, and "empty" gives an empty array without an error.
  const [state, setState] = useState<'rows' | 'loading' | 'failed' | 'empty'>('rows');
  const [refreshing, setRefreshing] = useState(false);
  const [pressed, setPressed] = useState('none');
  // The key starts with "gallery" to keep these rows apart from others in the shared client's
  // cache.
  const paged = usePagedList({
    queryKey: ['gallery', 'listeners'],
    fetchPage: fetchRows,
    getNextSkip: getNextPageIndexParam,
    complaint: 'Error fetching listeners',
  });
  // The paged data is a list of pages, so it is flattened for the lower list: two pages of 12
  // become 24 items. Before the first page arrives it stays undefined, not empty.
  return (
    <View style={{ gap: SPACING_VERTICAL[16] }}>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {(['rows', 'loading', 'failed', 'empty'] as const).map((name) => (
          <ObluneMonoButton key={name} size="small" label={name} onPress={() => setState(name)} />
        ))}
      </View>
      <OBText variant="12RegularParagraph">Pressed: {pressed}</OBText>
      <View style={{ height: 360, marginHorizontal: -16 }}>
        <PressableList
          headerProps={{ title: 'Friends', count: 24 }}
          data={state === 'rows' ? Array.from({ length: 24 }, (_, place) => `Friend ${place + 1}`) : []}
          keyExtractor={(name) => name}
          of={{
            data: state === 'loading' || state === 'failed' ? undefined : [],
            error: state === 'failed',
            // Retrying after a failure always succeeds here, by switching to the rows.
            refetch: () => setState('rows'),
          }}
          LoadingItem={
            <PressableListItemSkeletonWithAvatar
              rightElement={<Skeleton width={64} height={27} radius="round" />}
            />
          }
          EmptyListComponent={
            <DefaultEmptyPlaceholder title="No friends yet" subtitle="Say hello to somebody" />
          }
          refreshing={refreshing}
          onRefresh={() => {
            // The flag is controlled, so it must be set here and cleared again, or the list would
            // go on showing its refresh. The rows themselves stay the same.
            setRefreshing(true);
            void wait(1200).then(() => setRefreshing(false));
          }}
          onPressItem={(name) => setPressed(name)}
          renderItem={(name) => (
            <PressableListItem.Row>
              <Line>{name}</Line>
              <ObluneMonoButton size="small" label="Wave" onPress={() => setPressed(`wave to ${name}`)} />
            </PressableListItem.Row>
          )}
        />
      </View>
      <View style={{ height: 320, marginHorizontal: -16 }}>
        <BaseInfiniteList
          of={{ ...paged, data: paged.data?.pages.flat() }}
          empty={<DefaultEmptyPlaceholder />}
          renderItem={({ item }) => <Line>{item}</Line>}
        />
      </View>
    </View>
  );
}
