import type { RefObject } from 'react';
import type { TextInput } from 'react-native';

/** The browser makes room for its keyboard by itself. */
export const useSheetKeyboard = (_inputRef: RefObject<TextInput | null>) => ({ claim() {} });
