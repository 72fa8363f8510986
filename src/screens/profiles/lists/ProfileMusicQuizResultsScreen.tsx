import { useInfiniteQuery, useMutation, type InfiniteData } from '@tanstack/react-query';
import { useState } from 'react';

import {
  GetPublicProfileQuizResultsDocument,
  UpdateQuizResultVisibilityDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { PressableList } from '#/components/lists/PressableList';
import { LoggerService } from '#/core/logger/LoggerService';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { useEndReached } from '#/hooks/lists/useEndReached';
import { usePullToRefresh } from '#/hooks/lists/usePullToRefresh';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useActiveProfileId, useIsPrivateProfile } from '#/hooks/user/useUser';
import type { ScreenProps } from '#/navigation/routes';
import { DEFAULT_TAKE_LIST as TAKE } from '#/transformers/paging/paging';
import { transformProfileBestQuizResult } from '#/transformers/quiz/transformQuiz';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import { openQuizSubject } from '../openQuizSubject';
import { MusicQuizResultsItem, MusicQuizResultsItemSkeleton } from '../sections/MusicQuizResultsItem';
import { PaddedRow } from './PaddedRow';

const listKey = (profileId?: number) => [
  InvalidateQueryKeys.GetPaginatedPublicProfileQuizResults,
  { profileId },
];

const useGetPaginatedPublicProfileQuizResults = (profileId: number) =>
  useInfiniteQuery({
    queryKey: listKey(profileId),
    enabled: profileId > 0,
    initialPageParam: 0,
    async queryFn({ pageParam: skip }) {
      const variables = { profileId, skip, take: TAKE };
      const answer = await obluneFetch(GetPublicProfileQuizResultsDocument, variables)();
      return answer.publicProfileQuizResults.data.map(transformProfileBestQuizResult);
    },
    getNextPageParam: (last, pages) => (last.length < TAKE ? undefined : pages.length * TAKE),
  });

const withHidden =
  (quizResultId: number, hidden: boolean) =>
  (data: InfiniteData<ProfileBestQuizResult[]>): InfiniteData<ProfileBestQuizResult[]> => ({
    ...data,
    pages: data.pages.map((page) =>
      page.map((best) =>
        best.quizResult.quizSubjectResultId === quizResultId
          ? { ...best, quizResult: { ...best.quizResult, hidden } }
          : best,
      ),
    ),
  });

/** Hides a result from others, or shows it again. */
function useUpdateQuizResultVisibility() {
  const profileId = useActiveProfileId();
  const invalidateProfile = useInvalidatePublicProfile();
  const [mutatingIds, setMutatingIds] = useState<ReadonlySet<number>>(new Set());
  const mutationKey = ['UpdateQuizResultVisibility', { profileId }];

  const { mutate } = useMutation({
    mutationKey,
    mutationFn: (input: { quizResultId: number; visible: boolean }) =>
      obluneFetch(UpdateQuizResultVisibilityDocument, { input: { ...input, profileId: profileId! } })(),
    onMutate({ quizResultId, visible }) {
      setMutatingIds((ids) => new Set(ids).add(quizResultId));
      return optimisticUpdate([{ key: listKey(profileId), update: withHidden(quizResultId, !visible) }]);
    },
    onError(error, { quizResultId, visible }) {
      LoggerService.warn('Failed to change the visibility of a quiz result', { error, quizResultId });
      // Only this one: others may still be pending.
      queryClient.setQueriesData(
        { queryKey: listKey(profileId) },
        (data?: InfiniteData<ProfileBestQuizResult[]>) => data && withHidden(quizResultId, visible)(data),
      );
    },
    onSettled(_answer, _error, { quizResultId }, change) {
      setMutatingIds((ids) => new Set([...ids].filter((id) => id !== quizResultId)));
      if (queryClient.isMutating({ mutationKey }) > 1) return;
      if (profileId) invalidateProfile(profileId);
      return change?.settle();
    },
  });

  return {
    mutatingIds,
    toggleVisibility(quizResultId: number, isHidden: boolean) {
      if (profileId) mutate({ quizResultId, visible: isHidden });
    },
  };
}

/** Somebody's best result on each quiz subject. */
export function ProfileMusicQuizResultsScreen({ route }: ScreenProps<'ProfileMusicQuizResults'>) {
  const { profileId } = route.params;
  useOwnerTitle(profileId);
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const list = useGetPaginatedPublicProfileQuizResults(profileId);
  const loadMore = useEndReached(list);
  const pull = usePullToRefresh(list);
  const { toggleVisibility, mutatingIds } = useUpdateQuizResultVisibility();

  return (
    <PressableList
      data={list.data?.pages.flat() ?? []}
      extraData={mutatingIds}
      keyExtractor={({ quizResult }) => String(quizResult.quizSubjectResultId)}
      renderItem={(best) => (
        <MusicQuizResultsItem
          bestQuizResult={best}
          isPrivateProfile={isPrivateProfile}
          isMutating={mutatingIds.has(best.quizResult.quizSubjectResultId)}
          onToggleVisibility={toggleVisibility}
        />
      )}
      onPressItem={({ quizSubject }) => openQuizSubject(quizSubject)}
      isLoading={list.isLoading}
      LoadingItem={LoadingRow}
      numberOfLoaders={10}
      error={list.isError || list.isPaused}
      onRetry={list.refetch}
      onEndReached={loadMore}
      isLoadingMore={list.isFetchingNextPage}
      refreshing={pull.refreshing}
      onRefresh={pull.onRefresh}
    />
  );
}

const LoadingRow = () => (
  <PaddedRow>
    <MusicQuizResultsItemSkeleton />
  </PaddedRow>
);
