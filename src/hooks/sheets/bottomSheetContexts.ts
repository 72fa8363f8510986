import { createContext, type ReactNode } from 'react';

export interface BottomSheetOptions {
  /** Names the sheet for screen readers. */
  label?: string;
  /** Rounded top corners; true when not given. */
  rounded?: boolean;
  /** A drag handle; true when not given. */
  showHandle?: boolean;
  /** Lifts the sheet with the keyboard; false when not given. */
  handleKeyboard?: boolean;
}

export interface BottomSheetMethods {
  /** Shows the content in the sheet; an open sheet gets the new content. */
  openBottomSheet(content: ReactNode, options?: BottomSheetOptions): void;
  /** `then` runs once the sheet has left the screen. */
  closeBottomSheet(then?: () => void): void;
  /** Opens the sheet as far as it goes. */
  expandBottomSheet(): void;
  /** Moves the sheet down by `amount` points, up when it is negative. */
  translate(options: { amount: number }): void;
}

const nowhere: BottomSheetMethods = {
  openBottomSheet() {},
  closeBottomSheet() {},
  expandBottomSheet() {},
  translate() {},
};

export const MainBottomSheetContext = createContext(nowhere);
/** The sheet that may stand above the main one. */
export const StackedBottomSheetContext = createContext(nowhere);
