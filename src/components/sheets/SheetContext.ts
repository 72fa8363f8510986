import { createContext } from 'react';

export const SheetContext = createContext({
  /** Whether it rises with the keyboard of a text field. */
  followsKeyboard: true,
  /** For a press in the sheet; `then` runs once it has left the screen. */
  close(_then?: () => void) {},
});
