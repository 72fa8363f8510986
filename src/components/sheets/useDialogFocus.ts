import { useRef } from 'react';
import type { View } from 'react-native';

/** Android moves its accessibility focus by itself when what was behind is hidden. */
export const useDialogFocus = (_isModal: boolean) => useRef<View>(null);
