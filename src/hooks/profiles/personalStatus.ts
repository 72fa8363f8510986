import { useState } from 'react';

import {
  UpdateProfileStatusDocument,
  useGetPersonalStatusOptionsQuery,
  type GetPersonalStatusOptionsQuery,
  type GetPublicProfilePageQuery,
  type UpdateProfileStatusInput,
} from '#/api/oblune/graphql/generated';
import { operationKey } from '#/core/query/queryKeys';
import { useInvalidatePrivateProfile } from '#/hooks/invalidation/useInvalidations';
import { useChange } from '#/hooks/query/useChange';
import { useActiveProfileId } from '#/hooks/user/useUser';
import { getTranslation } from '#/localization/translator';
import { Analytics } from '#/services/analytics/Analytics';
import { AnalyticsEvent } from '#/services/analytics/AnalyticsEvent';
import { operation } from '#/services/changes/change';
import { transformPersonalStatusOptions } from '#/transformers/profile/personalStatus';
import { transformProfileStatusUpdate } from '#/transformers/profile/profilePageUpdates';
import { failureText } from '#/utils/failureText';

const toTexts = ({ personalStatusOptions }: GetPersonalStatusOptionsQuery) =>
  transformPersonalStatusOptions(personalStatusOptions);

export const useGetPersonalStatusOptions = () =>
  useGetPersonalStatusOptionsQuery(undefined, { select: toTexts });

/** The status that is being chosen, the first one until then; an empty string means none. */
export function useSelectStatusList(firstStatus = '') {
  const [choice, setChoice] = useState<{ selectedStatus: string; isCustomStatus: boolean }>();
  const [onSelectStatus] = useState(
    () => (selectedStatus: string, isCustomStatus: boolean) => setChoice({ selectedStatus, isCustomStatus }),
  );
  return { selectedStatus: firstStatus, isCustomStatus: false, ...choice, onSelectStatus };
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
  const [update, isLoading] = useChange((input: UpdateProfileStatusInput) => ({
    of: 'status',
    ...operation(UpdateProfileStatusDocument, { input }),
    isRepeatable: true,
    show: [
      {
        key: operationKey('GetPublicProfilePage', { profileId }),
        update: (page: GetPublicProfilePageQuery) => transformProfileStatusUpdate(input, page),
      },
    ],
    refresh: invalidateProfile,
    failure: failureText,
  }));

  const [isError, setIsError] = useState(false);

  async function updatePersonalStatus({ displayText, isCustom }: StatusUpdate) {
    if (!profileId) throw new Error(getTranslation('common.errors.tryAgain'));
    setIsError(false);
    await update({ profileId, displayText }).catch((error: unknown) => {
      setIsError(true);
      throw error;
    });
    Analytics.trackEvent(AnalyticsEvent.STATUS_UPDATED, { status: displayText, custom_status: isCustom });
  }

  return { updatePersonalStatus, isLoading, isError };
}
