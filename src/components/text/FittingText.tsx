/** Android shrinks a text with `adjustsFontSizeToFit` into its line itself. */
export { Text as FittingText } from 'react-native';
