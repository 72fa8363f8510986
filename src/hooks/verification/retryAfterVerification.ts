import type { Query } from '@tanstack/react-query';

import { isObluneHttpError, ObluneClientErrorType } from '#/api/oblune/oblune-client/errors';
import { queryClient } from '#/core/query/queryClient';
import { navigateToVerification } from '#/navigation/navigateToVerification';

/** Queries that the backend refuses to unverified people are fetched again once the user is verified. */
export function retryAfterVerification(
  error: unknown,
  { options, queryKey }: Query<unknown, unknown, unknown>,
) {
  if (!isObluneHttpError(error) || error.type !== ObluneClientErrorType.ChatChannel_VerificationNeeded)
    return;

  const resendInterceptedQuery = () =>
    queryClient.fetchQuery({ ...options, queryKey, staleTime: 0, retry: false });
  navigateToVerification({
    screen: 'GetStarted',
    action: 'push',
    params: { onSuccess: resendInterceptedQuery },
  });
}
