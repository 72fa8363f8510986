/** Android itself shrinks a text with `adjustsFontSizeToFit` to fit its line. */
export { Text as FittingText } from 'react-native';
