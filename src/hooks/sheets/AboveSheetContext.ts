import { createContext, type ReactNode } from 'react';

/** Draws something above the sheet's upper edge, outside its own frame; null removes it. */
export const AboveSheetContext = createContext<(part: ReactNode) => void>(() => {});
