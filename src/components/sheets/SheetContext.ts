import { createContext } from 'react';

export const SheetContext = createContext({
  /** Whether it rises with the keyboard of a text field. */
  followsKeyboard: true,
  close() {},
});
