import { createContext } from 'react';

/** Whether the sheet around a text field rises with the keyboard. */
export const FollowsKeyboardContext = createContext(true);
