import { createContext } from 'react';

/** What a sheet offers its content. */
export const SheetContext = createContext({
  /** Whether it rises with the keyboard of a text field. */
  followsKeyboard: true,
  close() {},
});
