import { useMutation, type InfiniteData, type QueryKey } from '@tanstack/react-query';

import {
  ToggleItemStreamsDocument,
  type ToggleItemStreamsMutationVariables,
} from '#/api/oblune/graphql/generated';
import { SessionEndedError } from '#/api/oblune/oblune-client/errors';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { showErrorToast } from '#/services/toast/systemToasts';
import type { StreamedTrack } from '#/transformers/item/itemStream';
import type { Page } from '#/transformers/paging/paging';

export type StreamPages = InfiniteData<Page<StreamedTrack>, number>;

/** Whether a play is to be hidden, by its id. */
export type StreamToggles = ReadonlyMap<number, boolean>;

export function buildToggleVariables(toggles: StreamToggles): ToggleItemStreamsMutationVariables {
  const idsOf = (wanted: boolean) =>
    [...toggles]
      .filter(([, hidden]) => hidden === wanted)
      .map(([streamId]) => streamId)
      .sort((one, other) => one - other);
  return { hideInput: { streamIds: idsOf(true) }, unhideInput: { streamIds: idsOf(false) } };
}

const withToggles =
  (toggles: StreamToggles) =>
  (data: StreamPages): StreamPages => ({
    ...data,
    pages: data.pages.map((page) => ({
      ...page,
      data: page.data.map((stream) => ({ ...stream, hidden: toggles.get(stream.streamId) ?? stream.hidden })),
    })),
  });

/** Hides plays from others and shows them again. The list shows it at once, and takes it back when it is refused. */
export function useToggleItemStreams(queryKey: QueryKey, profileId?: number) {
  const { t } = useLocalization();
  const invalidateProfile = useInvalidatePublicProfile();
  return useMutation({
    mutationFn: (toggles: StreamToggles) =>
      obluneFetch(ToggleItemStreamsDocument, buildToggleVariables(toggles))(),
    onMutate: (toggles) => optimisticUpdate([{ key: queryKey, update: withToggles(toggles) }]),
    onError(error, toggles, change) {
      change?.rollback();
      if (error instanceof SessionEndedError) return;
      LoggerService.warn('Failed to toggle item streams', {
        error,
        variables: buildToggleVariables(toggles),
      });
      showErrorToast(t('recentlyPlayed.save.error'));
    },
    onSettled(_answer, _error, _toggles, change) {
      if (profileId) invalidateProfile(profileId);
      return change?.settle();
    },
  });
}
