import {
  ActivateProductBlastDocument,
  useActivateProductBlastMutation,
  type ActivateBlastInput,
} from '#/api/oblune/graphql/generated';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { LoggerService } from '#/core/logger/LoggerService';
import {
  useInvalidateGetAccountProductBlast,
  useInvalidateGetSpendableProfileBalances,
} from '#/hooks/invalidation/useInvalidations';
import { useSendOnce } from '#/hooks/query/useSendOnce';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';
import { useAccountProductActivateErrorToast } from './useAccountProductActivateErrorToast';

/** The backend refused: its code is the message. */
export class BlastRefusal extends Error {}

/**
 * Sends a Blast. A refusal rejects with the backend's code as its message, and is reported to the person
 * unless the text is at fault.
 */
export function useActivateProfileProductBlast() {
  const invalidateProduct = useInvalidateGetAccountProductBlast();
  const invalidateBalances = useInvalidateGetSpendableProfileBalances();
  const { showAccountProductActivateErrorToast } = useAccountProductActivateErrorToast();
  const sendOnce = useSendOnce();
  const { mutateAsync, isPending, isError } = useActivateProductBlastMutation({
    // Whoever tries again because the answer was lost must not pay twice.
    mutationFn: (variables) =>
      sendOnce(variables, (requestId) =>
        obluneFetch(ActivateProductBlastDocument, variables, { requestId })(),
      ),
    onError: (error) => {
      LoggerService.error('Blast activation unexpected error', { error });
      showAccountProductActivateErrorToast(error);
    },
    onSettled: () => {
      void invalidateProduct();
      void invalidateBalances();
    },
  });

  const sendBlastMessages = async (input: ActivateBlastInput) => {
    const answer = await mutateAsync({ input });
    const { success, errorCode } = answer.activateProductBlast;
    if (success) return answer;
    const refusal = new BlastRefusal(errorCode || 'UNKNOWN_ERROR');
    LoggerService.warn('Blast activation rejected', { error: refusal });
    if (refusal.message !== BLAST_CONTENT_MODERATION_ERROR_CODE)
      showAccountProductActivateErrorToast(refusal);
    throw refusal;
  };

  return { sendBlastMessages, isLoading: isPending, isError };
}
