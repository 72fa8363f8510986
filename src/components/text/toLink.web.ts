import type { TextProps } from 'react-native';

/** Browsers only press buttons by keyboard, so a text listens to the return key itself. */
export const toLink = (onPress: NonNullable<TextProps['onPress']>): object => ({
  role: 'link',
  onKeyDown(event: KeyboardEvent) {
    if (event.key === 'Enter') onPress(event as never);
  },
});
