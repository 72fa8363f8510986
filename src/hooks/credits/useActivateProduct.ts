import {
  ActivateProductBlastDocument,
  ActivateProfileProductVuvivDocument,
  GetAccountProductVuvivDocument,
  type ActivateBlastInput,
  type ActivateProfileProductVuvivMutation,
  type GetAccountProductVuvivQuery,
} from '#/api/oblune/graphql/generated';
import { ObluneHttpError } from '#/api/oblune/oblune-client/errors';
import type { GraphqlDocument } from '#/api/oblune/oblune-client/ObluneClient';
import { obluneFetch } from '#/api/oblune/oblune-client/obluneFetch';
import { queryClient } from '#/core/query/queryClient';
import { operationKey } from '#/core/query/queryKeys';
import { patchQueries } from '#/core/query/showChange';
import { useUnderWay } from '#/hooks/query/useChange';
import { rememberPlace } from '#/navigation/rememberPlace';
import { change, type Change } from '#/services/changes/change';
import { findUnanswered } from '#/services/changes/tries';
import { refreshCredits } from '#/services/currency/refreshCredits';
import { BLAST_CONTENT_MODERATION_ERROR_CODE } from '#/transformers/credits/accountProducts';
import { useAccountProductActivateErrorToast } from './useAccountProductActivateErrorToast';

interface Outcome {
  success: boolean;
  errorCode?: string | null;
  /** The product as it stands afterwards: a Blast's, or a Vuviv's. */
  processed?: object | null;
  activated?: object | null;
}

type Asked = Partial<Pick<ActivateBlastInput, 'message' | 'selectedProfileIds'>> & {
  rewardId?: number | null;
};

/** Not for which price: a free one whose answer was lost has one when it is asked for again. */
const describe = (product: 'Blast' | 'Vuviv', { message, selectedProfileIds }: Asked = {}) => ({
  of: product,
  input: { message, selectedProfileIds },
});

/** The same was started a short while ago, and may have been paid for. */
export const isProductInDoubt = (...asked: Parameters<typeof describe>) =>
  findUnanswered(describe(...asked)) !== undefined;

/**
 * Rejects when the product couldn't be started; the message of a refusal is the backend's code. The person has been told
 * by then, unless the text of a Blast is at fault: its screen has more to say about that.
 */
function useActivateProduct<Answer extends object, Input>(
  product: 'Blast' | 'Vuviv',
  document: GraphqlDocument<Answer, { input: Input }>,
  getFindOut?: () => Change<Answer>['findOut'],
) {
  const { showAccountProductActivateErrorToast } = useAccountProductActivateErrorToast();
  const underWay = useUnderWay(product);
  const activate = (input: Input, draft?: string) => {
    const asked = (input ?? {}) as Asked;
    const described = describe(product, asked);
    const isWon = 'rewardId' in asked;
    const paysFor = isWon ? `reward ${asked.rewardId}` : product;
    const isPerhapsUsed = asked.rewardId != null && findUnanswered(described)?.body.paysFor === paysFor;
    return change<Answer>({
      ...described,
      onlyByPress: true,
      paysFor,
      paysOnce: isWon,
      draft,
      isStillThere: rememberPlace(),
      findOut: getFindOut?.(),
      async send(request) {
        const answer = await obluneFetch(document, { input }, request)();
        const [outcome] = Object.values(answer) as [Outcome];
        // A reward that its own Blast has used up isn't there any more: the answer to that was lost.
        const isMade = outcome.success || (isPerhapsUsed && outcome.errorCode === 'CONDITIONS_NOT_MATCHING');
        if (!isMade) throw new ObluneHttpError({ message: outcome.errorCode || 'UNKNOWN_ERROR' });
        const now = outcome.processed ?? outcome.activated;
        patchQueries([
          {
            key: operationKey(`GetAccountProduct${product}`),
            update: (known: object) => (now ? { [`accountProduct${product}`]: now } : known),
          },
        ]);
        return answer;
      },
      refresh: refreshCredits,
      failure(error) {
        const { message } = error as Error;
        if (message !== BLAST_CONTENT_MODERATION_ERROR_CODE)
          showAccountProductActivateErrorToast(error as Error);
        return null;
      },
    });
  };
  return [activate, underWay !== undefined] as const;
}

/** Whatever has started since is the one whose answer got lost. */
function getFindVuviv(): Change<ActivateProfileProductVuvivMutation>['findOut'] {
  const queryKey = operationKey('GetAccountProductVuviv');
  const before = queryClient.getQueryData<GetAccountProductVuvivQuery>(queryKey)?.accountProductVuviv;
  return async ({ session }) => {
    const now = await obluneFetch(GetAccountProductVuvivDocument, undefined, { session })();
    const activated = now.accountProductVuviv;
    if (!activated?.startsAt || activated.startsAt === before?.startsAt) return undefined;
    patchQueries([{ key: queryKey, update: () => now }]);
    return { activateProfileProductVuviv: { success: true, activated } };
  };
}

export function useActivateProfileProductBlast() {
  const [sendBlastMessages, isLoading] = useActivateProduct('Blast', ActivateProductBlastDocument);
  return { sendBlastMessages, isLoading };
}

export function useActivateProfileProductVuviv() {
  const [activateProfileProductVuviv, isLoading] = useActivateProduct(
    'Vuviv',
    ActivateProfileProductVuvivDocument,
    getFindVuviv,
  );
  return { activateProfileProductVuviv, isLoading };
}
