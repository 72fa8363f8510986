import type { TextProps } from 'react-native';

/** Browsers lead keys to buttons alone, so a text listens to the return key itself. */
export const toLink = (onPress: NonNullable<TextProps['onPress']>): object => ({
  role: 'link',
  onKeyDown(event: KeyboardEvent) {
    if (event.key === 'Enter') onPress(event as never);
  },
});
