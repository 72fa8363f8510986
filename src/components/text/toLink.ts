import type { TextProps } from 'react-native';

/** The role of a text that can be pressed. */
export const toLink = (_onPress: NonNullable<TextProps['onPress']>): object => ({ role: 'link' });
