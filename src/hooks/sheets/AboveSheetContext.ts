import { createContext, type ReactNode } from 'react';

/** Draws a part over the upper edge of the sheet that asks, outside its own frame; null takes it away. */
export const AboveSheetContext = createContext<(part: ReactNode) => void>(() => {});
