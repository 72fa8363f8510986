import type { ScrollViewProps, TextInput } from 'react-native';

export interface Keyboard {
  isShown(): boolean;
  subscribe(listener: (isShown: boolean) => void): () => void;
  dismiss(): void;
  /** Makes the first keyboard of a launch appear as fast as the later ones. */
  preload(): void;
}

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** The room that stays free between the focused field and the keyboard. */
  bottomOffset?: number;
}

export type FieldHandle = Pick<TextInput, 'focus' | 'blur' | 'clear' | 'isFocused'>;
