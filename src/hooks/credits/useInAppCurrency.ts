import { useQuery } from '@tanstack/react-query';

import { InvalidateQueryKeys } from '#/core/query/queryKeys';
import { InAppCurrency } from '#/services/currency/InAppCurrency';

/** Asked for again by each new reader until the configuration has told both glyph and name. */
export const useInAppCurrency = () =>
  useQuery({
    queryKey: [InvalidateQueryKeys.InAppCurrency],
    queryFn: InAppCurrency.getAndSetCurrencyData,
    enabled: !InAppCurrency.symbolURL || !InAppCurrency.name,
    placeholderData: InAppCurrency.current,
  });
