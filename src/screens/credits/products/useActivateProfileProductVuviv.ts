import {
  ActivateProfileProductVuvivDocument,
  useActivateProfileProductVuvivMutation,
  type ActivateProductInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAccountProductActivateErrorToast } from '#/hooks/credits/useAccountProductActivateErrorToast';
import {
  useInvalidateGetAccountProductVuviv,
  useInvalidateGetSpendableProfileBalances,
} from '#/hooks/invalidation/useInvalidations';
import { useSendOnce } from '#/hooks/query/useSendOnce';

/**
 * Starts a Vuviv: for credits, with a won reward, or free when nothing is given. A refusal is reported, and
 * rejects.
 */
export function useActivateProfileProductVuviv() {
  const invalidateProduct = useInvalidateGetAccountProductVuviv();
  const invalidateBalances = useInvalidateGetSpendableProfileBalances();
  const { showAccountProductActivateErrorToast } = useAccountProductActivateErrorToast();
  const sendOnce = useSendOnce();
  const { mutateAsync, isPending, isError } = useActivateProfileProductVuvivMutation({
    // Whoever tries again because the answer was lost must not pay twice.
    mutationFn: (variables) =>
      sendOnce(variables, (requestId) =>
        obluneFetch(ActivateProfileProductVuvivDocument, variables, { requestId })(),
      ),
    onError: (error) => LoggerService.error('Vuviv activation unexpected error', { error }),
    onSettled: () => Promise.all([invalidateProduct(), invalidateBalances()]),
  });

  const activateProfileProductVuviv = async (input?: ActivateProductInput) => {
    const answer = await mutateAsync({ input });
    const { success, errorCode } = answer.activateProfileProductVuviv;
    if (success) return answer;
    const refusal = new Error(errorCode || 'UNKNOWN_ERROR');
    LoggerService.warn('Vuviv activation rejected', { error: refusal });
    showAccountProductActivateErrorToast(refusal);
    throw refusal;
  };

  return { activateProfileProductVuviv, isLoading: isPending, isError };
}
