import type { TextStyle } from 'react-native';

import { Icon, type IconProps } from './Icon';

/** Stands in a text, right behind its last word, on whichever line that is. */
export const IconAfterText = (props: IconProps) => (
  <>
    {'\u00A0'}
    <Icon {...props} style={MIDDLE} />
  </>
);

const MIDDLE = { verticalAlign: 'middle' } as TextStyle;
