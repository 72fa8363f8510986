import type { InfiniteData, QueryKey } from '@tanstack/react-query';

import {
  ToggleItemStreamsDocument,
  type ToggleItemStreamsMutationVariables,
} from '#/api/oblune/graphql/generated';
import { patchRow } from '#/core/query/patchRows';
import { queryClient } from '#/core/query/queryClient';
import { useInvalidatePublicProfile } from '#/hooks/invalidation/useInvalidations';
import { useLocalization } from '#/hooks/localization/useLocalization';
import { useChange } from '#/hooks/query/useChange';
import { operation } from '#/services/changes/change';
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

/** Hides plays from others and shows them again. The list shows it at once, and takes it back when it is refused. */
export function useToggleItemStreams(queryKey: QueryKey, profileId?: number) {
  const { t } = useLocalization();
  const invalidateProfile = useInvalidatePublicProfile();
  return useChange((toggles: StreamToggles) => ({
    of: 'plays',
    ...operation(ToggleItemStreamsDocument, buildToggleVariables(toggles)),
    isRepeatable: true,
    show: [
      patchRow<StreamedTrack>(
        queryKey,
        ({ streamId }) => toggles.has(streamId),
        ({ streamId }) => ({ hidden: toggles.get(streamId) }),
      ),
    ],
    refresh() {
      void queryClient.invalidateQueries({ queryKey });
      if (profileId) invalidateProfile(profileId);
    },
    failure: t('recentlyPlayed.save.error'),
  }));
}
