import { useState } from 'react';

import { createBlastInput } from '#/hooks/credits/createBlastInput';
import { useGetAccountProductBlast } from '#/hooks/credits/useAccountProducts';
import { isProductInDoubt } from '#/hooks/credits/useActivateProduct';
import type { RootStackParamList } from '#/navigation/routes';
import { useSendBlast } from './useSendBlast';

/** The Blast that is written on the sheet, and the product that it uses up. */
export function useBlastScreen(start: RootStackParamList['Blast']) {
  const product = useGetAccountProductBlast();
  // After the last free Blast the sheet would switch to paid ones, just before the animation replaces it.
  const [sentFrom, setSentFrom] = useState<typeof product.data>();
  const { send, ...blast } = useSendBlast();
  const toInput = (message: string, creditAmount?: number) =>
    createBlastInput({ ...start, message, creditAmount });

  return {
    ...product,
    ...blast,
    data: (blast.isSendingBlast && sentFrom) || product.data,
    /** For credits, or free without them. */
    onSendBlastMessage(creditAmount?: number) {
      setSentFrom(product.data);
      return send((message) => toInput(message, creditAmount));
    },
    isInDoubt: () => isProductInDoubt('Blast', toInput(blast.input.message)),
  };
}
