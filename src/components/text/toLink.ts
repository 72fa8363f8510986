import type { TextProps } from 'react-native';

/** What a text that can be pressed says it is. */
export const toLink = (_onPress: NonNullable<TextProps['onPress']>): object => ({ role: 'link' });
