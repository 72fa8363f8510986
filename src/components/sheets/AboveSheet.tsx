import { useContext, useEffect, type PropsWithChildren } from 'react';

import { AboveSheetContext } from '#/hooks/sheets/AboveSheetContext';

export function AboveSheet({ children }: PropsWithChildren) {
  const show = useContext(AboveSheetContext);
  useEffect(() => show(children), [children, show]);
  useEffect(() => () => show(null), [show]);
  return null;
}
