import {
  AccountProductActivateAction,
  type BlastProduct,
  type VuvivProduct,
} from '#/transformers/credits/accountProducts';

/** How a product can be started now. */
export function readStart(product: BlastProduct | VuvivProduct | undefined) {
  const action = product?.action ?? AccountProductActivateAction.Disabled;
  const isFree = action === AccountProductActivateAction.Allowance;
  return {
    action,
    isFree,
    isPaid: action === AccountProductActivateAction.Purchase,
    /** Free, but used up for now. */
    isOver: isFree && product?.remainingActivations === 0,
  };
}
