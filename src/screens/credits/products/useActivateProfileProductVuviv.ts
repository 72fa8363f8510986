import {
  useActivateProfileProductVuvivMutation,
  type ActivateProductInput,
} from '#/api/oblune/graphql/generated';
import { LoggerService } from '#/core/logger/LoggerService';
import { useAccountProductActivateErrorToast } from '#/hooks/credits/useAccountProductActivateErrorToast';
import {
  useInvalidateGetAccountProductVuviv,
  useInvalidateGetSpendableProfileBalances,
} from '#/hooks/invalidation/useInvalidations';

/**
 * Starts a Vuviv: for credits, with a won reward, or free when nothing is given. A refusal is reported, and
 * rejects.
 */
export function useActivateProfileProductVuviv() {
  const invalidateProduct = useInvalidateGetAccountProductVuviv();
  const invalidateBalances = useInvalidateGetSpendableProfileBalances();
  const { showAccountProductActivateErrorToast } = useAccountProductActivateErrorToast();
  const { mutateAsync, isPending, isError } = useActivateProfileProductVuvivMutation({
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
