import { useState } from 'react';

import {
  GetPublicProfileQuizResultsDocument,
  UpdateQuizResultVisibilityDocument,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { PressableList } from '#/components/lists/PressableList';
import { Placeholder } from '#/components/placeholders/Placeholder';
import { patchRow } from '#/core/query/patchRows';
import { queryClient } from '#/core/query/queryClient';
import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { usePagedList } from '#/hooks/lists/usePagedList';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useOwnerTitle } from '#/hooks/profiles/useOwnerTitle';
import { useActiveProfileId, useIsPrivateProfile } from '#/hooks/user/useUser';
import { navigateToQuizTab } from '#/navigation/navigateTo';
import type { ScreenProps } from '#/navigation/routes';
import { change, operation } from '#/services/changes/change';
import { DEFAULT_TAKE_LIST as TAKE, getNextSkipOf } from '#/transformers/paging/paging';
import { transformProfileBestQuizResult } from '#/transformers/quiz/transformQuiz';
import type { ProfileBestQuizResult } from '#/transformers/quiz/types';
import { readEach } from '#/transformers/readEach';
import { openQuizSubject } from '../openQuizSubject';
import { MusicQuizResultsItem, MusicQuizResultsItemSkeleton } from '../sections/MusicQuizResultsItem';
import { PaddedRow } from './PaddedRow';

const listKey = (profileId?: number) => [
  InvalidateQueryKeys.GetPaginatedPublicProfileQuizResults,
  { profileId },
];

const useGetPaginatedPublicProfileQuizResults = (profileId: number) =>
  usePagedList({
    queryKey: listKey(profileId),
    async fetchPage(skip) {
      const variables = { profileId, skip, take: TAKE };
      const answer = await obluneFetch(GetPublicProfileQuizResultsDocument, variables)();
      return readEach(answer.publicProfileQuizResults.data, transformProfileBestQuizResult);
    },
    getNextSkip: getNextSkipOf(TAKE),
    complaint: 'Error fetching quiz results',
  });

/** Hides a result from others, or shows it again. */
function useUpdateQuizResultVisibility() {
  const profileId = useActiveProfileId();
  const invalidateProfile = useInvalidatePublicProfile();
  const [mutatingIds, setMutatingIds] = useState<readonly number[]>([]);

  async function toggleVisibility(quizResultId: number, isHidden: boolean) {
    if (!profileId) return;
    const input = { profileId, quizResultId, visible: isHidden };
    setMutatingIds((ids) => [...ids, quizResultId]);
    await change({
      of: `quiz result ${quizResultId}`,
      ...operation(UpdateQuizResultVisibilityDocument, { input }),
      isRepeatable: true,
      show: [
        patchRow<ProfileBestQuizResult>(
          listKey(profileId),
          ({ quizResult }) => quizResult.quizSubjectResultId === quizResultId,
          ({ quizResult }) => ({ quizResult: { ...quizResult, hidden: !isHidden } }),
        ),
      ],
      refresh() {
        void queryClient.invalidateQueries({ queryKey: listKey(profileId) });
        invalidateProfile(profileId);
      },
    }).catch(() => {});
    setMutatingIds((ids) => ids.filter((id) => id !== quizResultId));
  }

  return { mutatingIds, toggleVisibility };
}

/** Somebody's best result on each quiz subject. */
export function ProfileMusicQuizResultsScreen({ route }: ScreenProps<'ProfileMusicQuizResults'>) {
  const { t } = useLocalization();
  const { profileId } = route.params;
  useOwnerTitle(profileId);
  const isPrivateProfile = useIsPrivateProfile(profileId);
  const list = useGetPaginatedPublicProfileQuizResults(profileId);
  const { toggleVisibility, mutatingIds } = useUpdateQuizResultVisibility();
  const results = list.data?.pages.flat();

  return (
    <PressableList
      data={results ?? []}
      headerProps={
        results?.length === 0 ? undefined : { title: t('profile.sections.musicQuizResults.title') }
      }
      extraData={mutatingIds}
      keyExtractor={({ quizResult }) => String(quizResult.quizSubjectResultId)}
      renderItem={(best) => (
        <MusicQuizResultsItem
          bestQuizResult={best}
          isPrivateProfile={isPrivateProfile}
          isMutating={mutatingIds.includes(best.quizResult.quizSubjectResultId)}
          onToggleVisibility={toggleVisibility}
        />
      )}
      onPressItem={({ quizSubject }) => openQuizSubject(quizSubject)}
      of={list}
      LoadingItem={LoadingRow}
      numberOfLoaders={10}
      EmptyListComponent={
        <Placeholder
          glyph="tabMusicQuiz"
          title={t('profileBestQuizResults.empty.title')}
          {...(isPrivateProfile && {
            subtitle: t('profileBestQuizResults.empty.subtitle'),
            action: {
              label: t('profileBestQuizResults.empty.play'),
              onPress: navigateToQuizTab,
            },
          })}
        />
      }
    />
  );
}

const LoadingRow = () => (
  <PaddedRow>
    <MusicQuizResultsItemSkeleton />
  </PaddedRow>
);
