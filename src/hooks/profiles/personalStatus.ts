import { useState } from 'react';

import {
  useGetPersonalStatusOptionsQuery,
  useUpdateProfileStatusMutation,
  type GetPersonalStatusOptionsQuery,
} from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { askAgainWhenMissing } from '#/core/query/askAgainWhenMissing';
import { optimisticUpdate } from '#/core/query/optimisticUpdate';
import { operationKey } from '#/core/query/queryKeys';
import { useInvalidatePrivateProfile } from '#/hooks/invalidation/useInvalidations';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { transformPersonalStatusOptions } from '#/transformers/profile/personalStatus';
import { transformProfileStatusUpdate } from '#/transformers/profile/profilePageUpdates';

const toTexts = ({ personalStatusOptions }: GetPersonalStatusOptionsQuery) =>
  transformPersonalStatusOptions(personalStatusOptions);

/** The statuses that the backend proposes. */
export const useGetPersonalStatusOptions = () =>
  useGetPersonalStatusOptionsQuery(undefined, {
    refetchInterval: askAgainWhenMissing(3000),
    select: toTexts,
  });

/** The status that is being chosen; an empty string means none. */
export function useSelectStatusList(initialStatus = '') {
  const [choice, setChoice] = useState({ selectedStatus: initialStatus, isCustomStatus: false });
  const [onSelectStatus] = useState(
    () => (selectedStatus: string, isCustomStatus: boolean) => setChoice({ selectedStatus, isCustomStatus }),
  );
  return { ...choice, onSelectStatus };
}

interface StatusUpdate {
  displayText: string;
  /** Written by the person, not one of those proposed. */
  isCustom: boolean;
}

/** Sets the active profile's status. It shows at once, and is taken back when the backend refuses it. */
export function useUpdatePersonalStatus() {
  const profileId = useActiveProfileId();
  const invalidateProfile = useInvalidatePrivateProfile();
  const { mutateAsync, isPending, isError } = useUpdateProfileStatusMutation({
    onMutate: ({ input }) =>
      optimisticUpdate([
        {
          key: operationKey('GetPublicProfilePage', { profileId }),
          update: (page) => transformProfileStatusUpdate(input, page),
        },
      ]),
    onError: (error, _input, change) => {
      change?.rollback();
      LoggerService.error('[Profile] The status could not be updated', { error });
    },
    onSettled: () => invalidateProfile(),
  });

  async function updatePersonalStatus({ displayText, isCustom }: StatusUpdate) {
    if (!profileId) throw new Error(getTranslation('common.errors.tryAgain'));
    await mutateAsync({ input: { profileId, displayText } });
    Analytics.trackEvent(AnalyticsEvent.STATUS_UPDATED, { status: displayText, custom_status: isCustom });
  }

  return { updatePersonalStatus, isLoading: isPending, isError };
}
