import type { ViewProps } from 'react-native';

/** Only browsers let a key reach what lies beside the screen. */
export const InSight = ({ children }: Pick<ViewProps, 'children' | 'style'>) => children;
