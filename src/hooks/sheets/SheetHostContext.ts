import { createContext, type ReactNode } from 'react';

export interface SheetHostMethods {
  /** Draws the sheet above everything inside the host. A modal one puts what lies below out of reach. */
  draw(key: string, sheet: ReactNode, isModal: boolean): void;
  remove(key: string): void;
}

/** The nearest host of modal sheets. A sheet's content is drawn there and sees the host's contexts. */
export const SheetHostContext = createContext<SheetHostMethods | null>(null);
