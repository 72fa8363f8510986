import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useContext, useEffect, type RefObject } from 'react';
import { findNodeHandle, type TextInput } from 'react-native';

import { SheetContext } from './SheetContext';

/** Tells the sheet around a text field, if there is one, that the keyboard belongs to that field. */
export function useSheetKeyboard(inputRef: RefObject<TextInput | null>) {
  const { followsKeyboard } = useContext(SheetContext);
  const sheet = useBottomSheetInternal(true);
  const keyboard = followsKeyboard ? sheet?.animatedKeyboardState : undefined;

  useEffect(() => {
    const field = keyboard && findNodeHandle(inputRef.current);
    if (!field) return;
    const fields = sheet?.textInputNodesRef.current;
    fields?.add(field);
    return () => {
      fields?.delete(field);
      keyboard.set((state) => (state.target === field ? { ...state, target: undefined } : state));
    };
  }, [keyboard, sheet, inputRef]);

  return {
    claim() {
      const field = keyboard && findNodeHandle(inputRef.current);
      if (field) keyboard.set((state) => ({ ...state, target: field }));
    },
  };
}
