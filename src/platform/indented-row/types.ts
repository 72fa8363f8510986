import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type IndentedRowProps = PropsWithChildren<{
  indent: number;
  contentContainerStyle?: StyleProp<ViewStyle>;
}>;
